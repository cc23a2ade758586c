import { fork } from 'redux-saga/effects';
import * as features from './features';

export function* root() {
  for (const feature of Object.values(features))
    if ('workers' in feature) for (const worker of Object.values(feature.workers)) yield fork(worker);
}
