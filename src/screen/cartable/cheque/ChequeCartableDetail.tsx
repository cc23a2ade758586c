/*
 * Shows a cheque's item in the shared detail page, with its batch rows drawn as receivers; without
 * route params it hands on an undefined item.
 */
import type { WorkflowItem } from '@/api/answers/cartable';
import type { PageProps } from '@/state/navigation';
import { DetailPage } from '../item/DetailPage';
import { Receivers } from './Receivers';

export default function ChequeCartableDetail({
  route,
}: PageProps<'chequeCartableDetail', { item: WorkflowItem }>) {
  return <DetailPage item={route.params?.item} holdsBack batch={(detail) => <Receivers detail={detail} />} />;
}
