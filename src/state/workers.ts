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
import { logFault } from '../platform/faultLog';
import type { RootState } from '../store';
import { ends, type Lifetime } from './lifetime';
import type { Action } from './sliceReducer';

// biome-ignore lint/suspicious/noExplicitAny: each worker names its own action
type Worker = (action: any) => unknown;

/** A type, or a test where one type stands for several things that go on side by side. */
type Pattern = string | ((action: Action) => boolean);

type Options = {
  /** 'profile' unless given; that of the slice that holds its flags. */
  lasts?: Lifetime;
};

/** One run of a worker. All that it calls or forks finds it in the context. */
type Run = { isOver: boolean };

const PROGRAM_ERRORS = ['TypeError', 'ReferenceError', 'RangeError', 'SyntaxError'];

export const isFault = (failure: unknown) =>
  PROGRAM_ERRORS.includes((failure as Error | undefined)?.name ?? '');

/** For a `catch` that takes everything: what is the program's own fault must not pass for a lost connection. */
export function reportFault(failure: unknown) {
  if (isFault(failure)) logFault(failure);
}

function* endWith(lifetime: Lifetime, run: Run) {
  yield take(({ type }: Action) => ends(lifetime, type));
  run.isOver = true;
}

/**
 * The worker stops where it stands at the end of its lifetime. A failure ends this run only: its watcher, its
 * siblings and all other groups go on.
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

/** A worker that was stopped still runs its `finally`, but stores nothing from there. */
export const muteStoppedWorkers: EffectMiddleware = (next) => (effect) =>
  next(effect?.type === effectTypes.PUT && !effect.isAllowed ? call(putUnlessOver, effect) : effect);

/** Runs the worker for each action of the type, ending the run before it. */
export const watchLatest = (type: Pattern, worker: Worker, options?: Options) =>
  takeLatest(type, contained(worker, options));

/** Runs the worker for each action of the type, side by side. */
export const watchEvery = (type: Pattern, worker: Worker, options?: Options) =>
  takeEvery(type, contained(worker, options));

/** Runs the worker for an action of the type, and ignores the others while it does. */
export const watchFirst = (type: Pattern, worker: Worker, options?: Options) =>
  takeLeading(type, contained(worker, options));

/** A worker whose code is loaded at its first action, so that it costs nothing at start-up. */
export const lazyWorker = <Module, Name extends keyof Module>(load: () => Promise<Module>, name: Name) =>
  function* run(action: Action) {
    const module: Module = yield* ask(load);
    yield call(module[name] as Worker, action);
  };

/**
 * Waits for what a function promises, which keeps its type; the result of a bare `yield` has none. Another
 * worker needs no `ask`: `yield* showFailure(text)`. The bank is asked by `answerOrAlert` of `askBank.ts`.
 *
 *     const token = yield* ask(push.getToken);
 */
export function* ask<Args extends unknown[], Result>(
  service: (...args: Args) => Result,
  ...args: Args
): Generator<unknown, Awaited<Result>> {
  return yield call<(...args: unknown[]) => unknown>(service as () => unknown, ...args);
}

/** Reads the store from a worker: `const cards = yield* read((state) => state.card.list)` */
export function* read<Value>(selector: (state: RootState) => Value): Generator<unknown, Value> {
  return yield select(selector);
}
