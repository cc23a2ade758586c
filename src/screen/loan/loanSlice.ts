/*
 * Stores the loans in two lists, the customer's own and those of others, along with the look-ups
 * under way and the last failure among them. One answer from the bank fills both lists, and a
 * deletion touches just the second. The handlers return the fields they change and leave the rest
 * out.
 */
import type { LoanListItem } from '@/api/answers/loans';
import { replaceEntries } from '@/domain/pickers/savedEntries';
import {
  DELETE_OTHERS_LOAN_SUCCESS,
  GET_ACC_INFO_FAILURE,
  GET_ACC_INFO_LOADING,
  GET_ACC_INFO_SUCCESS,
  GET_LOAN_LIST_HIDE_ERROR,
  GET_LOAN_LIST_SUCCESSFUL,
} from '@/state/actionTypes';
import type { Owned } from '@/state/selectors';
import { sliceReducer } from '@/state/sliceReducer';

export type ListedLoan = LoanListItem & Owned;

type LookUp = { number: string };

const initialState = {
  myLoanList: [] as ListedLoan[],
  othersLoanList: [] as ListedLoan[],
  /** The account or card number of each look-up that is under way. */
  lookUps: [] as string[],
  /** Why a look-up has failed, until the customer has read it. */
  serverError: '',
};

/**
 * A loan of kind `Unknown` doesn't say whose it is, so the bank's flag decides, and a missing flag
 * counts as the customer's own.
 */
const isOthers = ({ loanIdType, IsOtherLoan }: LoanListItem) =>
  loanIdType === 'Unknown' ? Boolean(IsOtherLoan) : loanIdType.startsWith('Others');

/**
 * Takes out the first match alone, because the same number may be looked up twice at once:
 * ['7701', '7702', '7701'] without '7701' leaves ['7702', '7701'], and the loan still counts as
 * waiting. A number that isn't there changes nothing.
 */
const withoutOne = (numbers: string[], number: string) =>
  numbers.filter((_, place) => place !== numbers.indexOf(number));

export const loan = sliceReducer(
  initialState,
  {
    // The two filters are one test and its opposite, so a loan lands in exactly one of the lists.
    [GET_LOAN_LIST_SUCCESSFUL]: (state, { uuid, statusList }: Owned & { statusList: ListedLoan[] }) => ({
      myLoanList: replaceEntries(state.myLoanList, {
        uuid,
        entries: statusList.filter((one) => !isOthers(one)),
      }),
      othersLoanList: replaceEntries(state.othersLoanList, { uuid, entries: statusList.filter(isOthers) }),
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
