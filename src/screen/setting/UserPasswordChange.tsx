/*
 * Draws the form for a new login password; the values, checks and requests live in `usePassword`.
 * The hook supplies a value, a handler and a message for each of three fields, and `submit` serves
 * both the button and the keyboard of the last field. Rules that the bank found broken come from
 * the `user` slice instead and appear in a box of their own. A forced change uses a page theme
 * without a way back.
 */
import { ScrollView, StyleSheet } from 'react-native';
import type { PasswordRules } from '@/api/answers/login';
import { StandalonePage } from '@/commons/components/StandalonePage';
import { KTVButton } from '@/commons/ktv/KTVButton';
import { KTVTextInput } from '@/commons/ktv/KTVTextInput';
import { Picture } from '@/commons/ui/Picture';
import { Text } from '@/commons/ui/Text';
import { colors } from '@/commons/ui/theme';
import { useTranslation } from '@/i18n';
import { useAppSelector } from '@/state/hooks';
import { type PasswordPageProps, usePassword } from './usePassword';

/**
 * The order on the page. The names also index the hook's `form`, `changes` and `errors` and pick
 * the captions, so they must match in all of these.
 */
const fields = ['currentPassword', 'newPassword', 'confirmPassword'] as const;

/** A new login password, by choice or because the bank demands it. */
export default function ChangePassword(props: PasswordPageProps) {
  const { t } = useTranslation();
  const { form, changes, isFilledIn, errors, isRefused, isLoading, submit, dialog } = usePassword(props);
  // The box needs both: the flag alone, with an empty list, would draw an empty frame.
  const { newPassError, newPassHasError } = useAppSelector(({ user }) => user);

  return (
    <StandalonePage
      title={t('userPassword.changePassword')}
      theme={props.route.params?.forceChangePassword ? 'noBack' : 'main'}
      navigation={props.navigation}
    >
      <ScrollView
        keyboardShouldPersistTaps="handled"
        style={{ width: '100%' }}
        contentContainerStyle={{ gap: 16, padding: 2 }}
      >
        <Picture
          name="ChangePasswordIcon"
          size={72}
          color={colors.orangeTheme}
          style={{ marginVertical: 16 }}
        />
        {fields.map((field) => {
          // True only while the current password is one the user did not type. Its field then has
          // no eye, so nobody can read it, and focusing selects it all, so typing replaces it
          // instead of adding to it.
          const isHidden = field === 'currentPassword' && isFilledIn;
          return (
            <KTVTextInput
              key={field}
              secureTextEntry
              hasEye={!isHidden}
              selectTextOnFocus={isHidden}
              placeholder={t(`userPassword.${field}`)}
              input={form[field]}
              onChangeText={changes[field]}
              errorMessage={errors[field]}
              onSubmitEditing={field === 'confirmPassword' && !isLoading ? submit : undefined}
            />
          );
        })}
        {newPassHasError && newPassError.length > 0 && (
          <ScrollView nestedScrollEnabled style={styles.rules}>
            <Text color={colors.redLabel}>{newPassError.map(describeRule).join('\n')}</Text>
          </ScrollView>
        )}
        <KTVButton
          buttonText={t('common.confirm')}
          onPress={submit}
          disable={isRefused}
          loading={isLoading}
        />
      </ScrollView>
      {dialog}
    </StandalonePage>
  );
}

/**
 * Turns one broken rule into numbered lines. The second rule with two parts gives "2. It needs",
 * then "1.2. a letter" and "2.2. a digit", each after a tab.
 */
const describeRule = ({ errorMessage, subErrors }: PasswordRules['errors'][number], index: number) => {
  const number = index + 1;
  // A rule without parts yields an empty list and so a single line.
  const parts = (subErrors ?? []).map((part, place) => `\t${place + 1}.${number}. ${part.errorMessage}`);
  return [`${number}. ${errorMessage}`, ...parts].join('\n');
};

/**
 * A ScrollView grows by default; `flexGrow: 0` keeps the box as high as its text, up to 100,
 * beyond which it scrolls. It lies inside the scrolling form, and Android needs
 * `nestedScrollEnabled` for that.
 */
const styles = StyleSheet.create({
  rules: {
    maxHeight: 100,
    flexGrow: 0,
    padding: 8,
    borderWidth: 1,
    borderColor: colors.dangerBorder,
    borderRadius: 3,
    backgroundColor: colors.dangerBackground,
  },
});
