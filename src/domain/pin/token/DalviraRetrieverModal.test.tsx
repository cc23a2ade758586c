/*
 * Draws the password sheet with the biometrics and the source of one-time passwords mocked, and
 * checks what reaches its two callbacks. The password and the finger switch come from storage,
 * which is filled anew before each test. A test therefore changes storage or a mock first and
 * draws afterwards, unless the change while the sheet is open is itself the point.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { biometrics } from '@/platform/biometrics';
import { plainStorage, secureStorage } from '@/storage';
import { DalviraRetrieverModal } from './DalviraRetrieverModal';
import { getDynamicPassFromDalvira } from './tokenCodes';

jest.mock('@/platform/biometrics', () => ({ biometrics: { getSensor: jest.fn(), ask: jest.fn() } }));
jest.mock('./tokenCodes', () => ({ getDynamicPassFromDalvira: jest.fn(async () => '778899') }));

// The sheet moves.
jest.useFakeTimers();

const onOk = jest.fn();
const onFail = jest.fn();

beforeEach(async () => {
  // This clears recorded calls but keeps implementations, so '778899' from the mock factory
  // survives. The biometric answers are set again below because some tests replace them.
  jest.clearAllMocks();
  jest.mocked(biometrics.getSensor).mockResolvedValue('TouchID');
  jest.mocked(biometrics.ask).mockResolvedValue(true);
  await secureStorage.setItem('dalviraPassword', 'Secret1');
  await plainStorage.setItem('dalviraFingerPrintLogin', 'true');
});

const draw = async () => {
  render(<DalviraRetrieverModal isOpen onCancel={() => {}} cardNumber="6037" onOk={onOk} onFail={onFail} />);
  // Lets the sensor and the stored switch be read, so that the finger button is there, or is known
  // to be absent, when a test looks for it.
  await act(async () => {});
};
const field = () => screen.getByLabelText('رمز عبور');
const confirm = () => screen.getByRole('button', { name: 'تایید' });
const enter = async (text: string) => {
  fireEvent.changeText(field(), text);
  // The text has to change first, as the button is disabled while the entry is empty. The async
  // act then waits for the check and the handing over.
  await act(async () => fireEvent.press(confirm()));
};

// The password changes after the sheet is drawn, so 'Secret1', right at that moment, is refused
// and 'Secret2' is accepted. A sheet that remembered the password from its opening would fail
// here. The field is emptied after either outcome.
test('hands over the one-time password of the card for the password that holds now', async () => {
  await draw();
  expect(confirm()).toBeDisabled();
  await secureStorage.setItem('dalviraPassword', 'Secret2');
  await enter('Secret1');
  expect(onFail).toHaveBeenCalledWith('رمز عبور وارد شده با رمز فعلی همخوانی ندارد');
  expect(field().props.value).toBe('');

  await enter('Secret2');
  expect(getDynamicPassFromDalvira).toHaveBeenCalledWith('6037');
  expect(onOk).toHaveBeenCalledWith('778899');
  expect(field().props.value).toBe('');
});

// The entry has to equal the stored password exactly, without trimming or folding of case. An
// empty stored password matches no entry.
test.each([
  ['another letter case', 'secret1', 'Secret1'],
  ['a trailing blank', 'Secret1 ', 'Secret1'],
  ['anything while no password is stored', 'Secret1', ''],
])('refuses %s', async (_, entry, stored) => {
  await secureStorage.setItem('dalviraPassword', stored);
  await draw();
  await enter(entry);
  expect(onFail).toHaveBeenCalledTimes(1);
  expect(getDynamicPassFromDalvira).not.toHaveBeenCalled();
});

test('stays open without a word when the token has no password for the card', async () => {
  // The real function also rejects with undefined, after it has told the customer why.
  jest.mocked(getDynamicPassFromDalvira).mockRejectedValueOnce(undefined);
  await draw();
  await enter('Secret1');
  expect(onOk).not.toHaveBeenCalled();
  expect(onFail).not.toHaveBeenCalled();
});

// The finger replaces typing, yet a password must still have been set. This path stays silent when
// it fails: onFail is kept for a wrong typed password.
test.each([
  ['hands over after a recognised finger', true, 'Secret1', 1],
  ['does nothing after a cancelled prompt', false, 'Secret1', 0],
  ['does nothing while no password is stored', true, '', 0],
])('%s', async (_, isRecognised, stored, times) => {
  jest.mocked(biometrics.ask).mockResolvedValue(isRecognised);
  await secureStorage.setItem('dalviraPassword', stored);
  await draw();
  await act(async () => fireEvent.press(screen.getByRole('button', { name: 'fingerprint' })));
  expect(onOk).toHaveBeenCalledTimes(times);
  expect(onFail).not.toHaveBeenCalled();
});

test.each([
  ['it is switched off', async () => plainStorage.setItem('dalviraFingerPrintLogin', 'notWanted')],
  [
    'the phone cannot tell',
    async () => void jest.mocked(biometrics.getSensor).mockRejectedValue(new Error()),
  ],
])('offers no finger when %s', async (_, prepare) => {
  // Prepared before drawing, so that the sheet meets this state from the start.
  await prepare();
  await draw();
  expect(screen.queryByRole('button', { name: 'fingerprint' })).toBeNull();
});
