/*
 * Pins how one row reads in two places: `receiptValue` writes Persian digits for the page,
 * `resultItem` Latin ones for the modal.
 */
import type { ReceiptRow } from '@/api/answers/transfers';
import { receiptValue, resultItem } from './receiptValues';

const IBAN = '470990000000001234567890';

// Masking follows the type: sixteen digits without one stay whole. A zero must survive as a value,
// while null becomes empty; a card without a value is undefined in the modal.
test.each<[ReceiptRow['type'], ReceiptRow['value'], string, string | undefined]>([
  ['Amount', 1250000, '۱,۲۵۰,۰۰۰', '1,250,000'],
  ['Amount', '-5000', '-۵,۰۰۰', '-5,000'],
  ['Amount', null, '', ''],
  ['CardPan', '6037991234567890', '۶۰۳۷-۹۹**-****-۷۸۹۰', '6037 99** **** 7890'],
  ['cardStar', '6037-99**-****-7890', '۶۰۳۷-۹۹**-****-۷۸۹۰', '6037 99** **** 7890'],
  ['CardPan', undefined, '', undefined],
  [undefined, '6037991234567890', '۶۰۳۷-۹۹۱۲-۳۴۵۶-۷۸۹۰', '6037991234567890'],
  [undefined, IBAN, 'IR۴۷۰۹۹۰۰۰۰۰۰۰۰۰۱۲۳۴۵۶۷۸۹۰', IBAN],
  [undefined, 'AMIR', 'AMIR', 'AMIR'],
  [undefined, 0, '۰', '0'],
])(
  'a row of type %s with %j reads "%s" on the page and "%s" in the modal',
  (type, value, onPage, inModal) => {
    expect(receiptValue({ label: '', type, value })).toBe(onPage);
    expect(resultItem({ label: '', type, value }).value).toBe(inModal);
  },
);

// The caption comes from `label`, which this row lacks.
test("the bank's own key of a row is no caption in the modal", () => {
  expect(resultItem({ key: 'PaymentId', value: '12' } as ReceiptRow).key).toBeUndefined();
});
