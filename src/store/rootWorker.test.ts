import { applyMiddleware, legacy_createStore as createStore } from 'redux';
import createSagaMiddleware from 'redux-saga';
import { delay, take } from 'redux-saga/effects';
import type { Workers } from '../state/register';
import { RESET_FACTORY } from '../state/sliceReducer';
import { profileTypes } from '../state/slices/profile';
import { lazyWorker, untilLogout, untilProfileChange, watchEvery, watchLatest } from '../state/workers';
import { root } from './rootWorker';

let mockWorkers: Workers;
jest.mock('./features', () => {
  const feature = {
    get workers() {
      return mockWorkers;
    },
  };
  return Object.defineProperty({ feature }, '__esModule', { value: true });
});

let done: string[];

/** Starts these groups; the result dispatches actions by type, each with its position as payload. */
function start(groups: Workers) {
  mockWorkers = groups;
  const sagas = createSagaMiddleware();
  const store = createStore(() => null, undefined, applyMiddleware(sagas));
  sagas.run(root);
  return (...types: string[]) => {
    for (const [payload, type] of types.entries()) store.dispatch({ type, payload });
  };
}

type Sent = { type: string; payload: number };

function* slow({ type, payload }: Sent) {
  yield delay(10);
  done.push(`${type} ${payload}`);
}
function* failing({ type, payload }: Sent) {
  if (payload === 0) throw new Error('first run');
  yield* slow({ type, payload });
}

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
  dispatch('ASK');
  await settle();
  dispatch('OTHER', 'ASK');
  expect(done).toEqual(['ASK 1']);
});

test('the latest run replaces the one before, unless every action counts', async () => {
  const dispatch = start({
    *group() {
      yield watchLatest('LATEST', slow);
      yield watchEvery('EVERY', slow);
    },
  });
  dispatch('LATEST', 'LATEST', 'EVERY', 'EVERY');
  await settle();
  expect(done).toEqual(['LATEST 1', 'EVERY 2', 'EVERY 3']);
});

const PROFILE_CHANGE = profileTypes.SAGAS_RUN_PROFILE_SIDE_EFFECTS;

test.each([
  { lives: 'until the logout', until: untilLogout, end: RESET_FACTORY, left: [] },
  { lives: 'until the logout', until: untilLogout, end: PROFILE_CHANGE, left: ['LOAD 0'] },
  { lives: 'for one profile', until: untilProfileChange, end: RESET_FACTORY, left: [] },
  { lives: 'for one profile', until: untilProfileChange, end: PROFILE_CHANGE, left: [] },
])('of a worker that lives $lives, $end leaves $left, and it runs again later', async (row) => {
  const dispatch = start({
    *group() {
      yield watchLatest('LOAD', row.until(lazyWorker(async () => ({ slow }), 'slow')));
    },
  });
  dispatch('LOAD', row.end);
  await settle();
  expect(done).toEqual(row.left);
  dispatch('ANYTHING', 'LOAD');
  await settle();
  expect(done).toEqual([...row.left, 'LOAD 1']);
});

test('groups that share an action start their workers in the given order', async () => {
  const listening = (name: string) =>
    function* group() {
      yield watchLatest('PROFILE', () => done.push(name));
    };
  const names = ['unknown', 'account', 'picker', 'card'];
  start(Object.fromEntries(names.map((name) => [name, listening(name)])))('PROFILE');
  expect(done).toEqual(['card', 'picker', 'account', 'unknown']);
});
