import { useState } from 'react';
import { Keyboard } from 'react-native';
import type { LoanStatus } from '@/api/answers/loans';
import { FullScreenLoading } from '@/commons/ktv/FullScreenLoading';
import { useLookUp } from '@/domain/asking/useLookUp';
import { getLoanAocInfo } from '@/domain/pickers/inquiries';

type Loan = {
  number: string | undefined;
  isCard: boolean;
  atCounter?: boolean;
  /** What else is confirmed. */
  payment: unknown;
};

/** An instalment form asks afresh how its loan stands, to show that or to have the payment confirmed. */
export function useLoanLookUp({ number, isCard, atCounter = false, payment }: Loan) {
  const lookUp = useLookUp([number, payment]);
  const [purpose, setPurpose] = useState<'show' | 'confirm'>('show');

  const askTo = (wanted: typeof purpose) => (onAnswer: (loan: LoanStatus) => void) => {
    if (!number || lookUp.isLoading) return;
    Keyboard.dismiss();
    setPurpose(wanted);
    void lookUp.run(() => getLoanAocInfo(number, isCard, atCounter), onAnswer);
  };

  return {
    toShow: askTo('show'),
    toConfirm: askTo('confirm'),
    isConfirming: lookUp.isLoading && purpose === 'confirm',
    /** The wait for `toShow`, and the failure of either; the page draws it. */
    overlay: (
      <>
        <FullScreenLoading loading={lookUp.isLoading && purpose === 'show'} />
        {lookUp.dialog}
      </>
    ),
  };
}
