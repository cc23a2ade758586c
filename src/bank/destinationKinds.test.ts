/*
 * Checks how cards and accounts are sorted into kinds of destination, and which sources the
 * filters keep for them. The filter cases build on that sorting: without a destination, a source's
 * own kind decides which services it needs.
 */
import {
  detectDestinationTypeByAccountTypeString,
  detectDestinationTypeByCardNumber,
  filterByAtLeastOneAuthorizerServices,
  filterPickerItemsWhichHasTransferFeature,
  isLoanException,
} from './destinationKinds';

// The digits after the first eight decide: 950 is ordinary at once, 941 only through
// `isLoanException`, and 983 lies past the range. The fourth card has 950 too, but under another
// loan prefix, where no exception holds.
test.each([
  ['9900117095012345', 'olvanaCard'],
  ['9900117094112345', 'olvanaCard'],
  ['9900117098312345', 'loanCard'],
  ['9900117195012345', 'loanCard'],
  ['9900111234567896', 'olvanaCard'],
  ['6037991234567890', 'shetabCard'],
  [undefined, 'shetabCard'],
])('%s is a %s', (card, kind) => expect(detectDestinationTypeByCardNumber(card)).toBe(kind));

test('only whole card numbers are exceptions among the loan cards', () => {
  expect(['9900117094012345', '990011709401234'].map(isLoanException)).toEqual([true, false]);
});

test('loans are told by the type of their accounts', () => {
  expect(['DE', 'LO', 'G', undefined].map(detectDestinationTypeByAccountTypeString)).toEqual([
    'loanAccount',
    'loanAccount',
    'olvanaAccount',
    'olvanaAccount',
  ]);
});

const source = (number: string, typeString: string, ...services: string[]) => ({
  number,
  category: { typeString },
  services: services.map((key) => ({ key })),
});
const account = source('1', 'G', 'Account_Transfer');
const loan = source('2', 'LO', 'Card_Transfer');
const payaOnly = source('3', 'G', 'Account_PayaTransfer');
const items = [account, loan, payaOnly];
const ownCard = source('9900111234567896', '', 'Card_Transfer');
const otherCard = source('6037991234567890', '', 'Card_Transfer');

// `loan` offers only Card_Transfer. That is enough for its own kind, loanAccount, but it is not
// among the services that make an account a source, so the last case drops it. A kind without a
// detector gives undefined, not an empty list.
test.each([
  [
    'that can pay to their own kind',
    filterPickerItemsWhichHasTransferFeature(items, 'account'),
    [account, loan],
  ],
  ['that can pay to an IBAN', filterPickerItemsWhichHasTransferFeature(items, 'account', 'iban'), [payaOnly]],
  ['among cards', filterPickerItemsWhichHasTransferFeature([ownCard, otherCard], 'card'), [ownCard]],
  ['of none', filterPickerItemsWhichHasTransferFeature(undefined, 'account'), []],
  [
    'of a kind that is no source',
    filterPickerItemsWhichHasTransferFeature(items, 'iban' as never),
    undefined,
  ],
  ['that can pay at all', filterByAtLeastOneAuthorizerServices(items, 'account'), [account, payaOnly]],
])('keeps the sources %s', (_, kept, expected) => expect(kept).toEqual(expected));
