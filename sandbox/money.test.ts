/*
 * Sends transfers through the bank's request paths and checks the answers against its books: what
 * leaves one account must arrive in another, and a refusal must add no transaction. Further tests
 * cover codes by SMS, saved destinations and payments that wait for a signature. The last two
 * check the demo data themselves. All share one bank, reset before each test, so none depends on
 * what another has paid.
 */
import { settings } from '@/platform/settings';
import { createBank } from './bank';
import { accounts, PIN } from './books/accounts';
import { cards, PIN2, PRINTED } from './books/cards';
import { balances, transactions } from './books/transactions';
import { ibanOf, isCardNumber, isIban } from './numbers';
import { customer, latestCode } from './visitor';

const [current, deposit, byCode, loan] = ['1234567890', '2010045873', '3050091264', '7700012345'];
const [debitCard, friendsCard, otherBanksCard] = ['9900111234567896', '9900117233905185', '6104337812045597'];
const friend = '1300662108';
/**
 * Without the "IR" that ibanOf puts in front; the tests send both forms.
 */
const otherBanksIban = '200170000000104582213007';

const from = (accountNumber: string, accountPin = PIN) => ({ accountNumber, accountPin, passwordType: 3 });
/**
 * Blank printed details are enough for a transfer to the friend's card; the case with another
 * bank's card fills them in.
 */
const card = (pin2 = PIN2) => ({ pan: debitCard, pin2, cvv2: '', expirationDate: '0000' });

const bank = createBank();
/**
 * Comes to zero as long as each amount is taken from one account and given to another. Other banks
 * therefore need an entry too, and some balances are negative.
 */
const sum = () => [...balances(bank).values()].reduce((total, balance) => total + balance, 0n);
/**
 * An account without an entry counts as zero.
 */
const balance = (account: string) => balances(bank).get(account) ?? 0n;
let ask: Awaited<ReturnType<typeof customer>>;

beforeEach(async () => {
  bank.reset();
  ask = await customer(bank, 'demo');
});

/** What the transfer has to bring back from the inquiry of the card's owner. */
const inquiry = async (destinationPan: string) => {
  const { transferInfo, inquiryTransactionId } = await ask('CardTransferMoney/GetDestinationOwner', {
    destinationPan,
  });
  // The card number goes along, so the result can be spread into a transfer as it is.
  return { destinationPan, transferInfo, inquiryTransactionId };
};

test.each([
  {
    name: 'account to account',
    path: 'TransferMoney/Internal/DoTransfer',
    // A function, because the table is built when the file loads, while the card cases need the
    // `ask` that beforeEach makes later.
    body: async () => ({
      SourceAccountInfo: from(current),
      DestinationAccountNumber: friend,
      Amount: '7000000',
    }),
    to: friend,
  },
  {
    name: 'Paya to another bank',
    path: 'TransferMoney/Paya/DoTransfer',
    body: async () => ({
      SourceAccountInfo: from(current),
      DestinationIban: otherBanksIban,
      Amount: '7000000',
    }),
    to: 'other banks',
  },
  {
    name: 'instant payment to an IBAN of the bank itself',
    path: 'InstantPayment/DoTransfer',
    // The IBAN leads back to an account of this bank, so the money must reach the friend and not
    // "other banks".
    body: async () => ({
      sourceAccountInfo: from(current),
      DestinationIban: ibanOf(friend),
      amount: '7000000',
    }),
    to: friend,
  },
  {
    name: 'card to card',
    path: 'CardTransferMoney/DoTransfer',
    body: async () => ({ cardInfo: card(), amount: '7000000', ...(await inquiry(friendsCard)) }),
    to: friend,
  },
  {
    name: "card to another bank's card",
    path: 'CardTransferMoney/DoTransfer',
    // The printed details have to follow card(), whose blanks they replace.
    body: async () => ({
      cardInfo: { ...card(), cvv2: PRINTED.cvv2, expirationDate: PRINTED.expiry },
      amount: '7000000',
      ...(await inquiry(otherBanksCard)),
    }),
    to: 'other banks',
  },
])('$name: what leaves one account arrives in the other, with a receipt', async ({ path, body, to }) => {
  // Comparing differences keeps the test independent of the balances in the demo data.
  const before = { from: balance(current), to: balance(to) };
  const answer = await ask(path, await body());
  expect(answer).toMatchObject({ isSuccessful: true, hasWorkflow: false });
  expect(before.from - balance(current)).toBe(7000000n);
  expect(balance(to) - before.to).toBe(7000000n);
  expect(sum()).toBe(0n);

  // The answer itself names the first part of the receipt's path.
  const receipt = `${answer.transactionTypeString}/GetReceiptDetails?txId=${answer.transactionId}&workflowId=null`;
  expect((await ask(receipt)).keyValues).toContainEqual({
    label: 'Amount',
    value: '7000000',
    type: 'Amount',
  });
  // The same receipt is refused to a customer who had no part in the transfer.
  expect((await (await customer(bank, 'direct'))(receipt)).isSuccessful).toBe(false);
});

