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
} from '../../../../state/actionTypes';
import { sliceReducer } from '../../../../state/sliceReducer';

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

type Steps = { loading: string; success: string; failure: string };
export type AddTypes = { clear: string; inquiry: Steps; addition: Steps };

const initialState = {
  result: undefined as Inquired | undefined,
  isInquiring: false,
  isAdding: false,
  /** Why the last request has failed. */
  serverError: null as string | null,
};

export type AddState = typeof initialState;

function addSlice({ clear, inquiry, addition }: AddTypes) {
  type Failure = { serverError: string };
  return sliceReducer(
    initialState,
    {
      [clear]: () => initialState,
      [inquiry.loading]: () => ({ isInquiring: true, serverError: null }),
      [inquiry.success]: (_, result: Inquired) => ({ isInquiring: false, result }),
      [inquiry.failure]: (_, { serverError }: Failure) => ({ isInquiring: false, serverError }),
      [addition.loading]: () => ({ isAdding: true, serverError: null }),
      [addition.success]: () => ({ isAdding: false }),
      [addition.failure]: (_, { serverError }: Failure) => ({ isAdding: false, serverError }),
    },
    { lasts: 'profile' },
  );
}

export const addTypes = {
  account: {
    clear: CLEAR_NEW_DIS_ACC_DATA,
    inquiry: {
      loading: ACCOUNT_SUMMERY_LOADING,
      success: ACCOUNT_SUMMERY_SUCCESSFUL,
      failure: ACCOUNT_SUMMERY_FAILURE,
    },
    addition: { loading: ADD_DIS_ACC_LOADING, success: ADD_DIS_ACC_SUCCESSFUL, failure: ADD_DIS_ACC_FAILURE },
  },
  card: {
    clear: CLEAR_NEW_DIS_CARD_DATA,
    inquiry: {
      loading: CARD_SUMMERY_LOADING,
      success: CARD_SUMMERY_SUCCESSFUL,
      failure: CARD_SUMMERY_FAILURE,
    },
    addition: {
      loading: ADD_DIS_CARD_LOADING,
      success: ADD_DIS_CARD_SUCCESSFUL,
      failure: ADD_DIS_CARD_FAILURE,
    },
  },
  iban: {
    clear: CLEAR_NEW_DIS_IBAN_DATA,
    inquiry: {
      loading: IBAN_SUMMERY_LOADING,
      success: IBAN_SUMMERY_SUCCESSFUL,
      failure: IBAN_SUMMERY_FAILURE,
    },
    addition: {
      loading: ADD_DIS_IBAN_LOADING,
      success: ADD_DIS_IBAN_SUCCESSFUL,
      failure: ADD_DIS_IBAN_FAILURE,
    },
  },
} satisfies Record<string, AddTypes>;

export const addNewDestinationAccountScreen = addSlice(addTypes.account);
export const addNewDestinationCardScreen = addSlice(addTypes.card);
export const addNewDestinationIbanScreen = addSlice(addTypes.iban);
