/*
 * Gathers what the store needs for PIN codes: reducers that hold the state, and workers that
 * answer the wish to send an account's code and the wishes for the timer.
 */
import type { Workers } from '@/state/register';
import { isTimerWish, runTimer, timerReducer } from '@/state/slices/timer';
import { lazyWorker, watchLatest } from '@/state/workers';
import { accountOtpReducer, accountOtpTypes } from './accountOtpSlice';
import { dashboardHarimReducer, harimReducer } from './harimSlice';

export const slices = {
  harim: harimReducer,
  dashboardHarim: dashboardHarimReducer,
  accountOtp: accountOtpReducer,
  timer: timerReducer,
};

/**
 * The sagas' module loads when this function is called, not along with this one.
 */
const send = lazyWorker(() => import('./accountOtpSagas'), 'send');

export const workers = {
  *accountOtp() {
    yield watchLatest(accountOtpTypes.SAGAS_SEND, send);
  },
  *timer() {
    yield watchLatest(isTimerWish, runTimer, { lasts: 'app' });
  },
} satisfies Workers;
