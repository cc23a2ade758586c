import { settings } from './settings';

/** Shows a fault of the program to its developer. Under jest and in a journey it fails the test instead. */
export function logFault(fault: unknown) {
  if (__DEV__ || settings.isSandbox) console.error(fault);
}
