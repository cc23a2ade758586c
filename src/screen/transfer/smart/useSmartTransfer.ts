/*
 * Joins the ends, the reason and the confirmation, and decides whether the form may go on.
 * `checkEnds` comes before a PIN is fetched or a draft is confirmed, and its false stops the
 * caller. The typed values are held elsewhere, and a reset reaches them through the `fields`
 * handle. The confirmation gets that same reset and runs it once a transfer has ended.
 */
import { useRef } from 'react';
import { pickerActions, selectGovTransferPaymentId } from '@/domain/pickers/pickerSlice';
import { selectIsDestinationMine } from '@/domain/reasons/ownDestination';
import { useTranslation } from '@/i18n';
import { alertFailure } from '@/state/askBank';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { useReason } from '../form/useReason';
import { useConfirmation } from './useConfirmation';
import { useEnds } from './useEnds';

export type FieldsHandle = { clear: () => void };

/** The page around the typed fields: the two ends, the reason and the confirmation. */
export function useSmartTransfer() {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const loading = useAppSelector(({ transferMoney }) => transferMoney.loading);
  const isWithoutInquiry = useAppSelector(({ transferMoney }) => transferMoney.inquiry.isWithoutInquiry);
  const governmentId = useAppSelector(selectGovTransferPaymentId);
  const ends = useEnds();
  const why = useReason(useAppSelector(selectIsDestinationMine));
  const fields = useRef<FieldsHandle>(null);
  // The reset uses `confirmation` itself. It can be handed over here because a function
  // declaration is hoisted and it is called only later, when the constant is set.
  const confirmation = useConfirmation(resetSmartTransferMoney);

  // A running inquiry may still mark the destination as a loan, and so change the transfer's type.
  const isAsking = loading.inquiry || loading.amount;

  /** The owner, the loan's status and a pending confirmation go with it. */
  function handelClearSelectedDestination() {
    dispatch(pickerActions.clearSelectedTransferDestination());
    why.choose(undefined);
  }

  function handelClearSelectedSource() {
    dispatch(pickerActions.clearSelectedTransferSource());
  }

  function resetSmartTransferMoney() {
    handelClearSelectedDestination();
    handelClearSelectedSource();
    // This does more than close the sheet: it also reopens the sending, whose `isShut` holds back
    // `isReady`.
    confirmation.clear();
    fields.current?.clear();
  }

  function refuse(text: 'common.harim.fillParams' | 'transferMoney.transferErr') {
    dispatch(alertFailure(t(text)));
    // The false lets a check end in one expression, as `canFetchPin` does with `||`.
    return false;
  }

  /** Whether it is settled where the money goes. If not, the customer is told, or the bank asked again. */
  function checkEnds() {
    if (!ends.hasBoth || isAsking) return refuse('common.harim.fillParams');
    // Both ends are chosen, but no transfer fits the pair. Only the destination is dropped, so the
    // source needn't be chosen again.
    if (!ends.type) {
      handelClearSelectedDestination();
      return refuse('transferMoney.transferErr');
    }
    // This press still ends with false, for it doesn't wait for the answer. A later one passes
    // once the status is in the store.
    if (ends.lacksLoanStatus) ends.askLoanStatus();
    return !ends.lacksLoanStatus;
  }

  return {
    ends,
    why,
    fields,
    confirmation,
    loading,
    governmentId,
    isReady: !isAsking && !isWithoutInquiry && !confirmation.isShut,
    checkEnds,
    refuse,
    handelClearSelectedDestination,
    handelClearSelectedSource,
    resetSmartTransferMoney,
  };
}

export type TransferForm = ReturnType<typeof useSmartTransfer>;
