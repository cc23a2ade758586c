import { useRef, useState } from 'react';
import { ModalMessage } from '../../../commons/ktv/ModalMessage';
import { resourcesI18n, useTranslation } from '../../../i18n';
import { useAppNavigation } from '../../../state/navigation';
import { reportFault } from '../../../state/workers';
import { getBillIdFromPhone } from '../../pickers/inquiries';

/** The bill that is due for a mobile number. Fails with a text for the customer, also when it is paid. */
export async function findMobileBill(mobile: string, fromCounter = false) {
  const { billId, payId, isPaid } = await getBillIdFromPhone(mobile, fromCounter);
  if (isPaid) throw resourcesI18n.t('Bill.isPaidError');
  return { billId, paymentId: payId, mobile };
}

/** What a page asks the bank before a bill's confirmation: one question at a time, and none for a page that was left. */
export function useBillLookup() {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const [isLoading, setLoading] = useState(false);
  const [error, setError] = useState('');
  // Two presses can come before the page is drawn again.
  const isTaken = useRef(false);

  const fail = (text: unknown) => setError((typeof text === 'string' && text) || t('main.connectionError'));

  async function run<Found>(find: () => Promise<Found>, onFound: (found: Found) => void) {
    if (isTaken.current) return;
    isTaken.current = true;
    setLoading(true);
    try {
      const found = await find();
      if (navigation.isFocused()) onFound(found);
    } catch (failure) {
      reportFault(failure);
      if (navigation.isFocused()) fail(failure);
    }
    isTaken.current = false;
    setLoading(false);
  }

  return {
    run,
    isLoading,
    /** Shows another failure of the page in the same dialog. */
    fail,
    dialog: (
      <ModalMessage
        isModalVisible={error !== ''}
        title={t('main.OPFailed')}
        message={error}
        onDismiss={() => setError('')}
      />
    ),
  };
}
