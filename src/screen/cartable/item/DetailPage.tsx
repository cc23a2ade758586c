/*
 * Reads the detail of one item through `ItemPage` and shows its fields as a summary, or an empty
 * text where it has none. What stands below a batch is left to the caller.
 */
import type { ReactNode } from 'react';
import type { WorkflowItem } from '@/api/answers/cartable';
import { EmptyComponent } from '@/commons/ktv/EmptyComponent';
import { Summary } from '@/domain/operation/Summary';
import { useTranslation } from '@/i18n';
import { type CartableItemDetail, getCartableDetail, serviceOf } from '../helpers';
import { detailRows } from './detailRows';
import { ItemPage } from './ItemPage';

type Props = {
  /**
   * Without an item nothing is asked, and the page shows the empty text under an empty title.
   */
  item?: WorkflowItem;
  holdsBack?: boolean;
  /** Stands under the rows of an item that has batch rows. */
  batch: (detail: CartableItemDetail) => ReactNode;
};

/** What an item contains, to be read only. */
export function DetailPage({ item, holdsBack, batch }: Props) {
  const { t } = useTranslation();
  return (
    <ItemPage
      ask={item && (() => getCartableDetail(item.workflowRunId, serviceOf(item)))}
      title={(detail) => detail?.serviceName ?? ''}
      hasReturn
      holdsBack={holdsBack}
    >
      {(detail) => (
        <>
          {detail?.keyValues.length ? (
            <Summary rows={detailRows(detail)} />
          ) : (
            <EmptyComponent text={t('Statement.emptyChart')} />
          )}
          {detail?.isBatch && batch(detail)}
        </>
      )}
    </ItemPage>
  );
}
