/*
 * Lets the customer choose between Persian and English in a dialog and applies the choice only on
 * confirmation. A tap is held locally as pending, confirming dispatches the change, and the parent
 * is told when the language in the store has become a different one.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { KTVCheckBox } from '@/commons/ktv/KTVCheckBox';
import { SettingModal } from '@/commons/ktv/SettingModal';
import { colors, fonts } from '@/commons/ui/theme';
import { type Language, useTranslation } from '@/i18n';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { languageActions } from '@/state/language';
import { SettingItem } from './SettingItem';

const names = { fa: 'Settings.persian', en: 'Settings.english' } as const;

/** `onChanged` is called once the new language is in force: a browser may have to load its texts first. */
export function LanguageRow({ onChanged }: { onChanged?: () => void }) {
  const { t, language: lang } = useTranslation();
  const dispatch = useAppDispatch();
  const [isChangeLanguageModalVisible, setOpen] = useState(false);
  const [pending, setPending] = useState<Language>();
  // Without a tap the current language is the one ticked. With 'fa' in force, tapping English
  // makes pending, and so selectedLang, 'en', while lang stays 'fa' until the change takes effect.
  const selectedLang = pending ?? lang;

  const stored = useAppSelector(({ language }) => language.language);
  const former = useRef(stored);
  // An effect event sees the latest onChanged without being a dependency, so a new callback from
  // the parent does not run the effect again.
  const tell = useEffectEvent(() => onChanged?.());
  useEffect(() => {
    // The ref starts with the stored language, so the first run tells nobody.
    if (stored !== former.current) tell();
    former.current = stored;
  }, [stored]);

  const close = () => {
    setOpen(false);
    setPending(undefined);
  };
  const confirm = () => {
    // Closing clears pending, but selectedLang is a constant of this render and still holds the
    // choice below.
    close();
    // Confirming the language already in force dispatches nothing.
    if (selectedLang !== lang)
      dispatch(languageActions.changeLanguage({ language: selectedLang }, { sagas: true }));
  };
  const choice = (language: Language) => (
    <KTVCheckBox
      text={t(names[language])}
      isChecked={selectedLang === language}
      toggle={() => setPending(language)}
      style={styles.choice}
      textStyle={styles.name}
    />
  );

  return (
    <>
      <SettingItem
        icon="globe"
        label={t('Settings.changeLanguage')}
        value={t(names[lang])}
        onPress={() => setOpen(true)}
      />
      <SettingModal
        isModalVisible={isChangeLanguageModalVisible}
        onPressYes={confirm}
        onPressNo={close}
        onDismiss={() => setOpen(false)}
      >
        <View>
          {choice('fa')}
          <View style={styles.divider} />
          {choice('en')}
        </View>
      </SettingModal>
    </>
  );
}

const styles = StyleSheet.create({
  choice: { height: 48, justifyContent: 'flex-start', gap: 6 },
  name: { fontSize: fonts.mediumFont, color: colors.grayText },
  divider: { height: 1, backgroundColor: colors.grayLightBorder },
});
