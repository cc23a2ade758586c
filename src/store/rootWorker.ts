import { call, delay, fork } from 'redux-saga/effects';
import type { Workers } from '../state/register';
import { reportFault } from '../state/workers';
import * as features from './features';

/** A group that fails starts again. The pause keeps one that can't start at all from freezing the app. */
function* keepListening(group: Workers[string]) {
  while (true)
    try {
      yield call(group);
      return;
    } catch (failure) {
      reportFault(failure);
      yield delay(100);
    }
}

/** Starts the effect workers of every feature, for the life of the app. */
export function* root() {
  for (const feature of Object.values(features))
    for (const group of Object.values<Workers[string]>('workers' in feature ? feature.workers : {}))
      yield fork(keepListening, group);
}
