/*
 * Lists the transactions of one batch and opens the receipt of a single one on request. The rows
 * arrive ready in the route parameters, so nothing is loaded on opening; only a press on a card's
 * receipt entry asks for data, through `useLookUp`, whose dialog is rendered here. The receipt
 * page is entered once that answer is there.
 */
import { FlatList } from 'react-native';
import { BackHeader } from '@/commons/ktv/BackHeader';
import { Screen } from '@/commons/ktv/Screen';
import { useLookUp } from '@/domain/asking/useLookUp';
import { useTranslation } from '@/i18n';
import { useAppDispatch } from '@/state/hooks';
import type { PageProps } from '@/state/navigation';
import { getReceipt, type ReceiptKey } from '../receipt/receiptActions';
import { BatchDetailItem, type BatchRow } from './BatchDetailItem';
import { ReturnButton } from './ItemPage';

type Params = { data: BatchRow[]; serviceName: string };

export default function BatchDetailsScreen({ navigation, route }: PageProps<'batchDetails', Params>) {
  // A route without parameters gives an empty list and an empty service name instead of failing.
  const { data = [], serviceName = '' } = route.params ?? {};
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const { run: open, dialog } = useLookUp();

  // Pushed: the batch's own receipt lies below, under the same route.
  const showReceipt = (transaction: ReceiptKey) =>
    open(
      () => dispatch(getReceipt(transaction)),
      (batchDetails) => navigation.push('cartableReceipt', { isBatch: transaction.isBatch, batchDetails }),
    );

  return (
    <Screen>
      <BackHeader title={t('Cartable.batchDetailHeader', { serviceName })} onBack={navigation.goBack} />
      <FlatList
        data={data}
        renderItem={({ item }) => <BatchDetailItem item={item} onReceiptPress={showReceipt} />}
        contentContainerStyle={{ padding: 16, gap: 12 }}
      />
      <ReturnButton />
      {dialog}
    </Screen>
  );
}
