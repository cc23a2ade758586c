import { useState } from 'react';
import type { ChakadCheque } from '@/api/answers/chakad';
import { transferCheque } from '../../operations';
import type { Inquiry } from '../../pieces/useInquiry';
import { useChequeOperation } from '../../useChequeOperation';
import { useTransferForm } from './useTransferForm';

/** The way from an inquired cheque to its transfer. */
export function useTransferCheque(inquiry: Inquiry, { isIbanRequired = false } = {}) {
  const [step, setStep] = useState<'information' | 'details' | 'confirmation'>('information');
  const form = useTransferForm(isIbanRequired);
  const operation = useChequeOperation({ onClose: inquiry.leave });
  // A cheque that has to be inquired anew is read anew.
  if (inquiry.failure && step !== 'information') setStep('information');

  function back() {
    if (operation.isSending) return;
    // After an unknown outcome there is nothing left to change.
    if (inquiry.isHandedOver || operation.isShut) inquiry.leave();
    else if (step === 'information') inquiry.back();
    else setStep(step === 'confirmation' ? 'details' : 'information');
  }

  return {
    step,
    form,
    operation,
    back,
    toDetails: () => setStep('details'),
    toConfirmation: () => form.submit() && setStep('confirmation'),
    handleTransfer: ({ sayadId }: ChakadCheque) => operation.send(transferCheque(form.request(sayadId))),
  };
}

export type Transfer = ReturnType<typeof useTransferCheque>;
