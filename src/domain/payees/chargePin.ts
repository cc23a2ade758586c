import { operatorCode } from '../../bank/operators';
import type { Charge } from './chargeRows';

type Bound = Pick<Charge, 'type' | 'mobileNumber'> & Partial<Pick<Charge, 'selectedOperator'>>;

/** What a dynamic PIN for mobile credit is asked with. It is bound to the mobile number where one is given. */
export const chargePin = ({ type, selectedOperator, mobileNumber }: Bound, amount: string) =>
  ({
    service: type === 'topUp' ? 'TopUp' : 'PurchaseVoucher',
    amount,
    destination: {
      ...(mobileNumber !== undefined && { MobileNumber: mobileNumber }),
      // The number 0 would count as a field that is not filled.
      VoucherId: selectedOperator && (operatorCode(selectedOperator) || '0'),
    },
  }) as const;
