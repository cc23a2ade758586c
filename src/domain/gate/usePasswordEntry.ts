import { useState } from 'react';
import { type TextKey, useTranslation } from '@/i18n';

/** The entry of a password that was set earlier. `verify` compares it with what the phone keeps. */
export function usePasswordEntry(
  verify: (entry: string) => Promise<boolean>,
  emptyError: TextKey = 'Validation.incorrectPassword',
) {
  const { t } = useTranslation();
  const [password, setPassword] = useState('');
  const [passwordError, setPasswordError] = useState<TextKey>('');
  const [isChecking, setChecking] = useState(false);

  const onChangeText = (text: string) => {
    setPassword(text);
    setPasswordError('');
  };

  /** Whether the entry is right; if not, the field says so. */
  const check = async () => {
    setChecking(true);
    const isRight = password !== '' && (await verify(password).catch(() => false));
    setChecking(false);
    if (!isRight) setPasswordError(password ? 'Validation.incorrectPassword' : emptyError);
    return isRight;
  };

  return {
    password,
    field: { input: password, onChangeText, errorMessage: passwordError && t(passwordError) },
    button: { loading: isChecking, disable: passwordError !== '' },
    check,
    clear: () => onChangeText(''),
  };
}
