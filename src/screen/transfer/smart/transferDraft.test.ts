/*
 * Checks that the request and the confirmation's rows made from one draft agree, for each kind of
 * transfer. A valid draft from account to account is the base, and each case overrides just the
 * fields that make it another kind. The owner's fields hold distinct names, so a value taken from
 * the wrong field shows up. The last two tables cover the fallbacks for an owner's name and the
 * question that is sent before the confirmation.
 */
import { type Draft, getConfirmationWish, getConfirmRows, getTransferRequest } from './transferDraft';

const IBAN = '260120000000005519204471';
const cardInfo = { pan: '9900111234567896', pin2: '12345', cvv2: '', expirationDate: '0000' };
const sourceAccountInfo = { accountNumber: '1234567890', accountPin: '123456', passwordType: 3 };
/**
 * The amount has twelve digits, which also tests the separators and the conversion to a number for
 * loans.
 */
const base: Draft = {
  type: 'account',
  ibanType: 'paya',
  source: { id: 1, type: 'account', key: '1234567890' },
  destination: { type: 'account', key: '1300662108', number: '1300662108' },
  loan: {},
  amount: '999999999999',
  isOffered: false,
  paymentId: '',
  description: 'May',
  reason: { code: 'RENT', name: 'Rent' },
  cardInfo,
  sourceAccountInfo,
};
/**
 * "A B" belongs to the fields for cards and IBANs, "C D" to those for accounts.
 */
const owner = {
  ...{ firstName: 'A', lastName: 'B', owner: 'A B', transferInfo: 'info', inquiryTransactionId: '7' },
  ...{ accountFirstNames: 'C', accountLastNames: 'D', accountOwners: 'C D', isWithoutInquiry: false },
};
const toCard: Partial<Draft> = {
  type: 'card',
  destination: { type: 'card', key: '6104337812045597', number: '6104337812045597' },
};
/**
 * The key has the prefix "IR" and is what the customer sees; the number lacks it and is what the
 * bank gets.
 */
const toIban: Partial<Draft> = {
  type: 'iban',
  destination: { type: 'iban', key: `IR${IBAN}`, number: IBAN },
};
const loan = {
  ...{ accountNumber: '7700012345', cardNumber: '9900117012345678' },
  ...{ firstName: 'E', familyName: 'F', accountTypeId: 4 },
};

const common = { amount: base.amount, description: 'May', reasonCode: 'RENT' };
const names = { destinationFirstName: 'A', destinationLastName: 'B' };
/**
 * There is no `paymentId`, since a card transfer leaves it out when it is empty, whereas an
 * account transfer sends the empty string. The spelling `isrepetitive` is that of the card's body.
 */
const cardBody = {
  ...{ ...common, ...names, cardInfo, destinationPan: '6104337812045597' },
  ...{ isrepetitive: true, transferInfo: 'info', inquiryTransactionId: '7' },
};
const accountBody = { ...common, sourceAccountInfo, paymentId: '', isRepetitive: true };
/**
 * The amount is a number here. Both numbers of the loan go out, whichever of them the customer
 * chose.
 */
const loanBody = {
  ...{ ...common, amount: 999999999999, addToInstallmentList: true, loanType: 4, owner: 'E F' },
  ...{ destinationCardPan: loan.cardNumber, destinationAccountNumber: loan.accountNumber },
};

// Each case gives its name, the changes to the base, the whole expected body and the values shown
// after source and amount. The loan cases keep the base's destination, which proves that their
// numbers come from `loan` and not from it.
test.each<[string, Partial<Draft>, object, string[]]>([
  [
    'an account',
    {},
    {
      ...{ ...accountBody, destinationAccountNumber: '1300662108' },
      ...{ destinationFirstName: 'C', destinationLastName: 'D', destinationOwner: 'C D' },
    },
    ['Rent', '1300662108', 'C D'],
  ],
  ['a card', toCard, cardBody, ['Rent', '6104-3378-1204-5597', 'A B']],
  [
    'a card with a payment id',
    { ...toCard, paymentId: '42' },
    { ...cardBody, paymentId: '42' },
    ['42', 'Rent', '6104-3378-1204-5597', 'A B'],
  ],
  [
    'a saved IBAN',
    toIban,
    { ...accountBody, ...names, IsWithoutInquiry: false, DestinationIban: IBAN, DestinationBank: 'Mellat' },
    ['Rent', `IR${IBAN}`, 'A B'],
  ],
  [
    'a loan from an account',
    { type: 'accountInstallment', loan },
    { ...loanBody, sourceAccountInfo, isDestinationCard: false },
    ['Rent', '7700012345', '9900-1170-1234-5678', 'E F'],
  ],
  [
    'a loan from a card',
    { type: 'cardInstallment', loan, reason: undefined },
    { ...loanBody, cardInfo, isDestinationCard: true, reasonCode: '' },
    ['7700012345', '9900-1170-1234-5678', 'E F'],
  ],
])('paying %s sends what it shows', (_, changes, body, shown) => {
  // The merge is shallow, so a case that changes the destination has to give all of it.
  const draft = { ...base, ...changes };
  expect(getTransferRequest(draft, owner, true).model).toEqual(body);
  const rows = getConfirmRows(draft, owner);
  // The first row names the kind of operation in translated text, so it is dropped before the
  // values are compared.
  const [, ...values] = rows.map(({ value }) => value);
  expect(values).toEqual(['1234567890', '999,999,999,999', ...shown]);
  // The receipt has to know a card in order to mask it.
  for (const { value, type } of rows) expect(type === 'CardPan').toBe(/^(\d{4}-){3}\d{4}$/.test(value ?? ''));
});

// An empty `accountOwners` has to count as missing: the first case expects "A B" from the separate
// names. The owner stands in the last row, hence `at(-1)`.
test.each([
  [{}, { accountOwners: '', accountFirstNames: 'A', accountLastNames: 'B' }],
  [toCard, { fullName: 'A B' }],
  [toIban, { owner: 'A B' }],
  [toIban, { firstName: 'A', lastName: 'B' }],
])('an owner is shown by whichever name the bank tells (%#)', (changes, named) =>
  expect(getConfirmRows({ ...base, ...changes }, named).at(-1)?.value).toBe('A B'),
);

// A card's question also carries the source card's details, and an IBAN goes without its prefix.
// `isSatna` is true for Satna alone.
test.each<[Partial<Draft>, object]>([
  [{}, { accountNumber: '1300662108' }],
  [toCard, { ...cardInfo, destinationPan: '6104337812045597' }],
  [toIban, { iban: IBAN, isSatna: false }],
  [
    { ...toIban, ibanType: 'satna' },
    { iban: IBAN, isSatna: true },
  ],
])('the owner is asked for once more (%#)', (changes, model) =>
  expect(getConfirmationWish({ ...base, ...changes }).model).toEqual(model),
);
