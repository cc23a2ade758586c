/*
 * Gathers the reducers, workers and pages that this part adds to the app, each under the name by
 * which the rest reaches it. The keys of slices are names in the store's state, as in the
 * dalvira.tabs that useTokenList selects; those of screens are the route names given to navigate.
 */
import type { Screens, Workers } from '@/state/register';
import { networkListeners } from './activation/workers';
import { dalvira2Reducer } from './dalvira2Slice';
import { dalviraReducer } from './dalviraSlice';

export const slices = {
  dalvira: dalviraReducer,
  dalvira2: dalvira2Reducer,
};

export const workers = {
  dalvira2: networkListeners,
} satisfies Workers;

/**
 * Each page is wrapped in a function, so its module is loaded when that is called and not along
 * with this one. satisfies checks the entries against Screens yet keeps their exact keys in the
 * type.
 */
export const screens = {
  dalvira: () => import('./list/Dalvira'),
  dalviraWelcome: () => import('./gate/Welcome'),
  dalviraPassword: () => import('./gate/DalviraPassword'),
  dalviraFingerprint: () => import('./gate/DalviraActiveFingerPrint'),
  dalviraLogin: () => import('./gate/LoginDalvira'),
  dalviraAddToken: () => import('./add/AddToken'),
  dalviraAddNewCard: () => import('./add/DalviraAddNewCard'),
  dalviraHelp: () => import('./activation/DalviraHelp'),
  dalviraSelectCard: () => import('./activation/SelectCard'),
  dalviraChangePassword: () => import('./gate/DalviraChangePassword'),
  dalviraTokenActivation: () => import('./activation/CardActivation'),
  dalviraAccountTokenActivation: () => import('./activation/PhoneActivation'),
  dalviraSelectAccount: () => import('./activation/SelectAccount'),
} satisfies Screens;
