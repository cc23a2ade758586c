import { useState } from 'react';
import { Keyboard } from 'react-native';
import { resourcesI18n, type TextKey } from '@/i18n';
import { useAppDispatch } from '@/state/hooks';
import type { AppNavigation } from '@/state/navigation';
import { secureStorage } from '@/storage';
import type { CodeStep, PasswordStep } from './CodeStep';
import { handleSuccessfulLogin } from './handleSuccessfulLogin';
import { login, readLoginFailure } from './loginActions';
import type { Credentials } from './storedLogin';

type Field = keyof Credentials;
type Errors = { [Name in Field]?: TextKey };

const noFields: Credentials = { username: '', password: '' };
const PASSWORD_LENGTH = 8;

const checkFileds = ({ username, password }: Credentials): Errors => ({
  username: username ? undefined : 'LoginScreen.usernameError',
  password: password.length < PASSWORD_LENGTH ? 'LoginScreen.passwordLengthError' : undefined,
});

/** The form of the password step, and the login that it or the fingerprint begins. */
export function useLogin(navigation: AppNavigation, forgetUser: () => void) {
  const dispatch = useAppDispatch();
  const [fields, setFields] = useState(noFields);
  const [errors, setErrors] = useState<Errors>({});
  const [failure, setFailure] = useState('');
  const [isLoading, setLoading] = useState(false);
  /** There while the bank waits for the code that it has sent. */
  const [codeStep, setCodeStep] = useState<PasswordStep & { Page: typeof CodeStep }>();

  const change = (field: Field) => (text: string) => {
    if (/[\u0080-\uffff]/.test(text)) return setFailure(resourcesI18n.t('LoginScreen.changeKeboardWarn'));
    setFields((former) => ({ ...former, [field]: text.trim() }));
    setErrors((former) => ({ ...former, [field]: undefined }));
  };

  const startAnew = () => {
    setFields(noFields);
    setErrors({});
    setCodeStep(undefined);
  };

  /** Ends the half-way login too: the late answer to its code lets nobody in. */
  const leaveCodeStep = () => {
    secureStorage.removeItem('guid').catch(() => {});
    startAnew();
  };

  /** The page may stay open under the next one: whoever comes back finds nothing of this login. */
  async function leave({ credentials, loginStatus }: PasswordStep) {
    await dispatch(handleSuccessfulLogin(navigation, loginStatus, credentials));
    startAnew();
    forgetUser();
  }

  /** `onRefused` hears the bank's code before the customer reads why. */
  async function enter(credentials: Credentials, onRefused?: (errorCode: number) => Promise<void>) {
    setLoading(true);
    try {
      const { username, password } = credentials;
      const { loginStatus, goToOTPPasswordPage, ticket } = await dispatch(login(username, password));
      if (loginStatus === -1) return;
      if (goToOTPPasswordPage) {
        const { CodeStep } = await import('./CodeStep');
        setCodeStep({ credentials, loginStatus, ticket, Page: CodeStep });
      } else await leave({ credentials, loginStatus });
    } catch (error) {
      const { message, errorCode } = readLoginFailure(error);
      await onRefused?.(errorCode);
      setFailure(message);
    } finally {
      setLoading(false);
    }
  }

  function onPressLoginButton() {
    Keyboard.dismiss();
    const found = checkFileds(fields);
    setErrors(found);
    if (!found.username && !found.password) enter(fields);
  }

  return {
    fields,
    errors,
    failure,
    isLoading,
    codeStep,
    change,
    onPressLoginButton,
    enter,
    leave,
    leaveCodeStep,
    setFailure,
  };
}
