/*
 * Holds the statement pages' share of the store: the sources to choose from, the request being
 * made, the rows that came back and the state of an export. Each handler returns just the fields
 * it changes, so the rest of the state stays as it was. A visit starts with a chosen source, whose
 * allowed types are loaded, then the first page of details replaces the old one and later pages
 * are joined to it. Leaving the request page resets only the fields in visit, so the details
 * remain for the page that lists them.
 */
import type { PickerItem, PickerPerson } from '@/api/answers/destinations';
import type { Statement, StatementChart, StatementTypes } from '@/api/answers/reports';
import type { Id } from '@/api/rows';
import { builtInBanks, builtInOrderTypes } from '@/bank/orderFilters';
import { replaceEntries } from '@/domain/pickers/savedEntries';
import { settings } from '@/platform/settings';
import {
  APPAND_STATEMENT_DETAILS_SUCCESS,
  CLEAR_SELECTED_SOURCE,
  EXPORT_STATEMENT_FAILED,
  EXPORT_STATEMENT_LOADING,
  EXPORT_STATEMENT_SUCCESS,
  GET_ALLOWED_STATEMENT_TYPES_FAILURE,
  GET_ALLOWED_STATEMENT_TYPES_LOADING,
  GET_ALLOWED_STATEMENT_TYPES_SUCCESS,
  GET_STATEMENT_BANK_LIST_SUCCESS,
  GET_STATEMENT_DETAILS_FAILURE,
  GET_STATEMENT_DETAILS_LOADING,
  GET_STATEMENT_DETAILS_SUCCESS,
  GET_STATEMENT_ORDER_TYPES_SUCCESS,
  GET_STATEMENT_SOURCE_BALANCE_FAILED,
  GET_STATEMENT_SOURCE_BALANCE_LOADING,
  GET_STATEMENT_SOURCE_BALANCE_SUCCESS,
  GET_STATEMENT_SOURCE_LIST_SUCCESS,
  HIDE_ERROR_MODAL_STATEMENT_DETAILS,
  SELECT_STATEMENT_SOURCE,
} from '@/state/actionTypes';
import { firstOfEach } from '@/state/firstOfEach';
import type { Owned } from '@/state/selectors';
import { sliceReducer } from '@/state/sliceReducer';
import type { PreparedRow } from './preProcessData';

type StatementSource = PickerItem & Owned & { name: string; owner: PickerPerson };
type SourceList = { accounts: StatementSource[]; cards: StatementSource[] };

/** What a statement needs of an account, a card or a loan. */
export type SelectedSource = { id: Id; number: string };

export type StatementType = StatementTypes['statementTypes'][number];

/**
 * The rows here are prepared ones, so code that dispatches details has to convert the bank's
 * invoiceItems first.
 */
export type Details = Omit<Statement, 'invoiceItems'> & {
  invoiceItems: PreparedRow[];
  /** Null when the bank refused the chart. */
  chartData?: StatementChart | null;
};

/**
 * False stands for no failure; otherwise it is the text given by the failing action.
 */
type Failure = string | false;
type Balance = { id: Id; isCard: boolean; balance?: number };

/** What belongs to one visit of the request page. */
const visit = {
  selectedSource: undefined as SelectedSource | undefined,
  statementTypes: [] as StatementType[],
  getAllowedStatementTypesLoading: false,
  getAllowedStatementTypesError: false as Failure,
  /** Of the first page; later ones come unnoticed. */
  getDetailsLoading: false,
  getDetailsError: false as Failure,
};

/**
 * Spreading visit here keeps the starting state and the reset on leaving identical: a field added
 * to visit is covered by both.
 */
const initialState = {
  ...visit,
  sourceList: { accounts: [], cards: [] } as SourceList,
  getBalanceLoading: false as Id | false,
  banks: builtInBanks('fa', settings.ownIbanCode),
  ...builtInOrderTypes('fa'),
  details: { invoiceItems: [] } as Details,
  exportLoading: false,
};

type State = typeof initialState;

/**
 * An absent list leaves the held one untouched, while an empty array is truthy and still replaces
 * what is held for that uuid. So an answer that carries only cards does not disturb the accounts.
 */
