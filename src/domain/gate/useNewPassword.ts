import { useState } from 'react';
import { validationRules } from '@/bank/validationRules';
import { type TextKey, useTranslation } from '@/i18n';

const none = { new: false, confirm: false };

/** A new local password, typed twice. Where it takes the place of `current`, it must differ from that. */
export function useNewPassword(current?: string) {
  const { t } = useTranslation();
  const [newPassword, setNewPassword] = useState('');
  const [confirmNewPassword, setConfirmNewPassword] = useState('');
  /** The fields whose fault shows. A fault that is gone, wherever it was mended, shows no more. */
  const [marked, setMarked] = useState(none);

  const findNewPasswordError = (): TextKey => {
    if (newPassword === current) return 'Validation.newPasswordCantBeCurrentPassword';
    return validationRules.checkLengthPassword(newPassword) ? '' : 'Validation.lengthNewPasswordError';
  };
  const faults = {
    new: findNewPasswordError(),
    confirm: (newPassword === confirmNewPassword ? '' : 'Validation.confirmPasswordError') as TextKey,
  };
  const errors = { new: marked.new ? faults.new : '', confirm: marked.confirm ? faults.confirm : '' };

  return {
    newPassword,
    isFilled: newPassword !== '' && confirmNewPassword !== '',
    hasError: Boolean(errors.new || errors.confirm),
    /** Shows all that is wrong at once. */
    isValidInputs() {
      setMarked({ new: true, confirm: true });
      return !faults.new && !faults.confirm;
    },
    newField: {
      input: newPassword,
      errorMessage: errors.new && t(errors.new),
      onChangeText: (text: string) => {
        setNewPassword(text);
        setMarked((before) => ({ ...before, new: false }));
      },
    },
    confirmField: {
      input: confirmNewPassword,
      errorMessage: errors.confirm && t(errors.confirm),
      onChangeText: (text: string) => {
        setConfirmNewPassword(text);
        setMarked((before) => (current === undefined ? none : { ...before, confirm: false }));
      },
    },
  };
}
