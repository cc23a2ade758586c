import type { ComponentType } from 'react';
import * as login from '@/screen/login/register';
import type { Screens } from '@/state/register';
import { type RouteName, routeNames } from '@/state/routes';
import * as features from '@/store/features';
import { lazyScreen } from './lazyScreen';

const loginScreens: Screens = login.screens;

/** The navigators of the logged-in part are loaded like pages. */
export const allScreens = (): Screens =>
  Object.assign(
    {
      mainScreen: () => import('./DrawerNavigator'),
      openAccoutModal: () => import('./OpenAccountNavigator'),
    },
    ...Object.values(features).map((feature) => ('screens' in feature ? feature.screens : {})),
  );

/** The login's pages come first, and are found before the other registers have run. */
const load = (route: RouteName) =>
  (loginScreens[route] ?? allScreens()[route])?.() as Promise<{ default: ComponentType }>;

/** Every page by its route name. */
export const pages = Object.fromEntries(
  routeNames.filter((route) => route !== 'home').map((route) => [route, lazyScreen(() => load(route))]),
);

/** Loads a page before it is shown. One that can't be loaded now is tried again when it is shown. */
export const loadAhead = (route: RouteName) => pages[route].load().catch(() => {});
