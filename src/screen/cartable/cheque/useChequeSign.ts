/*
 * Holds the state of a cheque's decision and turns it into requests. Confirming opens the sheet if
 * a PIN is needed and otherwise sends straight away; from the sheet, the same `sending` sends.
 * `send` gives the decision and the account to `decide`, closes the sheet and returns the outcome,
 * and a receipt, a refusal or an unknown outcome all lead back to the list.
 */
import { useState } from 'react';
import { transferInquiry } from '@/domain/cheques/sayadChequeActions';
import { useSending } from '@/domain/operation/useSending';
import { useAccountPin } from '@/domain/pin/useAccountPin';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { useAppNavigation, useBackKey } from '@/state/navigation';
import { type DecisionParams, decide } from '../decision/decide';
import { useItemAccount } from '../decision/useItemAccount';

const REGISTRATION = 'PichakRegisterCheque';
/**
 * The password type whose accounts skip the sheet.
 */
const NO_PIN = 2;

/** Only a registration draws on an account of the customer's, so only it may ask for a PIN. */
export function useChequeSign(params: DecisionParams) {
  const { type, item, detail } = params;
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const inquiryLoading = useAppSelector((state) => state.chequeInquiry.inquiryLoading);
  const [rejectReason, setRejectReason] = useState('');
  const [openAccount, setOpenAccount] = useState(false);
  const { asked, passwordType } = useItemAccount(detail.accountNumber);
  // A missing or empty amount becomes "0", so the PIN hook gets a value in either case.
  const amount = detail.keyValues.find((row) => row.type === 'Amount')?.value || '0';
  const pin = useAccountPin({ account: asked, service: REGISTRATION, amount });
  const { accountNumber, accountPin } = pin.accountInfo;

  const isAccepted = type === 'Sign';
  const isRegistration = detail.serviceKey === REGISTRATION;
  // An account that isn't loaded has no known type, and that differs from 2, so its PIN is asked
  // for. Rejecting a registration needs the PIN as well, since `isAccepted` plays no part here.
  const needsPin = isRegistration && passwordType !== NO_PIN;

  async function send() {
    // Spreading `false` adds nothing, so a field that doesn't apply is absent from the body rather
    // than empty.
    const action = {
      workflowRunId: item.workflowRunId,
      isSign: item.isSign,
      isAccepted,
      ...(!isAccepted && { rejectReason }),
      ...(needsPin && { accountPin }),
      ...(isRegistration && { passwordType }),
    };
    // Carries the PIN even where none is needed; it is then an empty text.
    const accountInfo = isRegistration ? { accountNumber, accountPin, passwordType } : undefined;
    const outcome = await dispatch(decide(params, action, accountInfo));
    // Comes after the answer, so the sheet stays open and shows progress while the bank works.
    setOpenAccount(false);
    return outcome;
  }

  const leave = () => navigation.goBack();
  const sending = useSending({ send, onReceipt: leave, onUnknown: leave, onRefused: leave });
  useBackKey({ isHeld: inquiryLoading });

  return {
    isAccepted,
    isRegistration,
    inquiryLoading,
    sending,
    leave,
    reason: { value: rejectReason, onChange: setRejectReason },
    isReady: !inquiryLoading && (isAccepted || rejectReason !== ''),
    // With a PIN to ask for, this sends nothing yet; the sheet's `onConfirm` does.
    confirm: () => (needsPin ? setOpenAccount(true) : sending.confirm()),
    async inquiry() {
      // The result opens only if the lookup succeeded and this page is still in front, so it can't
      // appear over a page the customer has moved on to.
      const sayyadId = String(detail.sayyadId);
      if ((await dispatch(transferInquiry(sayyadId))) && navigation.isFocused())
        navigation.navigate('inquiryDetailsModal', { sayyadId, type: 'book' });
    },
    sheet: {
      isOpen: openAccount,
      pin,
      // Of an account that isn't loaded, only the bank knows how long its secret is.
      isReady: passwordType ? pin.isComplete : accountPin !== '',
      isSending: sending.isSending,
      onConfirm: sending.confirm,
      onClose() {
        // While a request runs the sheet keeps its place and its PIN. Closed at other times, it
        // forgets the PIN, so it opens empty again.
        if (sending.isSending) return;
        setOpenAccount(false);
        pin.clear();
      },
    },
  };
}

export type AccountSheetProps = ReturnType<typeof useChequeSign>['sheet'];
