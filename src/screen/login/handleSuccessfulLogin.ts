import { biometrics } from '@/platform/biometrics';
import type { AppNavigation } from '@/state/navigation';
import { type Credentials, isStoredUser, storeLogin } from './storedLogin';

/** Leaves the login page, to where the bank's `status` sends whoever has logged in. */
export async function handleSuccessfulLogin(
  navigation: AppNavigation,
  status: number | undefined,
  { username, password }: Credentials,
) {
  if (status === 1 || status === 2)
    return navigation.replace('changePasswordScreen', { forceChangePassword: true, password });
  if (status !== 0) return navigation.replace('mainScreen');

  const isKnown = await isStoredUser(username);
  await storeLogin({ username, password });
  const biometryType = isKnown ? null : await biometrics.getSensor().catch(() => null);
  if (biometryType) navigation.navigate('activeFingerprintScreen', { biometryType });
  else navigation.replace('mainScreen');
}
