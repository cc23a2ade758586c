/*
 * Runs the real root saga on a bare Redux store, with small groups of test workers in place of the
 * features. Each test hands its groups to a starter, dispatches actions under fake timers, and
 * compares the finished runs collected in a shared list. An entry joins the action type with its
 * position in the dispatch call, so the list shows which runs were completed, replaced or stopped,
 * and in what order.
 */
import { applyMiddleware, legacy_createStore as createStore } from 'redux';
import createSagaMiddleware from 'redux-saga';
import { delay, put, take } from 'redux-saga/effects';
import { logFault } from '@/platform/faultLog';
import { PROFILE_SWITCHED, RESET_FACTORY } from '@/state/lifetime';
import type { Workers } from '@/state/register';
import { lazyWorker, muteStoppedWorkers, watchEvery, watchFirst, watchLatest } from '@/state/workers';
import { root } from './rootWorker';

let mockWorkers: Workers;
jest.mock('./features', () => {
  const feature = {
    // A getter, because the root saga must read the groups of the current test, which are assigned
    // just before it runs.
    get workers() {
      return mockWorkers;
    },
  };
  // Defined this way the marker is not enumerable, so the root saga's Object.values finds the
  // feature alone. An enumerable true would make its 'in' check throw.
  return Object.defineProperty({ feature }, '__esModule', { value: true });
});

let done: string[];

/** Starts these groups; the result dispatches actions by type, each with its position as payload. */
function start(groups: Workers) {
  mockWorkers = groups;
  const sagas = createSagaMiddleware({ effectMiddlewares: [muteStoppedWorkers] });
  const store = createStore(() => null, undefined, applyMiddleware(sagas));
  sagas.run(root);
  return (...types: string[]) => {
    // Positions start again at 0 with every call of the returned function.
    for (const [payload, type] of types.entries()) store.dispatch({ type, payload });
  };
}

type Sent = { type: string; payload: number };

function* slow({ type, payload }: Sent) {
  yield delay(10);
  done.push(`${type} ${payload}`);
}
function* failing({ type, payload }: Sent) {
  // Only position 0 fails, so a second action of the same type in one call shows whether the
  // watcher survived.
  if (payload === 0) throw new Error('first run');
  yield* slow({ type, payload });
}

/**
 * Long enough for the 100 ms pause before a group restarts plus the 10 ms of a slow run.
 */
const settle = () => jest.advanceTimersByTimeAsync(200);

beforeEach(() => {
  jest.useFakeTimers();
  done = [];
});
afterEach(() => jest.useRealTimers());

test('a failing worker stops neither its own type, nor a sibling under way, nor another group', async () => {
  const dispatch = start({
    *one() {
      yield watchLatest('FAILING', failing);
      yield watchEvery('SIBLING', slow);
    },
    *other() {
      yield watchLatest('OTHER', slow);
    },
  });
  // Sent on its own, so that it is still waiting when FAILING 0 throws, and FAILING still begins
  // at position 0.
  dispatch('SIBLING');
  dispatch('FAILING', 'FAILING', 'OTHER');
  await settle();
  expect(done).toEqual(['SIBLING 0', 'FAILING 1', 'OTHER 2']);
});

test('a group that fails itself starts again, and one that never can does not block the app', async () => {
  const dispatch = start({
    broken: () => {
      throw new Error('never starts');
    },
    *fragile() {
      const { payload }: Sent = yield take('ASK');
      if (payload === 0) throw new Error('first time');
      done.push(`ASK ${payload}`);
    },
  });
  // This ASK carries 0 and makes the group throw. After the pause it listens again, and the ASK at
  // position 1 is recorded synchronously, so no second wait is needed.
  dispatch('ASK');
  await settle();
  dispatch('OTHER', 'ASK');
  expect(done).toEqual(['ASK 1']);
});

