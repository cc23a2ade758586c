import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import type { Outcome } from '@/domain/operation/perform';
import { type Owner, transferMoneyActions } from '@/domain/operation/transferMoney/transferMoneySlice';
import { useSending } from '@/domain/operation/useSending';
import { useTranslation } from '@/i18n';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { useAppNavigation } from '@/state/navigation';
import type { AppThunk } from '@/store';
import { doTransactionByType } from './doTransactionByType';
import {
  type Draft,
  getConfirmationWish,
  getConfirmRows,
  getTransferRequest,
  getWarning,
  isAllowedBy,
} from './transferDraft';
import { isInstallment } from './transferKind';

const transfer =
  (draft: Draft, owner: Owner, acceptedRepetitive: boolean): AppThunk<Promise<Outcome>> =>
  async (dispatch) => {
    const outcome = await dispatch(
      doTransactionByType({
        ...getTransferRequest(draft, owner, acceptedRepetitive),
        sourceId: draft.source.id,
        sourceType: draft.source.type,
        rows: getConfirmRows(draft, owner).map(({ name, value, suffix, type }) => ({
          label: name,
          type,
          value: suffix ? `${value} ${suffix}` : value,
        })),
      }),
    );
    dispatch(transferMoneyActions.setConfirmTransaction({}));
    return outcome;
  };

/** From the form's button to the result: the bank's word on the owner, the sheet, and the one transfer. */
export function useConfirmation(resetForm: () => void) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const isInFront = useIsFocused();
  // As of the last frame: what is chosen on another page arrives together with the way back.
  const wasInFront = useRef(isInFront);
  useEffect(() => {
    wasInFront.current = isInFront;
  }, [isInFront]);
  const owner = useAppSelector(({ transferMoney }) => transferMoney.confirmTransaction);
  const isAsking = useAppSelector(({ transferMoney }) => transferMoney.loading.smartPage);
  const [draft, setDraft] = useState<Draft>();
  const [acceptedRepetitive, setAcceptedRepetitive] = useState(false);
  const wasRefused = useRef(false);

  const sending = useSending({
    // The sheet's button is there only with a draft.
    send: () => dispatch(transfer(draft as Draft, owner, acceptedRepetitive)),
    onReceipt() {
      wasRefused.current = false;
      navigation.navigate('TransactionResultModal', { onClose: resetForm });
    },
    onUnknown() {
      wasRefused.current = false;
      resetForm();
    },
    onRefused() {
      // Whoever is refused twice in a row need not type it all a third time.
      if (!wasRefused.current) resetForm();
      wasRefused.current = true;
    },
  });

  function cancel() {
    setDraft(undefined);
    setAcceptedRepetitive(false);
    dispatch(transferMoneyActions.setConfirmTransaction({}));
  }

  function ask(filled: Draft) {
    cancel();
    setDraft(filled);
    dispatch(transferMoneyActions.setConfirmTransaction(getConfirmationWish(filled), { sagas: true }));
  }

  const isAnswered = draft !== undefined && Object.keys(owner).length > 0 && isAllowedBy(draft, owner);
  const isOpen = isInFront && isAnswered;
  return {
    ask,
    /**
     * The form has changed: the sheet would show what it no longer holds. The way and the reason may follow from a
     * late answer of the bank, and the question goes on with them.
     */
    follow(changed?: Draft | null | false) {
      if (!draft || (isAnswered && wasInFront.current)) return;
      const isSame =
        changed &&
        JSON.stringify({ ...draft, ibanType: changed.ibanType, reason: changed.reason }) ===
          JSON.stringify(changed);
      if (isSame && isAsking) ask(changed);
      else cancel();
    },
    clear() {
      cancel();
      sending.reopen();
    },
    isShut: sending.isShut,
    dialog: sending.dialog,
    sheet: {
      isOpen,
      items: isOpen ? getConfirmRows(draft, owner) : [],
      extraAlertText: isOpen ? getWarning(draft, owner) : undefined,
      loading: sending.isShut,
      checkBoxLabel: t(`transferMoney.${isInstallment(draft?.type) ? 'addToLoanList' : 'addToRepetitive'}`),
      isCheckboxActive: acceptedRepetitive,
      onCheckboxChange: () => setAcceptedRepetitive(!acceptedRepetitive),
      onOk: sending.confirm,
      onCancel: cancel,
    },
  };
}
