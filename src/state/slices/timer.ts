import { delay, put } from 'redux-saga/effects';
import { actionCreator } from '../actionCreator';
import { createReduxConstant } from '../createReduxConstant';
import { sliceReducer } from '../sliceReducer';

const name = createReduxConstant('TIMER');

export const timerTypes = {
  SET_TIMER: name('SET_TIMER'),
  SET_IS_TIMER_DONE: name('SET_IS_TIMER_DONE'),
  SAGAS_START_TIMER: name('SAGA_START_TIMER'),
};

export const timerActions = {
  /** Counts down, from the beginning, until the customer may ask for another SMS. */
  startTimer: actionCreator<void>(timerTypes.SAGAS_START_TIMER),
  updateTimer: actionCreator<number>(timerTypes.SET_TIMER),
  setIsTimerDone: actionCreator<boolean>(timerTypes.SET_IS_TIMER_DONE),
};

const SECONDS = 60;

const twoDigits = (value: number) => String(value).padStart(2, '0');
const convertedTimer = (seconds: number) =>
  `${twoDigits(Math.trunc(seconds / 60))}:${twoDigits(seconds % 60)}`;

export const timerReducer = sliceReducer(
  { isTimerDone: true, timer: SECONDS, displayedTimer: convertedTimer(SECONDS) },
  {
    [timerTypes.SET_TIMER]: (_, timer: number) => ({ timer, displayedTimer: convertedTimer(timer) }),
    [timerTypes.SET_IS_TIMER_DONE]: 'isTimerDone',
  },
);

/** Reads the clock at each tick: in the background ticks come late, or not at all. */
export function* startTimer() {
  const start = Date.now();
  yield put(timerActions.setIsTimerDone(false));
  for (let left = SECONDS; left > 0; left = SECONDS - Math.trunc((Date.now() - start) / 1000)) {
    yield put(timerActions.updateTimer(left));
    yield delay(1000);
  }
  yield put(timerActions.setIsTimerDone(true));
  yield put(timerActions.updateTimer(SECONDS));
}
