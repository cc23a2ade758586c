/*
 * Chooses the step on show from the step number in the store and gives it the callbacks that move
 * on or leave. Information leads to recipients and recipients to confirmation; a number other than
 * those first two shows the confirmation. Without an account, or a leaf with a `sayyadId`, no step
 * appears. The operation is made above the steps and its dialog drawn beside them, so both outlast
 * a change of step.
 */
import { asText } from '@/bank/digits';
import { useOnOpen } from '@/commons/helpers/useOnOpen';
import { transferMoneyActions } from '@/domain/operation/transferMoney/transferMoneySlice';
import { useTranslation } from '@/i18n';
import { useAppDispatch } from '@/state/hooks';
import { NoCheque } from '../../management/Unanswered';
import { ChequePage } from '../../pieces/ChequePage';
import { ChequeInformation } from './ChequeInformation';
import { ConfirmTransaction } from './ConfirmTransaction';
import { RecipientRegistration } from './RecipientRegistration';
import { STEP, useRecipientRegistration } from './useRecipientRegistration';

/** Writes a digital cheque on the chosen leaf: its data, its recipients, the signed confirmation. */
export default function RegisterDigitalCheque() {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const { step, leaf, account, operation, goTo, onCancel } = useRecipientRegistration();

  // This belongs to the page and not to a step, because the steps unmount as the customer moves
  // between them.
  useOnOpen(() => dispatch(transferMoneyActions.setReasonCodeList(null, { sagas: true })));

  return (
    <ChequePage title={t('dashboard.cheque.drawCheque')} onBack={onCancel}>
      {!account || !leaf?.sayyadId ? (
        <NoCheque />
      ) : step === STEP.information ? (
        <ChequeInformation
          accountNumber={account.number}
          onSubmit={() => goTo(STEP.recipients)}
          onCancel={onCancel}
        />
      ) : step === STEP.recipients ? (
        <RecipientRegistration onSubmit={() => goTo(STEP.confirmation)} onCancel={onCancel} />
      ) : (
        <ConfirmTransaction
          account={account}
          leaf={{ sayadId: leaf.sayyadId, seriesNo: asText(leaf.series), serialNo: asText(leaf.serial) }}
          operation={operation}
          onEdit={goTo}
          onCancel={onCancel}
        />
      )}
      {operation.dialog}
    </ChequePage>
  );
}
