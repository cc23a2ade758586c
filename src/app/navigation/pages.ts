import type { RouteName } from '../../state/routes';
import * as features from '../../store/features';
import { lazyScreen } from './lazyScreen';

const registered = Object.values(features).flatMap((feature) =>
  'screens' in feature ? Object.entries(feature.screens) : [],
);

/** Every page by its route name. The navigators of the logged-in part are loaded like pages. */
export const pages = Object.fromEntries(
  [
    ...registered,
    ['mainScreen', () => import('./DrawerNavigator')] as const,
    ['openAccoutModal', () => import('./OpenAccountNavigator')] as const,
  ].map(([route, loader]) => [route, lazyScreen(loader)]),
);

/** Loads a page before it is shown. One that can't be loaded now is tried again when it is shown. */
export const loadAhead = (route: RouteName) => pages[route].load().catch(() => {});
