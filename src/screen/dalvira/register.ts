import type { Screens, Workers } from '../../state/register';
import { placeholderScreen, placeholderSlice, placeholderWorker } from '../placeholders';

export const slices = {
  dalvira: placeholderSlice,
  dalvira2: placeholderSlice,
};

export const workers = {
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
