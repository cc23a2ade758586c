/*
 * Draws the header icons for language, help and branches, which share `headerIcon` for their size
 * and colour. What a press needs, a callback or the navigation, comes from the caller, and the
 * label for screen readers comes from the translations.
 */
import { KTVIcon } from '@/commons/ktv/KTVIcon';
import { colors } from '@/commons/ui/theme';
import { openBranches } from '@/domain/branches/openBranches';
import { useTranslation } from '@/i18n';
import { useAppDispatch } from '@/state/hooks';
import { languageActions } from '@/state/language';
import type { AppNavigation } from '@/state/navigation';

// What the login page and the local gates offer in their headers.

export const headerIcon = { size: 24, color: colors.grayHeader };

export function LanguageIcon({ onSwitch }: { onSwitch: () => void }) {
  const { t, byLanguage } = useTranslation();
  const dispatch = useAppDispatch();
  const switchLanguage = () => {
    // Runs before the dispatch, so the caller acts while the store still holds the old language.
    onSwitch();
    dispatch(languageActions.changeLanguage({ language: byLanguage('en', 'fa') }, { sagas: true }));
  };
  return (
    <KTVIcon
      name={byLanguage('en-icon', 'fa-icon')}
      {...headerIcon}
      onPress={switchLanguage}
      accessibilityLabel={t('Settings.changeLanguage')}
    />
  );
}

/**
 * A `color` wins because it is spread after `headerIcon`; without one, or with an empty string,
 * the shared colour stays.
 */
export function HelpIcon({ onPress, color }: { onPress: () => void; color?: string }) {
  const { t, byLanguage } = useTranslation();
  return (
    <KTVIcon
      name={byLanguage('help_fa', 'help_en')}
      {...headerIcon}
      {...(color && { color })}
      onPress={onPress}
      accessibilityLabel={t('HelpScreen.help')}
    />
  );
}

export function BranchesIcon({ navigation }: { navigation: AppNavigation }) {
  const { t } = useTranslation();
  return (
    <KTVIcon
      name="branches"
      {...headerIcon}
      onPress={() => openBranches(navigation)}
      accessibilityLabel={t('LoginScreen.branches')}
    />
  );
}
