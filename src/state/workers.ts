import { call, race, take, takeEvery, takeLatest } from 'redux-saga/effects';
import { type Action, RESET_FACTORY } from './sliceReducer';
import { profileTypes } from './slices/profile';

// biome-ignore lint/suspicious/noExplicitAny: each worker names its own action
type Worker = (action: any) => unknown;

/** A type, or a test where one type stands for several things that go on side by side. */
type Pattern = string | ((action: Action) => boolean);

/** A failure ends this run only: its watcher, its siblings and all other groups go on. */
const contained = (worker: Worker) =>
  function* run(action: Action) {
    try {
      yield call(worker, action);
    } catch {}
  };

/** Runs the worker for each action of the type, ending the run before it. */
export const watchLatest = (type: Pattern, worker: Worker) => takeLatest(type, contained(worker));

/** Runs the worker for each action of the type, side by side. */
export const watchEvery = (type: string, worker: Worker) => takeEvery(type, contained(worker));

/** A worker whose code is loaded at its first action, so that it costs nothing at start-up. */
export const lazyWorker = <Module, Name extends keyof Module>(load: () => Promise<Module>, name: Name) =>
  function* run(action: Action): Generator<unknown> {
    const module = (yield call(load)) as Module;
    yield call(module[name] as Worker, action);
  };

/** The worker stops where it stands when one of these actions comes, and stores nothing any more. */
const until =
  (...types: string[]) =>
  (worker: Worker) =>
    function* run(action: Action) {
      yield race([call(worker, action), take(types)]);
    };

/** For what belongs to whoever has logged in: `watchLatest(GET_MESSAGES, untilLogout(fetchMessages))` */
export const untilLogout = until(RESET_FACTORY);

/** For what belongs to the person or company they act for, such as accounts and cards. */
export const untilProfileChange = until(RESET_FACTORY, profileTypes.SAGAS_RUN_PROFILE_SIDE_EFFECTS);
