import { sliceReducer } from '../state/sliceReducer';

// Stand-ins for what a feature has registered but not yet built.

type Untyped = Record<string, unknown>;

export const placeholderSlice = sliceReducer<Untyped>({}, {});
export const placeholderResetSlice = sliceReducer<Untyped>({}, {}, { resets: true });

export function* placeholderWorker(): Generator<never> {}

export const placeholderScreen = () => import('./PlaceholderPage');
