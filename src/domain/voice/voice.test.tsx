/*
 * Runs whole conversations against the sandbox bank, with a fake microphone, player and file
 * store. `show` renders a control that opens by itself, `says` answers it once it records, and the
 * tests then look at the requests sent, the files left and what the host was told. Store and fakes
 * are shared, so each test begins with a fresh login and voice switched on.
 */
import { microphone, says, switchVoiceOn } from './testing';
// The phone's fakes come first.

import { NavigationContext } from '@react-navigation/native';
import { act, render, screen } from '@testing-library/react-native';
import type { ComponentProps, ReactElement, ReactNode } from 'react';
import { Provider } from 'react-redux';
import { press } from '@/app/testing';
import { resourcesI18n } from '@/i18n';
import { WavRecorder } from '@/platform/wavRecorder';
import { asked, bank, fetchMock, hold, login, logout, settle, store } from '@/screen/testing';
import { NOT_RECEIVED } from './audio';
import { CANCELLED, convertTextToVoice } from './speech';
import { VirtualAssistant } from './VirtualAssistant';
import { VoiceConfirmation } from './VoiceConfirmation';

/**
 * Jest lifts `jest.mock` above the other code and lets its factory use outside variables only if
 * their names begin with "mock".
 */
const mockLine = { isDead: false };
// A factory that throws leaves no module behind, so the next import runs it again and can succeed.
jest.mock('./AssistantDialog', () => {
  if (mockLine.isDead) throw new Error('Loading module failed.');
  return jest.requireActual('./AssistantDialog');
});

const CARD = '9900113109277460';
const ACCOUNT = '1204418530';

const host = { setError: jest.fn(), setVariables: jest.fn() };
/**
 * Stands in for the navigation that `useIsFocused` reads, so a test can take the focus away
 * without a navigator.
 */
const page = { isFocused: true, listeners: new Set<() => void>() };
const navigation = {
  isFocused: () => page.isFocused,
  addListener(_: string, listener: () => void) {
    page.listeners.add(listener);
    return () => page.listeners.delete(listener);
  },
};
const wrapper = ({ children }: { children: ReactNode }) => (
  <Provider store={store}>
    <NavigationContext value={navigation as never}>{children}</NavigationContext>
  </Provider>
);

/**
 * The flag changes first, because the listeners make the hook read it again.
 */
function leavePage() {
  page.isFocused = false;
  for (const listener of page.listeners) listener();
}

const Assistant = (props: Partial<ComponentProps<typeof VirtualAssistant>>) => (
  <VirtualAssistant
    command="بگو"
    extraText={`شارژ با کارت ${CARD}`}
    openVirtualAssistant
    {...host}
    {...props}
  />
);

async function show(control: ReactElement) {
  render(control, { wrapper });
  await settle();
}

/**
 * The parsed bodies of the requests whose address ends with this step, in the order they were
 * sent.
 */
const bodiesTo = (step: string) =>
  fetchMock.mock.calls
    .filter(([url]) => String(url).endsWith(step))
    .map(([, init]) => JSON.parse(String(init?.body)));

beforeEach(async () => {
  host.setError.mockClear();
  host.setVariables.mockClear();
  page.isFocused = true;
  await login('direct');
  switchVoiceOn();
});

// The first test: what has loaded once stays loaded.
test('says why it stays silent if its code cannot be loaded, and starts at a later press', async () => {
  mockLine.isDead = true;
  await show(<Assistant openVirtualAssistant={false} />);
  await press('دستیار صوتی');
  expect(host.setError).toHaveBeenCalledWith(resourcesI18n.t('main.connectionError'));
  mockLine.isDead = false;
  await press('دستیار صوتی');
  screen.getByText('ضبط');
});

test('asks until nothing is missing, with the form’s latest words, and leaves no file', async () => {
  await show(<Assistant />);
  await says('09351234567 ایرانسل');
  screen.getByText('مبلغ را بگو');
  expect(microphone.files).not.toContain('new_wav_file.wav');
  screen.rerender(<Assistant extraText="" />);
  await says('۵۰۰۰۰');

  // After the first answer one entity, the amount, is missing; after the second none, which ends
  // the loop.
  expect(host.setVariables.mock.calls.map(([, count]) => count)).toEqual([1, 0]);
  expect(host.setVariables.mock.lastCall[0]).toContainEqual({ name: 'AMOUNT', value: '50000' });
  expect(microphone).toEqual({ isRecording: false, recordings: 2, files: new Set() });

  await press('دستیار صوتی');
  await says('شارژ');
  const [first, second, third] = bodiesTo('/NLU');
  // The command is the heard text, a space and `extraText`. The rerender emptied the latter, so
  // only the space is left. Both turns share a `userID`, by which the bank joins them.
  expect(second).toEqual({ command: '۵۰۰۰۰ ', userID: first.userID });
  // A new press begins a new conversation with its own uuid.
  expect(third.userID).not.toBe(first.userID);
});

