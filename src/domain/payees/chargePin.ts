import { operatorCode } from '@/bank/operators';
import type { Charge } from './chargeRows';

type Bound = Pick<Charge, 'type' | 'mobileNumber'> & Partial<Pick<Charge, 'selectedOperator'>>;

/** What a dynamic PIN for mobile credit is asked with. Only the counter binds a voucher's to the mobile number. */
export function chargePin(
  { type, selectedOperator, mobileNumber }: Bound,
  amount: string,
  atCounter = false,
) {
  const mobile = (type === 'topUp' || atCounter) && { MobileNumber: mobileNumber };
  // The number 0 would count as a field that is not filled.
  const operator = { VoucherId: selectedOperator && (operatorCode(selectedOperator) || '0') };
  // The bank has an order of its own for each.
  return type === 'topUp'
    ? ({ service: 'TopUp', amount, destination: { ...mobile, ...operator } } as const)
    : ({ service: 'PurchaseVoucher', amount, destination: { ...operator, ...mobile } } as const);
}
