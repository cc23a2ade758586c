import type { ComponentType, ReactElement } from 'react';
import { appRouter } from './appRouter';
import { pages } from './pages';

/** What all navigators have in common. Pages draw their own toolbars. */
export const common = { UNSTABLE_router: appRouter, screenOptions: { headerShown: false } };

type Registration = (props: { name: string; component: ComponentType }) => ReactElement | null;

/** The registrations of a navigator's routes. `home` is the navigator that it opens with, if any. */
export const registrations = (Screen: Registration, routes: readonly string[], home?: ComponentType) =>
  routes.map((route) => (
    <Screen key={route} name={route} component={home && route === 'home' ? home : pages[route]} />
  ));
