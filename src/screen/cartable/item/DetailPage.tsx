import type { ReactNode } from 'react';
import type { WorkflowItem } from '../../../api/answers/cartable';
import { EmptyComponent } from '../../../commons/ktv/EmptyComponent';
import { Summary } from '../../../domain/operation/Summary';
import { type TextKey, useTranslation } from '../../../i18n';
import { type CartableItemDetail, getCartableDetail, serviceOf } from '../helpers';
import { detailRows } from './detailRows';
import { ItemPage } from './ItemPage';

type Props = {
  item?: WorkflowItem;
  accountLabel?: TextKey;
  /** Stands under the rows of an item that has batch rows. */
  batch: (detail: CartableItemDetail) => ReactNode;
};

/** What an item contains, to be read only. */
export function DetailPage({ item, accountLabel, batch }: Props) {
  const { t } = useTranslation();
  return (
    <ItemPage
      ask={item && (() => getCartableDetail(item.workflowRunId, serviceOf(item)))}
      title={(detail) => detail?.serviceName ?? ''}
      hasReturn
    >
      {(detail) => (
        <>
          {detail?.keyValues.length ? (
            <Summary rows={detailRows(detail, accountLabel)} />
          ) : (
            <EmptyComponent text={t('Statement.emptyChart')} />
          )}
          {detail?.isBatch && batch(detail)}
        </>
      )}
    </ItemPage>
  );
}
