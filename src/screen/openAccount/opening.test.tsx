/*
 * Drives the opening through its real pages against the sandbox bank, then checks the store's
 * steps, the page in front and the requests made. The helpers follow the customer's order: sayWho
 * gives the identity, film passes the face check, and confirmMobile ends step 2; resumeAt enters
 * at a later step instead. `hold` keeps an answer back, so a test can act while it is pending and
 * then lose or release it. The phone's dialog and SMS reader are replaced, and a text arrives only
 * when a test delivers it.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { fill, goBack, openPage, pageInFront, press } from '@/app/testing';
import { STEP_STATUS } from '@/bank/statuses';
import { resourcesI18n } from '@/i18n';
import { askOnPhone } from '@/platform/phoneDialog';
import { SmsConsent } from '@/platform/smsConsent';
import { openings } from '@/sandbox/books/opening/openings';
import { sentSms } from '@/sandbox/books/sms';
import { latestCode } from '@/sandbox/visitor';
import { asked, bank, hold, settle, store } from '@/screen/testing';
import { getPersonalInfo, saveProgress } from './openAccountActions';
import { clearOpenAccount } from './stepActions';
import { resumeAt } from './testing';
import { readTransaction, transactionOf } from './trackingRecord';

// The rest of the module stays real; only the question to the phone is replaced.
jest.mock('@/platform/phoneDialog', () => ({
  ...jest.requireActual('@/platform/phoneDialog'),
  askOnPhone: jest.fn(),
}));

/**
 * One entry for each listener that a page has started, oldest first. Calling an entry is the
 * arrival of a text.
 */
let readers: ((sms: { receivedSmsMessage: string }) => void)[];
beforeEach(() => {
  // Emptied for each test, so a listener from an earlier test is not called by mistake.
  readers = [];
  // The promise stays pending until its entry is called, just as a phone waits for a text.
  jest.spyOn(SmsConsent, 'smsListener').mockImplementation(() => new Promise((read) => readers.push(read)));
  // The camera's first answer is a success.
  jest.mocked(askOnPhone).mockResolvedValue(0);
});

const { t } = resourcesI18n;
const opening = () => store.getState().openAccount;
/**
 * Undefined when no step is begun, as after a resume at 8.
 */
const begunStep = () => opening().steps.find(({ status }) => status === STEP_STATUS.BEGIN)?.id;
const confirm = () => press(t('OpenAccount.confirm'));
/**
 * Compares the whole path, so a call with a longer name is not counted.
 */
const count = (path: string) => asked().filter((one) => one === `NewOpenAccount/${path}`).length;

async function smsComes() {
  // Delivers the sandbox's own text to the newest listener; with none waiting, nothing happens.
  await act(async () => readers.at(-1)?.({ receivedSmsMessage: sentSms(bank)[0].text }));
  await settle();
}

/**
 * In the order in which sayWho takes its values. The last three labels are year, month and day.
 */
const whoFields = [t('OpenAccount.nationalCode'), t('OpenAccount.phoneNumber'), 'سال', 'ماه', 'روز'];

async function sayWho(...values: string[]) {
  await openPage('openAccoutModal');
  await press(t('OpenAccount.firstStep'));
  // Filled one after another, each awaited before the next.
  for (const [place, label] of whoFields.entries()) await fill(label, values[place]);
  await confirm();
}

/**
 * Mixes Persian and Latin digits and a month of one digit. The store is expected to hold Latin
 * digits and '1369/04/18'.
 */
const sayDemo = () => sayWho('۱۲۳۴۵۶۷۸۹۱', '۰۹۱۲۰۰۰۰۰۰۱', '1369', '4', '18');

async function film() {
  await press(t('OpenAccount.faceDetection'));
  // The four conditions are ticked before the identification button is pressed.
  for (const name of ['isLensCleaned', 'isLightOk', 'isFaceOk', 'isAlone'] as const)
    await press(t(`faceDetection.${name}`));
  await press(t('faceDetection.identification'));
}

