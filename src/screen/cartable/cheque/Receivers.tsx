import { OwnerCards } from '@/domain/cheques/OwnerCards';
import type { CartableItemDetail } from '../helpers';

/** A cheque's receivers come in the columns of a batch: kind of person, identifier, name. */
export const Receivers = ({ detail }: { detail: CartableItemDetail }) => (
  <OwnerCards
    owners={detail.batchDetails.map(({ dest, amount, transactionId }) => ({
      customerType: dest.value,
      idCode: amount.value,
      name: transactionId.value,
    }))}
  />
);
