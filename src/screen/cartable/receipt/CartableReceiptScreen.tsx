/*
 * Shows the fetched receipt of a cartable item and, for a batch, a link to its rows beneath it.
 */
import { View } from 'react-native';
import type { PageProps } from '@/state/navigation';
import type { BatchRow } from '../item/BatchDetailItem';
import { BatchLink } from '../item/BatchLink';
import { HistoryReceipt } from './HistoryReceipt';

type Params = { isBatch: boolean; batchDetails: BatchRow[]; serviceName: string };

export default function CartableReceiptScreen({ route }: PageProps<'cartableReceipt', Params>) {
  // Without params `isBatch` is undefined, so the page shows the receipt with no link instead of
  // throwing.
  const { isBatch, batchDetails, serviceName } = route.params ?? {};
  const link = (
    <View style={{ marginHorizontal: 30 }}>
      <BatchLink data={batchDetails} serviceName={serviceName} />
    </View>
  );
  return <HistoryReceipt below={isBatch ? link : null} />;
}
