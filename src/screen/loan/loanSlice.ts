import type { LoanListItem } from '@/api/answers/loans';
import { replaceEntries } from '@/domain/pickers/savedEntries';
import {
  DELETE_OTHERS_LOAN_SUCCESS,
  GET_ACC_INFO_FAILURE,
  GET_ACC_INFO_LOADING,
  GET_ACC_INFO_SUCCESS,
  GET_LOAN_LIST_FAILURE,
  GET_LOAN_LIST_HIDE_ERROR,
  GET_LOAN_LIST_LOADING,
  GET_LOAN_LIST_SUCCESSFUL,
} from '@/state/actionTypes';
import type { Owned } from '@/state/selectors';
import { sliceReducer } from '@/state/sliceReducer';

export type ListedLoan = LoanListItem & Owned;

type LookUp = { number: string };

const initialState = {
  myLoanList: [] as ListedLoan[],
  othersLoanList: [] as ListedLoan[],
  getLoanListLoading: false,
  /** Whether the bank has sent this profile's list. Until then an empty one says nothing. */
  isLoaded: false,
  /** Why the last load has failed; a list without rows says so after the dialog has closed, too. */
  listError: '',
  /** The account or card number of each look-up that is under way. */
  lookUps: [] as string[],
  /** The text of the failure dialog, while that is open. */
  serverError: '',
};

const isOthers = ({ loanIdType, IsOtherLoan }: LoanListItem) =>
  loanIdType === 'Unknown' ? Boolean(IsOtherLoan) : loanIdType.startsWith('Others');

const withoutOne = (numbers: string[], number: string) =>
  numbers.filter((_, place) => place !== numbers.indexOf(number));

export const loan = sliceReducer(
  initialState,
  {
    [GET_LOAN_LIST_LOADING]: () => ({ getLoanListLoading: true, listError: '' }),
    [GET_LOAN_LIST_SUCCESSFUL]: (state, { uuid, statusList }: Owned & { statusList: ListedLoan[] }) => ({
      getLoanListLoading: false,
      isLoaded: true,
      myLoanList: replaceEntries(state.myLoanList, {
        uuid,
        entries: statusList.filter((one) => !isOthers(one)),
      }),
      othersLoanList: replaceEntries(state.othersLoanList, { uuid, entries: statusList.filter(isOthers) }),
    }),
    [GET_LOAN_LIST_FAILURE]: (_, serverError: string) => ({
      getLoanListLoading: false,
      listError: serverError,
      serverError,
    }),
    [GET_LOAN_LIST_HIDE_ERROR]: () => ({ serverError: '' }),

    [GET_ACC_INFO_LOADING]: (state, { number }: LookUp) => ({ lookUps: [...state.lookUps, number] }),
    [GET_ACC_INFO_SUCCESS]: (state, { number }: LookUp) => ({ lookUps: withoutOne(state.lookUps, number) }),
    [GET_ACC_INFO_FAILURE]: (state, { number, failure }: LookUp & { failure: string }) => ({
      lookUps: withoutOne(state.lookUps, number),
      serverError: failure,
    }),

    [DELETE_OTHERS_LOAN_SUCCESS]: (state, { id }: Pick<ListedLoan, 'id'>) => ({
      othersLoanList: state.othersLoanList.filter((one) => one.id !== id),
    }),
  },
  { lasts: 'profile', keeps: ['myLoanList', 'othersLoanList'] },
);
