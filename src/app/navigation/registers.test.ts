import type { AppNavigation } from '../../state/navigation';
import { drawerRoutes, mainRoutes, modalRoutes, openAccountRoutes, tabRoutes } from '../../state/routes';
import * as features from '../../store/features';
import { rootReducer } from '../../store/rootReducer';
import { pages } from './pages';

const navigators = [{ home: [] }, modalRoutes, mainRoutes, drawerRoutes, tabRoutes, openAccountRoutes];
const routes = navigators.flatMap((navigator) => Object.keys(navigator));

test('every route has a page, and every page a route', () => {
  expect(routes).toHaveLength(245);
  expect(new Set(['home', ...Object.keys(pages)])).toEqual(new Set(routes));
});

test('no feature is missing, and none takes the name of another', () => {
  const registered = (kind: 'slices' | 'workers' | 'screens') =>
    Object.values(features).flatMap((feature) =>
      Object.keys((feature as Record<string, object>)[kind] ?? {}),
    );
  for (const kind of ['slices', 'workers', 'screens'] as const)
    expect(registered(kind)).toHaveLength(new Set(registered(kind)).size);

  expect(registered('workers')).toHaveLength(24);
  expect(Object.keys(rootReducer(undefined, { type: 'start' }))).toHaveLength(83);
});

test('the type check knows the names of routes and of their parameters', () => {
  const navigation = { navigate() {} } as unknown as AppNavigation;
  navigation.navigate('accountInfo', { accountId: 5 });
  // @ts-expect-error
  navigation.navigate('accountinfo');
  // @ts-expect-error
  navigation.navigate('accountInfo', { accountID: 5 });
  // @ts-expect-error
  navigation.navigate('login', { accountId: 5 });
});
