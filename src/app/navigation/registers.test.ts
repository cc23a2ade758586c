/*
 * Checks what the registers have to agree on: each route has its page, features don't take each
 * other's names, and the typed navigate refuses wrong routes and parameters.
 */
import type { AppNavigation } from '@/state/navigation';
import { routeNames } from '@/state/routes';
import * as features from '@/store/features';
import { allScreens } from './pages';

test('every route has a page, and every page a route', () => {
  expect(new Set(['home', ...Object.keys(allScreens())])).toEqual(new Set(routeNames));
});

test('no feature takes the name of another', () => {
  // A feature without this kind counts as having none. If two features shared a screen name, the
  // later one would silently replace the other in allScreens.
  const registered = (kind: 'slices' | 'workers' | 'screens') =>
    Object.values(features).flatMap((feature) =>
      Object.keys((feature as Record<string, object>)[kind] ?? {}),
    );
  for (const kind of ['slices', 'workers', 'screens'] as const)
    expect(registered(kind)).toHaveLength(new Set(registered(kind)).size);
});

test('the type check knows the routes, and the parameters that their pages declare', () => {
  // Here navigate does nothing: the compiler does the checking, and reports an expect-error line
  // whose call it accepts.
  const navigation = { navigate() {} } as unknown as AppNavigation;
  navigation.navigate('accountInfo', { accountId: 5 });
  // @ts-expect-error
  navigation.navigate('accountinfo');
  // @ts-expect-error
  navigation.navigate('accountInfo', { accountID: 5 });
  // @ts-expect-error
  navigation.navigate('login', { accountId: 5 });
  // @ts-expect-error
  navigation.navigate('accountInfo', { accountId: [5] });
  // @ts-expect-error
  navigation.navigate('mainScreen', { accountId: 5 });
});
