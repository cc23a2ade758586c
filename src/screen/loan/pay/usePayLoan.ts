/*
 * Holds the logic of the payment form. The chosen source and loan lie in the store, the typed
 * values in local state. Choosing a loan starts a request for its amount; source, loan and amount
 * feed the two PIN hooks, and their results make up `payInfo`. `confirm` looks the loan up, stores
 * `payInfo` and opens the confirmation page. Leaving the form clears the store's part, PINs
 * included.
 */
import { useEffect, useEffectEvent, useLayoutEffect, useState } from 'react';
import { conditionalCall } from '@/api/channel';
import { isCard } from '@/bank/bankDirectory';
import { asksFor, offeredAmount } from '@/bank/instalments';
import type { Reason } from '@/domain/operation/transferMoney/transferMoneySlice';
import { useLoanLookUp } from '@/domain/payees/loan/useLoanLookUp';
import { getLoanAocInfo } from '@/domain/pickers/inquiries';
import { isOwnEntry } from '@/domain/pickers/savedEntries';
import { selectDest } from '@/domain/pickers/selections';
import { useAccountPin, withOwnPin } from '@/domain/pin/useAccountPin';
import { useCardPin } from '@/domain/pin/useCardPin';
import { isOwnDestination, OWN_REASON_CODE } from '@/domain/reasons/ownDestination';
import { useLatestRecord } from '@/domain/records/useLatestRecord';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { useAppNavigation } from '@/state/navigation';
import type { RootState } from '@/store';
import type { LoanDestination, LoanSource } from '../payLoanSlice';
import { clearPayLoanForm, selectPayInfo, selectSource } from './payLoanActions';

export type PayLoanParams = {
  selectedAccount: LoanSource;
  /** The loan has been chosen in the store, and can't be changed. */
  destSelected: boolean;
  amount: string | number | null;
};

const ONE_TIME_CODE = 1;
/** The account type that gives the status page its full form. */
const LOAN = 2;

/**
 * A loan can be known by its account number, its card number or both, so it counts as the
 * customer's own if either matches. With no loan chosen the answer is false.
 */
function selectIsLoanMine(state: RootState) {
  const { selectedDest: dest } = state.payLoan;
  if (!dest) return false;
  const isMine = isOwnEntry(dest);
  return [dest.number, dest.accountNumber].some((number) => isOwnDestination(state, { number, isMine }));
}

/** The choices lie in the store, where other pages make them, for as long as the form is open. */
function useEnds({ selectedAccount, destSelected }: Partial<PayLoanParams>) {
  const dispatch = useAppDispatch();
  // An effect event sees the current parameters without being a dependency. The form therefore
  // begins once, and a new parameter object on a later render doesn't wipe the choices.
  const begin = useEffectEvent(() => {
    // Clearing must come before selecting, since it empties the source too.
    if (!destSelected) dispatch(clearPayLoanForm());
    if (selectedAccount) dispatch(selectSource(selectedAccount));
  });
  // A layout effect runs before the first paint, so choices left from earlier don't flash up.
  useLayoutEffect(() => {
    begin();
    // Also drops a loan that came with `destSelected`.
    return () => void dispatch(clearPayLoanForm());
  }, [dispatch]);

  return {
    source: useLatestRecord(useAppSelector((state) => state.payLoan.selectedSource)),
    dest: useAppSelector((state) => state.payLoan.selectedDest),
  };
}

/** The customer's own amount or, until they type one, what the bank asks for this very loan. */
function useLoanAmount(dest: LoanDestination | null, { destSelected, amount }: Partial<PayLoanParams>) {
  // Undefined means that nothing was typed and the offer shows. An empty string means that the
  // customer emptied the field, and the offer doesn't jump back in.
  const [typed, setTyped] = useState<string>();
  // The offer is kept with the number of its loan, so it can't show for another one. The route's
  // amount is the first offer; null or 0 becomes an empty text.
  const [offer, setOffer] = useState({ number: dest?.number, amount: String(amount || '') });
  const [getAmountLoading, setAmountLoading] = useState(false);

  // Here, since the pages that add a loan choose it by themselves.
  useEffect(() => {
    // With `destSelected` nothing is requested, and the route's amount remains the offer.
    if (!dest || destSelected) return undefined;
    let isChosen = true;
    void conditionalCall(async () => {
      // The loan may have changed before this callback runs; then no request is sent.
      if (!isChosen) return;
      const { number } = dest;
      // An emptied field becomes untouched again, so the new loan's offer can appear. A typed
      // 130000 stays.
      setTyped((text) => text || undefined);
      setAmountLoading(true);
      // Without an answer the customer types the amount.
      const amount = await getLoanAocInfo(number, dest.isCard ?? isCard(number)).then(
        offeredAmount,
        () => '',
      );
      if (!isChosen) return;
      if (amount) setOffer({ number, amount });
      setAmountLoading(false);
    });
    return () => {
      isChosen = false;
      // A dropped answer returns before it would end the loading, so the clean-up has to do it.
      setAmountLoading(false);
    };
  }, [dest, destSelected]);

  // After a switch from 9900117071559268 with 9,150,000 to 7700083441 the numbers differ, and the
  // field is empty until the new answer is in.
  const offered = offer.number === dest?.number ? offer.amount : '';

  // If the offer is 9150000 and the same text comes in, `typed` stays undefined and `isOffered`
  // true. With 4000000 the amount becomes the customer's own.
  return {
    amount: typed ?? offered,
    isOffered: typed === undefined,
    // A comma changes nothing, and leaves the offer untouched.
    setAmount: (text: string) => setTyped((former) => (text === (former ?? offered) ? former : text)),
    setOffer,
    getAmountLoading,
  };
}

