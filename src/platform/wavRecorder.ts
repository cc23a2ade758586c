import { AudioModule, requestRecordingPermissionsAsync, setAudioModeAsync } from 'expo-audio';
import { writeDocument } from './files';
import { wavFile } from './wav';

type Recording = { stream: InstanceType<typeof AudioModule.AudioStream>; samples: Uint8Array[] };

let current: Recording | undefined;

/** Records speech into a WAV file. */
export const WavRecorder = {
  async startRecording(): Promise<void> {
    WavRecorder.closeRecording();
    const stream = new AudioModule.AudioStream({ sampleRate: 16000, channels: 1, encoding: 'int16' });
    const recording: Recording = { stream, samples: [] };
    current = recording;
    stream.addListener('audioStreamBuffer', ({ data }) => recording.samples.push(new Uint8Array(data)));
    await requestRecordingPermissionsAsync();
    await setAudioModeAsync({ allowsRecording: true, playsInSilentMode: true });
    // Closed meanwhile: the microphone stays off.
    if (current === recording) await stream.start();
  },

  /** Ends the recording and writes it into the app's documents under this name. */
  async stopRecording(name: string): Promise<void> {
    if (!current) throw new Error('Nothing is being recorded');
    const { stream, samples } = current;
    const { sampleRate, channels } = stream;
    WavRecorder.closeRecording();
    await writeDocument(name, wavFile(samples, sampleRate, channels));
  },

  /** Ends the recording and forgets it. */
  closeRecording(): void {
    if (!current) return;
    current.stream.stop();
    current.stream.release();
    current = undefined;
    // Otherwise an iPhone goes on playing through its earpiece.
    setAudioModeAsync({ allowsRecording: false }).catch(() => {});
  },
};
