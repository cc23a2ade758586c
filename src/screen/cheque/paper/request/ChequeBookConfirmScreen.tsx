/*
 * Shows the cheque book order once more and sends it when the customer agrees. The order comes
 * from the store, where the form page put it before navigating here, and the form's own
 * `clearForm` arrives as a route param.
 */
import { useState } from 'react';
import { Confirmation } from '@/domain/operation/Confirmation';
import { showReceipt } from '@/domain/operation/showReceipt';
import { useTranslation } from '@/i18n';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import type { PageProps } from '@/state/navigation';
import { bookRows, requestChequeBook } from '../paperOperations';

type Props = PageProps<'chequeBookConfirm', { clearForm: () => void }>;

export default function ChequeBookConfirmScreen({ navigation, route }: Props) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  // The form is emptied while this page still slides away.
  const [request] = useState(useAppSelector((state) => state.requestChequeBook.requestChequeData));
  // Stands below the hooks, which must run on every render. Without a stored order there is
  // nothing to confirm.
  if (!request) return null;

  return (
    <Confirmation
      title={t('ChequeScreen.confirmTransaction')}
      question={t('ChequeScreen.requestChequebookConfirmation')}
      rows={bookRows(request)}
      cancelText={t('ChequeScreen.back')}
      send={() => dispatch(requestChequeBook(request))}
      onUnknown={route.params?.clearForm}
      onReceipt={() => {
        // The receipt comes first, then the form behind it is emptied.
        showReceipt(navigation);
        route.params?.clearForm?.();
      }}
    />
  );
}
