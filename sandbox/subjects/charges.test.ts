/*
 * Buys top-ups and vouchers at the counter and checks that the account behind the card loses
 * exactly the price. A price of 0n marks a request that must be refused, with no money moved.
 */
import { createBank } from '../bank';
import { balanceOf } from '../books/transactions';
import { visitor } from '../visitor';

const cardInfo = { pan: '9900113109277460', pin2: '12345' };
const topUp = { voucherType: 2, amount: '50000', mobileNumber: '09121234567' };
const vouchers = { voucherType: 1, voucherAmount: '20000' };

// Refused rows change one field of a valid request, so each tests a single rule. Three vouchers of
// 20000 cost 60000, yet a single voucher of 60000 is refused.
test.each([
  ['TopUp', topUp, 50_000n],
  ['TopUp', { ...topUp, voucherType: 0 }, 0n],
  ['TopUp', { ...topUp, voucherType: 3 }, 0n],
  ['TopUp', { ...topUp, amount: '55000' }, 0n],
  ['TopUp', { ...topUp, amount: '510000' }, 0n],
  ['TopUp', { ...topUp, mobileNumber: '0812123456' }, 0n],
  ['PurchaseVoucher', vouchers, 20_000n],
  ['PurchaseVoucher', { ...vouchers, voucherCount: 3 }, 60_000n],
  ['PurchaseVoucher', { ...vouchers, voucherCount: -1 }, 0n],
  ['PurchaseVoucher', { ...vouchers, voucherAmount: '60000' }, 0n],
])('at the counter %s of %j costs %p', async (service, body, price) => {
  // A new bank for every row keeps earlier purchases out of the balance.
  const bank = createBank();
  const before = balanceOf(bank, '1204418530');
  const answer = await visitor(bank)(`PurchaseVoucher/VC_${service}`, { cardInfo, ...body });
  expect(answer.isSuccessful).toBe(price > 0);
  // Only a bought voucher carries a PIN; a top-up never does.
  expect(Boolean(answer.voucherPIN)).toBe(price > 0 && service === 'PurchaseVoucher');
  expect(before - balanceOf(bank, '1204418530')).toBe(price);
});
