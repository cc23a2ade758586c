import { useEffect } from 'react';
import { useTranslation } from '../../../i18n';
import { useAppDispatch } from '../../../state/hooks';
import { useAppNavigation } from '../../../state/navigation';
import { getCartableCount } from '../../../state/slices/quietLoads';
import { noReceipt } from './receiptSlice';
import { useShownReceipt } from './useShownReceipt';

/** What a `ReceiptPage` needs to show the stored receipt. One that waits for signatures updates the badge. */
export function useReceiptPage() {
  const navigation = useAppNavigation();
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const details = useShownReceipt();

  useEffect(() => {
    // A logout empties the receipt, and then there is nobody to count for.
    if (details.hasWorkflow && details !== noReceipt) dispatch(getCartableCount());
  }, [details, dispatch]);

  return {
    details,
    title: t(
      details.type === 'cheque' ? 'ChequeScreen.transactionReceipt' : 'TransferScreen.transferReceipt',
    ),
    onShowCartable: () => navigation.navigate('cartableScreen'),
  };
}
