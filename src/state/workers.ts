import type { EffectMiddleware } from 'redux-saga';
import {
  call,
  effectTypes,
  getContext,
  type PutEffect,
  race,
  select,
  setContext,
  take,
  takeEvery,
  takeLatest,
  takeLeading,
} from 'redux-saga/effects';
import { logFault } from '@/platform/faultLog';
import type { RootState } from '@/store';
import { ends, type Lifetime } from './lifetime';
import type { Action } from './sliceReducer';

// biome-ignore lint/suspicious/noExplicitAny: each saga names its own action
type Worker = (action: any) => unknown;

/** An action type, or a function that tests the whole action. */
type Pattern = string | ((action: Action) => boolean);

type Options = {
  /** When the saga is stopped. Default: 'profile'. Take that of the slice that holds its flags. */
  lasts?: Lifetime;
};

/** One run of a saga, kept in the saga context, so that all that it calls or forks finds it there. */
type Run = { isOver: boolean };

const PROGRAM_ERRORS = ['TypeError', 'ReferenceError', 'RangeError', 'SyntaxError'];

export const isFault = (failure: unknown) =>
  PROGRAM_ERRORS.includes((failure as Error | undefined)?.name ?? '');

/** For a `catch` that takes everything: it reports program errors, which must not pass for a lost connection. */
export function reportFault(failure: unknown) {
  if (isFault(failure)) logFault(failure);
}

function* endWith(lifetime: Lifetime, run: Run) {
  yield take(({ type }: Action) => ends(lifetime, type));
  run.isOver = true;
}

/**
 * Cancels the saga at the end of its lifetime. An error ends this run only: the watcher goes on, and so do all
 * other sagas.
 */
const contained = (worker: Worker, { lasts = 'profile' }: Options = {}) =>
  function* contain(action: Action) {
    const run: Run = { isOver: false };
    yield setContext({ run });
    try {
      yield race([call(worker, action), call(endWith, lasts, run)]);
    } catch (failure) {
      reportFault(failure);
    }
  };

function* putUnlessOver(effect: PutEffect): Generator<unknown, unknown, Run | undefined> {
  const run = yield getContext('run');
  return run?.isOver ? undefined : yield { ...effect, isAllowed: true };
}

/** At the end of its lifetime a cancelled saga still runs its `finally`. This drops what it dispatches there. */
export const muteStoppedWorkers: EffectMiddleware = (next) => (effect) =>
  next(effect?.type === effectTypes.PUT && !effect.isAllowed ? call(putUnlessOver, effect) : effect);

/** `takeLatest` with a lifetime: an action cancels the run of the one before. */
export const watchLatest = (type: Pattern, worker: Worker, options?: Options) =>
  takeLatest(type, contained(worker, options));

/** `takeEvery` with a lifetime: the runs go on side by side. */
export const watchEvery = (type: Pattern, worker: Worker, options?: Options) =>
  takeEvery(type, contained(worker, options));

/** `takeLeading` with a lifetime: actions during a run are ignored. */
export const watchFirst = (type: Pattern, worker: Worker, options?: Options) =>
  takeLeading(type, contained(worker, options));

/** A saga whose code is loaded at its first action, so that it costs nothing at the start. */
export const lazyWorker = <Module, Name extends keyof Module>(load: () => Promise<Module>, name: Name) =>
  function* run(action: Action) {
    const module: Module = yield* ask(load);
    yield call(module[name] as Worker, action);
  };

/**
 * Calls an async function from a saga. Unlike that of a bare `yield`, the result has its type. Another saga needs no
 * `ask`: `yield* showFailure(text)`. For requests to the bank take `answerOrAlert` of `askBank.ts`.
 *
 *     const token = yield* ask(push.getToken);
 */
export function* ask<Args extends unknown[], Result>(
  service: (...args: Args) => Result,
  ...args: Args
): Generator<unknown, Awaited<Result>> {
  return yield call<(...args: unknown[]) => unknown>(service as () => unknown, ...args);
}

/** Reads the store from a saga: `const cards = yield* read((state) => state.card.list)` */
export function* read<Value>(selector: (state: RootState) => Value): Generator<unknown, Value> {
  return yield select(selector);
}
