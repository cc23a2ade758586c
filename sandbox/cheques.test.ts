/*
 * Follows cheques, digital and paper, through the bank's addresses: from the drawer over the
 * receivers and guarantors to cashing, with the refusals on the way. The helpers at the top build
 * request bodies, fetch what has to be signed and unwrap answers. Each test starts from the bank's
 * demo data with two customers signed in, and signs in others where a cheque needs a third or
 * fourth hand. Leaves are named by their six-digit serials, so the tests depend on which leaf has
 * which state in that data.
 */
import { createBank } from './bank';
import { PIN } from './books/accounts';
import { jalaliDigits } from './books/cheques/leaf';
import { carryOut, waiting } from './books/deeds';
import { balanceOf } from './books/transactions';
import { ibanOf } from './numbers';
import { customer, latestCode } from './visitor';

type Ask = Awaited<ReturnType<typeof customer>>;

const bank = createBank();
/**
 * Sixteen digits with the serial at the end: 210113 becomes 9900000000210113.
 */
const id = (serial: number) => `9900000000${serial}`;
/**
 * A list of one, since the requests take receivers, persons and guarantors as lists.
 */
const person = (idCode: string) => [{ idType: '1', idCode, name: 'کسی' }];
const [toDemo, toDirect, toCompany] = ['1234567891', '0452198739', '0078145627'].map(person);
const from = (accountNumber: string, accountPin = PIN) => ({
  sourceAccountInfo: { accountNumber, accountPin },
});
let demo: Ask;
let direct: Ask;

beforeEach(async () => {
  bank.reset();
  [demo, direct] = [await customer(bank, 'demo'), await customer(bank, 'direct')];
});

/**
 * Gives undefined where the answer has no result, which a test can use to show that a cheque isn't
 * there.
 */
const told = async (ask: Ask, service: string, body: object = {}) =>
  (await ask(`Chakad/${service}`, body)).result?.result.data;

/**
 * Hands the answer on, so that a test can check it and still read the transaction from it.
 */
async function succeeds(answer: ReturnType<Ask>) {
  expect(await answer).toMatchObject({ isSuccessful: true, errorCode: 0 });
  return answer;
}

/**
 * The bank itself gives the text to sign for this model, and here that text goes back unchanged in
 * place of a signed message. The model must be sent as it was asked about, or the signature
 * doesn't fit.
 */
async function signed(ask: Ask, functionCode: string, model: object) {
  const { tbsBase64 } = await ask('Chakad/GetCmsData', { functionCode, model });
  return { ...model, signData: { cms: tbsBase64 } };
}

async function activate(ask: Ask) {
  const challenge = await told(ask, 'SendChallengeCode', { requestType: 1 });
  await succeeds(
    ask('Chakad/CustomerActivation', await signed(ask, '271', { ...challenge, requestType: 1 })),
  );
}

/**
 * Due on the bank's present day, so the cheque can be cashed within the same test. This request
 * spells `Amount` with a capital and takes the date as Jalali digits; a registration has neither.
 */
const issue = (sayyadId: string, account: string, pin = PIN) => ({
  ...from(account, pin),
  sayyadId,
  Amount: '7000000',
  dueDate: jalaliDigits(bank.now()),
  receivers: toDirect,
});

/**
 * The series is the start of the serial: 110111 belongs to series 1101.
 */
const registration = (serial: number, account: string, pin = PIN) => ({
  ...from(account, pin),
  sayyadId: id(serial),
  seriesNo: String(serial).slice(0, 4),
  serialNo: String(serial),
  amount: '900000',
  dueDate: bank.now().toISOString(),
  persons: toDirect,
});

