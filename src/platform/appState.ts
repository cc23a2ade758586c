import { AppState, type AppStateStatus } from 'react-native';

/** Hears when the app comes to the front ("active") or leaves it ("background"); the answer ends it. */
export function onAppState(listener: (state: AppStateStatus) => void): () => void {
  const subscription = AppState.addEventListener('change', listener);
  return () => subscription.remove();
}

export const isInBackground = () => AppState.currentState === 'background';
