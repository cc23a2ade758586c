/*
 * Checks, one service at a time, which amount, destination and transfer type `codeOrderOf` reads
 * from an item's rows.
 */
import { codeOrderOf } from './codeOrder';

const amount = { key: 'Amount', label: 'Amount', value: '500', type: 'Amount' };
/**
 * The label repeats the key unless it is given, so only the row with a Persian label can match by
 * its label.
 */
const row = (key: string, value: string | number, label = key) => ({ key, label, value });

// In the batch, the row labelled as a sum wins over the one of type Amount, giving 9 and not 500.
// An amount of 0 or an empty text both become "0".
test.each([
  [
    'PayaTransferMoney',
    [amount, row('DestinationIBan', '77')],
    { amount: '500', destination: '77', transferType: 3 },
  ],
  [
    'SatnaBatchTransferMoney',
    [amount, row('Sum', '9', 'جمع مبالغ')],
    { amount: '9', destination: '0', transferType: 2 },
  ],
  [
    'AccountTransferMoney',
    [amount, row('DestinationAccountNumber', 12), row('DestinationCardPan', '')],
    { amount: '500', destination: '12' },
  ],
  ['RequestChequeBook', [{ ...amount, value: 0 }], { amount: '0', destination: '0' }],
  ['RequestGiftCard', [{ ...amount, value: '' }], { amount: '0' }],
  ['RegisterStandingOrder', [row('DestinationAccountNumber', '12')], { amount: '0', transferType: 1 }],
  [
    'AccountBillPayment',
    [row('BillId', '1'), row('PaymentId', '2')],
    { service: 'BillPayment', extra: { BillId: '1', PaymentId: '2' } },
  ],
])('the code for %s is asked for what the item shows', (serviceKey, keyValues, order) => {
  // Only the fields a case names are compared; the others may hold anything.
  expect(codeOrderOf({ serviceKey, keyValues })).toMatchObject(order);
});
