import type { AppStateStatus } from 'react-native';

// Stands in for `appState`: tests send the app to the background and bring it back.

type Listener = (state: AppStateStatus) => unknown;

export const stateListeners = new Set<Listener>();
let current: AppStateStatus = 'active';

export const isInBackground = () => current === 'background';

export function onAppState(listener: Listener) {
  stateListeners.add(listener);
  return () => stateListeners.delete(listener);
}

export function moveApp(state: AppStateStatus) {
  current = state;
  for (const listener of [...stateListeners]) listener(state);
}
