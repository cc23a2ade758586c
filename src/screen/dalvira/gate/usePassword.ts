/*
 * Holds the state of the form in DalviraChangePassword: two texts, the errors worked out from them
 * at each render, and the steps of saving. The password is stored first, and nothing else happens
 * if it was not kept; then come the flag about the first opening, the toast and the way back.
 */
import { useState } from 'react';
import { Keyboard } from 'react-native';
import { validationRules } from '@/bank/validationRules';
import { useTranslation } from '@/i18n';
import { useAppDispatch } from '@/state/hooks';
import type { AppNavigation } from '@/state/navigation';
import { commonActions } from '@/state/slices/common';
import { plainStorage } from '@/storage';
import { savePassword } from './savePassword';

/**
 * One object outside the hook, because its identity tells an untouched form from one that was
 * filled and emptied again. It serves as the blank errors too, so its keys must match those of
 * found.
 */
const empty = { newPassword: '', confirmPassword: '' };

export function usePassword({ navigation }: { navigation: AppNavigation }) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const [values, setValues] = useState(empty);
  const { newPassword, confirmPassword } = values;

  const findConfirmError = () => {
    // Without this test two empty fields would count as equal and the confirmation would show no
    // error.
    if (!confirmPassword) return t('validations.isRequired', { field: t('userPassword.confirmPassword') });
    return confirmPassword === newPassword ? '' : t('userPassword.passwordAndPasswordConfirmAreNotSimilar');
  };
  const found = {
    newPassword: validationRules.checkLengthPassword(newPassword)
      ? ''
      : t('validations.shouldBetweenValues', { field: t('common.password'), min: 6, max: 12 }),
    confirmPassword: findConfirmError(),
  };

  // Checks no input itself: it relies on disable to keep the button off while either error stands.
  const submit = async () => {
    if (!(await savePassword(newPassword))) return;
    // Only now: a gate without a password would never open.
    plainStorage.setItem('isNotFirstTimeOpenDalvira', true).catch(() => {});
    Keyboard.dismiss();
    const message = t('userPassword.successfulChangePassword');
    dispatch(commonActions.setShowToast({ message, showToast: true, duration: 1500, type: 'success' }));
    // The customer may have left while the password was being saved; going back then would close
    // some other page.
    if (navigation.isFocused()) navigation.goBack();
  };

  return {
    values,
    // Nothing is wrong with a form that nobody has touched.
    errors: values === empty ? empty : found,
    disable: Boolean(found.newPassword || found.confirmPassword),
    setValue: (field: keyof typeof empty, text: string) =>
      setValues((former) => ({ ...former, [field]: text })),
    submit,
    handleBackPress: () => navigation.goBack(),
  };
}
