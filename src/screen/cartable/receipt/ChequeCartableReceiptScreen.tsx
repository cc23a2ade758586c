/*
 * Shows the fetched receipt of a cheque item, with cards for its receivers if it is a batch.
 */
import { type Owner, OwnerCards } from '@/domain/cheques/OwnerCards';
import type { PageProps } from '@/state/navigation';
import { HistoryReceipt } from './HistoryReceipt';

type Params = { isBatch: boolean; batchDetails: Owner[] };

export default function ChequeCartableReceiptScreen({ route }: PageProps<'chequeCartableReceipt', Params>) {
  // `getPichakReceipt` gives undefined when the receipt has no rows, and `OwnerCards` needs an
  // array to map over.
  const { isBatch, batchDetails = [] } = route.params ?? {};
  return (
    <HistoryReceipt stampPlace={isBatch ? 'top' : 'middle'}>
      {isBatch ? <OwnerCards owners={batchDetails} /> : null}
    </HistoryReceipt>
  );
}
