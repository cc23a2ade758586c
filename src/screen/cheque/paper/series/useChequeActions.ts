/*
 * Builds the menu of each cheque in a book from the permissions the bank sent with it, and runs
 * the registry inquiry that one of the entries starts. Most entries only navigate, carrying the
 * leaf and what its page needs; the inquiry first asks and opens its details when an answer is in.
 * The inquiry's state is returned beside the menus for the page to show.
 */
import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import type { Cheque } from '@/api/answers/cheques';
import { asText } from '@/bank/digits';
import type { MenuItem } from '@/commons/ui/Menu';
import { closeModal, issuerInquiry } from '@/domain/cheques/sayadChequeActions';
import type { AccountDto } from '@/domain/records/records';
import { useTranslation } from '@/i18n';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { useAppNavigation } from '@/state/navigation';
import { dashboardChequeActions } from '../../digitalChequeSlice';

/** What the registry tells the drawer of a cheque. */
function useIssuerInquiry() {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  // The inquiry's state lies in the store, so a page in the background would otherwise show the
  // loading and errors too.
  const isInFront = useIsFocused();
  const { inquiryLoading, serverError } = useAppSelector((state) => state.chequeInquiry);
  const [lacksId, setLacksId] = useState(false);

  return {
    isLoading: isInFront && inquiryLoading,
    failure: lacksId ? t('ChequeScreen.sayyadEmptyErr') : isInFront ? serverError : '',
    async ask(sayyadId?: string) {
      // Nothing is asked without an id, so this failure is kept locally and not in the store.
      if (!sayyadId) return setLacksId(true);
      // The customer may have left during the wait. `isFocused()` is read afresh after it, whereas
      // `isInFront` would still hold the value from an earlier render.
      if ((await dispatch(issuerInquiry(sayyadId))) && navigation.isFocused())
        navigation.navigate('inquiryDetailsModal', { sayyadId, type: 'book' });
    },
    // Clears both sources of `failure`, whichever one was showing.
    dismiss() {
      setLacksId(false);
      dispatch(closeModal());
    },
  };
}

/** The menus of a book's cheques: what the bank allows for each, in the bank's words. */
export function useChequeActions(account: AccountDto | undefined, series: string) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const inquiry = useIssuerInquiry();

  function actionsOf(cheque: Cheque): MenuItem[] {
    if (!account) return [];
    const { number: accountNumber, passwordType, tokenTypeId: tokenType, tokenSerial } = account;
    const { sayyadId, operations } = cheque;
    const serial = asText(cheque.serial);
    const currentAccount = { accountNumber, passwordType, tokenType, tokenSerial };
    const leaf = { series, serial, ...currentAccount };
    // Gives '' when the bank sent no operation with that key.
    const titleOf = (wanted: string) => operations?.find(({ key }) => key === wanted)?.title ?? '';

    function register() {
      dispatch(
        dashboardChequeActions.setRegistrationChequeInfo({ serialNo: serial, seriesNo: series, sayyadId }),
      );
      // The page gets the cheque through its params, after the slice has been filled with the same
      // numbers.
      navigation.navigate('newCheque', { sayyadId, series, serial, currentAccount });
    }

    // The order here is the order in the menu. The permission decides whether an entry appears,
    // its title doesn't.
    const entries: [isOffered: boolean, title: string, onPress: () => void][] = [
      [cheque.hasBlockPermission, titleOf('Block'), () => navigation.navigate('blockChequeScreen', leaf)],
      [
        cheque.hasHistoryPermission,
        titleOf('History'),
        () => navigation.navigate('chequeHistoryScreen', { series, serial, accountNumber }),
      ],
      [
        cheque.hasConfirmPermission,
        t('ChequeScreen.confirmChequeAmount'),
        () => navigation.navigate('confirmCheque', leaf),
      ],
      [cheque.hasRegisterPermission, titleOf('Register'), register],
      [cheque.hasInquiryPermission, titleOf('Inquiry'), () => inquiry.ask(sayyadId)],
    ];
    // With only block and history permitted, two entries remain, in that order.
    return entries.filter(([isOffered]) => isOffered).map(([, title, onPress]) => ({ title, onPress }));
  }

  return { actionsOf, inquiry };
}
