import { Keyboard } from 'react-native';
import type { LoanStatus } from '@/api/answers/loans';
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
  const status = useLookUp(number);
  const confirmation = useLookUp([number, payment]);

  const askBy =
    ({ run }: typeof status) =>
    (onAnswer: (loan: LoanStatus) => void) => {
      if (!number) return;
      Keyboard.dismiss();
      void run(() => getLoanAocInfo(number, isCard, atCounter), onAnswer);
    };

  return {
    toShow: askBy(status),
    toConfirm: askBy(confirmation),
    dialogs: (
      <>
        {status.dialog}
        {confirmation.dialog}
      </>
    ),
  };
}
