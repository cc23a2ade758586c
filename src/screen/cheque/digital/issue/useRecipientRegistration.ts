import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { useAppNavigation } from '@/state/navigation';
import { dashboardChequeActions } from '../../digitalChequeSlice';
import { useChequeOperation } from '../../useChequeOperation';

/** 2 is kept for a step that names guarantors. */
export const STEP = { information: 0, recipients: 1, confirmation: 3 };

/** The steps of an issue. Its lock lies here, so that a step back and forth doesn't open it again. */
export function useRecipientRegistration() {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const step = useAppSelector(({ digitalCheque }) => digitalCheque.chakadIssueStep);
  const leaf = useAppSelector(({ digitalCheque }) => digitalCheque.selectedChakadChequeSerial);
  const account = useAppSelector(({ digitalCheque }) => digitalCheque.currentAccountInfo);
  const operation = useChequeOperation({ onClose: leave });

  const goTo = (next: number) => dispatch(dashboardChequeActions.setChakadIssueStep(next));

  function leave() {
    navigation.goBack();
    dispatch(dashboardChequeActions.resetIssue());
  }

  function onCancel() {
    if (operation.isSending) return;
    // After an unknown outcome there is nothing left to change.
    if (step === STEP.information || operation.isShut) leave();
    else goTo(step === STEP.confirmation ? STEP.recipients : STEP.information);
  }

  return { step, leaf, account, operation, goTo, onCancel };
}
