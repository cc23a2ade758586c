import { askPermissions } from '../../platform/permissions';
import type { AppNavigation } from '../../state/navigation';

/** The branches show without the phone's position too. */
export async function openBranches(navigation: AppNavigation) {
  await askPermissions(['location'], {
    title: 'KTV App location Features',
    message: 'KTV location App needs access to demonstrate location features',
    buttonNeutral: 'Ask Me Later',
    buttonNegative: 'Cancel',
    buttonPositive: 'OK',
  });
  navigation.navigate('branchsScreen');
}
