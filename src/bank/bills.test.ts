/*
 * Checks how bill and payment identifiers are validated, how the amount is read, and how bills are
 * typed, named and grouped. The identifiers stay text throughout, because leading zeros and great
 * lengths have to be handled. One valid bill serves both validity tables, as a payment's last
 * digit depends on its bill.
 */
import { resourcesI18n } from '@/i18n';
import {
  calculateAmount,
  getBillLogo,
  getBillType,
  getBillTypeName,
  groupDataByBillType,
  isBillIdValid,
  isPayIdValid,
} from './bills';

/**
 * The digits 1234561, weighted 2 to 7 from the right, add up to 94; 94 % 11 is 6, and 11 - 6 gives
 * the final 5. The 1 before it makes this a water bill.
 */
const BILL = '12345615';

test.each([
  [BILL, true],
  ['0012345615', true],
  ['12345690', true],
  // Longer than numbers are exact.
  ['12345678901234567918', true],
  ['12345616', false],
  // Their check digits are right, but no bills have the types 0 and 8.
  ['12345607', false],
  ['12345682', false],
  ['12315', false],
  ['-12345615', false],
  [undefined, false],
])('the bill identifier %s is valid: %s', (billId, expected) => expect(isBillIdValid(billId)).toBe(expected));

// The two check digits fail separately: "…564" breaks the payment's own, "…575" the joint one.
// With the bill "12345690" the payment's own digit still fits, but the joint one doesn't.
test.each([
  ['150030574', BILL, true],
  ['00150030574', '0012345615', true],
  ['150030564', BILL, false],
  ['150030575', BILL, false],
  ['150030574', '12345690', false],
  ['150030574', '', false],
  ['30574', BILL, false],
])('the payment identifier %s of the bill %s is valid: %s', (payId, billId, expected) =>
  expect(isPayIdValid(payId, billId)).toBe(expected),
);

// The last five digits are cut off before the zeros are added: "150030574" leaves 1500, hence
// "1500000". Nothing is left of "12345", so "0" stands in and gives "0000".
test.each([
  ['150030574', '1500000'],
  ['00150030574', '1500000'],
  ['12345', '0000'],
  [undefined, '0000'],
])('the amount of %s is %s', (payId, amount) => expect(calculateAmount(payId)).toBe(amount));

test.each([
  ['water', 'آب', 'water', '1'],
  ['hamrah_aval', 'همراه اول', 'MCI', '5'],
  ['municipality', 'شهرداری', 'municipality', '6'],
  ['municipality', 'شهرداری', 'municipality', '7'],
  ['otherServices', 'سایر خدمات', 'other services', '9'],
  ['-', 'سایر خدمات', 'other services', '8'],
])('%s: %s, %s', async (type, persian, english, digit) => {
  const billId = `123456${digit}0`;
  expect([getBillType(billId), getBillTypeName(billId)]).toEqual([type, persian]);
  // Only the types that share the name "other services" lack a logo.
  expect(!getBillLogo(billId)).toBe(english === 'other services');
  await resourcesI18n.changeLanguage('en');
  expect(getBillTypeName(billId)).toBe(english);
  await resourcesI18n.changeLanguage('fa');
});

// A group takes its place from its first bill, so the second gas bill joins the group ahead of
// water. An empty identifier is grouped under "-".
test('groups bills by type, in the order in which they come', () => {
  const [gas, water, moreGas, unknown] = ['130', '110', '230', ''].map((billId) => ({ billId }));
  expect(groupDataByBillType([gas, water, moreGas, unknown])).toEqual([
    { billType: 'gas', data: [gas, moreGas] },
    { billType: 'water', data: [water] },
    { billType: '-', data: [unknown] },
  ]);
});