export function usePayLoan(params: Partial<PayLoanParams>) {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const { source, dest } = useEnds(params);
  const isLoanMine = useAppSelector(selectIsLoanMine);
  const { amount, isOffered, setAmount, setOffer, getAmountLoading } = useLoanAmount(dest, params);
  const [chosenReason, setReason] = useState<Reason>();

  const byCard = Boolean(source?.isCard);
  // The reason is hidden, not erased: it returns when the customer goes back from a card to an
  // account. The one for own transfers is valid just while the loan is their own.
  const isReasonAllowed = !byCard && (isLoanMine || chosenReason?.code !== OWN_REASON_CODE);
  const reason = isReasonAllowed ? chosenReason : undefined;

  // Hooks can't be called conditionally, so null stands for a payment that isn't by card. A loan
  // without a known card number is named by the number it was chosen with.
  const cardPin = useCardPin({
    card: byCard ? source?.number : null,
    service: 'CardInstallmentShetab',
    amount,
    destination: { TargetPan: dest?.cardNumber || dest?.number },
  });
  // Some cards want a one-time code beside their second PIN.
  const code = useAccountPin({
    account: source && (!byCard || source.passwordType === ONE_TIME_CODE) ? withOwnPin(source) : null,
    service: 'AccountInstallment',
    amount,
    destination: dest?.number,
    withoutType: 'hidden',
  });

  // The same field yields the PIN of an account or the one-time code of a card. It fills the one
  // that fits the source, and the other stays empty.
  const typed = code.accountInfo.accountPin;
  const secrets = byCard
    ? { accountPin: '', cardPassword: cardPin.cardInfo.pin2, oTPPassword: typed }
    : { accountPin: typed, cardPassword: '', oTPPassword: '' };
  const payInfo = { ...secrets, amount, reason };
  const lookUp = useLoanLookUp({
    number: dest?.number,
    isCard: isCard(dest?.number),
    payment: [source?.number, payInfo],
  });

  const confirm = () =>
    lookUp.toConfirm((desLoanInfo) => {
      // Stored before the page opens, so that the values are there when it first renders. They are
      // those of the press, as the callback closes over them.
      dispatch(selectPayInfo(payInfo));
      navigation.navigate('loanConfirmScreen', { desLoanInfo, isOffered });
      // For whoever reads there that the loan asks for another amount, and comes back.
      if (isOffered && !asksFor(desLoanInfo, amount))
        setOffer({ number: dest?.number, amount: offeredAmount(desLoanInfo) });
    });

  // A card needs both parts. Where it wants no one-time code, the hook gets a null account and has
  // to count as complete, or such a card could never pay.
  const hasSecrets = code.isComplete && (!byCard || cardPin.isComplete);
  // `isReady` asks for a reason from accounts only, and stays false while the amount is loading,
  // even if one was typed.
  return {
    source,
    dest,
    byCard,
    isLoanMine,
    amount,
    setAmount,
    getAmountLoading,
    reason,
    setReason,
    cardPin,
    code,
    lookUp,
    isReady: Boolean(source && dest && amount && (byCard || reason)) && hasSecrets && !getAmountLoading,
    confirm,
    // The picker returns nothing to the form; the choice goes into the store and comes back
    // through `useEnds`. A new loan then also starts the request for its amount.
    chooseSource: () =>
      navigation.navigate('loanSource', { onSelect: (item) => dispatch(selectSource(item)) }),
    chooseDest: () => navigation.navigate('loanDest', { onSelect: (item) => dispatch(selectDest(item)) }),
    // `accountType` is set last, so it wins over one in the bank's answer.
    showStatus: () =>
      lookUp.toShow((loan) =>
        navigation.navigate('loanStatus', { accountInfo: { ...loan, accountType: LOAN } }),
      ),
  };
}
