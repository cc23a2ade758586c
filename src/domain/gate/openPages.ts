import type { AppNavigation } from '@/state/navigation';
import { plainStorage, secureStorage } from '@/storage';

const isSet = async (key: string) => Boolean(await plainStorage.getItem(key).catch(() => null));

/**
 * Whether a gate has a password to ask for: a phone can lose its keychain's entries and keep the rest. One that can't
 * be read just now may hold it, and until the first start has moved it an older version's lies in plain storage.
 */
const hasPassword = async (key: 'dashboardPassword' | 'dalviraPassword') =>
  (await secureStorage.getItemOrFail(key).then(Boolean, () => true)) || isSet(key);

/** Whether the counter asks for its password. A mark that can't be read is no reason to let anybody in. */
export const isCounterGuarded = async () =>
  Boolean(await plainStorage.getItem('haveDashboardPassword').catch(() => true)) &&
  hasPassword('dashboardPassword');

/** The counter greets whoever is new, and asks for its password where one was set. */
export async function openCounter(navigation: AppNavigation) {
  if (!(await isSet('isNotFirstTimeOpenDashboard'))) navigation.navigate('dashboardWelcome');
  else if (await isCounterGuarded()) navigation.navigate('dashboardLogin');
  else navigation.navigate('virtualCounter');
}

/** Whoever is new to the tokens, or finds no password there any more, chooses one. */
export async function openDalvira(navigation: AppNavigation) {
  const isGuarded = (await isSet('isNotFirstTimeOpenDalvira')) && (await hasPassword('dalviraPassword'));
  navigation.navigate(isGuarded ? 'dalviraLogin' : 'dalviraWelcome');
}