const merged = (held: StatementSource[], uuid: string, entries?: StatementSource[]) =>
  entries ? firstOfEach(replaceEntries(held, { uuid, entries }), 'number') : held;

/**
 * Serves success and failure alike. A payload without a balance overwrites the entry's former one
 * with undefined, and the loading mark is cleared even when no entry matches. Ids are compared as
 * strings, so 12 finds '12', and only the list named by isCard is searched.
 */
function setBalance({ sourceList }: State, { id, isCard, balance }: Balance): Partial<State> {
  const kind = isCard ? 'cards' : 'accounts';
  const list = sourceList[kind].map((entry) =>
    String(entry.id) === String(id) ? { ...entry, balance } : entry,
  );
  return { sourceList: { ...sourceList, [kind]: list }, getBalanceLoading: false };
}

export const statement = sliceReducer(
  initialState,
  {
    [GET_STATEMENT_SOURCE_LIST_SUCCESS]: (
      { sourceList },
      { uuid, accounts, cards }: Owned & Partial<SourceList>,
    ) => ({
      sourceList: {
        accounts: merged(sourceList.accounts, uuid, accounts),
        cards: merged(sourceList.cards, uuid, cards),
      },
    }),

    // Keeps the id instead of true, so that a list can tell which entry is waiting.
    [GET_STATEMENT_SOURCE_BALANCE_LOADING]: (_, { id }: Balance) => ({ getBalanceLoading: id }),
    [GET_STATEMENT_SOURCE_BALANCE_SUCCESS]: setBalance,
    [GET_STATEMENT_SOURCE_BALANCE_FAILED]: setBalance,

    [SELECT_STATEMENT_SOURCE]: 'selectedSource',
    [CLEAR_SELECTED_SOURCE]: () => visit,
    // Emptied at once, so the types of the former source are not on offer while those of the new
    // one load.
    [GET_ALLOWED_STATEMENT_TYPES_LOADING]: () => ({
      statementTypes: [],
      getAllowedStatementTypesLoading: true,
      getAllowedStatementTypesError: false as const,
    }),
    [GET_ALLOWED_STATEMENT_TYPES_SUCCESS]: (_, statementTypes: StatementType[]) => ({
      statementTypes,
      getAllowedStatementTypesLoading: false,
    }),
    [GET_ALLOWED_STATEMENT_TYPES_FAILURE]: (_, getAllowedStatementTypesError: string) => ({
      getAllowedStatementTypesError,
      getAllowedStatementTypesLoading: false,
    }),
    [GET_STATEMENT_BANK_LIST_SUCCESS]: 'banks',
    [GET_STATEMENT_ORDER_TYPES_SUCCESS]: (_, lists: Pick<State, 'satnaTypes' | 'payaTypes'>) => lists,

    [GET_STATEMENT_DETAILS_LOADING]: () => ({ getDetailsLoading: true }),
    [GET_STATEMENT_DETAILS_SUCCESS]: (_, details: Details) => ({ details, getDetailsLoading: false }),
    // Takes only the rows of a later page; the chart and the other fields stay those of the first.
    // With 30 rows held and 20 arriving, the list has 50, in order of arrival.
    [APPAND_STATEMENT_DETAILS_SUCCESS]: ({ details }, { invoiceItems }: Details) => ({
      details: { ...details, invoiceItems: details.invoiceItems.concat(invoiceItems) },
    }),
    [GET_STATEMENT_DETAILS_FAILURE]: (_, getDetailsError: string) => ({
      getDetailsError,
      getDetailsLoading: false,
    }),
    [HIDE_ERROR_MODAL_STATEMENT_DETAILS]: () => ({ getDetailsError: false as const }),

    [EXPORT_STATEMENT_LOADING]: () => ({ exportLoading: true }),
    [EXPORT_STATEMENT_SUCCESS]: () => ({ exportLoading: false }),
    // Shares getDetailsError with the loading of details, so the one hide action dismisses either
    // failure.
    [EXPORT_STATEMENT_FAILED]: (_, getDetailsError: string) => ({
      getDetailsError,
      exportLoading: false,
    }),
  },
  { lasts: 'profile', keeps: ['sourceList'] },
);
