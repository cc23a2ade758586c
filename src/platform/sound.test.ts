/*
 * Runs playSound against a false phone that makes a sound only once the audio mode allows silent
 * playing. Each case starts a prompt, ends it in its own way, and checks both the answer and that
 * no player is left sounding.
 */
import { playSound } from './sound';

/** A phone that has been silenced, and how many of its players sound. */
const mockPhone = { playsInSilentMode: false, sounding: 0, finish: () => {} };

jest.mock('expo-audio', () => ({
  async setAudioModeAsync({ playsInSilentMode = false }) {
    Object.assign(mockPhone, { playsInSilentMode });
  },
  createAudioPlayer() {
    let isPlaying = false;
    const turn = (next: boolean) => {
      // Counts changes only: play adds 1, the first pause takes it off, and a second pause adds 0.
      mockPhone.sounding += Number(next) - Number(isPlaying);
      isPlaying = next;
    };
    return {
      addListener(_event: string, listener: (status: { didJustFinish: boolean }) => void) {
        mockPhone.finish = () => listener({ didJustFinish: true });
      },
      play: () => turn(mockPhone.playsInSilentMode),
      pause: () => turn(false),
      // Takes it off the list of players, and no more.
      remove() {},
      release() {},
    };
  },
}));

test.each([
  ['its end', true, () => mockPhone.finish()],
  ['the signal', false, (stop: AbortController) => stop.abort()],
])('a prompt sounds until %s', async (_, isWhole, end) => {
  const stop = new AbortController();
  const playing = playSound('prompt.aac', stop.signal);
  // Lets playSound get past its wait for the audio mode, so that it has called play.
  await Promise.resolve();
  expect(mockPhone.sounding).toBe(1);
  end(stop);
  expect(await playing).toBe(isWhole);
  expect(mockPhone.sounding).toBe(0);
});
