/*
 * Checks that a dynamic PIN works for the order it was asked for and for no changed one, and which
 * foreign card numbers can get one. The tests share one bank, reset before each, so latestCode
 * finds the code of the request just sent.
 */
import { createBank } from '../bank';
import { billOf, type PinUse, takeDynamicPin } from '../books/codes';
import { customer, latestCode, visitor } from '../visitor';

const pan = '9900111234567896';
const accountNumber = '3050091264';
const bank = createBank();
beforeEach(() => bank.reset());

const topUp = { service: 'TopUp', amount: 50000n, destination: '09121234567', operator: 2 };

// Each change is laid over topUp; the empty one offers the code for exactly what was ordered.
test.each<[string, Partial<PinUse>, boolean]>([
  ['what it was asked for', {}, true],
  ['one of its names', { destination: ['1', '09121234567'] }, true],
  ['another service', { service: 'PurchaseVoucher' }, false],
  ['another amount', { amount: 500000n }, false],
  ['another destination', { destination: '09121234568' }, false],
  ['another operator', { operator: 1 }, false],
])("the counter's dynamic PIN, asked without a login and offered for %s", async (_, change, isGood) => {
  // The same top-up in a request's spelling: the mobile number lacks its leading zero and the
  // amount is text, yet the code must fit topUp.
  const order = { serviceName: 'TopUp', amount: '50000', MobileNumber: '9121234567', VoucherId: 2 };
  await visitor(bank)('Otp/VC_Harim', { cardInfo: { pan }, ...order });
  expect(takeDynamicPin(bank, pan, latestCode(bank), { ...topUp, ...change })).toBe(isGood);
});

// "IR" and leading zeros mustn't matter: bill "0123" with payment "0045" is the same as "123" with
// "45".
test.each<[object, string]>([
  [{ destination: 'IR020170000000104582213007' }, '020170000000104582213007'],
  [{ destination: null, billId: '0123', paymentId: '0045' }, billOf('123', '45')],
])("an account's code for %p is good for that alone", async (order, destination) => {
  const ask = await customer(bank, 'demo');
  await ask('Otp/Harim2', { accountInfo: { accountNumber }, serviceName: 'Any', amount: 7, ...order });
  const take = (to: string) =>
    takeDynamicPin(bank, accountNumber, latestCode(bank), { service: 'Any', amount: 7n, destination: to });
  // The wrong destination is tried first, so this also shows that a failed try leaves the code
  // usable.
  expect([take('1300662108'), take(destination)]).toEqual([false, true]);
});

// The numbers differ only in their last digit: the Luhn sum is 60 with 7, but 53 with 0.
test.each([
  ['6104337812045597', true],
  ['6104337812045590', false],
])('the counter sends a dynamic PIN for the card %s of another bank: %p', async (pan, isSuccessful) => {
  const request = { cardInfo: { pan }, serviceName: 'BalanceInquiry', amount: '0' };
  expect(await visitor(bank)('Otp/VC_Harim', request)).toMatchObject({ isSuccessful });
});
