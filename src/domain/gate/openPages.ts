import type { AppNavigation } from '@/state/navigation';
import { plainStorage } from '@/storage';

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
