/*
 * Closes a recording before and after its microphone has come on, and checks that it ends up off.
 * The test itself decides when the start is finished, through the function that the false stream
 * leaves in mockMicrophone.
 */
import { WavRecorder } from './wavRecorder';

/** A microphone that takes a while to start, and that nobody can stop before it has. */
const mockMicrophone = { isOn: false, start: () => {} };

jest.mock('./files', () => ({}));
jest.mock('expo-audio', () => ({
  requestRecordingPermissionsAsync: async () => {},
  AudioModule: {
    AudioStream: class {
      addListener() {}
      start = () =>
        new Promise<void>((resolve) => {
          mockMicrophone.start = () => {
            mockMicrophone.isOn = true;
            resolve();
          };
        });
      stop() {
        mockMicrophone.isOn = false;
      }
      release() {}
    },
  },
}));

test.each([
  ['while it starts', true],
  ['afterwards', false],
])('a recording that is closed %s leaves the microphone off', async (_, isEarly) => {
  const starting = WavRecorder.startRecording();
  // By now startRecording has its permission and waits in stream.start(), so an early close finds
  // isOn still false.
  await Promise.resolve();
  if (isEarly) WavRecorder.closeRecording();
  mockMicrophone.start();
  await starting;
  expect(mockMicrophone.isOn).toBe(!isEarly);
  WavRecorder.closeRecording();
  expect(mockMicrophone.isOn).toBe(false);
});
