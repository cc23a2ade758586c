import { sliceReducer } from '../state/sliceReducer';

// Stand-ins for what a feature has registered but not yet built.

type Untyped = Record<string, unknown>;

export const placeholderSlice = sliceReducer<Untyped>({}, {}, { lasts: 'profile' });

export function* placeholderWorker(): Generator<never> {}

export const placeholderScreen = () => import('./PlaceholderPage');
