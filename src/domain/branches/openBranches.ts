/*
 * Asks for the location permission, then opens the branches page.
 */
import { askPermissions } from '@/platform/permissions';
import type { AppNavigation } from '@/state/navigation';

export const askForLocation = () =>
  askPermissions(['location'], {
    title: 'KTV App location Features',
    message: 'KTV location App needs access to demonstrate location features',
    buttonNeutral: 'Ask Me Later',
    buttonNegative: 'Cancel',
    buttonPositive: 'OK',
  });

/** The branches show without the phone's position too. */
export async function openBranches(navigation: AppNavigation) {
  // The result is not read, so a refusal leads on as well; waiting keeps the page from opening
  // before the answer.
  await askForLocation();
  navigation.navigate('branchsScreen');
}
