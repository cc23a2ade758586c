/*
 * Asks the customer to agree to the cancellation of one order and sends it through the store. The
 * order comes from the route, reduced to its key.
 */
import { Confirmation } from '@/domain/operation/Confirmation';
import { useTranslation } from '@/i18n';
import { useAppDispatch } from '@/state/hooks';
import type { PageProps } from '@/state/navigation';
import { cancellationRows, keyOf, type OrderParams } from './orderRows';
import { cancelStandingOrder } from './standingOrderActions';

export default function CancelStandingOrder({ route }: PageProps<'cancelStandingOrder', OrderParams>) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const order = keyOf(route.params);

  return (
    <Confirmation
      title={t('StandingOrder.cancelStandingOrder')}
      leaveIcon="close"
      rows={cancellationRows(order)}
      agreement={t('StandingOrder.iAgree')}
      isReady={Boolean(order.standingOrderCode)}
      send={() => dispatch(cancelStandingOrder(order))}
      onUnknown={null}
    />
  );
}
