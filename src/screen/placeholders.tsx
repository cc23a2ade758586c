/*
 * Provides empty slices, a worker that ends at once and a page loaded on demand, so state and
 * routes can be wired up before the feature exists.
 */
import type { RouteName } from '../state/routes';
import { sliceReducer } from '../state/sliceReducer';

/** Stand-ins for what a feature has registered but not yet built. */
type Untyped = Record<string, unknown>;

export const placeholderSlice = sliceReducer<Untyped>({}, {});
export const placeholderResetSlice = sliceReducer<Untyped>({}, {}, { resets: true });

export function* placeholderWorker(): Generator<never> {}

/**
 * The page is a named export, so the loader wraps it as a default, with the route bound in.
 */
export const placeholderScreen = (route: RouteName) => async () => {
  const { PlaceholderPage } = await import('./PlaceholderPage');
  return { default: () => <PlaceholderPage route={route} /> };
};
