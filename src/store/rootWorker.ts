import { call, delay, fork } from 'redux-saga/effects';
import type { Workers } from '@/state/register';
import { reportFault } from '@/state/workers';
import * as features from './features';

/** Starts a saga again when it fails. The pause keeps one that fails at once from freezing the app. */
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

/** The root saga: it starts those of every feature, for as long as the app runs. */
export function* root() {
  for (const feature of Object.values(features))
    for (const group of Object.values<Workers[string]>('workers' in feature ? feature.workers : {}))
      yield fork(keepListening, group);
}
