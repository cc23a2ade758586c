import { writeDocument } from './files';
import { wavFile } from './wav';

const sampleRate = 16000;

let recorder: MediaRecorder | undefined;
let latest = 0;

/** Records speech into a WAV file. The browser asks for the microphone by itself. */
export const WavRecorder = {
  async startRecording(): Promise<void> {
    WavRecorder.closeRecording();
    const request = latest;
    const microphone = await navigator.mediaDevices.getUserMedia({ audio: true });
    recorder = new MediaRecorder(microphone);
    recorder.start();
    // Closed while the browser was asking.
    if (request !== latest) WavRecorder.closeRecording();
  },

  /** Ends the recording and writes it into the app's documents under this name. */
  async stopRecording(name: string): Promise<void> {
    const current = recorder;
    if (!current) throw new Error('Nothing is being recorded');
    const recorded = new Promise<Blob>((resolve) => {
      current.ondataavailable = ({ data }) => resolve(data);
    });
    WavRecorder.closeRecording();
    const decoder = new OfflineAudioContext(1, 1, sampleRate);
    const sound = await decoder.decodeAudioData(await (await recorded).arrayBuffer());
    const samples = Int16Array.from(sound.getChannelData(0), (value) => value * 0x7fff);
    await writeDocument(name, wavFile([new Uint8Array(samples.buffer)], sampleRate, 1));
  },

  /** Ends the recording and forgets it. */
  closeRecording(): void {
    latest++;
    recorder?.stop();
    for (const track of recorder?.stream.getTracks() ?? []) track.stop();
    recorder = undefined;
  },
};