// Each change replaces one field of a transfer that is otherwise in order, so the message can have
// one cause only. Among the amounts, "1e9" would pass as a number in JavaScript; it has to be
// refused for the way it is written.
test.each([
  { name: 'more than there is', change: { amount: '900000000' }, message: 'The balance is too low.' },
  {
    name: 'a wrong PIN',
    change: { sourceAccountInfo: from(current, '54321') },
    message: 'The account PIN is wrong.',
  },
  {
    name: 'a static PIN where a code is due',
    change: { sourceAccountInfo: from(byCode) },
    message: 'The account PIN is wrong.',
  },
  {
    name: "somebody else's account",
    change: { sourceAccountInfo: from(friend) },
    message: 'This is none of your accounts.',
  },
  {
    name: 'a loan as source',
    change: { sourceAccountInfo: from(loan) },
    message: "This account doesn't offer this service.",
  },
  {
    name: 'source as destination',
    change: { destinationAccountNumber: current },
    message: 'Source and destination are the same.',
  },
  {
    name: 'an unknown destination',
    change: { destinationAccountNumber: '999' },
    message: 'No account has this number.',
  },
  ...['', '0', '-5', '1.5', '1e9', '۵۰۰۰'].map((amount) => ({
    name: `the amount "${amount}"`,
    change: { amount },
    message: "The amount isn't valid.",
  })),
])('refuses $name and moves nothing', async ({ change, message }) => {
  const before = transactions(bank).length;
  const transfer = { sourceAccountInfo: from(current), destinationAccountNumber: friend, amount: '6000000' };
  const answer = await ask('TransferMoney/Internal/DoTransfer', { ...transfer, ...change });
  // Refusals still have status 200; the failure is told in the body.
  expect(answer).toMatchObject({ status: 200, isSuccessful: false, message, extendedMessage: message });
  expect(transactions(bank)).toHaveLength(before);
});

// The inquiry brings its own destinationPan, and the line after it puts the friend's card in its
// place. In the other order the transfer would match its inquiry.
test('a card transfer needs the inquiry of its own destination', async () => {
  const body = {
    cardInfo: card(),
    amount: '5000',
    ...(await inquiry(otherBanksCard)),
    destinationPan: friendsCard,
  };
  expect((await ask('CardTransferMoney/DoTransfer', body)).message).toBe(
    "Ask for the destination card's owner first.",
  );
});

test('a dynamic PIN comes by SMS and pays once', async () => {
  await ask('Otp/Harim2', {
    accountInfo: { accountNumber: byCode },
    amount: 10000,
    destination: friend,
    serviceName: 'TransferMoney',
  });
  // latestCode is read once, right here, so both transfers carry the same code.
  const transfer = {
    sourceAccountInfo: from(byCode, latestCode(bank)),
    destinationAccountNumber: friend,
    amount: '10000',
  };
  // The second request starts before the first is answered, so the code must be used up by the
  // first even then. Promise.all keeps the order of the requests, not of the answers.
  const answers = [transfer, transfer].map((body) => ask('TransferMoney/Internal/DoTransfer', body));
  expect((await Promise.all(answers)).map(({ isSuccessful }) => isSuccessful)).toEqual([true, false]);

  await ask('Otp/Harim', {
    cardInfo: { pan: debitCard },
    amount: '10000',
    serviceName: 'TransferMoney',
    TargetPan: friendsCard,
  });
  // Read after the second request for a code; the one from the account has been spent.
  const cardInfo = card(latestCode(bank));
  const paid = await ask('CardTransferMoney/DoTransfer', {
    cardInfo,
    amount: '10000',
    ...(await inquiry(friendsCard)),
  });
  expect(paid.isSuccessful).toBe(true);
});

