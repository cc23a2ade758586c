import { useState } from 'react';
import { isOlvanaCard } from '../../../bank/bankDirectory';
import { makeHarimReady, openAccountHarim } from '../../../domain/opening/openAccountHarim';
import { useSending } from '../../../domain/operation/useSending';
import { APP_ID } from '../../../domain/pin/dynamicPin';
import { digitsIn } from '../../../domain/pin/secretField';
import { useCardPin } from '../../../domain/pin/useCardPin';
import { useAppDispatch, useAppSelector } from '../../../state/hooks';
import { useBackKey } from '../../../state/navigation';
import type { AppThunk } from '../../../store';
import { submitPayment } from '../openAccountActions';
import { useRetry } from '../pieces/useRetry';
import { useSteps } from '../pieces/useSteps';
import { changeOpenAccount } from '../stepActions';
import { costsOf, createAccountModelOf, payModelOf, printOf } from './costs';
import { noted, saveOutcome } from './unsaved';
import { useConfigs } from './useConfigs';
import { useSecondTry } from './useSecondTry';

const CARD_LENGTH = 16;

const noChoice = {
  getCard: false,
  seporde: undefined,
  deliveryBranch: undefined,
  feeAmount: '',
  minAmount: 0,
  accountUsageId: undefined,
};

/** The opening's own request for a dynamic PIN, in the shape that the PIN block knows. */
const pinRequest = {
  harim:
    (body: object): AppThunk<Promise<boolean>> =>
    async (dispatch, getState) => {
      const { cardInfo, amount } = body as { cardInfo: { pan: string }; amount: number };
      const { mobileNumber } = getState().openAccount;
      const order = { cardInfo: printOf(cardInfo), amount, mobileNumber, AppId: APP_ID };
      await dispatch(openAccountHarim({ ...order, serviceName: 'OpenAccountPay' })).catch((message) => {
        throw { message };
      });
      return typeof getState().openAccount.harimStatus === 'number';
    },
  makeHarimReady: (): AppThunk => (dispatch) => void dispatch(makeHarimReady()),
};

export function usePayment() {
  const dispatch = useAppDispatch();
  const opening = useAppSelector(({ openAccount }) => openAccount);
  const { configs, ...settings } = useConfigs();
  const steps = useSteps();
  const [pan, setPan] = useState('');
  const [isSheetOpen, setSheetOpen] = useState(false);
  const [isPaid, setPaid] = useState(false);
  const costs = costsOf(opening, configs?.openAccountFee);

  const hasCard = pan.length === CARD_LENGTH;
  const pin = useCardPin({
    card: hasCard ? pan : '',
    service: 'OpenAccountPay',
    amount: Number(costs.total),
    asksCvv2: hasCard && !isOlvanaCard(pan),
    ownRequest: { ...pinRequest, status: opening.harimStatus },
  });

  const toReceipt = () => steps.goOn('openAccountReceipt');
  const update = useRetry({ notice: 'OpenAccount.accountNotSaved', onDismiss: toReceipt });
  const secondTry = useSecondTry('payment', () => setSheetOpen(true));
  const sending = useSending({
    send: () => {
      const payment = submitPayment(
        payModelOf(opening, costs, pin.cardInfo),
        createAccountModelOf(opening, costs),
      );
      return dispatch(noted('payment', payment));
    },
    onReceipt: () => {
      setPaid(true);
      update.insist(() => dispatch(saveOutcome()).then(toReceipt));
    },
  });

  const isHeld = sending.isSending || isPaid;
  function back() {
    if (isHeld) return;
    dispatch(changeOpenAccount(noChoice));
    steps.toOverview();
  }
  useBackKey({ onPress: back });

  return {
    opening,
    costs,
    settings: { ...settings, areThere: Boolean(configs) },
    mayPay: Boolean(configs && opening.seporde?.productCode) && !sending.isShut,
    openSheet: secondTry.begin,
    sheet: {
      isOpen: isSheetOpen,
      pan,
      pin,
      isReady: hasCard && pin.fields.values.pin.length >= 5,
      typePan: (text: string) => setPan(digitsIn(text, CARD_LENGTH)),
      close() {
        setSheetOpen(false);
        setPan('');
        pin.clear();
      },
      confirm() {
        if (!pin.validate()) return;
        setSheetOpen(false);
        sending.confirm();
      },
    },
    isHeld,
    isWaiting: isHeld && !update.hasFailed,
    back,
    dialogs: { question: secondTry.dialog, payment: sending.dialog, update: update.dialog },
  };
}
