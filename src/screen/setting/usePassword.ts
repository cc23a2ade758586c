import { useEffect, useState } from 'react';
import { convertNumberToEnglish } from '@/bank/digits';
import { useLookUp } from '@/domain/asking/useLookUp';
import type { Outcome } from '@/domain/operation/perform';
import { useSending } from '@/domain/operation/useSending';
import { type TextKey, useTranslation } from '@/i18n';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import type { PageProps } from '@/state/navigation';
import { commonActions } from '@/state/slices/common';
import { userActions } from '@/state/slices/user';
import { untold } from '@/state/untold';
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
export function usePassword({ route }: PasswordPageProps) {
  const { forceChangePassword: isPassExpired = false, password = '' } = route.params ?? {};
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const username = useAppSelector(({ user }) => user.username);
  const [form, setForm] = useState(empty);
  /** The current password stands in its field without having been typed there: nobody may read it. */
  const [isFilledIn, setFilledIn] = useState(false);
  const [isChecked, setChecked] = useState(false);
  const check = useLookUp(form);
  // Right after a login there has been no menu yet that would hear of the session's end.
  const logout = useLogoutEvent();

  const sending = useSending({
    send: (change: () => Promise<Outcome>) => change(),
    onReceipt() {
      untold.told();
      logout();
      // No sooner: the logout takes the former toast away.
      const message = t('userPassword.successfulChangePassword');
      dispatch(commonActions.setShowToast({ message, type: 'success', duration: 2000, showToast: true }));
    },
    onUnknown(): void {
      if (isPassExpired) logout();
      setForm(empty);
      setFilledIn(false);
      setChecked(false);
      sending.reopen();
    },
  });

  useEffect(() => {
    const fillIn = (currentPassword: string) => {
      setForm((former) => ({ ...former, currentPassword }));
      setFilledIn(currentPassword !== '');
    };
    const fillInStored = async () => {
      // Not every login is stored: it may be that of whoever was here before.
      if ((await secureStorage.getItem('username')) === username)
        fillIn(await secureStorage.getItem('password'));
    };
    if (isPassExpired) fillIn(password);
    else fillInStored().catch(() => {});
  }, [isPassExpired, password, username]);

  /** Takes the text as the login page will. */
  const change = (field: Field) => (text: string) =>
    setForm((former) => ({ ...former, [field]: convertNumberToEnglish(text.trim()) }));

  const changeCurrentPassword = (text: string) => {
    setFilledIn(false);
    // A single character was typed over the selected text; anything longer may hold some of that.
    change('currentPassword')(isFilledIn && text.length > 1 ? '' : text);
  };

  const found = validate(form, t);
  const isValid = !Object.values(found).some(Boolean);

  const submit = () => {
    setChecked(true);
    if (!isValid) return;
    const onWrongPassword = () => {
      // Nobody has typed it: it was changed elsewhere.
      if (!isFilledIn) return;
      setFilledIn(false);
      setForm((former) =>
        former.currentPassword === form.currentPassword ? { ...former, currentPassword: '' } : former,
      );
    };
    const ask = () =>
      new Promise<(() => Promise<Outcome>) | undefined>((callback) => {
        const request = { ...form, isPassExpired, callback, onWrongPassword };
        dispatch(userActions.changePasswordSidebar(request, { sagas: true }));
      });
    void check.run(ask, (change) => change && sending.confirm(change));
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
    isLoading: check.isLoading || sending.isSending,
    submit,
    dialog: sending.dialog,
  };
}
