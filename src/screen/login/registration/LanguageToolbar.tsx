/*
 * Offers a single press that changes the app's language and lets the parent react to it, here
 * through `onPress`.
 */
import { Pressable } from '@/commons/ui/Pressable';
import { Text } from '@/commons/ui/Text';
import { useTranslation } from '@/i18n';
import { useAppDispatch } from '@/state/hooks';
import { languageActions } from '@/state/language';

/** Names the other language, and changes to it. */
export function LanguageToolbar({ onPress }: { onPress: () => void }) {
  const { t, byLanguage } = useTranslation();
  const dispatch = useAppDispatch();
  // The order of the two languages has to match that in `change`, or the button would name one
  // language and switch to the other.
  const name = byLanguage('En', 'Fa');

  const change = () => {
    // Comes first, so that the parent's reaction starts before the texts change.
    onPress();
    dispatch(languageActions.changeLanguage({ language: byLanguage('en', 'fa') }, { sagas: true }));
  };

  return (
    <Pressable
      accessibilityLabel={`${name} ${t('Settings.changeLanguage')}`}
      hitSlop={15}
      onPress={change}
      style={{ margin: 7 }}
    >
      <Text weight="Bold" align="center">
        {name}
      </Text>
    </Pressable>
  );
}
