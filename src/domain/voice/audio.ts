import { deleteDocument, readDocument, writeDocument } from '@/platform/files';
import { apiLevel } from '@/platform/os';
import { askPermissions } from '@/platform/permissions';
import { playSound } from '@/platform/sound';
import { WavRecorder } from '@/platform/wavRecorder';

const PROMPT = 'sound.aac';
const RECORDING = 'new_wav_file.wav';

export const NOT_RECEIVED = 'ورودی دریافت نشد، لطفا دوباره تلاش کنید';

/** Since Android 11 an app's own files need no permission. */
export const checkPermissions = () =>
  askPermissions(apiLevel >= 30 ? ['microphone'] : ['storage', 'microphone']);

/** Plays Base64 sound until it ends or the signal fires. */
export async function play(sound: string | undefined, signal?: AbortSignal) {
  if (!sound) throw NOT_RECEIVED;
  await playSound(await writeDocument(PROMPT, sound), signal);
}

const forget = (name: string) => deleteDocument(name).catch(() => {});

/** Ends the recording and gives it as Base64 text. Its file goes at once: it may hold a spoken PIN. */
export async function takeRecording() {
  try {
    await WavRecorder.stopRecording(RECORDING);
    return await readDocument(RECORDING);
  } finally {
    await forget(RECORDING);
  }
}

/** Turns the microphone off, and leaves nothing of a conversation on the phone. */
export function closeRecorder() {
  WavRecorder.closeRecording();
  forget(RECORDING);
  forget(PROMPT);
}
