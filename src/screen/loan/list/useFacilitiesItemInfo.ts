/*
 * Prepares what a loan's card shows, the text it shares and the movement of its bar of buttons.
 * `useFacilitiesItemInfo` builds the title and the rows from the loan and its place, and bars
 * sharing while a share is under way. `useActionBar` keeps its own state and needs nothing from
 * the loan.
 */
import { useRef, useState } from 'react';
import { Animated, Easing } from 'react-native';
import type { LoanListItem } from '@/api/answers/loans';
import { addCardSeprator, addCommas, convertNumberToEnglish } from '@/bank/digits';
import { borrowerOf } from '@/bank/instalments';
import type { PictureName } from '@/commons/ui/Picture';
import { resourcesI18n, useTranslation } from '@/i18n';
import { shareText } from '@/platform/share';
import type { Place } from './useLoanActions';

export const BAR_HEIGHT = 70;
const SLIDE = 300;
/** The share sheet takes a moment to leave. */
const SHARE_REST = 500;

export type Info = { label: string; value: string; icon: PictureName; rightText?: string };

/**
 * A field that is empty leaves a falsy entry, which the filter takes out, so no label stands
 * without its value. The owner's line needs both the first name and the family name.
 */
function makeShareMessage(item: LoanListItem) {
  const { t } = resourcesI18n;
  const { accountNumber, cardNumber, ibanNumber, firstName, familyName } = item;
  const lines = [
    accountNumber && `${t('Loan.Share.loanAccountNumber')} : ${accountNumber}`,
    cardNumber && `${t('Loan.Share.loanCardNumber')} : \n  ${addCardSeprator(cardNumber)}`,
    ibanNumber && `${t('Loan.Share.ibanCode')} : ${ibanNumber}`,
    firstName && familyName && `${t('Loan.accountOwner')} : ${borrowerOf(item)}`,
    t('main.olvanaBank'),
  ];
  return convertNumberToEnglish(lines.filter(Boolean).join('\n'));
}

/** The bar of buttons slides out from under the card, and doesn't exist while it is shut. */
export function useActionBar(startsOpen: boolean) {
  const [isOpen, setOpen] = useState(startsOpen);
  // Differs from `isOpen` during the closing slide: `isOpen` turns false at once, while the bar
  // stays drawn until the slide has ended.
  const [isDrawn, setDrawn] = useState(startsOpen);
  const height = useRef(new Animated.Value(startsOpen ? BAR_HEIGHT : 0)).current;

  function toggle() {
    setOpen(!isOpen);
    setDrawn(true);
    // The native driver can't animate a height, so this runs in JavaScript. A second press during
    // a slide stops the first one with `finished` false, so a closing that was interrupted doesn't
    // remove a bar that is opening again.
    Animated.timing(height, {
      toValue: isOpen ? 0 : BAR_HEIGHT,
      duration: SLIDE,
      easing: Easing.linear,
      useNativeDriver: false,
    }).start(({ finished }) => finished && setDrawn(!isOpen));
  }
  return { isOpen, isDrawn, height, toggle };
}

/** What a loan's card shows and shares. */
export function useFacilitiesItemInfo(item: LoanListItem, { isMine, loanType }: Place) {
  const { t } = useTranslation();
  const [isSharing, setSharing] = useState(false);
  // If one of the three is missing, the buttons are disabled, sharing is off and the title gives
  // way to the error text.
  const isComplete = Boolean(item.accountNumber && item.cardNumber && item.firstName);
  // A title that needs a second line breaks before the name, not within it.
  const borrower = !isMine && borrowerOf(item).replace(/ /g, '\u00a0');
  // On the customer's own loans `borrower` is false and drops out, which leaves the account type's
  // title without a dash.
  const title = [item.accountTypeTitle, borrower].filter(Boolean).join(' - ');

  // The order matters: outside the `loan` tab just the first two rows are shown, the account and
  // the card number.
  const rows: Info[] = [
    { label: t('Loan.account'), value: item.accountNumber, icon: 'hand_coin' },
    { label: t('Loan.card'), value: addCardSeprator(item.cardNumber), icon: 'pishkhan' },
    { label: t('Loan.dueDate'), value: item.nextLoanDate, icon: 'calender' },
    {
      label: t('Loan.installmentAmount'),
      value: addCommas(item.amount),
      icon: 'coins',
      rightText: t('main.rial'),
    },
  ];

  // A share that fails is ignored, and sharing comes back in either case, 500 ms after the sheet's
  // promise has settled.
  async function shareCardInfo() {
    setSharing(true);
    await shareText(makeShareMessage(item)).catch(() => {});
    setTimeout(() => setSharing(false), SHARE_REST);
  }

  return {
    btnDisable: !isComplete,
    accountTypeTitle: (isComplete && title) || t('main.error'),
    cardInfo: loanType === 'loan' ? rows : rows.slice(0, 2),
    shareTouchable: isComplete && !isSharing,
    shareCardInfo,
  };
}
