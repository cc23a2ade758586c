/*
 * Shows an item's detail read-only by handing the route's item to `DetailPage`, and puts a link to
 * the single transactions under a batch.
 */
import type { WorkflowItem } from '@/api/answers/cartable';
import type { PageProps } from '@/state/navigation';
import { BatchLink } from './BatchLink';
import { DetailPage } from './DetailPage';

export default function CartableDetail({ route }: PageProps<'cartableDetail', { item: WorkflowItem }>) {
  return (
    <DetailPage
      item={route.params?.item}
      batch={({ batchDetails, serviceName }) => <BatchLink data={batchDetails} serviceName={serviceName} />}
    />
  );
}
