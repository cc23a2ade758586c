import { OwnerCards } from '@/domain/cheques/OwnerCards';
import { doubtCheque } from '@/domain/cheques/sayadChequeActions';
import { Confirmation } from '@/domain/operation/Confirmation';
import { useTranslation } from '@/i18n';
import { useAppDispatch } from '@/state/hooks';
import type { PageProps } from '@/state/navigation';
import { requestRows, type SayadTransfer, transferCheque } from './sayadOperations';

type Props = PageProps<'confirmTransferCheque', SayadTransfer>;

/** The last look before a cheque goes to its new receivers. The bank asks no PIN for that. */
export default function ConfirmTransferCheque({ navigation, route }: Props) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const { sayyadId = '', amount = '', serialNo = '', seriesNo = '', dueDate = '' } = route.params ?? {};
  const { toIban = '', description = '', persons = [] } = route.params ?? {};
  const transfer = { toIban, description, amount, serialNo, seriesNo, dueDate, persons, sayyadId };

  return (
    <Confirmation
      title={t('ChequeScreen.transferConfirmTitle')}
      rows={requestRows(transfer)}
      isReady={persons.length > 0}
      buttonText={t('ChequeScreen.confirm')}
      cancelText={t('ChequeScreen.edit')}
      send={() => dispatch(transferCheque(transfer))}
      onReceipt={({ batchDetails }) => navigation.replace('receiptCheque', { batchDetails })}
      // The registry may have it already, so the filled list of receivers goes too.
      onUnknown={() => {
        dispatch(doubtCheque(sayyadId));
        navigation.pop(2);
      }}
    >
      <OwnerCards owners={persons} />
    </Confirmation>
  );
}