// Closing the sheet during processing reports `CANCELLED`. Leaving the page or logging out closes
// the conversation through an effect's cleanup, which tells the host nothing.
test.each([
  ['the sheet is closed', () => press('بستن'), [[CANCELLED]]],
  ['the page is left', () => act(async () => leavePage()), []],
  ['the customer logs out', () => act(async () => void logout()), []],
])('records no more when %s while the next question is fetched', async (_, end, errors) => {
  await show(<Assistant />);
  await screen.findByText('ضبط');
  // Holds back the sound of the second question, so that the end falls into the wait for it. Its
  // late release must start no second recording.
  const question = hold('SpeechToText/TTS');
  await says('ایرانسل');
  await question.asked();
  await end();
  await question.release();
  expect(microphone).toEqual({ isRecording: false, recordings: 1, files: new Set() });
  expect(host.setError.mock.calls).toEqual(errors);
});

// `dismiss` reports a cancellation only in the processing step, so closing during a recording
// stays without a message.
test('sends nothing when it is closed while it records', async () => {
  await show(<Assistant />);
  await screen.findByText('ضبط');
  await press('بستن');
  expect(microphone.isRecording).toBe(false);
  expect(asked()).not.toContain('SpeechToText/ASR');
  expect(host.setError).not.toHaveBeenCalled();
});

test('a recording ends by itself with the eleventh second', async () => {
  const clock = jest.spyOn(globalThis, 'setInterval');
  await show(<Assistant />);
  await screen.findByText('00:00');
  // The clock's own callback is taken from the spy and called by hand, so the test need not wait
  // for real seconds.
  const tick = clock.mock.calls.find(([, delay]) => delay === 1000)?.[0] as () => void;
  clock.mockRestore();
  // The first tick ran at the start and showed 00:00. Ten more lead to 00:10 and leave `elapsed`
  // at 11; the next tick finds 11 > 10 and sends.
  act(() => Array.from({ length: 10 }).forEach(tick));
  screen.getByText('00:10');
  expect(asked()).not.toContain('SpeechToText/ASR');
  act(tick);
  await settle();
  expect(asked()).toContain('SpeechToText/ASR');
});

// The same account is refused for a charge, which takes cards only, and accepted for a bill. The
// other two numbers are not the customer's, and the list named in the text follows from whether
// the number looks like a card's.
test.each([
  [`شارژ حساب ${ACCOUNT}`, `شماره ${ACCOUNT} در لیست کارت ها وجود ندارد`],
  ['قبض 6104337812045597', 'شماره 6104337812045597 در لیست کارت ها وجود ندارد'],
  ['قبض حساب 1234567890', 'شماره 1234567890 در لیست حساب ها وجود ندارد'],
  [`قبض حساب ${ACCOUNT}`, undefined],
])('takes only the customer’s own source: %s', async (sentence, error) => {
  await show(<Assistant extraText="" />);
  await says(sentence);
  expect(host.setError.mock.lastCall?.[0]).toBe(error);
  expect(host.setVariables).toHaveBeenCalledTimes(error ? 0 : 1);
});

// The first failure is an `Error` and not a text, so the dialog puts `NOT_RECEIVED` in its place.
// The bank's refusal arrives as a text and is shown as it is.
test.each([
  [
    'a refused microphone',
    () => jest.spyOn(WavRecorder, 'startRecording').mockRejectedValueOnce(new Error()),
    NOT_RECEIVED,
  ],
  [
    'a refusal',
    () =>
      bank.upsets.push({
        kind: 'refusal',
        path: 'SpeechToText/TTS',
        answer: { extendedMessage: '', message: 'no' },
      }),
    'no',
  ],
])('closes and tells of %s', async (_, arrange, text) => {
  arrange();
  await show(<Assistant />);
  await settle();
  expect(host.setError.mock.calls).toEqual([[text]]);
  expect(screen.queryByText('پخش')).toBeNull();
});

// The word is a signal to `talk`, which throws before it says anything, so no sound is requested.
test('says nothing when the form is full', async () => {
  await show(<Assistant command="full" />);
  expect(host.setError).toHaveBeenCalledWith('همه موارد تکمیل هستند');
  expect(asked()).not.toContain('SpeechToText/TTS');
});

test.each([
  ['بله', true],
  ['نه', false],
  ['شاید', undefined],
])('a confirmation takes "%s" as %s', async (sentence, confirm) => {
  await show(<VoiceConfirmation openVirtualAssistant command={'شارژ \nتایید می کنید'} {...host} />);
  await says(sentence);
  // The line break is taken out before the text goes to the speech service; the space before it
  // stays.
  expect(bodiesTo('/TTS')).toEqual([{ text: 'شارژ تایید می کنید' }]);
  expect(host.setVariables.mock.calls).toEqual([[confirm]]);
});

// `resultOf` throws its own text if the result is missing, so the "done" of a successful answer
// never reaches the customer as an error.
test('a success without a result is no reason to show its words as a failure', async () => {
  const answer = { isSuccessful: true, message: 'done' };
  bank.upsets.push({ kind: 'refusal', path: 'SpeechToText/VC_TTS', answer });
  await expect(convertTextToVoice(true, 'بگو')).rejects.toBe(resourcesI18n.t('main.connectionError'));
});
