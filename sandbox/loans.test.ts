/*
 * Pays loans through the bank's request paths and compares the loan's status and the payer's
 * balance before and after. The tests share one bank, which is reset before each of them, and most
 * requests go through the demo customer's `ask`. Two tests go further and sign in a company or ask
 * as a visitor.
 */
import { createBank } from './bank';
import { PIN } from './books/accounts';
import { PIN2, PRINTED } from './books/cards';
import { carryOut, waiting } from './books/deeds';
import { FOREIGN_CARD } from './books/house';
import { balanceOf } from './books/transactions';
import { customer, visitor } from './visitor';

const [current, home, homeCard, unlisted] = ['1234567890', '7700012345', '9900117012345678', '7700083441'];
const bank = createBank();
let ask: Awaited<ReturnType<typeof customer>>;

beforeEach(async () => {
  bank.reset();
  ask = await customer(bank, 'demo');
});

const status = (accountNumber: string) => ask('AccountInfo/GetAccountStatus', { accountNumber });
const from = (accountNumber: string, accountPin = PIN) => ({
  sourceAccountInfo: { accountNumber, accountPin },
});
/**
 * The extra fields come last, so a test can replace the reason or the whole source account.
 */
const pay = (destinationAccountNumber: string, amount: number, more = {}) =>
  ask('AccountInstallment/PayLoan', {
    ...from(current),
    destinationAccountNumber,
    amount,
    reasonCode: 'DEBT',
    ...more,
  });

test('a payment clears the fees first, then the arrears, and moves the next date on', async () => {
  const [before, balance] = [await status(home), balanceOf(bank, current)];
  expect(before).toMatchObject({
    delayRemain: 24_800_000,
    wage: 120_000,
    penalty: 80_000,
    isOtherLoan: false,
  });
  expect(await ask('CardInfo/GetCardStatus', { cardPan: homeCard })).toEqual(before);

  // The penalty of 80,000 goes first; the other 20,000 brings the wage from 120,000 down to
  // 100,000, and the arrears stay as they are.
  await pay(home, 100_000);
  expect(await status(home)).toMatchObject({
    delayRemain: 24_800_000,
    wage: 100_000,
    penalty: 0,
    payLoanCount: 4,
  });
  // Pays the wage of 100,000 and the arrears of 24,800,000; the 1,000,000 left over shows up in
  // defTotal.
  await pay(home, 25_900_000);
  const after = await status(home);
  expect(after).toMatchObject({ delayRemain: 0, wage: 0, payLoanCount: 5, defTotal: 1_000_000 });
  expect(after.nextLoanDate > before.nextLoanDate).toBe(true);
  // Both payments together, 100,000 and 25,900,000: the fees count in the total as well.
  expect(before.totalRemain - after.totalRemain).toBe(26_000_000);
  expect(balance - balanceOf(bank, current)).toBe(26_000_000n);
});

// Each row spoils one thing. 3,000,001 is one more than the sum that settles this loan in a later
// test.
test.each([
  ['what is no loan', '1300662108', 1000, {}],
  ['nothing', unlisted, 0, {}],
  ['more than settles it', unlisted, 3_000_001, {}],
  ['without a reason', unlisted, 1000, { reasonCode: '' }],
  ["with another loan's card", unlisted, 1000, { destinationCardPan: homeCard }],
  ['with a wrong PIN', unlisted, 1000, from(current, '654321')],
])('refuses to pay %s', async (_, loan, amount, more) => {
  // A refusal comes as an ordinary answer, so the balance has to show that no money left.
  const balance = balanceOf(bank, current);
  expect(await pay(loan, amount, more)).toMatchObject({ isSuccessful: false });
  expect(balanceOf(bank, current)).toBe(balance);
});

test('a card, a card at the counter and an account of password type 2 pay the same loan', async () => {
  const { totalRemain } = await status(home);
  const byCard = (pan: string) => ({
    cardInfo: { pan, pin2: PIN2, cvv2: PRINTED.cvv2, expirationDate: PRINTED.expiry },
    destinationCardPan: homeCard,
    amount: 1000,
  });
  await ask('CardInstallment/PayLoan', byCard('9900111234567896'));
  await visitor(bank)('CardInstallment/VC_PayLoan', byCard(FOREIGN_CARD));
  // The PIN is empty here. The answers aren't looked at, but a refused payment would leave the
  // total below too high: 1,000 + 1,000 + 24,800,000 make 24,802,000.
  await pay(home, 24_800_000, from('2010045873', ''));
  expect((await status(home)).totalRemain).toBe(totalRemain - 24_802_000);
});

test("another person's loan goes on the list once, and off it again", async () => {
  // Looks for this one loan only, so the other entries of the list don't matter.
  const listed = async () =>
    (await ask('BatchLoanStatus/GetList')).statusList.filter(
      (loan: { accountNumber: string }) => loan.accountNumber === unlisted,
    );
  await pay(unlisted, 1000, { addToInstallmentList: true });
  await pay(unlisted, 1000, { addToInstallmentList: true });
  expect(await listed()).toMatchObject([{ loanIdType: 'OthersAccount' }]);
  // With isAccount set, `pan` carries an account number.
  await ask('BatchLoanStatus/DeleteOtherLoan', { isAccount: true, pan: unlisted });
  expect(await listed()).toEqual([]);
});

test("the shared account's payment waits, and is refused once others have settled the loan", async () => {
  const company = await customer(bank, 'company', '41');
  const body = {
    ...from('1500410081'),
    destinationAccountNumber: unlisted,
    amount: 1000,
    reasonCode: 'DEBT',
  };
  expect(await company('AccountInstallment/PayLoan', body)).toMatchObject({ hasWorkflow: true });
  // Settles the loan while the company's 1,000 still waits, so the deed was valid when made and
  // fails only when carried out.
  expect(await pay(unlisted, 3_000_000)).toMatchObject({ isSuccessful: true });
  // The last deed waiting is the company's. Here the refusal is thrown, not answered.
  expect(() => carryOut(bank, waiting(bank).slice(-1)[0].deed)).toThrow('This loan is settled.');
});

test('the treasury tells its name to anybody, but takes money only with a payment id', async () => {
  const destinationPan = '6367957012345679';
  const inquiry = await ask('CardTransferMoney/GetDestinationOwner', { destinationPan });
  const cardInfo = {
    pan: '9900111234567896',
    pin2: PIN2,
    cvv2: PRINTED.cvv2,
    expirationDate: PRINTED.expiry,
  };
  // Both calls use the same inquiry and differ only in the payment id, so the refused one must
  // leave the inquiry usable.
  const transfer = (paymentId?: string) =>
    ask('CardTransferMoney/DoTransfer', { ...inquiry, cardInfo, destinationPan, amount: '1000', paymentId });
  expect(await transfer()).toMatchObject({
    isSuccessful: false,
    message: 'Government funds need a payment id.',
  });
  expect(await transfer('4711')).toMatchObject({ isSuccessful: true });
});
