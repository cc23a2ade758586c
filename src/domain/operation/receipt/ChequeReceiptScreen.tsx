import { useEffect } from 'react';
import { useTranslation } from '../../../i18n';
import { useAppDispatch } from '../../../state/hooks';
import type { PageProps } from '../../../state/navigation';
import { getCartableCount } from '../../../state/slices/quietLoads';
import { ReceiptPage } from './ReceiptPage';
import { noReceipt } from './receiptSlice';
import { useShownReceipt } from './useShownReceipt';

/** Where nearly every operation ends, be it a cheque's or not. */
export default function ChequeReceiptScreen({ navigation }: PageProps<'receiptScreen'>) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const details = useShownReceipt();

  useEffect(() => {
    // A logout empties the receipt, and then there is nobody to count for.
    if (details.hasWorkflow && details !== noReceipt) dispatch(getCartableCount());
  }, [details, dispatch]);

  return (
    <ReceiptPage
      details={details}
      title={t(
        details.type === 'cheque' ? 'ChequeScreen.transactionReceipt' : 'TransferScreen.transferReceipt',
      )}
      onBack={navigation.goBack}
      onShowCartable={() => navigation.navigate('cartableScreen')}
    />
  );
}
