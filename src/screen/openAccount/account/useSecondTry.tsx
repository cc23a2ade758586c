import { useState } from 'react';
import { ModalMessage } from '@/commons/ktv/ModalMessage';
import { useTranslation } from '@/i18n';
import { useAppDispatch } from '@/state/hooks';
import { type Order, wasSent } from './unsaved';

/** `begin` goes on at once, unless such an order has been left without an answer: then it asks first. */
export function useSecondTry(order: Order, goOn: () => void) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const [isAsking, setAsking] = useState(false);
  return {
    async begin() {
      if (await dispatch(wasSent(order))) setAsking(true);
      else goOn();
    },
    dialog: (
      <ModalMessage
        type="confirm"
        isModalVisible={isAsking}
        title={t('common.outcomeUnknownTitle')}
        message={t(order === 'payment' ? 'OpenAccount.paymentSentBefore' : 'OpenAccount.cardSentBefore')}
        onPressNo={() => setAsking(false)}
        onPressYes={() => {
          setAsking(false);
          goOn();
        }}
      />
    ),
  };
}
