import type { SagaIterator } from 'redux-saga';
import type { RouteName } from './routes';

/** A feature's sagas: each starts some watchers, and runs as long as the app. */
export type Workers = Record<string, () => SagaIterator | Iterator<unknown>>;

/** Returns `void`, since the type check would go in a circle otherwise: pages open each other by these registers. */
type Page = (props: never) => void;

/** A feature's pages by route name; the code of a page is loaded on its first visit. */
export type Screens = { [Name in RouteName]?: () => Promise<{ default: Page }> };