test('a digital cheque is issued, accepted, passed on, guaranteed, locked and cashed, and its money moves once', async () => {
  const sayyadId = id(210113);
  const company = await customer(bank, 'company');
  const guarantor = await customer(bank, 'cheques');
  // The account that the cheque is drawn on and the one that it is cashed into, read anew at each
  // call.
  const balances = () => ['1234567890', '1209985041'].map((account) => balanceOf(bank, account));
  const [drawers, holders] = balances();
  const seen = () => told(demo, 'IssuerInquiry', { sayyadId });

  await succeeds(demo('Chakad/ChequeIssue', await signed(demo, '273', issue(sayyadId, '1234567890'))));
  await succeeds(direct('Pichak/ConfirmCheque', { sayyadId, requestType: 1 }));
  await succeeds(direct('Chakad/ChakadTransfer', { sayyadId, acceptTransfer: true, receivers: toCompany }));
  expect((await told(company, 'ChakadTransferInquiry', { sayyadId })).canDoAction).toBe(true);
  const acceptance = { sayyadId, acceptTransfer: true, receivers: toCompany };
  // The same acceptance is sent three times: refused before the activation, passed after it, and
  // refused again once the cheque has been accepted.
  expect((await company('Chakad/ChakadTransfer', acceptance)).message).toMatch(/aren't activated/);
  await activate(company);
  await succeeds(company('Chakad/ChakadTransfer', acceptance));
  expect((await company('Chakad/ChakadTransfer', acceptance)).isSuccessful).toBe(false);

  await succeeds(company('Chakad/RequestForGuarantee', await signed(company, '276', { sayyadId })));
  const guarantors = person('4510278365');
  // The holder has asked for a guarantee, but it is the drawer who names the guarantors.
  await succeeds(demo('Chakad/GuarantorsDetermination', await signed(demo, '279', { sayyadId, guarantors })));
  expect((await seen()).chequeStatusDescription).toBe('Waiting for its guarantors');
  await succeeds(
    guarantor('Chakad/GuarantorSign', await signed(guarantor, '276', { sayyadId, acceptGuarantee: 1 })),
  );

  const cashing = { sayyadId, cashingAmount: 7_000_000, holderIban: ibanOf('1209985041') };
  await succeeds(company('Chakad/LockChequeForCashing', { ...cashing, cashierBranchCode: '1409999' }));
  expect(await seen()).toMatchObject({ locked: 1, guaranteeStatusDescription: 'All guarantors signed' });
  // Everything up to the lock leaves both balances alone; only the clearing moves money.
  expect(balances()).toEqual([drawers, holders]);

  // This customer has passed the cheque on and can't cash it any more.
  expect((await direct('Chakad/ChequeClearing', cashing)).isSuccessful).toBe(false);
  const { transactionTypeString, transactionId } = await succeeds(company('Chakad/ChequeClearing', cashing));
  // The clearing names the kind of its receipt, and the address is built from that.
  await succeeds(company(`${transactionTypeString}/GetReceiptDetails?txId=${transactionId}`));
  expect((await company('Chakad/ChequeClearing', cashing)).isSuccessful).toBe(false);
  // Checked after the second attempt as well, so a double payment would show here.
  expect(balances()).toEqual([drawers - 7_000_000n, holders + 7_000_000n]);

  const { cheques } = await demo('Cheque/SerieDetail', { accountNumber: '1234567890', serie: '2101' });
  // Counted from 0, the leaf at 12 is the thirteenth of the book, 210113.
  expect(cheques[12]).toMatchObject({
    statusKey: 'PS',
    hasRegisterPermission: false,
    hasInquiryPermission: true,
  });
  const { history } = await demo('Cheque/GetChequeHistory', { series: '2101', serial: '210113' });
  expect(history).toHaveLength(10);
  // The last entry leads from a registered cheque to one that is paid.
  expect(history[9]).toMatchObject({ oldChequeStatus: 'چک ثبت شده', newChequeStatus: 'پاس شده' });
});

test('a paper cheque goes from hand to hand, and its receipt lists the receivers', async () => {
  const sayyadId = id(110111);
  const status = async () => (await demo('Pichak/IssuerInquiry', { sayyadId })).response.chequeStatus;
  const { transactionId } = await succeeds(demo('Pichak/Register', registration(110111, '1234567890')));
  const { batchDetails } = await demo(`PichakRegisterCheque/GetReceiptDetails?txId=${transactionId}`);
  expect(batchDetails.rows[0].values).toEqual(['Natural person', '0452198739', 'کسی']);
  expect(await status()).toBe('7');
  await succeeds(direct('Pichak/ConfirmCheque', { sayyadId, requestType: 1 }));
  expect(await status()).toBe('1');
  await succeeds(direct('Pichak/TransferCheque', { sayyadId, persons: toCompany }));
  expect(await status()).toBe('8');
  // With `requestType` 0 the receiver turns the cheque down, so the one who passed it on holds it
  // again and can give it back to the drawer.
  await succeeds((await customer(bank, 'company'))('Pichak/ConfirmCheque', { sayyadId, requestType: 0 }));
  await succeeds(direct('Chakad/ChakadTransfer', { sayyadId, giveBack: 1 }));
  expect(await status()).toBe('3');
});

const cash = (serial: number, cashingAmount: number) => ({
  sayyadId: id(serial),
  cashingAmount,
  holderIban: ibanOf('1204418530'),
});

// Each row holds an address, a body and words from the expected refusal. The words matter: they
// show that the request failed by the rule in question and not by some other. Leaf 210102, for
// example, offered for 1 rial must fail on its amount, while 210112 is stopped by a balance below
// 4,000,000,000.
test.each<[string, object, RegExp]>([
  ['Chakad/ChequeClearing', cash(210103, 7_500_000), /isn't due/],
  ['Chakad/ChequeClearing', cash(210102, 1), /amount/],
  ['Chakad/ChequeClearing', cash(210107, 17_500_000), /blocked/],
  ['Chakad/ChequeClearing', cash(210112, 4_000_000_000), /balance/],
  ['Chakad/ChakadTransfer', { sayyadId: id(210104), receivers: toDemo }, /locked/],
  ['Chakad/ChakadTransfer', { sayyadId: id(210102), receivers: person('1234567890') }, /aren't valid/],
  ['Chakad/IssuerInquiry', { sayyadId: id(210102) }, /drawer/],
  ['Chakad/HolderInquiry', { sayyadId: '' }, /no such cheque/],
  ['BlockCheque/DoTransaction', { series: '1101', serial: '110111', ...from('1204418530') }, /drawer/],
  ['BlockCheque/DoTransaction', { series: '1201', serial: '120108', ...from('1204418530') }, /blocked/],
  ['Pichak/Register', registration(120111, '1204418530', '000000'), /PIN/],
  ['Pichak/Register', { ...registration(120111, '1204418530'), dueDate: '2020-01-01T00:00:00Z' }, /passed/],
])('%s refuses %j', async (path, body, reason) => {
  const cheques = await told(direct, 'ChakadCartable');
  expect((await direct(path, body)).extendedMessage).toMatch(reason);
  // A refused request must leave the customer's cheques as they were.
  expect(await told(direct, 'ChakadCartable')).toEqual(cheques);
});

// The request carries a wrong PIN from the start, so each answer shows how far it got.
test('a signature holds no PIN, and passes once and with its own request only', async () => {
  const request = await signed(demo, '273', issue(id(210113), '1234567890', '654321'));
  expect(Buffer.from(request.signData.cms, 'base64').toString()).not.toContain('654321');
  // The PIN is wrong here too, yet the signature is what is refused: it is checked first, and it
  // covers the amount.
  expect((await demo('Chakad/ChequeIssue', { ...request, Amount: '1' })).message).toMatch(/signature/);
  expect((await demo('Chakad/ChequeIssue', request)).message).toMatch(/PIN/);
  // Now the PIN is right, but the attempt before has used up the signature, though it failed.
  expect((await demo('Chakad/ChequeIssue', { ...request, ...from('1234567890') })).message).toMatch(
    /signature/,
  );
});

test('a registration may leave series and serial empty, but not name wrong ones', async () => {
  const request = { ...registration(110111, '1234567890'), seriesNo: '' };
  // The leaf is 110111, so a serial of 110112 contradicts it, even with the series left empty.
  expect((await demo('Pichak/Register', { ...request, serialNo: '110112' })).message).toMatch(/serial/);
  await succeeds(demo('Pichak/Register', { ...request, serialNo: '' }));
});

test('a one-time code counts for the amount that it was asked for', async () => {
  const ask = await customer(bank, 'cheques');
  await ask('Otp/Harim2', {
    accountInfo: { accountNumber: '1300662116' },
    serviceName: 'PichakRegisterCheque',
    amount: 900000,
  });
  // The code stands where the account's PIN would.
  const request = registration(150101, '1300662116', latestCode(bank));
  // One rial more than the code was asked for. The refusal doesn't spend the code, since the
  // proper request passes with it afterwards.
  expect((await ask('Pichak/Register', { ...request, amount: '900001' })).message).toMatch(/PIN/);
  await succeeds(ask('Pichak/Register', request));
});

test('an account free of a PIN needs one only for a digital book', async () => {
  const ask = await customer(bank, 'cheques');
  const account = from('1300662124', '');
  const digital = { ...account, pageCount: 25, branchCode: 1401001 };
  expect((await ask('Chakad/DigitalChequebookRequest', digital)).message).toMatch(/PIN/);
  // The request for a paper book takes the account's fields at the top level, not inside
  // `sourceAccountInfo`.
  const paper = { ...account.sourceAccountInfo, chequeBookType: '25', branchCode: '1001' };
  await succeeds(ask('Cheque/RequestChequeBook', paper));
});

test('an issue from a shared account changes nothing until its deed is carried out', async () => {
  const firm = await customer(bank, 'company', '41');
  const sayyadId = id(240101);
  const answer = await firm('Chakad/ChequeIssue', await signed(firm, '273', issue(sayyadId, '1500410081')));
  // Accepted, but with no transaction yet: the issue waits as a deed.
  expect(answer).toMatchObject({ hasWorkflow: true, transactionId: null });
  expect(await told(direct, 'HolderInquiry', { sayyadId })).toBeUndefined();

  // The deed goes through JSON first, as it would when the bank's state is stored, so it has to
  // work as plain data.
  const [{ deed }] = JSON.parse(JSON.stringify(waiting(bank).filter(({ id }) => id === answer.workflowId)));
  carryOut(bank, deed);
  expect(await told(direct, 'HolderInquiry', { sayyadId })).toMatchObject({ amount: 7_000_000 });
  // Carrying out the same deed twice must not issue the cheque again. Called directly, the refusal
  // arrives as an exception and not as an answer.
  expect(() => carryOut(bank, deed)).toThrow(/used already/);
});

test('the demo data shows every status of a leaf and every operation on a cheque', async () => {
  const { cheques } = await demo('Cheque/SerieDetail', { accountNumber: '1234567890', serie: '1101' });
  // A set drops repeats, so its size counts the different statuses; the line at the end does the
  // same for operations.
  expect(new Set(cheques.map(({ statusKey }: { statusKey: string }) => statusKey)).size).toBe(7);
  const items: { operations: { key: string }[] }[] = await told(direct, 'ChakadCartable');
  expect(new Set(items.flatMap(({ operations }) => operations.map(({ key }) => key))).size).toBe(14);
});
