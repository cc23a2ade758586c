/*
 * Holds back a page's content until it is settled which tokens may be shown. Once mounted it asks
 * findOpenTokens, with a spinner meanwhile. If the answer is a predicate, the children are
 * rendered with it; if it is false, a password form appears, and the right password replaces the
 * answer by a predicate that lets every token through. The answer lives in this component's state,
 * so mounting the page anew asks again.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { BackHeader } from '@/commons/ktv/BackHeader';
import { Screen } from '@/commons/ktv/Screen';
import { Picture } from '@/commons/ui/Picture';
import { LongWait, Spinner } from '@/commons/ui/Spinner';
import { Text } from '@/commons/ui/Text';
import { colors, themeColors } from '@/commons/ui/theme';
import { PasswordField } from '@/domain/gate/PasswordField';
import { usePasswordEntry } from '@/domain/gate/usePasswordEntry';
import { tokenPassword } from '@/domain/pin/token/tokenPassword';
import { useTranslation } from '@/i18n';
import { useAppDispatch } from '@/state/hooks';
import { useAppNavigation } from '@/state/navigation';
import { FormPage } from '../FormPage';
import { findOpenTokens, type IsShown } from '../ownership';

type Props = {
  title: string;
  /** The tokens that the page is about. */
  tokens: 'own' | 'every';
  /**
   * A function rather than plain elements, so that the page is built once access is granted, with
   * the filter it has to apply to its tokens.
   */
  children: (isShown: IsShown) => ReactNode;
};

/** A login opens the customer's own tokens. Before those of others it asks for their password, where one is set. */
export function TokenLock({ title, tokens, children }: Props) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const entry = usePasswordEntry(tokenPassword.verify);
  /** Undefined until it is known who has logged in. */
  const [access, setAccess] = useState<{ isShown: IsShown | false }>();

  useEffect(
    () => void dispatch(findOpenTokens(tokens)).then((isShown) => setAccess({ isShown })),
    [dispatch, tokens],
  );

  const confirm = async () => {
    // If the check fails, access stays as it is and the form remains for another try.
    if (await entry.check()) setAccess({ isShown: () => true });
  };

  // Two kinds of "no" are told apart here: an undefined access is still being found out and gets
  // the spinner, while an isShown of false is a refusal and gets the password form.
  if (access?.isShown) return children(access.isShown);
  if (!access)
    return (
      <LongWait>
        <Screen>
          <BackHeader title={title} onBack={navigation.goBack} />
          <Spinner color={themeColors.secondaryColor} style={{ flex: 1 }} />
        </Screen>
      </LongWait>
    );
  return (
    <FormPage title={title} confirm={{ ...entry.button, onPress: confirm }}>
      <Picture
        name="LockIcon"
        size={64}
        color={themeColors.secondaryColor}
        style={{ alignSelf: 'center', marginVertical: 16 }}
      />
      <Text align="center" color={colors.grayDarker}>
        {t('dalvira.ownersPassword')}
      </Text>
      <PasswordField
        {...entry.field}
        placeholder={t('Dalvira.password')}
        returnKeyType="go"
        onSubmitEditing={confirm}
      />
    </FormPage>
  );
}
