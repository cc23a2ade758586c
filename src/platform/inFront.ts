import { isInBackground, onAppState } from './appState';

/** Runs the task once the app has been in front for so many milliseconds at a stretch. The answer gives it up. */
export function onceInFront(duration: number | undefined, task: () => void): () => void {
  let timer: ReturnType<typeof setTimeout>;
  const watch = (isAway: boolean) => {
    clearTimeout(timer);
    if (!isAway) timer = setTimeout(finish, duration);
  };
  const stopListening = onAppState((state) => watch(state === 'background'));
  const stop = () => {
    clearTimeout(timer);
    stopListening();
  };
  function finish() {
    stop();
    task();
  }
  watch(isInBackground());
  return stop;
}
