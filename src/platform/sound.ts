import { createAudioPlayer } from 'expo-audio';

/** Plays a sound file; answers whether it played to its end or was stopped by the signal. */
export async function playSound(address: string, signal?: AbortSignal): Promise<boolean> {
  if (signal?.aborted) return false;
  const player = createAudioPlayer(address);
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
    player.remove();
  }
}
