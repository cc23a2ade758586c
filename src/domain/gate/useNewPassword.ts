import { useState } from 'react';
import { validationRules } from '@/bank/validationRules';
import { type TextKey, useTranslation } from '@/i18n';

/** A new local password, typed twice. Where it takes the place of `current`, it must differ from that. */
export function useNewPassword(current?: string) {
  const { t } = useTranslation();
  const [newPassword, setNewPassword] = useState('');
  const [confirmNewPassword, setConfirmNewPassword] = useState('');
  const [newPasswordError, setNewPasswordError] = useState<TextKey>('');
  const [confirmNewPasswordError, setConfirmNewPasswordError] = useState<TextKey>('');

  const findNewPasswordError = (): TextKey => {
    if (newPassword === current) return 'Validation.newPasswordCantBeCurrentPassword';
    return validationRules.checkLengthPassword(newPassword) ? '' : 'Validation.lengthNewPasswordError';
  };

  /** Shows all that is wrong at once. */
  const isValidInputs = () => {
    const error = findNewPasswordError();
    const isRepeated = newPassword === confirmNewPassword;
    setNewPasswordError(error);
    setConfirmNewPasswordError(isRepeated ? '' : 'Validation.confirmPasswordError');
    return !error && isRepeated;
  };

  return {
    newPassword,
    isFilled: newPassword !== '' && confirmNewPassword !== '',
    hasError: Boolean(newPasswordError || confirmNewPasswordError),
    isValidInputs,
    newField: {
      input: newPassword,
      errorMessage: newPasswordError && t(newPasswordError),
      onChangeText: (text: string) => {
        setNewPassword(text);
        setNewPasswordError('');
        // The mismatch may have been in this field; left standing, it would keep the button grey.
        if (text === confirmNewPassword) setConfirmNewPasswordError('');
      },
    },
    confirmField: {
      input: confirmNewPassword,
      errorMessage: confirmNewPasswordError && t(confirmNewPasswordError),
      onChangeText: (text: string) => {
        setConfirmNewPassword(text);
        setConfirmNewPasswordError('');
        if (current === undefined) setNewPasswordError('');
      },
    },
  };
}