async function confirmMobile() {
  await press('درخواست کد');
  await smsComes();
  await confirm();
}

// Each row spoils one value of an otherwise good set: the first differs from the good national
// code only in its last digit, 0 in place of 1.
test.each([
  ['a wrong check digit', '1234567890', '09120000001', '1369', '4', '18'],
  ['no mobile number', '1234567891', '08120000001', '1369', '4', '18'],
  ['a year too late', '1234567891', '09120000001', '1400', '4', '18'],
  ['month 0', '1234567891', '09120000001', '1369', '00', '18'],
])('%s never reaches the bank', async (_, ...values) => {
  await sayWho(...values);
  // Zero calls show that the page itself stopped the input, not a refusal by the bank.
  expect(count('VerifyInitialInfo3')).toBe(0);
});

test('nobody changes who it is while the bank checks that', async () => {
  // Set before the details are sent, so that the very first check is caught.
  const check = hold('NewOpenAccount/VerifyInitialInfo3');
  await sayDemo();
  const editable = () => whoFields.map((label) => screen.getByLabelText(label).props.editable);
  expect(editable()).toEqual(Array(5).fill(false));
  // A lost answer must unlock the five fields again, or the customer could not correct them.
  await check.lose();
  await press(t('main.ok'));
  expect(editable()).toEqual(Array(5).fill(true));
});

test('step 2 ends only with the tracking code, and a page that was left goes nowhere', async () => {
  await sayDemo();
  expect(opening()).toMatchObject({ nationalCode: '1234567891', birthDate: '1369/04/18', requestType: 'OA' });
  await film();
  // Only the first request for a code is held; the second try below goes through.
  const first = hold('NewOpenAccount/GenerateTransaction');
  await confirmMobile();
  await first.lose();
  // After the lost answer step 2 is still the one begun, and there is no id.
  expect([begunStep(), opening().id]).toEqual([2, undefined]);

  await press(t('main.ok'));
  await confirmMobile();
  // The id is matched as a text of digits, the form in which it is stored.
  expect([begunStep(), opening().id]).toEqual([3, expect.stringMatching(/^\d+$/)]);
  await goBack();
  expect(pageInFront()).toBe('openAccountStep');
});

test('whoever leaves the opening leaves no data behind', async () => {
  await resumeAt(7);
  // Shows that there was data to lose; otherwise the last check could pass on an empty store.
  expect(opening().nationalCode).not.toBe('');
  await goBack();
  expect(pageInFront()).toBe('login');
  expect(opening()).toMatchObject({ nationalCode: '', mobileNumber: '', receipt: undefined });
});

test('a resumed record that names no step can go through step 2 again', async () => {
  const [{ record = {} }] = openings(bank);
  // Changes the bank's own record in place, so the resume below reads one without a step.
  delete record.processState;
  await resumeAt(3);
  await openPage('openAccountPhoneConfirmation');
  await confirmMobile();
  expect(opening().steps[2].status).toBe(STEP_STATUS.BEGIN);
});

test('after the serial of the national card only the overview lies beneath', async () => {
  await sayWho('0023456787', '09120000022', '1371', '8', '25');
  await film();
  // Typed with a small letter and a Persian last digit, and the page is still expected to go on.
  await fill(t('OpenAccount.nationalCodeSerial'), '1g2345678۹');
  await press(t('OpenAccount.confirmFaceDetection'));
  await waitFor(() => expect(pageInFront()).toBe('openAccountPhoneConfirmation'));
  // Going back must lead to the overview and not to the page of the serial number.
  await goBack();
  expect(pageInFront()).toBe('openAccountStep');
});

