import { screen } from '@testing-library/react-native';
import { press } from '@/app/testing';
import { queuedSentences } from '@/sandbox/books/speech';
import { bank, store } from '@/screen/testing';
import { userActions } from '@/state/slices/user';

// For tests of pages that listen: a phone with a microphone and a speaker. Import this before those pages.

const mockPhone = { isRecording: false, recordings: 0, files: new Set<string>() };

/** Whether it records, how often it has, and the files that lie in the app's documents. */
export const microphone = mockPhone;

jest.mock('@/platform/sound', () => ({ playSound: async () => true }));
jest.mock('@/platform/files', () => ({
  writeDocument: async (name: string) => mockPhone.files.add(name) && name,
  readDocument: async () => 'UklGRg==',
  deleteDocument: async (name: string) => void mockPhone.files.delete(name),
}));
jest.mock('@/platform/wavRecorder', () => ({
  WavRecorder: {
    async startRecording() {
      mockPhone.isRecording = true;
      mockPhone.recordings++;
    },
    async stopRecording(name: string) {
      mockPhone.isRecording = false;
      mockPhone.files.add(name);
    },
    closeRecording() {
      mockPhone.isRecording = false;
    },
  },
}));

beforeEach(() => void Object.assign(mockPhone, { isRecording: false, recordings: 0, files: new Set() }));

/** As the bank's settings do. */
export const switchVoiceOn = () =>
  store.dispatch(userActions.setConfigs({ ...store.getState().user.configs, isVoiceAssistantEnable: true }));

/** Waits until the assistant listens, and answers it. */
export async function says(sentence: string) {
  await screen.findByText('ضبط');
  queuedSentences(bank).push(sentence);
  await press('ارسال');
}
