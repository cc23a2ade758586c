/*
 * Reads both chosen ends from the store and sends the bank the questions that a new destination
 * raises. A type and an entity start the inquiry; the `targetCode` kept with it helps to tell
 * whether the destination is a loan, and that mark starts the question about the loan's status.
 * What comes back is read from the store again, so the transfer's type may change after the choice
 * is made.
 */
import { useEffect, useEffectEvent } from 'react';
import { transferMoneyActions } from '@/domain/operation/transferMoney/transferMoneySlice';
import { useTransferSource } from '@/domain/pickers/useTransferSource';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { getDoTransactionType, isLoanDestination } from './transferKind';

/** The chosen source and destination, and what the bank is asked about each new destination. */
export function useEnds() {
  const dispatch = useAppDispatch();
  const source = useTransferSource();
  const destination = useAppSelector(({ picker }) => picker.selectedTransferDestination);
  const targetCode = useAppSelector(({ transferMoney }) => transferMoney.inquiry.targetCode);
  const loan = useAppSelector(({ loan2 }) => loan2.pureLoanStatusPreview);

  const isMarkedLoan = isLoanDestination(destination, targetCode);
  // An empty status has neither number, so a marked loan counts as lacking its status until an
  // answer brings one of them.
  const hasLoanStatus = Boolean(loan.accountNumber || loan.cardNumber);
  // A refused confirmation empties the inquiry, and its mark with it: a loan stays a loan.
  const isLoan = isMarkedLoan || hasLoanStatus;

  function askLoanStatus() {
    // Whatever isn't a card is asked about as an account.
    const type = destination.type === 'card' ? 'card' : 'account';
    dispatch(transferMoneyActions.setLoanStatus({ type, selectedNumber: destination.key }));
  }

  const { type, entity } = destination;
  useEffect(() => {
    if (type && entity)
      dispatch(transferMoneyActions.setInquiry({ type, value: entity.number }, { sagas: true }));
  }, [dispatch, type, entity]);

  // The effect event reads the latest destination, so the effect needn't depend on a function that
  // is new at each render. It asks when the mark or the key changes, not at each drawing.
  const askForLoan = useEffectEvent(askLoanStatus);
  useEffect(() => {
    if (isMarkedLoan && destination.key) askForLoan();
  }, [isMarkedLoan, destination.key]);

  return {
    source,
    destination,
    hasBoth: Boolean(source.entity && destination.entity),
    type: getDoTransactionType(source, destination, isLoan),
    isLoan,
    loan,
    lacksLoanStatus: isLoan && !hasLoanStatus,
    askLoanStatus,
  };
}

export type Ends = ReturnType<typeof useEnds>;
