import type { ComponentType } from 'react';
import type { SagaIterator } from 'redux-saga';
import type { RouteName } from './routes';

/** The effect workers that a feature keeps listening, one function for each of its groups. */
export type Workers = Record<string, () => SagaIterator | Iterator<unknown>>;

/** A feature's pages by route name; the code of a page is loaded on its first visit. */
// biome-ignore lint/suspicious/noExplicitAny: each page declares its own properties
export type Screens = { [Name in RouteName]?: () => Promise<{ default: ComponentType<any> }> };
