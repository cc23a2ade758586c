import { useEffect, useRef, useState } from 'react';
import { Keyboard } from 'react-native';
import type { LoanStatus } from '../../../api/answers/loans';
import { FailureDialog } from '../../../commons/ktv/FailureDialog';
import { FullScreenLoading } from '../../../commons/ktv/FullScreenLoading';
import { useAppNavigation } from '../../../state/navigation';
import { getLoanAocInfo } from '../../pickers/inquiries';

type Loan = { number: string | undefined; isCard: boolean; atCounter?: boolean };

/** An instalment form asks afresh how its loan stands, to show that or to have the payment confirmed. */
export function useLoanLookUp({ number, isCard, atCounter = false }: Loan) {
  const navigation = useAppNavigation();
  const [purpose, setPurpose] = useState<'show' | 'confirm'>();
  const [failure, setFailure] = useState<unknown>();

  const shown = useRef(number);
  useEffect(() => {
    shown.current = number;
    return () => {
      shown.current = undefined;
    };
  }, [number]);

  const askTo = (wanted: typeof purpose) => async (onAnswer: (loan: LoanStatus) => void) => {
    if (!number || purpose) return;
    const isWanted = () => shown.current === number && navigation.isFocused();
    Keyboard.dismiss();
    setPurpose(wanted);
    const loan = await getLoanAocInfo(number, isCard, atCounter).catch((text: unknown) => {
      if (isWanted()) setFailure(text);
    });
    setPurpose(undefined);
    if (loan && isWanted()) onAnswer(loan);
  };

  return {
    toShow: askTo('show'),
    toConfirm: askTo('confirm'),
    isConfirming: purpose === 'confirm',
    /** The wait for `toShow`, and the failure of either; the page draws it. */
    overlay: (
      <>
        <FullScreenLoading loading={purpose === 'show'} />
        <FailureDialog text={failure} onDismiss={() => setFailure(undefined)} />
      </>
    ),
  };
}
