import { AudioModule, requestRecordingPermissionsAsync } from 'expo-audio';
import { writeDocument } from './files';
import { wavFile } from './wav';

type Recording = {
  stream: InstanceType<typeof AudioModule.AudioStream>;
  samples: Uint8Array[];
  /** Whether the microphone is on. Before that the phone ignores a stop. */
  isOn: boolean;
};

let current: Recording | undefined;

function turnOff({ stream }: Recording) {
  stream.stop();
  stream.release();
}

/** Records speech into a WAV file. */
export const WavRecorder = {
  async startRecording(): Promise<void> {
    WavRecorder.closeRecording();
    const stream = new AudioModule.AudioStream({ sampleRate: 16000, channels: 1, encoding: 'int16' });
    const recording: Recording = { stream, samples: [], isOn: false };
    current = recording;
    stream.addListener('audioStreamBuffer', ({ data }) => recording.samples.push(new Uint8Array(data)));
    await requestRecordingPermissionsAsync();
    // Closed meanwhile: the microphone stays off.
    if (current !== recording) return;
    await stream.start();
    recording.isOn = true;
    if (current !== recording) turnOff(recording);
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
    if (current?.isOn) turnOff(current);
    current = undefined;
  },
};
