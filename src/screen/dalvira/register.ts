import { accountOtpReducer } from '../../domain/pin/accountOtpSlice';
import type { Screens, Workers } from '../../state/register';
import { startTimer, timerReducer, timerTypes } from '../../state/slices/timer';
import { watchLatest } from '../../state/workers';
import { placeholderScreen, placeholderSlice, placeholderWorker } from '../placeholders';

export const slices = {
  harim: placeholderSlice,
  dalvira: placeholderSlice,
  accountOtp: accountOtpReducer,
  timer: timerReducer,
  dalvira2: placeholderSlice,
};

export const workers = {
  accountOtp: placeholderWorker,
  *timer() {
    yield watchLatest(timerTypes.SAGAS_START_TIMER, startTimer);
  },
  dalvira2: placeholderWorker,
} satisfies Workers;

export const screens = {
  dalvira: placeholderScreen,
  dalviraWelcome: placeholderScreen,
  dalviraPassword: placeholderScreen,
  dalviraFingerprint: placeholderScreen,
  dalviraLogin: placeholderScreen,
  dalviraAddToken: placeholderScreen,
  dalviraAddNewCard: placeholderScreen,
  dalviraHelp: placeholderScreen,
  dalviraSelectCard: placeholderScreen,
  dalviraChangePassword: placeholderScreen,
  dalviraTokenActivation: placeholderScreen,
  dalviraAccountTokenActivation: placeholderScreen,
  dalviraSelectAccount: placeholderScreen,
} satisfies Screens;
