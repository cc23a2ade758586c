import { accountOtpReducer } from '../../state/accountOtp';
import type { Screens, Workers } from '../../state/register';
import { startTimer, timerReducer, timerTypes } from '../../state/timer';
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
  dalvira: placeholderScreen('dalvira'),
  dalviraWelcome: placeholderScreen('dalviraWelcome'),
  dalviraPassword: placeholderScreen('dalviraPassword'),
  dalviraFingerprint: placeholderScreen('dalviraFingerprint'),
  dalviraLogin: placeholderScreen('dalviraLogin'),
  dalviraAddToken: placeholderScreen('dalviraAddToken'),
  dalviraAddNewCard: placeholderScreen('dalviraAddNewCard'),
  dalviraHelp: placeholderScreen('dalviraHelp'),
  dalviraSelectCard: placeholderScreen('dalviraSelectCard'),
  dalviraChangePassword: placeholderScreen('dalviraChangePassword'),
  dalviraTokenActivation: placeholderScreen('dalviraTokenActivation'),
  dalviraAccountTokenActivation: placeholderScreen('dalviraAccountTokenActivation'),
  dalviraSelectAccount: placeholderScreen('dalviraSelectAccount'),
} satisfies Screens;
