/*
 * Chooses the page that follows a login. Status 1 or 2 forces a new password and records nothing
 * here; any other status sets the login name, but only 0 also stores the credentials and may offer
 * the fingerprint page.
 */
import { biometrics } from '@/platform/biometrics';
import type { AppNavigation } from '@/state/navigation';
import { profileActions } from '@/state/slices/profile';
import type { AppThunk } from '@/store';
import { type Credentials, isStoredUser, storeLogin } from './storedLogin';

/** Leaves the login page, to where the bank's `status` sends whoever has logged in. */
export const handleSuccessfulLogin =
  (
    navigation: AppNavigation,
    status: number | undefined,
    { username, password }: Credentials,
  ): AppThunk<Promise<void>> =>
  async (dispatch) => {
    if (status === 1 || status === 2)
      return navigation.replace('changePasswordScreen', { forceChangePassword: true, password });
    dispatch(profileActions.setUserProfile({ loginName: username }));
    if (status !== 0) return navigation.replace('mainScreen');

    // Has to be asked before `storeLogin` writes this user, or a new user could no longer be told
    // from a known one.
    const isKnown = await isStoredUser(username);
    await storeLogin({ username, password });
    const biometryType = isKnown ? null : await biometrics.getSensor().catch(() => null);
    if (biometryType) navigation.navigate('activeFingerprintScreen', { biometryType });
    else navigation.replace('mainScreen');
  };
