/*
 * Maps the service keys of the bank to an icon and an action, in one table for accounts and one
 * for cards, beside the keys that get no entry. An action receives the item and the tools, and
 * either passes the item on as a navigation parameter or dispatches it to the store and then
 * navigates. Callers look services up by key and have to expect undefined for a key that the
 * tables lack.
 */
import type { PictureName } from '@/commons/ui/Picture';
import { beginTransfer, chooseTransferSource } from '@/domain/pickers/chooseTransfer';
import {
  cardiTransferActions,
  cardLessCashActions,
  selectHavaleSource,
  voucherActions,
} from '@/domain/pickers/selections';
import type { AccountDto, CardModel } from '@/domain/records/records';
import type { AppNavigation } from '@/state/navigation';
import type { AppDispatch } from '@/store';
import { selectCard } from './cardService/accountToCardSlice';

export type Kind = 'account' | 'card';
/**
 * Passed in at the press, so the tables can be plain constants outside any component and need no
 * hooks.
 */
type Tools = { navigation: AppNavigation; dispatch: AppDispatch };
type Service<Item> = { icon: PictureName; open: (item: Item, tools: Tools) => void };
export type Services<Item> = Partial<Record<string, Service<Item>>>;

/** Services that are reached in another way or not in this app, and get no entry of their own. */
export const hiddenAccountServices = [
  'Self_Account_Transfer',
  'BlockCheque',
  'GetCheckStatusHistory',
  'Account_Balance',
  'Account_Statement',
  'Account_BillPayment',
  'Account_Transfer',
  'Account_PayaTransfer',
  'Account_ShetabTransfer',
  'Account_CancelStandingOrder',
  'Account_ReportStandingOrder',
  'Account_PurchaseVoucher',
  'Account_Purchase',
  'Account_Authorization',
  'AccountSummary',
  'Account_LoanStatus',
  'GiftCardRequest',
  'Account_ShetabGroupTransfer',
  'Account_Shetab_GroupTransfer',
  'Account_GroupTransfer',
];
/**
 * Keys are compared as exact strings. CardlessCash_Cancelation is left out here, while
 * CardlessCash itself has an entry below. The statement, the bill payment, Card_Transfer and
 * Card_ShetabTransfer have their place in the bar under a row.
 */
export const DeletedFromCardOtherServices = [
  'Card_Balance',
  'Card_Statement',
  'Card_ShetabTransfer',
  'Card_Transfer',
  'Card_SourceShetabTransfer',
  'Card_BillPayment',
  'CardlessCash_Cancelation',
  'Card_IBAN',
  'Card_Purchase',
  'Card_Authorization',
  'Authorization',
  'ListOfCard_ Accounts',
];

/**
 * Shared by the keys pol and InstantPayment, which open the same tab of the transfer page with the
 * account already chosen.
 */
const transferAtOnce: Service<AccountDto> = {
  icon: 'ChequeUnBlockageIcon',
  open(account, { navigation, dispatch }) {
    // Has to come before the navigation, as the route parameters don't say which account it is.
    chooseTransferSource('account', account, { dispatch });
    navigation.navigate('transferScreen', { tabIndex: 'smartTransfer', type: 'account' });
  },
};

const linkedAccounts: Service<CardModel> = {
  icon: 'ChangeDefultAccountIcon',
  // The page gets no parameters, so the card reaches it through the accountToCard slice. Three
  // keys lead here: removing an account, changing the default one and adding one.
  open(card, { navigation, dispatch }) {
    dispatch(selectCard(card));
    navigation.navigate('accountToCardList');
  },
};

/** What opens for a service of the bank, by the service's key. */
export const accountServices: Services<AccountDto> = {
  GetAccountChequeStatus: {
    icon: 'ChequebookIcon',
    open: (account, { navigation }) => navigation.navigate('chequeBook', { selectedAccount: account }),
  },
  ChequeBookRequest: {
    icon: 'RegisterChequeIcon',
    open: (account, { navigation }) => navigation.navigate('requestChequebook', { selectedAccount: account }),
  },
  Account_GetStandingOrder: {
    icon: 'StandingOrderIcon',
    open: (account, { navigation }) => navigation.navigate('standingOrderList', { selectedAccount: account }),
  },
  Account_RegisterStandingOrder: {
    icon: 'StandingOrderRequestIcon',
    // Begins a new transfer on its own tab first and selects the source after that, the same order
    // that the bar's transfer keeps. The key also counts among the transfers there, so this one
    // service enables both ways.
    open(account, { navigation, dispatch }) {
      dispatch(beginTransfer('monazam'));
      dispatch(selectHavaleSource(account));
      navigation.navigate('transferScreen', { tabIndex: 'monazam' });
    },
  },
  Account_Iban: {
    icon: 'IbanIcon',
    // Passes the id alone, unlike its neighbours, which hand over the whole account.
    open: ({ id }, { navigation }) => navigation.navigate('accountInfo', { accountId: id }),
  },
  Account_Installment: {
    icon: 'InstallmentIcon',
    open: (account, { navigation }) => navigation.navigate('payLoan', { selectedAccount: account }),
  },
  LoanCreditCalculate: {
    icon: 'DashboardFacilitiesIcon',
    // The calculation is opened for an account number, so neither the id nor the account is
    // passed.
    open: ({ number }, { navigation }) =>
      navigation.navigate('loanCreditCalculate', { accountNumber: number }),
  },
  pol: transferAtOnce,
  InstantPayment: transferAtOnce,
};

export const cardServices: Services<CardModel> = {
  Card_PurchaseVoucher: {
    icon: 'PurchaseVoucherIcon',
    open(card, { navigation, dispatch }) {
      dispatch(voucherActions.selectCard(card));
      navigation.navigate('voucher', { tabIndex: 'voucher' });
    },
  },
  Card_TopUp: {
    icon: 'TopUpIcon',
    // Chooses the card just as Card_PurchaseVoucher does; only the tab differs.
    open(card, { navigation, dispatch }) {
      dispatch(voucherActions.selectCard(card));
      navigation.navigate('voucher', { tabIndex: 'topUp' });
    },
  },
  Card_Block: {
    icon: 'ChequeBlockageIcon',
    open: (card, { navigation }) => navigation.navigate('blockCard', { selectedCard: card }),
  },
  Card_Replica: {
    icon: 'ReplicaIcon',
    open: (card, { navigation }) => navigation.navigate('renewAndReplica', { selectedCard: card }),
  },
  ETC: {
    icon: 'ETCIcon',
    open: (card, { navigation }) => navigation.navigate('etcCharge', { selectedCard: card }),
  },
  CardlessCash: {
    icon: 'CardlessCashIcon',
    // The card goes through the store, as the route takes no parameters here.
    open(card, { navigation, dispatch }) {
      dispatch(cardLessCashActions.selectCardCardLessCash(card));
      navigation.navigate('newCardlessCash');
    },
  },
  Remove_AccountFrom_Card: linkedAccounts,
  Card_ChangeDefultAccount: linkedAccounts,
  Add_AccountTo_Card: linkedAccounts,
  NewGiftCard: {
    icon: 'GiftCardIcon',
    // Uses the same card source that a transfer from a card fills, so choosing a card here
    // replaces the one chosen there.
    open(card, { navigation, dispatch }) {
      dispatch(cardiTransferActions.selectCardSource(card));
      navigation.navigate('giftCardChoosingFrame', { type: 'login' });
    },
  },
};