test("a card of the bank proves its holder, and nobody else's does", async () => {
  await sayDemo();
  await openPage('openAccountOlvanaCard');
  // The first card belongs to another holder and is refused; the second passes and leads on to the
  // code.
  await fill(t('OpenAccount.olvanaPlaceholder'), '9900113109277460');
  await confirm();
  screen.getByText('این کارت متعلق به این کد ملی نیست.');
  await press(t('main.ok'));

  await fill(t('OpenAccount.olvanaPlaceholder'), '9900111234567896');
  await confirm();
  await press('درخواست کد');
  await smsComes();
  // The sheet's button stands before the page's.
  fireEvent.press(screen.getAllByLabelText(t('OpenAccount.confirm'))[0]);
  await settle();
  expect([begunStep(), pageInFront()]).toEqual([3, 'openAccountIDConfirmation']);
});

test('a resume confirms what the phone has read once, and what is typed never by itself', async () => {
  await openPage('openAccountTransitionCode');
  await fill('کد پیگیری', '700005');
  await fill('کد ملی', '0034567895');
  await confirm();
  // A text that is not the bank's but holds a number, 12, and goes to the first listener.
  await act(async () => readers[0]({ receivedSmsMessage: 'Parcel 12 has come' }));
  await settle();
  await press(t('main.ok'));

  await confirm();
  await fill('کد تایید', latestCode(bank));
  // Three calls so far: the first confirm, the number read from the parcel text and the second
  // confirm. Typing the code has added none; the bank's text then makes the fourth.
  expect(count('FindTransactionById')).toBe(3);
  await smsComes();
  expect([count('FindTransactionById'), pageInFront(), begunStep()]).toEqual([4, 'openAccountStep', 5]);
});

// State to resume at, the step then begun, and whether there is a card. At 8 all steps are done,
// so none is begun.
test.each([
  [3, 3, undefined],
  [7, 7, undefined],
  [8, undefined, true],
] as const)(
  'what was left at %s is resumed there, and saved again without a loss',
  async (state, step, haveCard) => {
    await resumeAt(state);
    expect([begunStep(), opening().haveCard]).toEqual([step, haveCard]);
    // The card's product is not read back once the card is there.
    const saved = { ...transactionOf(opening(), state), sepordePCardProductCode: undefined };
    await act(() => store.dispatch(saveProgress(state)));
    await act(async () => void store.dispatch(clearOpenAccount()));
    // Proves that the store was emptied, so what is compared below can only have come from the
    // bank.
    expect(opening()).toMatchObject({ id: undefined, haveCard: undefined, receipt: undefined });
    await resumeAt(state);
    expect(transactionOf(opening(), state)).toEqual(saved);
  },
);

// Stored values may be booleans or their text. 'false' must not be read as true, and '' and 'null'
// must come back as undefined.
test.each([
  [
    { haveCard: false, getCard: false },
    { haveCard: false, getCard: false },
  ],
  [
    { haveCard: 'false', getCard: 'false' },
    { haveCard: false, getCard: false },
  ],
  [
    { haveCard: '', getCard: 'true' },
    { haveCard: undefined, getCard: true },
  ],
  [
    { cvv2: 'null', success: 'false' },
    { haveCard: true, cardCvv2: undefined, success: false },
  ],
])('reads the stored %j', (stored, read) => {
  expect(readTransaction(JSON.stringify(stored)).opening).toMatchObject(read);
});

test('an answer to an opening that was cleared changes neither record nor ticket', async () => {
  await resumeAt(5);
  // Noted before the late answer, to show that it brings no new ticket.
  const { vcServicesTicket } = store.getState().virtualCounter;
  const answer = hold('NewOpenAccount/GetPersonInfo2');
  // Started but not awaited, because the clearing has to happen while it is pending. The `catch`
  // turns the expected rejection into a value to compare.
  const late = store
    .dispatch(getPersonalInfo('0034567895', '09120000023', '1366/10/04'))
    .catch(() => 'dropped');
  await act(async () => void store.dispatch(clearOpenAccount()));
  // Only now does the bank answer, to an opening that is no longer there.
  await answer.release();
  expect([await late, opening().customerCode]).toEqual(['dropped', '']);
  expect(store.getState().virtualCounter.vcServicesTicket).toBe(vcServicesTicket);
});
