import { END, eventChannel } from 'redux-saga';
import { delay, put, takeMaybe } from 'redux-saga/effects';
import { stopwatch } from '@/platform/stopwatch';
import { actionCreator } from '../actionCreator';
import { createReduxConstant } from '../createReduxConstant';
import { type Action, sliceReducer } from '../sliceReducer';
import { read } from '../workers';

const name = createReduxConstant('TIMER');

const timerTypes = {
  SET_TIMER: name('SET_TIMER'),
  SET_DEFAULT_TIMER: name('SET_DEFAULT_TIMER'),
  SET_IS_TIMER_DONE: name('SET_IS_TIMER_DONE'),
  SAGAS_START_TIMER: name('SAGA_START_TIMER'),
  SAGAS_STOP_TIMER: name('SAGA_STOP_TIMER'),
  SAGAS_UPDATE_TIMER: name('SAGA_UPDATE_TIMER'),
};

export const timerActions = {
  /** Counts down, from the beginning, until the customer may ask for another SMS. */
  startTimer: actionCreator<void>(timerTypes.SAGAS_START_TIMER),
  stopTimer: actionCreator<void>(timerTypes.SAGAS_STOP_TIMER),
  /** Shows these seconds; with `{ sagas: true }` it counts down from them. */
  updateTimer: actionCreator<number>(timerTypes.SET_TIMER, timerTypes.SAGAS_UPDATE_TIMER),
  setDefaultTimer: actionCreator<number>(timerTypes.SET_DEFAULT_TIMER),
  setIsTimerDone: actionCreator<boolean>(timerTypes.SET_IS_TIMER_DONE),
};

const SECONDS = 60;

const twoDigits = (value: number) => String(value).padStart(2, '0');

/** What is left now of `duration` seconds that began at the time `start`. */
function convertDurationToTimer(start: number, duration: number) {
  const diff = duration - Math.trunc((Date.now() - start) / 1000);
  const minutes = twoDigits(Math.trunc(diff / 60));
  const seconds = twoDigits(diff % 60);
  return { minutes, seconds, diff, text: `${minutes}:${seconds}` };
}

const convertedTimer = (seconds: number) => convertDurationToTimer(Date.now(), seconds).text;

type Tick = ReturnType<typeof convertDurationToTimer>;
type Countdown = { duration: number; onChange: (tick: Tick) => void; onEnd: () => void };

/** Gives the function to call at each tick. It looks at the time: in the background ticks come late, or never. */
function timerify({ duration, onChange, onEnd }: Countdown) {
  const passed = stopwatch();
  return () => {
    const tick = convertDurationToTimer(Date.now() - passed(), duration);
    if (tick.diff > 0) onChange(tick);
    else onEnd();
  };
}

const showing = (timer: number) => ({ timer, displayedTimer: convertedTimer(timer) });

export const timerReducer = sliceReducer(
  { isTimerDone: true, defaultTimer: SECONDS, ...showing(SECONDS) },
  {
    [timerTypes.SET_TIMER]: (_, timer: number) => showing(timer),
    [timerTypes.SET_DEFAULT_TIMER]: (_, defaultTimer: number) => ({ defaultTimer, ...showing(defaultTimer) }),
    [timerTypes.SET_IS_TIMER_DONE]: 'isTimerDone',
  },
  { lasts: 'app' },
);

const countdown = (duration: number) =>
  eventChannel<Tick>((emit) => {
    const interval = setInterval(timerify({ duration, onChange: emit, onEnd: () => emit(END) }), 1000);
    return () => clearInterval(interval);
  });

function* timerTask(duration: number) {
  const ticks = countdown(duration);
  try {
    let tick: Pick<Tick, 'diff'> | END = { diff: duration };
    while ('diff' in tick) {
      yield put(timerActions.updateTimer(tick.diff));
      tick = (yield takeMaybe(ticks)) as Tick | END;
    }
  } finally {
    ticks.close();
  }
}

const { SAGAS_START_TIMER: START, SAGAS_STOP_TIMER: STOP, SAGAS_UPDATE_TIMER: UPDATE } = timerTypes;

/** One watcher for all three types, so that each of them cancels the countdown under way. */
export const isTimerWish = ({ type }: Action) => type === START || type === STOP || type === UPDATE;

export function* runTimer({ type, payload }: Action) {
  const { defaultTimer } = yield* read((state) => state.timer);
  yield put(timerActions.setIsTimerDone(type !== START));
  if (type === STOP) {
    yield put(timerActions.updateTimer(0));
    yield delay(1000);
  } else yield* timerTask(type === START ? defaultTimer : Number(payload));
  yield put(timerActions.setIsTimerDone(true));
  yield put(timerActions.updateTimer(defaultTimer));
}
