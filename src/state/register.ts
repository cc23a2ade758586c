import type { SagaIterator } from 'redux-saga';
import type { RouteName } from './routes';

/** The effect workers that a feature keeps listening, one function for each of its groups. */
export type Workers = Record<string, () => SagaIterator | Iterator<unknown>>;

/** Asking what a page returns would lead the type check in a circle: the page opens others by these registers. */
type Page = (props: never) => void;

/** A feature's pages by route name; the code of a page is loaded on its first visit. */
export type Screens = { [Name in RouteName]?: () => Promise<{ default: Page }> };
