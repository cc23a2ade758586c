import { useEffect } from 'react';
import { useTranslation } from '@/i18n';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { useAppNavigation } from '@/state/navigation';
import { selectUid } from '@/state/selectors';
import { getCartableCount } from '@/state/slices/quietLoads';
import { useShownReceipt } from './useShownReceipt';

/** What a `ReceiptPage` needs to show the stored receipt. One that waits for signatures updates the badge. */
export function useReceiptPage() {
  const navigation = useAppNavigation();
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const details = useShownReceipt();
  // The counter has no cartable, and asking for one without a login would lead away from the receipt.
  const isLoggedIn = Boolean(useAppSelector(selectUid));

  useEffect(() => {
    if (details.hasWorkflow && isLoggedIn) dispatch(getCartableCount());
  }, [details, isLoggedIn, dispatch]);

  return {
    details,
    title: t(
      details.type === 'cheque' ? 'ChequeScreen.transactionReceipt' : 'TransferScreen.transferReceipt',
    ),
    onShowCartable: isLoggedIn ? () => navigation.navigate('cartableScreen') : undefined,
  };
}
