/*
 * Feeds SMS texts to the code readers through a stubbed phone listener, then checks which codes
 * come out, that the listener is released, and which sender number is asked for. One helper queues
 * the SMS, starts a reader and collects its codes, so a case is just a text and the expected list.
 */
import { SmsConsent } from '@/platform/smsConsent';
import { secureStorage } from '@/storage';
import { activationSmsCodeRetriever, dalviraOtpSMSRetriever, otpSMSRetriever } from './smsCodes';

const listen = jest.spyOn(SmsConsent, 'smsListener');
const stop = jest.spyOn(SmsConsent, 'removeSmsListener');

const ofCard = (onCode: (code: string) => void) => otpSMSRetriever(onCode, true);
const ofAccount = (onCode: (code: string) => void) => otpSMSRetriever(onCode);

/** What a reader hands over when this SMS comes. */
async function codesIn(receivedSmsMessage: string, read: typeof ofCard) {
  const onCode = jest.fn();
  listen.mockResolvedValueOnce({ receivedSmsMessage });
  read(onCode);
  // Reading the sender, hearing the SMS and handing over the code are chained promises. Without
  // this turn of the event loop the calls would be counted too early.
  await new Promise(setImmediate);
  return onCode.mock.calls.flat();
}

// An empty list means that the callback never ran. For a token the line count picks the line: the
// first of 4, or the sixth of 6, each needing 20 characters once trimmed, while the sixth of 9
// passes at any length, as 'AB' does.
test.each([
  ['a card', ofCard, 'رمز : 123456\nمبلغ : 5000', ['123456']],
  ['a card', ofCard, 'مبلغ: 5,000 ریال\nرمز : 12 34 56', ['123456']],
  ['a card', ofCard, 'رمز : ۱۲۳۴۵۶', ['']],
  ['a card', ofCard, 'موجودی 5000', []],
  ['an account', ofAccount, 'رمز یکبار مصرف: 123456 مبلغ 7000000', ['123456']],
  ['an account', ofAccount, 'مبلغ 50000', []],
  ['an opening', activationSmsCodeRetriever, 'کد 12345', ['12345']],
  ['an opening', activationSmsCodeRetriever, 'کد 12 345', ['12345']],
  ['an opening', activationSmsCodeRetriever, 'کد ۱۲۳۴۵', []],
  ['a token', dalviraOtpSMSRetriever, ` ${'A'.repeat(20)} \n2\n3\n4`, ['A'.repeat(20)]],
  ['a token', dalviraOtpSMSRetriever, `1\n2\n3\n4\n5\n${'A'.repeat(20)}`, ['A'.repeat(20)]],
  ['a token', dalviraOtpSMSRetriever, `1\n2\n3\n4\n5\n${'A'.repeat(19)}`, []],
  ['a token', dalviraOtpSMSRetriever, '1\n2\n3\n4\n5\n AB \n7\n8\n9', ['AB']],
  ['a token', dalviraOtpSMSRetriever, 'A'.repeat(20), []],
])('the SMS for %s', async (_, read, message, codes) => {
  stop.mockClear();
  expect(await codesIn(message, read)).toEqual(codes);
  // The reader stops listening before it looks at the text, so this holds for the rows without a
  // code too.
  expect(stop).toHaveBeenCalledTimes(1);
});

test('listens to the number that the bank has named', async () => {
  await secureStorage.setItem('harimCardSmsNo', '100');
  await secureStorage.setItem('harimAccSmsNo', '200');
  listen.mockClear();
  // One after another, since a new reader would end the wait of the one before it.
  for (const read of [ofCard, ofAccount, activationSmsCodeRetriever]) await codesIn('', read);
  expect(listen.mock.calls).toEqual([['100'], ['200'], ['100']]);
});

test('a phone that reads no SMS leaves the code to the customer', async () => {
  const onCode = jest.fn();
  listen.mockRejectedValueOnce(new Error('not available'));
  ofCard(onCode);
  await new Promise(setImmediate);
  expect(onCode).not.toHaveBeenCalled();
});
