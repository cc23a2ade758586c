/*
 * Checks the form rules for a person and an IBAN, the search for a Sayad id in scanned text, and
 * the rows that show a cheque. The person rules run against the customer types in the test store,
 * and the messages come from the real translations.
 */
import { resourcesI18n } from '@/i18n';
import { store } from '@/screen/testing';
import { findSayadId, getIbanError, getPersonFormError } from './chakadFormHelpers';
import { chequeRows } from './pieces/chequeRows';

// For type 1 the last digit is a check digit: the first nine of 0452198739, weighted 10 down to 2,
// add up to 200, which leaves 2 on division by 11, and 11 - 2 = 9. Type 9 has no length rule, so
// any code that isn't empty passes.
test.each([
  ['', '', '', ['idType', 'idCode', 'name']],
  ['1', '0452198739', 'آرش', []],
  ['1', '0452198738', 'آرش', ['idCode']],
  ['1', '0452198739', ' ', ['name']],
  ['2', '1', 'شرکت', []],
  ['2', '1'.repeat(21), 'شرکت', ['idCode']],
  ['3', '123456789', 'Ali', ['idCode']],
  ['3', '1234567890', 'Ali', []],
  ['9', '1', 'Ali', []],
])('a person of type "%s" with code "%s" and name "%s" is wrong in %j', (idType, idCode, name, wrong) => {
  const errors = getPersonFormError(
    { idType, idCode, name },
    store.getState().customerType.mappedCustomerTypes,
  );
  expect(Object.keys(errors)).toEqual(wrong);
});

test('an IBAN may be missing, short or wrong, each with its own message', () => {
  const errors = ['', '8205', '830540102680020817909002', '820540102680020817909002'].map(getIbanError);
  expect(errors.map(Boolean)).toEqual([true, true, true, false]);
  // Three messages and the empty string of the right IBAN make four.
  expect(new Set(errors).size).toBe(4);
});

// Lines of 15 or 17 characters, or with a letter among them, are no id.
test.each([
  ['abc\n1111222233334444\n5555666677778888', '1111222233334444'],
  ['abc\r\n1111222233334444\r\n', '1111222233334444'],
  ['111122223333444\n11112222333344445\n111122223333444x', undefined],
])('the Sayad id in %j is %s', (scanned, id) => expect(findSayadId(scanned)).toBe(id));

test('rows mark what is missing, but for the due date', () => {
  const cheque = { seriesNo: 11, amount: 1_250_000, issueDate: '140502030915' };
  const list = [
    'sayadId',
    'serialSeries',
    'dueDate',
    'issueDate',
    'issueTime',
    'amountRial',
    'signer',
  ] as const;
  const values = chequeRows(cheque, list, (key) => resourcesI18n.t(key)).map(({ value }) => value);
  expect(values).toEqual(['-', '- / 11', '', '1405/02/03', '1405/02/03 - 09:15', '1,250,000 ریال', '-']);
});
