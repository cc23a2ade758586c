import { useEffect, useState } from 'react';
import { Keyboard } from 'react-native';
import { transferMoneyActions } from '../../../domain/operation/transferMoney/transferMoneySlice';
import { pickerActions, selectGovTransferPaymentId } from '../../../domain/pickers/pickerSlice';
import { cardActions } from '../../../domain/records/cardSlice';
import { useTranslation } from '../../../i18n';
import { alertFailure } from '../../../state/askBank';
import { useAppDispatch, useAppSelector } from '../../../state/hooks';
import { useConfirmation } from './useConfirmation';
import { useEnds } from './useEnds';
import { useTransferPins } from './useTransferPins';
import { useTransferValues } from './useTransferValues';

export function useSmartTransfer() {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const loading = useAppSelector(({ transferMoney }) => transferMoney.loading);
  const isWithoutInquiry = useAppSelector(({ transferMoney }) => transferMoney.inquiry.isWithoutInquiry);
  const governmentId = useAppSelector(selectGovTransferPaymentId);
  const ends = useEnds();
  const values = useTransferValues(ends);
  const pins = useTransferPins(ends, values, canFetchPin);
  const confirmation = useConfirmation(resetSmartTransferMoney);
  /** Errors show from the first press of the button on. */
  const [isMarked, setMarked] = useState(false);

  useEffect(() => {
    dispatch(transferMoneyActions.setConfigs({}, { sagas: true }));
    dispatch(transferMoneyActions.setMinAndMaxValues({}, { sagas: true }));
    dispatch(cardActions.setUserCards([], { sagas: true }));
  }, [dispatch]);

  const { source, destination, type } = ends;
  const isFilled = Object.values(values.errors).every((error) => !error) && pins.ofSource.isComplete;
  const isAsking = loading.inquiry || loading.amount;

  /** The owner, the loan's status and a pending confirmation go with it. */
  function handelClearSelectedDestination() {
    dispatch(pickerActions.clearSelectedTransferDestination());
    values.why.choose(undefined);
  }

  function handelClearSelectedSource() {
    dispatch(pickerActions.clearSelectedTransferSource());
  }

  function resetSmartTransferMoney() {
    handelClearSelectedDestination();
    handelClearSelectedSource();
    confirmation.clear();
    values.clear();
    pins.account.clear();
    pins.card.clear();
    setMarked(false);
  }

  function refuse(text: 'common.harim.fillParams' | 'transferMoney.transferErr') {
    dispatch(alertFailure(t(text)));
    return false;
  }

  /** Whether it is settled where the money goes. If not, the customer is told, or the bank asked again. */
  function checkEnds() {
    if (!ends.hasBoth || isAsking) return refuse('common.harim.fillParams');
    if (!type) {
      handelClearSelectedDestination();
      return refuse('transferMoney.transferErr');
    }
    if (ends.lacksLoanStatus) ends.askLoanStatus();
    return !ends.lacksLoanStatus;
  }

  function canFetchPin(): boolean {
    return checkEnds() && (values.amount !== '' || refuse('common.harim.fillParams'));
  }

  function submit() {
    setMarked(true);
    pins.ofSource.validate();
    if (!checkEnds()) return;
    if (!isFilled || !type || !source.type || !source.entity || !destination.type || !destination.entity)
      return;
    Keyboard.dismiss();
    confirmation.ask({
      type,
      ibanType: values.ibanType,
      source: { id: source.entity.id, type: source.type, key: source.key },
      destination: { type: destination.type, key: destination.key, number: destination.entity.number },
      loan: ends.loan,
      amount: values.amount,
      paymentId: ends.isLoan ? '' : governmentId || values.paymentId,
      description: values.description,
      reason: values.isReasonAsked ? values.why.reason : undefined,
      cardInfo: pins.card.cardInfo,
      sourceAccountInfo: pins.account.accountInfo,
    });
  }

  return {
    ends,
    values,
    pins,
    confirmation,
    loading,
    governmentId,
    errors: isMarked ? values.errors : undefined,
    canSubmit:
      ((isFilled && ends.hasBoth) || !isMarked) && !isAsking && !isWithoutInquiry && !confirmation.isShut,
    submit,
    handelClearSelectedDestination,
    handelClearSelectedSource,
    resetSmartTransferMoney,
  };
}
