import { BackHandler } from 'react-native';

/** Answers true when it has taken the press. */
export type BackKeyHandler = () => boolean;

/** Listens to the phone's back key; the answer ends it. The newest handler is asked first. */
export function onBackKey(handler: BackKeyHandler): () => void {
  const subscription = BackHandler.addEventListener('hardwareBackPress', handler);
  return () => subscription.remove();
}