test('the latest run replaces the one before, unless every action counts, or the first', async () => {
  const dispatch = start({
    *group() {
      yield watchLatest('LATEST', slow);
      yield watchEvery('EVERY', slow);
      yield watchFirst('FIRST', slow);
    },
  });
  // Positions run from 0 to 5: LATEST 1 replaces LATEST 0, both EVERY runs finish, and FIRST 5 is
  // ignored because FIRST 4 is still under way.
  dispatch('LATEST', 'LATEST', 'EVERY', 'EVERY', 'FIRST', 'FIRST');
  await settle();
  expect(done).toEqual(['LATEST 1', 'EVERY 2', 'EVERY 3', 'FIRST 4']);
});

test.each([
  { lasts: undefined, end: RESET_FACTORY, left: [] },
  { lasts: undefined, end: PROFILE_SWITCHED, left: [] },
  { lasts: 'login', end: RESET_FACTORY, left: [] },
  { lasts: 'login', end: PROFILE_SWITCHED, left: ['LOAD 0'] },
  { lasts: 'app', end: RESET_FACTORY, left: ['LOAD 0'] },
] as const)('of a worker that lasts $lasts, $end leaves $left, and it runs again later', async (row) => {
  const dispatch = start({
    *group() {
      yield watchFirst(
        'LOAD',
        lazyWorker(async () => ({ slow }), 'slow'),
        { lasts: row.lasts },
      );
    },
  });
  dispatch('LOAD', row.end);
  await settle();
  expect(done).toEqual(row.left);
  // The filler takes position 0, so the new run is recorded as LOAD 1 and can't be mistaken for
  // the earlier LOAD 0.
  dispatch('ANYTHING', 'LOAD');
  await settle();
  expect(done).toEqual([...row.left, 'LOAD 1']);
});

test('a profile switch stops neither the worker that makes it nor what it starts', async () => {
  function* switchProfile() {
    yield put({ type: PROFILE_SWITCHED, payload: 0 });
    yield put({ type: 'COUNT', payload: 0 });
  }
  const dispatch = start({
    *group() {
      yield watchLatest('CHOOSE', switchProfile, { lasts: 'login' });
      // This worker is started by the very action that ends the default lifetime, and must survive
      // it.
      yield watchLatest(PROFILE_SWITCHED, slow);
      yield watchLatest('COUNT', slow);
    },
  });
  dispatch('CHOOSE', 'CHOOSE');
  await settle();
  expect(done).toEqual([`${PROFILE_SWITCHED} 0`, 'COUNT 0']);
});

test.each([
  ['a logout', RESET_FACTORY, ['tidied']],
  ['the next run', 'LOAD', ['stored', 'tidied', 'stored', 'tidied']],
])('a worker stopped by %s tidies up, and stores only within its lifetime', async (_, stop, left) => {
  function* load() {
    try {
      yield delay(10);
    } finally {
      // A cancelled saga still runs its finally block, effects included, so the tidying goes on
      // after the stop.
      yield delay(1);
      yield put({ type: 'STORE' });
      done.push('tidied');
    }
  }
  const dispatch = start({
    *group() {
      yield watchLatest(
        'LOAD',
        lazyWorker(async () => ({ load }), 'load'),
      );
      yield watchEvery('STORE', () => done.push('stored'));
    },
  });
  dispatch('LOAD');
  // Half of the 10 ms delay, so the stop reaches the worker inside its try block. With a second
  // LOAD, both the stopped run and its successor store and tidy; after a logout the put has no
  // effect, yet the line after it still runs.
  await jest.advanceTimersByTimeAsync(5);
  dispatch(stop);
  await settle();
  expect(done).toEqual(left);
});

test('an error of the program is reported, a failed request is not', () => {
  const failures = [new TypeError('x is not a function'), new Error('Network Error'), { status: 500 }];
  function fail({ payload }: Sent) {
    throw failures[payload];
  }
  start({
    *group() {
      yield watchEvery('FAIL', fail);
    },
  })('FAIL', 'FAIL', 'FAIL');
  // The payload picks the failure, and only position 0, the TypeError, is reported. Splicing also
  // empties the recorded calls.
  expect(jest.mocked(logFault).mock.calls.splice(0)).toEqual([[failures[0]]]);
});