test('an account with password type 2 asks for its PIN above the limit only', async () => {
  const pay = (amount: string) =>
    ask('TransferMoney/Internal/DoTransfer', {
      sourceAccountInfo: from(deposit, ''),
      destinationAccountNumber: friend,
      amount,
    });
  // The limit itself still passes without a PIN; one more doesn't.
  expect((await pay('5000000')).isSuccessful).toBe(true);
  expect((await pay('5000001')).isSuccessful).toBe(false);
});

test('a saved destination is found in the lists until it is deleted', async () => {
  const saved = { name: 'علی', number: `IR${otherBanksIban}`, nameFamily: 'علی قاسمی' };
  const { result } = await ask('Destination/AddDestinationIban', saved);
  // Sent with "IR", kept without it.
  expect(result).toMatchObject({ name: 'علی', number: otherBanksIban });
  expect((await ask('Destination/AddDestinationIban', saved)).isSuccessful).toBe(false);

  // Finds the person by the id of the saved IBAN, since the lists group the IBANs under people.
  const owner = async () => {
    const { people } = await ask('IbanPicker/GetIbans');
    return people.find(({ items }: { items: { id: number }[] }) => items.some(({ id }) => id === result.id));
  };
  const edit = { id: result.id, Name: 'علی قاسمی', Number: saved.number, flag: 2 };
  await ask('Destination/EditDestinationIban', edit);
  // Asked for after the edit, and needed for deleting, which takes the person's id as well as the
  // IBAN's.
  const { id, items } = await owner();
  expect(items).toEqual([{ ...result, name: 'علی قاسمی' }]);
  await ask('Destiantion/Delete/Iban', { destinationPersonId: id, ibanId: result.id });
  expect(await owner()).toBeUndefined();
});

test("a company's shared account keeps its money until the next signature", async () => {
  const company = await customer(bank, 'company', '41');
  const before = balance('1500410081');
  const answer = await company('TransferMoney/Internal/DoTransfer', {
    sourceAccountInfo: from('1500410081'),
    destinationAccountNumber: friend,
    amount: '6000000',
  });
  // No transaction exists yet, so its id is null and the workflow's id stands in the answer.
  expect(answer).toMatchObject({ isSuccessful: true, hasWorkflow: true, transactionId: null });
  expect(balance('1500410081')).toBe(before);
  // With a page of one, the workflow just begun has to come first.
  const { workflows } = await company('Dashboard/GetDashboardItems', { pageSize: 1, offset: 0 });
  expect(workflows).toMatchObject([{ workflowRunId: answer.workflowId, isSign: false }]);
});

test('the demo data pass the checks of the app', () => {
  // Collects the offenders instead of counting them, so a failure shows which cards are wrong.
  expect(
    cards(bank).filter(({ number }) => !isCardNumber(number) || !number.startsWith(settings.ownCardPrefix)),
  ).toEqual([]);
  const loanCards = cards(bank).filter(({ number }) =>
    settings.loanCardPrefixes.includes(number.slice(0, 8)),
  );
  // Holds both ways: no other card may have a loan prefix, and no loan card may lack one.
  expect(loanCards).toEqual(cards(bank).filter(({ kind }) => kind === 'loan'));
  const ibans = accounts(bank).map(({ number }) => ibanOf(number).slice(2));
  // After the "IR" come two check digits and then the bank's code: "470990…" gives "099".
  expect(ibans.filter((iban) => !isIban(iban) || iban.slice(2, 5) !== settings.ownIbanCode)).toEqual([]);
  expect(ibanOf('1234567890')).toBe('IR470990000000001234567890');
});

test('nobody was ever overdrawn before the first day', () => {
  // Empties the book and plays it back one transaction at a time, so each balance is the one right
  // after that transaction.
  const all = transactions(bank).splice(0);
  const overdrawn = all.filter((transaction) => {
    transactions(bank).push(transaction);
    // Names that aren't all digits, such as "other banks", may fall below zero, and so may the
    // loan.
    const isCustomers = /^\d+$/.test(transaction.from) && transaction.from !== loan;
    return isCustomers && balance(transaction.from) < 0n;
  });
  expect(overdrawn).toEqual([]);
  // The second map makes a new array, so sorting it leaves the first in book order.
  expect(all.map(({ at }) => at)).toEqual(all.map(({ at }) => at).sort());
});
