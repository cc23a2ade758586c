/*
 * Checks the recogniser against whole IBANs: which texts count as valid, which bank each code
 * leads to, and how account numbers are cut out and grouped. The last test guards the order and
 * uniqueness of the exported list.
 */
import { banks, isValid, recognize } from './ibanRecognizer';

const iban = 'IR260120000000005519204471';

test('an IBAN is valid only as it stands', () => {
  expect(isValid(iban)).toBe(true);
  // Raises one digit at a time, 9 becoming 0; a single changed digit always alters the remainder
  // by 97. The "+ 2" makes up for the "IR" that was cut off.
  const mistyped = [...iban.slice(2)].map(
    (digit, at) => iban.slice(0, at + 2) + ((Number(digit) + 1) % 10) + iban.slice(at + 3),
  );
  const misshapen = [iban.toLowerCase(), iban.slice(2), `${iban}0`, ` ${iban}`, iban.replace('26', '۲۶'), ''];
  expect([...mistyped, ...misshapen].filter((text) => isValid(text) || recognize(text))).toEqual([]);
});

// An undefined account means that the bank has no account rule, though the bank itself is found.
test.each([
  [iban, 'mellat', undefined, undefined],
  ['IR810990000000001300662108', 'olvana', undefined, undefined],
  ['IR340900000000000000000001', 'mehr-iran', undefined, undefined],
  ['IR460540000001020817909002', 'parsian', '020817909002', '002-00817909-002'],
  ['IR550570022080013447370101', 'pasargad', '220800134473701', '220-800-13447370-1'],
  ['IR790610000000700796858044', 'shahr', '700796858044', '700796858044'],
])('%s belongs to %s', (text, ...expected) => {
  const bank = recognize(text);
  expect(bank && [bank.nickname, bank.accountNumber, bank.formattedAccountNumber]).toEqual(expected);
});

test('a valid IBAN of an unknown bank is not recognised', () => {
  const unknown = 'IR480010000000000000000001';
  expect([isValid(unknown), recognize(unknown)]).toEqual([true, false]);
});

// The codes are text of equal length, so sorting them as text gives their numeric order; the Set
// makes a duplicate fail too.
test('the banks stand in the order of their codes', () => {
  const codes = banks.map(({ code }) => code);
  expect(codes).toEqual([...new Set(codes)].sort());
});
