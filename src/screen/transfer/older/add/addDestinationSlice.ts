/*
 * Builds three alike reducers, one for each kind of destination, holding the last inquired
 * `result` and whether an addition is running. `addTypes` ties each kind to its action types and
 * is shared with the actions, so what they dispatch and what is handled here can't drift apart. Of
 * an inquiry, just the success has an entry; loading and failure leave no mark in this state.
 */
import {
  ACCOUNT_SUMMERY_FAILURE,
  ACCOUNT_SUMMERY_LOADING,
  ACCOUNT_SUMMERY_SUCCESSFUL,
  ADD_DIS_ACC_FAILURE,
  ADD_DIS_ACC_LOADING,
  ADD_DIS_ACC_SUCCESSFUL,
  ADD_DIS_CARD_FAILURE,
  ADD_DIS_CARD_LOADING,
  ADD_DIS_CARD_SUCCESSFUL,
  ADD_DIS_IBAN_FAILURE,
  ADD_DIS_IBAN_LOADING,
  ADD_DIS_IBAN_SUCCESSFUL,
  CARD_SUMMERY_FAILURE,
  CARD_SUMMERY_LOADING,
  CARD_SUMMERY_SUCCESSFUL,
  CLEAR_NEW_DIS_ACC_DATA,
  CLEAR_NEW_DIS_CARD_DATA,
  CLEAR_NEW_DIS_IBAN_DATA,
  IBAN_SUMMERY_FAILURE,
  IBAN_SUMMERY_LOADING,
  IBAN_SUMMERY_SUCCESSFUL,
} from '@/state/actionTypes';
import { sliceReducer } from '@/state/sliceReducer';

/** Whose a number is. It names its own number, and that one is handed on, whatever the field holds by then. */
export type Inquired = {
  /** An IBAN without its "IR". */
  number: string;
  /** The names of all owners. */
  owners: string;
  /** Where the bank tells the two apart. */
  owner?: { name: string; family: string };
  /** The bank can't tell whose this IBAN is. */
  isWithoutInquiry?: boolean;
};

/**
 * The order counts: the steps are picked by index, and as all three are strings, the compiler
 * wouldn't notice two of them swapped.
 */
type Steps = readonly [loading: string, success: string, failure: string];
type AddTypes = { clear: string; inquiry: Steps; addition: Steps };

const initialState = {
  result: undefined as Inquired | undefined,
  isAdding: false,
};

export type AddState = typeof initialState;

/**
 * The types come in as values, hence the computed keys: the account's slice answers to the
 * account's actions and not to those of a card.
 */
function addSlice({ clear, inquiry, addition }: AddTypes) {
  return sliceReducer(
    initialState,
    {
      // Resets both fields, so a running addition is no longer shown either.
      [clear]: () => initialState,
      [inquiry[1]]: 'result',
      [addition[0]]: () => ({ isAdding: true }),
      // Success and failure both end the addition; if one of them were left out, `isAdding` would
      // stay true and keep the page's header held.
      [addition[1]]: () => ({ isAdding: false }),
      [addition[2]]: () => ({ isAdding: false }),
    },
    { lasts: 'profile' },
  );
}

export const addTypes = {
  account: {
    clear: CLEAR_NEW_DIS_ACC_DATA,
    inquiry: [ACCOUNT_SUMMERY_LOADING, ACCOUNT_SUMMERY_SUCCESSFUL, ACCOUNT_SUMMERY_FAILURE],
    addition: [ADD_DIS_ACC_LOADING, ADD_DIS_ACC_SUCCESSFUL, ADD_DIS_ACC_FAILURE],
  },
  card: {
    clear: CLEAR_NEW_DIS_CARD_DATA,
    inquiry: [CARD_SUMMERY_LOADING, CARD_SUMMERY_SUCCESSFUL, CARD_SUMMERY_FAILURE],
    addition: [ADD_DIS_CARD_LOADING, ADD_DIS_CARD_SUCCESSFUL, ADD_DIS_CARD_FAILURE],
  },
  iban: {
    clear: CLEAR_NEW_DIS_IBAN_DATA,
    inquiry: [IBAN_SUMMERY_LOADING, IBAN_SUMMERY_SUCCESSFUL, IBAN_SUMMERY_FAILURE],
    addition: [ADD_DIS_IBAN_LOADING, ADD_DIS_IBAN_SUCCESSFUL, ADD_DIS_IBAN_FAILURE],
  },
} satisfies Record<string, AddTypes>;

export const addNewDestinationAccountScreen = addSlice(addTypes.account);
export const addNewDestinationCardScreen = addSlice(addTypes.card);
export const addNewDestinationIbanScreen = addSlice(addTypes.iban);
