import type { PageProps } from '@/state/navigation';
import { ReceiptPage } from './ReceiptPage';
import { useReceiptPage } from './useReceiptPage';

/** Where nearly every operation ends, be it a cheque's or not. */
export default function ChequeReceiptScreen({ navigation }: PageProps<'receiptScreen'>) {
  return <ReceiptPage {...useReceiptPage()} onBack={navigation.goBack} />;
}
