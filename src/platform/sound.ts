import { createAudioPlayer, setAudioModeAsync } from 'expo-audio';
import { os } from './os';

/** Plays a sound file; answers whether it played to its end or was stopped by the signal. */
export async function playSound(address: string, signal?: AbortSignal): Promise<boolean> {
  // An iPhone would be mute with its ring switch off, and after a recording in any case.
  if (os === 'ios') await setAudioModeAsync({ playsInSilentMode: true });
  if (signal?.aborted) return false;
  // Otherwise iOS ends all sound a moment after the player's, and with it the recording that has begun by then.
  const player = createAudioPlayer(address, { keepAudioSessionActive: true });
  try {
    return await new Promise<boolean>((resolve, reject) => {
      player.addListener('playbackStatusUpdate', ({ didJustFinish, error }) => {
        if (error) reject(new Error(error));
        else if (didJustFinish) resolve(true);
      });
      signal?.addEventListener('abort', () => resolve(false));
      player.play();
    });
  } finally {
    // Taken off the list alone, it would play on.
    player.pause();
    player.remove();
    player.release();
  }
}
