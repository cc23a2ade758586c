/*
 * Turns presses on a loan's card into requests, navigation and a deletion. The loan's kind decides
 * which number stands for it, and the list and tab decide where a payment goes and whether a
 * look-up comes first. A look-up answers to its latest press through a counter that the cards
 * share, so a late answer can't open a page.
 */
import { conditionalCall, isSmsi } from '@/api/channel';
import { makeFullName } from '@/bank/instalments';
import type { useOpeningLoad } from '@/domain/asking/useOpeningLoad';
import { beginTransfer } from '@/domain/pickers/chooseTransfer';
import { selectDest } from '@/domain/pickers/selections';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { useAppNavigation } from '@/state/navigation';
import { getAccountInfo, getCardInfo, type LoanDeletion } from '../loanActions';
import type { ListedLoan } from '../loanSlice';

export type LoanType = 'loan' | 'juniorDeposite';
export type Owner = {
  isMine: boolean;
  /** All lists come together. */
  loading: ReturnType<typeof useOpeningLoad>;
  deleteItem?: (deletion: LoanDeletion) => void;
};
/** In which list and tab a card stands. */
export type Place = Owner & { loanType: LoanType };

/**
 * Lives outside the hook so that a press on one card outdates the look-up of another. If the first
 * press takes 1 and a second raises this to 2, the first answer finds 1 against 2 and gives
 * nothing.
 */
let presses = 0;

/** What the controls of a loan's card do. */
export function useLoanActions(item: ListedLoan, { isMine, loanType, deleteItem }: Place) {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const { id, loanAocId, accountNumber, cardNumber, loanIdType } = item;
  const isLoan = loanType === 'loan';
  const isCard = loanIdType.includes('Card');
  const number = isCard ? cardNumber : accountNumber;

  const refresh = () => dispatch((isCard ? getCardInfo : getAccountInfo)(number));

  /** Gives nothing once the customer has gone elsewhere or pressed on another loan: the last press counts. */
  async function lookUp() {
    presses += 1;
    const own = presses;
    const status = await dispatch(getAccountInfo(accountNumber));
    return own === presses && navigation.isFocused() ? status : undefined;
  }

  // Both numbers are checked, because a card loan is refreshed by its card number but looked up by
  // its account number.
  return {
    refreshing: useAppSelector(({ loan }) =>
      loan.lookUps.some((one) => [number, accountNumber].includes(one)),
    ),
    // Refreshing somebody else's loan in the `loan` tab goes through `conditionalCall`; the other
    // cases ask at once.
    refreshItem: () => void (!isMine && isLoan ? conditionalCall(refresh) : refresh()),

    onPressPayLoan() {
      // Somebody else's loan is paid to its account number, whatever its kind. `way` is spread
      // after the item so that its values win.
      const way = isMine ? { number, isCard } : { number: accountNumber, isCard: false };
      dispatch(selectDest({ ...item, ...way, name: makeFullName(item) }));
      // The destination is already in the store here, and `destSelected` tells the page so. Just
      // the customer's own `juniorDeposite` goes on to a transfer instead.
      if (isLoan || !isMine)
        return navigation.navigate('payLoan', { destSelected: true, amount: item.amount });
      dispatch(beginTransfer('smartTransfer'));
      navigation.navigate('transferScreen', { tabIndex: 'smartTransfer' });
    },

    async onPressLoanStatus() {
      const status = (await isSmsi()) ? await lookUp() : item;
      // The item is spread last, so where both have a field the list's value wins over the
      // looked-up one. Without a status the page stays shut.
      if (status) navigation.navigate('loanStatus', { accountInfo: { ...status, ...item } });
    },

    onPressStatement() {
      const type = isLoan && { typeString: isCard ? '' : 'DE' };
      navigation.navigate('statement', { selectedAccount: { ...item, id: loanAocId, number, ...type } });
    },

    onDelete() {
      const isAccount = loanIdType === 'OthersAccount';
      deleteItem?.({ id, isAccount, pan: isAccount ? accountNumber : cardNumber });
    },

    async onPressAccountInfo() {
      // In the `loan` tab the look-up must succeed before the page opens, though the page is given
      // the list's item and not the answer.
      if (!isLoan || (await lookUp())) navigation.navigate('loanAccInfo', { accountInfo: item });
    },

    onPressChangeAccPass: () =>
      navigation.navigate('changeAccPassword', { accountId: loanAocId, accountNumber }),
  };
}
