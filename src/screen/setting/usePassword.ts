import { useEffect, useRef, useState } from 'react';
import { convertNumberToEnglish } from '@/bank/digits';
import { type TextKey, useTranslation } from '@/i18n';
import { useAppDispatch } from '@/state/hooks';
import type { PageProps } from '@/state/navigation';
import { userActions } from '@/state/slices/user';
import { useLogoutEvent } from '@/state/useLogoutEvent';
import { secureStorage } from '@/storage';

export type PasswordPageProps = PageProps<
  'changePasswordScreen',
  { forceChangePassword: boolean; password: string }
>;

const empty = { currentPassword: '', newPassword: '', confirmPassword: '' };
type Form = typeof empty;
type Field = keyof Form;

const MINIMUM = 8;

function validate(form: Form, t: ReturnType<typeof useTranslation>['t']): { [Name in Field]?: string } {
  const { currentPassword, newPassword, confirmPassword } = form;
  const missing = (name: Field) =>
    form[name] ? undefined : t('validations.isRequired', { field: t(`userPassword.${name}`) });

  const check = (name: Field, isWrong: boolean, message: TextKey) => {
    if (!form[name]) return missing(name);
    if (isWrong) return t(message);
    // Neither can be typed on the login page.
    if (/\s/.test(form[name])) return t('userPassword.noBlanks');
    if (/[^!-~]/.test(form[name])) return t('LoginScreen.changeKeboardWarn');
    if (form[name].length >= MINIMUM) return undefined;
    return t('validations.minimumIsWrong', { field: t(`userPassword.${name}`), minimum: MINIMUM });
  };
  return {
    currentPassword: missing('currentPassword'),
    newPassword: check('newPassword', newPassword === currentPassword, 'userPassword.similarPassword'),
    confirmPassword: check(
      'confirmPassword',
      confirmPassword !== newPassword,
      'userPassword.passwordAndPasswordConfirmAreNotSimilar',
    ),
  };
}

/** The form for a new login password. The bank's own rules are checked once it is sent. */
export function usePassword({ navigation, route }: PasswordPageProps) {
  const { forceChangePassword: isPassExpired = false, password = '' } = route.params ?? {};
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const [form, setForm] = useState(empty);
  /** The current password stands in its field without having been typed there: nobody may read it. */
  const [isFilledIn, setFilledIn] = useState(false);
  /** The edit that put an end to that, until it is heard of for the second time. */
  const firstEdit = useRef<string>(undefined);
  const [isChecked, setChecked] = useState(false);
  // Right after a login there has been no menu yet that would hear of the session's end.
  useLogoutEvent();

  useEffect(() => {
    const fillIn = (currentPassword: string) => {
      setForm((former) => ({ ...former, currentPassword }));
      setFilledIn(currentPassword !== '');
    };
    if (isPassExpired) fillIn(password);
    else secureStorage.getItem('password').then(fillIn, () => {});
  }, [isPassExpired, password]);

  /** Takes the text as the login page will. */
  const change = (field: Field) => (text: string) =>
    setForm((former) => ({ ...former, [field]: convertNumberToEnglish(text.trim()) }));

  /** A `KTVTextInput` calls it twice for each change. */
  const changeCurrentPassword = (text: string) => {
    const isEcho = text === firstEdit.current;
    firstEdit.current = isFilledIn && !isEcho ? text : undefined;
    setFilledIn(false);
    // A single character was typed over the selected text; anything longer may hold some of that.
    change('currentPassword')((isFilledIn || isEcho) && text.length > 1 ? '' : text);
  };

  const found = validate(form, t);
  const isValid = !Object.values(found).some(Boolean);

  const submit = () => {
    setChecked(true);
    if (!isValid) return;
    const callback = () => {
      // The logout has closed this page already, unless nobody heard of it.
      if (navigation.isFocused()) navigation.replace('login');
    };
    dispatch(userActions.changePasswordSidebar({ ...form, isPassExpired, callback }, { sagas: true }));
  };

  return {
    form,
    changes: {
      currentPassword: changeCurrentPassword,
      newPassword: change('newPassword'),
      confirmPassword: change('confirmPassword'),
    },
    isFilledIn,
    errors: isChecked ? found : {},
    isRefused: isChecked && !isValid,
    submit,
  };
}
