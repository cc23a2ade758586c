// biome-ignore-all assist/source/organizeImports: the phone's microphone is faked before the pages load
import { microphone, says, switchVoiceOn } from '@/domain/voice/testing';
import { screen } from '@testing-library/react-native';
import { fill, goBack, openPage, pageInFront, press } from '@/app/testing';
import { resourcesI18n } from '@/i18n';
import { secureStorage } from '@/storage';
import { fetchMock, login, settle } from '@/screen/testing';

const { t } = resourcesI18n;
/**
 * The bodies of the requests so far, oldest first, as text. A request without one gives
 * "undefined", so the searches below need no check for it.
 */
const bodies = () => fetchMock.mock.calls.map(([, init]) => String(init?.body));

beforeEach(async () => {
  await login('direct');
  switchVoiceOn();
  await secureStorage.setItem('mobileNumber', '09120000001');
  // Opened last: BillVoice reads the stored mobile number when it mounts, so a number stored later
  // would not get into the first turn.
  await openPage('billPayment', { item: { number: '9900113109277460' }, openVirtualAssistant: true });
});

test('a bill and its PIN are spoken, and the payment waits for a press', async () => {
  await says('شناسه قبض ۷۷۲۱۲۶۳۱۴۰۱۱۱');
  await says('شناسه پرداخت 125040120');
  // Two turns have been spoken, but only the first carries the number: `onBegin` empties it, and
  // the second turn sends no context at all.
  expect(bodies().filter((body) => body.includes('و شماره موبایل 09120000001'))).toHaveLength(1);
  await says('ایستا 12345');
  expect(pageInFront()).toBe('billPayment');
  await press(t('addNewDestinationCardScreen.confirm'));
  await press(t('main.confirm'));
  expect(pageInFront()).toBe('receiptScreen');
});

test("the card's password is asked for unbidden only after the first bill", async () => {
  await says('شناسه قبض 7721263140111 شناسه پرداخت 125040120');
  await says('ایستا 12345');
  await fill(t('Bill.payId'), '');
  // The source and the bill's identifier are still in the form, so the payment's identifier alone
  // completes the order again.
  await says('شناسه پرداخت 125040120');
  await settle();
  // One recording for the first bill, one for its PIN and one for the second order. A fourth would
  // mean that the password's dialogue had followed by itself again.
  expect(microphone).toMatchObject({ isRecording: false, recordings: 3 });
  await press('دستیار صوتی');
  await screen.findByText('ضبط');
});

test("a return from another page doesn't switch the microphone on again", async () => {
  await screen.findByText('ضبط');
  await press('بستن');
  await press(t('Bill.goToSavedBills'));
  await goBack();
  await settle();
  // Closing the assistant leaves the order's stage at "begun", and only "none" lets it start by
  // itself when the page is in front again.
  expect(microphone).toMatchObject({ isRecording: false, recordings: 1 });
});

test('a spoken account pays, and its code is asked once for the bill that was just spoken', async () => {
  await says('با حساب 1204418530 شناسه قبض 7721263140111 شناسه پرداخت 125040120');
  await settle();
  expect(microphone).toMatchObject({ isRecording: false, recordings: 1 });
  // A payment names this identifier `payId`, so the quoted key picks out the requests for a code.
  const requests = bodies().filter((body) => body.includes('"paymentId"'));
  expect(requests).toHaveLength(1);
  expect(requests[0]).toContain('1204418530');
  // The code is bound to these identifiers. Asked for before the form was redrawn, it would have
  // carried the empty ones.
  expect(JSON.parse(requests[0])).toMatchObject({ billId: '7721263140111', paymentId: '125040120' });

  await press('دستیار صوتی');
  await screen.findByText('رمز پیامکی ارسال شد لطفا رمز را بگو');
});

test('an account that was spoken pays for that bill alone', async () => {
  // Names the kind of source in each payment, oldest first. `match` gives null for a body with
  // neither key, and the empty list drops that body from the result.
  const payments = () =>
    fetchMock.mock.calls.flatMap(
      ([, init]) => String(init?.body).match(/"sourceAccountInfo"|"cardInfo"/g) ?? [],
    );
  await says('با حساب 1204418530 شناسه قبض 7721263140111 شناسه پرداخت 125040120');
  await fill(t('Bill.accountPassword'), '123456');
  await press(t('addNewDestinationCardScreen.confirm'));
  await press(t('main.confirm'));
  expect([pageInFront(), payments().at(-1)]).toEqual(['receiptScreen', '"sourceAccountInfo"']);

  await goBack();
  await fill(t('Bill.billId'), '7721263140111');
  await fill(t('Bill.payId'), '125040120');
  // The card's field is back: completing the payment has emptied the form and dropped the spoken
  // account.
  await fill(t('Bill.secondPass'), '12345');
  await press(t('addNewDestinationCardScreen.confirm'));
  await press(t('main.confirm'));
  expect(payments().at(-1)).toBe('"cardInfo"');
});
