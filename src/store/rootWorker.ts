import { call, delay, fork } from 'redux-saga/effects';
import type { Workers } from '../state/register';
import * as features from './features';

type Feature = (typeof features)[keyof typeof features];
type NamesOf<Groups> = Groups extends unknown ? keyof Groups : never;

/** Where groups listen for the same action, their workers start in this order. Any other group follows. */
const order: string[] = [
  'transferMoney',
  'aocLimits',
  'bankBins',
  'card',
  'picker',
  'profile',
  'account',
  'user',
  'cheque',
  'accountOtp',
  'timer',
  'cardReplica',
  'dashboard2',
  'messages',
  'workflow',
  'virtualCounter',
  'dalvira2',
  'faceDetection',
  'pushNotification',
  'language',
  'registration',
  'receipt',
  'cardAccountManagement',
  'dashboardBill',
] satisfies NamesOf<Feature['workers']>[];
const placeOf = (name: string) => (order.includes(name) ? order.indexOf(name) : order.length);

/** A group that fails starts again. The pause keeps one that can't start at all from freezing the app. */
function* keepListening(group: Workers[string]) {
  while (true)
    try {
      yield call(group);
      return;
    } catch {
      yield delay(100);
    }
}

/** Starts the effect workers of every feature, for the life of the app. */
export function* root() {
  const groups = Object.values(features)
    .flatMap(({ workers }) => Object.entries<Workers[string]>(workers))
    .sort(([one], [other]) => placeOf(one) - placeOf(other));
  for (const [, group] of groups) yield fork(keepListening, group);
}
