/*
 * Keeps the state of the paper cheque pages in four slices: the books with the chosen account, the
 * leaves of a series, the history of a leaf, and a request for a new book. The first three take
 * their loading state from read handlers built on the same objects that serve as initial state, so
 * the keys of both must agree. Pages change the rest through the action creators here.
 */
import type { BankBranch } from '@/api/answers/branches';
import type { Cheque, ChequeBooks, ChequeHistory } from '@/api/answers/cheques';
import { asText } from '@/bank/digits';
import type { AccountDto } from '@/domain/records/records';
import { resourcesI18n } from '@/i18n';
import { actionCreator } from '@/state/actionCreator';
import {
  CLEAR_SELECTED_BRANCH,
  SELECT_ACCOUNT_CHEQUE,
  SELECT_BRANCH_CHEQUE_BOOK,
  SET_REQUEST_CHEQUE_DATA,
} from '@/state/actionTypes';
import { readHandlers, unasked } from '@/state/defineRead';
import { sliceReducer } from '@/state/sliceReducer';

/** A request for a book, between its form and its confirmation. */
export type RequestChequeData = {
  currentAccount: AccountDto;
  selectedBranch: BankBranch;
  chequeBookType: { key: string; title: string };
  /**
   * The PIN mentioned at `setRequestChequeData`; it stays in the store until that action is sent
   * with null.
   */
  accountPassword: string;
};

const MARK_BLOCKED = 'CHEQUE_SERIE_SCREEN/MARK_BLOCKED';

export const selectAccount = actionCreator<AccountDto | null>(SELECT_ACCOUNT_CHEQUE);
/** Takes the serial of a cheque whose block is in force. */
export const markBlocked = actionCreator<string>(MARK_BLOCKED);
export const selectBranch = actionCreator<BankBranch>(SELECT_BRANCH_CHEQUE_BOOK);
export const clearSelectedBranch = () => ({ type: CLEAR_SELECTED_BRANCH });
/** It holds a PIN: null once the form is emptied or closed. */
export const setRequestChequeData = actionCreator<RequestChequeData | null>(SET_REQUEST_CHEQUE_DATA);

const books = { accountData: unasked<ChequeBooks>() };
const leaves = { cheques: unasked<Cheque[]>() };
const changes = { history: unasked<ChequeHistory['history']>() };

export const cheque = sliceReducer(
  { ...books, selectedAccount: null as AccountDto | null },
  { ...readHandlers(books), [SELECT_ACCOUNT_CHEQUE]: 'selectedAccount' },
  { lasts: 'profile' },
);

/**
 * Copies the leaf as it looks once blocked, so that the list is right without another load. The
 * status text is fixed in the language in use at that moment, and the block can't be offered
 * again.
 */
const blocked = (leaf: Cheque): Cheque => ({
  ...leaf,
  statusKey: 'TB',
  status: resourcesI18n.t('ChequeScreen.temporarilyBlocked'),
  hasBlockPermission: false,
});

export const chequeSerieList = sliceReducer(
  leaves,
  {
    ...readHandlers(leaves),
    // Serials are compared as text, since the action carries a string. Only the matching leaf is
    // replaced; with no list loaded, `answer` stays undefined.
    [MARK_BLOCKED]: ({ cheques }, serial: string) => ({
      cheques: {
        ...cheques,
        answer: cheques.answer?.map((leaf) => (asText(leaf.serial) === serial ? blocked(leaf) : leaf)),
      },
    }),
  },
  { lasts: 'profile' },
);

export const chequeHistory = sliceReducer(changes, readHandlers(changes), { lasts: 'profile' });

export const requestChequeBook = sliceReducer(
  { branch: null as BankBranch | null, requestChequeData: null as RequestChequeData | null },
  {
    [SELECT_BRANCH_CHEQUE_BOOK]: 'branch',
    // Empties the branch alone; the request data has to be cleared by its own action.
    [CLEAR_SELECTED_BRANCH]: () => ({ branch: null }),
    [SET_REQUEST_CHEQUE_DATA]: 'requestChequeData',
  },
  { lasts: 'profile' },
);
