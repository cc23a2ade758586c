/*
 * Describes the lists of saved transfer destinations: how each is requested, deleted, stored and
 * read back. `savedList` turns every description into a list that pages can use. Where several
 * services offer the same kind of destination, their answers are joined and repeated entries
 * dropped by the `uniqueBy` field.
 */
import { bankApi } from '@/api/bankApi';
import { DESTINATION_TYPE } from '@/domain/pickers/HavaleTransferSlice';
import { savedList } from '@/domain/pickers/savedList';
import {
  GET_ACCOUNT_DIST_LIST_SUCCESS,
  GET_ACCOUNTS_HAVALE_DIST_LIST_SUCCESS,
  GET_CARD_DIST_LIST_SUCCESS,
  GET_HAVALE_TASHILATI_ACCOUNTS_DIST_LIST_SUCCESS,
  GET_HAVALE_TASHILATI_CARDS_DIST_LIST_SUCCESS,
  GET_SHABA_DIST_LIST_SUCCESS,
} from '@/state/actionTypes';
import {
  selectUserCardDestList,
  selectUserHavaleDestList,
  selectUserHesabiDistList,
} from '@/state/selectors';

/**
 * One request goes out per entry, so adding a service here also adds a request to `accountDists`.
 */
export const accountTransferServices = ['Account_Transfer', 'Account_PayaTransfer', 'Account_ShetabTransfer'];
export const cardTransferServices = ['Card_Transfer', 'Card_ShetabTransfer'];
export const STANDING_ORDER_SERVICE = 'Account_RegisterStandingOrder';

export const accountDists = savedList({
  requests: accountTransferServices.map((service) => () => bankApi.getAccountDistList(service)),
  uniqueBy: 'id',
  askDeletion: bankApi.deleteDesAccount,
  storedBy: GET_ACCOUNT_DIST_LIST_SUCCESS,
  // Accounts and IBANs share one part of the state, so each list picks its own branch, `acc` here
  // and `shaba` below.
  select: (state) => selectUserHesabiDistList(state).acc,
});

export const shabaDists = savedList({
  requests: [bankApi.getSHABADistList],
  askDeletion: bankApi.deleteDesIban,
  storedBy: GET_SHABA_DIST_LIST_SUCCESS,
  select: (state) => selectUserHesabiDistList(state).shaba,
});

export const cardDists = savedList({
  requests: cardTransferServices.map((service) => () => bankApi.getCardDistList(service)),
  uniqueBy: 'id',
  askDeletion: bankApi.deleteDesCard,
  storedBy: GET_CARD_DIST_LIST_SUCCESS,
  select: selectUserCardDestList,
});

/** What a standing order may pay into. */
export const havaleDists = {
  Accounts: savedList<{ type: number }>({
    requests: [() => bankApi.getAccountHavaleDistList(false)],
    uniqueBy: 'number',
    extra: { type: DESTINATION_TYPE.account },
    askDeletion: bankApi.deleteDesAccount,
    storedBy: GET_ACCOUNTS_HAVALE_DIST_LIST_SUCCESS,
    // The three lists of this object are kept side by side in the state. The key read here has to
    // be the one that the `storedBy` action fills.
    select: (state) => selectUserHavaleDestList(state).Accounts,
  }),
  TashilatiAccounts: savedList<{ type: number }>({
    requests: [() => bankApi.getAccountHavaleDistList(true)],
    uniqueBy: 'number',
    extra: { type: DESTINATION_TYPE.loanAccount },
    askDeletion: bankApi.deleteDesAccount,
    storedBy: GET_HAVALE_TASHILATI_ACCOUNTS_DIST_LIST_SUCCESS,
    // Loan accounts come from the same request with `true`, and are deleted like ordinary
    // accounts. The `type` put on each entry is what tells them apart afterwards.
    select: (state) => selectUserHavaleDestList(state).TashilatiAccounts,
  }),
  TashilatiCards: savedList<{ type: number }>({
    requests: [() => bankApi.getCardHavaleDistList(STANDING_ORDER_SERVICE)],
    uniqueBy: 'number',
    extra: { type: DESTINATION_TYPE.loanCard },
    askDeletion: bankApi.deleteDesCard,
    storedBy: GET_HAVALE_TASHILATI_CARDS_DIST_LIST_SUCCESS,
    // Loan cards are deduplicated by number as well, but deleted through the card request.
    select: (state) => selectUserHavaleDestList(state).TashilatiCards,
  }),
};
