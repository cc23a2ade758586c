/*
 * Chooses the screen that follows a login by the bank's status. Statuses 1 and 2 lead to a forced
 * password change, 0 stores the credentials and may offer the fingerprint first, and anything
 * else, undefined included, opens the main screen. Only the path for 0 writes to storage.
 */
import { biometrics } from '../../platform/biometrics';
import type { AppNavigation } from '../../state/navigation';
import { secureStorage } from '../../storage';

export type Credentials = { username: string; password: string };

/** Leaves the login page, to where the bank's `status` sends whoever has logged in. */
export async function openNextPage(
  navigation: AppNavigation,
  status: number | undefined,
  { username, password }: Credentials,
) {
  if (status === 1 || status === 2) {
    const change = { forceChangePassword: true, loginUsername: username, password };
    return navigation.replace('changePasswordScreen', change);
  }
  if (status !== 0) return navigation.replace('mainScreen');

  // Has to be read before the new name is written below, or everybody would count as known and the
  // fingerprint would be offered to nobody.
  const isKnown = (await secureStorage.getItem('username')) === username;
  await Promise.allSettled([
    secureStorage.setItem('username', username),
    secureStorage.setItem('password', password),
  ]);
  const biometryType = isKnown ? null : await biometrics.getSensor().catch(() => null);
  if (biometryType) navigation.navigate('activeFingerprintScreen', { password, biometryType });
  else navigation.replace('mainScreen');
}
