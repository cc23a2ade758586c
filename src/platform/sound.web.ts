/** Plays a sound file; answers whether it played to its end or was stopped by the signal. */
export function playSound(address: string, signal?: AbortSignal): Promise<boolean> {
  if (signal?.aborted) return Promise.resolve(false);
  return new Promise((resolve, reject) => {
    const player = new Audio(address);
    player.onended = () => resolve(true);
    signal?.addEventListener('abort', () => {
      resolve(false);
      player.pause();
    });
    player.play().catch(reject);
  });
}
