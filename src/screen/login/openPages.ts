import { askPermissions } from '../../platform/permissions';
import type { AppNavigation } from '../../state/navigation';
import { plainStorage } from '../../storage';

const isSet = async (key: string) => Boolean(await plainStorage.getItem(key).catch(() => null));

/** The counter greets whoever is new, and asks for its password where one was set. */
export async function openCounter(navigation: AppNavigation) {
  if (!(await isSet('isNotFirstTimeOpenDashboard'))) navigation.navigate('dashboardWelcome');
  else if (await isSet('haveDashboardPassword')) navigation.navigate('dashboardLogin');
  else navigation.navigate('virtualCounter');
}

export async function openDalvira(navigation: AppNavigation) {
  navigation.navigate((await isSet('isNotFirstTimeOpenDalvira')) ? 'dalviraLogin' : 'dalviraWelcome');
}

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
