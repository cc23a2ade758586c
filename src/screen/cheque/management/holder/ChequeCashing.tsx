/*
 * Draws the page on which a holder cashes a digital cheque into an IBAN. HolderFlow finds the
 * cheque and shows what the bank knows of it; once that is read, ConfirmCashing collects the IBAN
 * and an optional description, and sends them with the cheque's own id and amount. No `detourOf`
 * is passed, so the lock status is shown as a row but doesn't stop the flow here.
 */
import { useState } from 'react';
import { useTranslation } from '@/i18n';
import type { PageProps } from '@/state/navigation';
import { cashingCheque } from '../../operations';
import { IbanField } from '../../pieces/fields';
import { DescriptionField } from '../../pieces/purposeFields';
import type { HandOver } from '../../reads';
import { ConfirmTransaction, type LastStepProps } from './ConfirmTransaction';
import { HolderFlow } from './HolderFlow';
import { useHolderIban } from './useHolderIban';

/** Cashes a digital cheque into an IBAN. Whether its status allows that is for the bank to say. */
export default function ChequeCashing({ route }: PageProps<'chequeCashing', HandOver>) {
  return (
    <HolderFlow
      title="dashboard.cheque.chequeCashing"
      notice="dashboard.cheque.cashingChequeDescription"
      handedOver={route.params?.sayadId}
      LastStep={ConfirmCashing}
    />
  );
}

function ConfirmCashing({ cheque, onLeave }: LastStepProps) {
  const { t } = useTranslation();
  // An empty IBAN passes `validate`, so `isReady` has to keep the button off until something is
  // typed. The state holds the digits alone, and the country prefix is added on sending: 12… goes
  // out as IR12….
  const iban = useHolderIban();
  const [description, setDescription] = useState('');
  return (
    <ConfirmTransaction
      cheque={cheque}
      notice="dashboard.cheque.management.cashingChequeDescription"
      rows={[
        'sayadId',
        'seriesSerial',
        ['lock', 'dashboard.cheque.lockStatus'],
        ['amountRial', 'common.amount'],
      ]}
      button="common.confirmAndContinue"
      isReady={iban.digits !== ''}
      validate={iban.validate}
      operation={() =>
        cashingCheque({
          sayyadId: cheque.sayadId,
          cashingAmount: cheque.amount,
          holderIban: `IR${iban.digits}`,
          description,
        })
      }
      onLeave={onLeave}
    >
      <IbanField takesLonger label={t('dashboard.cheque.inquiryResultKeys.toIban')} {...iban.field} />
      <DescriptionField
        label={`${t('common.description')} (${t('common.optional')})`}
        value={description}
        onChange={setDescription}
      />
    </ConfirmTransaction>
  );
}
