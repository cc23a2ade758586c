/*
 * Wraps the common receipt page for the cartable's receipt screens, which add their own content
 * through `below`, `stampPlace` or `children`.
 */
import type { ComponentProps } from 'react';
import { ReceiptPage } from '@/domain/operation/receipt/ReceiptPage';
import { useShownReceipt } from '@/domain/operation/receipt/useShownReceipt';
import { useTranslation } from '@/i18n';
import { useAppNavigation } from '@/state/navigation';

type Props = Pick<ComponentProps<typeof ReceiptPage>, 'below' | 'stampPlace' | 'children'>;

/** The receipt that the cartable has just fetched. */
export function HistoryReceipt(props: Props) {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  // The details don't come through the route: the receipt thunk dispatches them before the screen
  // is opened, so this page relies on that fetch having gone first.
  const details = useShownReceipt();
  return (
    <ReceiptPage
      {...props}
      details={details}
      title={t('ChequeScreen.transactionReceipt')}
      masksCards={false}
      onBack={navigation.goBack}
      onShowCartable={() => navigation.navigate('cartableScreen')}
    />
  );
}
