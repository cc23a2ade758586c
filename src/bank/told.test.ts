/*
 * Guards the helpers against bank answers that are looser than their types suggest: fields left
 * out, and digits sent as numbers instead of text. Missing values must come out as an empty text
 * or a plain default, never as "null" on the screen.
 */
import { isolate, isolateNumbers } from '@/commons/ui/isolate';
import { inRials } from './amounts';
import { displayFormatNumber, getBankInfo, getBankName, isCard, isLoanCard } from './bankDirectory';
import { BankUtilities } from './bankUtilities';
import { getBillType, isBillIdValid } from './bills';
import {
  detectDestinationTypeByAccountTypeString,
  filterPickerItemsWhichHasTransferFeature,
} from './destinationKinds';
import {
  addSeparator,
  getCardWithSeparator,
  getMaskedCard,
  makeMobileStar,
  toPersian,
  truncateLongerThan,
} from './digits';

/**
 * The property names become the test titles, so a new helper needs only to be added here.
 */
const shown = { toPersian, isolate, isolateNumbers, inRials, addSeparator, getBankName, makeMobileStar };

test.each(Object.entries(shown))('%s shows nothing for what the bank leaves out', (_, show) =>
  expect([null, undefined].map((told) => show(told))).toEqual(['', '']),
);

// A 0 must be shown, unlike null, so a check for falsy values would break the rows with 0. The
// loan card number is above `Number.MAX_SAFE_INTEGER` and is exact only because it is even; an odd
// one would be rounded before the helper saw it.
test.each([
  ['toPersian', toPersian(1002), '۱۰۰۲'],
  ['isolate', isolate(0), '\u20660\u2069'],
  ['inRials', inRials(1250000), '۱,۲۵۰,۰۰۰ ریال'],
  ['an amount of 0', inRials(0), '۰ ریال'],
  ['addSeparator', addSeparator(12345), '1-2345'],
  ['getMaskedCard', getMaskedCard(6037991234567890), '6037 99** **** 7890'],
  ['getCardWithSeparator', getCardWithSeparator(6037991234567890), '6037-9912-3456-7890'],
  ['truncateLongerThan', truncateLongerThan(3, 12345), '۱۲۳...'],
  ['displayFormatNumber', displayFormatNumber(6037991234567890), '۶۰۳۷-۹۹۱۲-۳۴۵۶-۷۸۹۰'],
  ['getBankInfo', getBankInfo(6037991234567890).image, 'Melli'],
  ['isCard', isCard(6037991234567890), true],
  ['isLoanCard', isLoanCard(9900117012345678), true],
  ['getBankFromCard', BankUtilities.getBankFromCard(6037991234567890), 'melli'],
  ['getBillType', getBillType(7721263140111), 'water'],
  ['isBillIdValid', isBillIdValid(7721263140111), true],
])('%s takes digits that come as a number', (_, result, expected) => expect(result).toBe(expected));

test('an account without a category or services is one of ours that pays nothing', () => {
  expect(detectDestinationTypeByAccountTypeString(null)).toBe('olvanaAccount');
  // Both accounts lack a number and a category, so only the 'Account_Transfer' service can make
  // the filter keep one and drop the other.
  const bare = { number: null, category: null, services: null };
  const able = { ...bare, services: [{ key: 'Account_Transfer' }] };
  expect(filterPickerItemsWhichHasTransferFeature([bare, able], 'account')).toEqual([able]);
});
