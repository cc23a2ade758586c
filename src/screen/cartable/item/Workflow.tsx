/*
 * Shows the groups of people in an item's workflow from top to bottom: initiators, the numbered
 * levels, then signatories. `ItemPage` loads the detail, and `WorkflowItem` draws each group or
 * nothing if it has no users, which also covers a failed read.
 */
import type { WorkflowItem as Item } from '@/api/answers/cartable';
import { toFaDigit } from '@/bank/digits';
import { useTranslation } from '@/i18n';
import type { PageProps } from '@/state/navigation';
import { getWorkflowDetail } from '../helpers';
import { ItemPage } from './ItemPage';
import { WorkflowItem } from './WorkflowItem';

/** Who takes part in an item, and how each has decided. */
export default function Workflow({ route }: PageProps<'workflow', { item: Item }>) {
  const { t } = useTranslation();
  const item = route.params?.item;
  return (
    <ItemPage
      ask={item && (() => getWorkflowDetail(item.workflowRunId))}
      title={() => t('Cartable.workFlow')}
    >
      {(workflowDetail) => (
        <>
          <WorkflowItem title={t('Cartable.initiators')} users={workflowDetail?.initiators} />
          {workflowDetail?.levels?.map(({ users }, place) => {
            // Places count from 0 and levels from 1, so the first is level 1. The number makes the
            // titles differ, which lets them serve as keys.
            const title = t('Cartable.levels', { level: toFaDigit(place + 1) });
            return <WorkflowItem key={title} title={title} users={users} />;
          })}
          <WorkflowItem title={t('Cartable.signatories')} users={workflowDetail?.signatories} seesAll />
        </>
      )}
    </ItemPage>
  );
}
