/*
 * The form for a transfer from card to card: source, destination, amount and the card's secrets.
 * useCardTransfer holds the values and decides when the form is ready and what confirming does;
 * this component only binds them to fields. The look-up supplies both the loading state and the
 * dialog.
 */
import { type ComponentRef, useRef } from 'react';
import { AmountField } from '@/commons/ktv/AmountField';
import type { TextInput } from '@/commons/ui/TextInput';
import { PaymentEnd } from '@/domain/payees/loan/PaymentEnd';
import { CardPinFields } from '@/domain/pin/CardPinFields';
import { useTranslation } from '@/i18n';
import { FormPage } from '../FormPage';
import { SourceCard } from '../SourceCard';
import { useCardTransfer } from './useCardTransfer';

export default function CardTransfer() {
  const { t } = useTranslation();
  const { selectedDest, pickDest, amount, setAmount, pin, lookUp, isReady, confirm } = useCardTransfer();
  // Shared by two fields: the amount field gets it as the next one to go to, and the PIN fields
  // attach it to their first input.
  const firstSecret = useRef<ComponentRef<typeof TextInput>>(null);

  return (
    <FormPage
      title={t('Dashboard.cardTransfer')}
      isReady={isReady}
      isLoading={lookUp.isLoading}
      onConfirm={confirm}
    >
      <SourceCard />
      <PaymentEnd
        placeholder={t('TransferScreen.desination')}
        number={selectedDest?.number}
        name={selectedDest?.cardName}
        isMasked
        onPress={pickDest}
      />
      <AmountField value={amount} onChange={setAmount} maxDigits={9} next={firstSecret} />
      <CardPinFields {...pin.fields} firstRef={firstSecret} />
      {lookUp.dialog}
    </FormPage>
  );
}
