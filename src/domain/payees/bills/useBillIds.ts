import { useState } from 'react';
import { isBillIdValid, isPayIdValid } from '@/bank/bills';

export type BillIds = { billId: string; paymentId: string };

const blank: BillIds = { billId: '', paymentId: '' };
const unmarked = { billIdError: false, payIdError: false };

/** The two identifiers of a bill, for `BillIdFields`. A mark stays until both have passed their checks. */
export function useBillIds() {
  const [ids, setIds] = useState(blank);
  const [marks, setMarks] = useState(unmarked);
  const { billId, paymentId } = ids;
  const fill = (given: Partial<BillIds>) => setIds((before) => ({ ...before, ...given }));

  return {
    billId,
    paymentId,
    isFilled: Boolean(billId && paymentId),
    fill,
    /** Marks the first that is wrong, and tells whether none is. */
    validate() {
      const billIdError = !isBillIdValid(billId);
      const payIdError = !billIdError && !isPayIdValid(paymentId, billId);
      setMarks({ billIdError, payIdError });
      return !billIdError && !payIdError;
    },
    clear() {
      setIds(blank);
      setMarks(unmarked);
    },
    fields: { ...ids, ...marks, onChange: fill },
  };
}
