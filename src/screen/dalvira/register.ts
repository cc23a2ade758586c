import type { Screens, Workers } from '../../state/register';
import { placeholderScreen, placeholderWorker } from '../placeholders';
import { dalvira2Reducer } from './dalvira2Slice';
import { dalviraReducer } from './dalviraSlice';

export const slices = {
  dalvira: dalviraReducer,
  dalvira2: dalvira2Reducer,
};

export const workers = {
  dalvira2: placeholderWorker,
} satisfies Workers;

export const screens = {
  dalvira: () => import('./list/Dalvira'),
  dalviraWelcome: () => import('./gate/Welcome'),
  dalviraPassword: () => import('./gate/DalviraPassword'),
  dalviraFingerprint: () => import('./gate/DalviraActiveFingerPrint'),
  dalviraLogin: () => import('./gate/LoginDalvira'),
  dalviraAddToken: () => import('./add/AddToken'),
  dalviraAddNewCard: () => import('./add/DalviraAddNewCard'),
  dalviraHelp: placeholderScreen,
  dalviraSelectCard: placeholderScreen,
  dalviraChangePassword: () => import('./gate/DalviraChangePassword'),
  dalviraTokenActivation: placeholderScreen,
  dalviraAccountTokenActivation: placeholderScreen,
  dalviraSelectAccount: placeholderScreen,
} satisfies Screens;
