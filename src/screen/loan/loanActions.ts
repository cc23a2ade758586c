/*
 * Asks the bank for the loan list, for the state of one loan and for a deletion, and turns the
 * answers into actions for the loan slice. The list is tidied before it is stored: kinds become
 * texts and each loan gets the `uuid` of the profile in the state. Look-ups also hand their answer
 * back to the caller, who can wait for it before opening a page.
 */
import type { LoanListItem, LoanStatus } from '@/api/answers/loans';
import { bankApi } from '@/api/bankApi';
import type { Envelope } from '@/api/rows';
import { findErrorText } from '@/bank/errorCodes';
import { resourcesI18n } from '@/i18n';
import { toastService } from '@/platform/toastService';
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
import { askBank, attempt, messageOf } from '@/state/askBank';
import { selectUUID } from '@/state/selectors';
import type { AppThunk } from '@/store';

// None of these thunks rejects: a failure ends in the slice's `serverError` or in a toast.

/** The bank may name a kind by its place here. */
const KINDS = ['MyAccount', 'MyCard', 'OthersAccount', 'OthersCard', 'Unknown'] as const;

/**
 * Gives a list of one or none, so that `flatMap` drops a loan of a strange kind. Both 'MyCard' and
 * the number 1 give 'MyCard'; the comparison is strict, so the text '1' matches nothing. The order
 * of `KINDS` must therefore not change.
 */
function withKindAsText(item: LoanListItem): LoanListItem[] {
  const told: unknown = item.loanIdType;
  const loanIdType = KINDS.find((kind, place) => told === kind || told === place);
  return loanIdType ? [{ ...item, loanIdType }] : [];
}

export const hideErrorModal = () => ({ type: GET_LOAN_LIST_HIDE_ERROR });

export const getLoanList = () =>
  attempt(
    [GET_LOAN_LIST_LOADING, GET_LOAN_LIST_SUCCESSFUL, GET_LOAN_LIST_FAILURE],
    bankApi.getLoanList,
    ({ statusList }, state) => {
      const uuid = selectUUID(state);
      // An answer without `statusList` leaves this undefined rather than an empty list, which
      // would mean that the customer has no loans.
      const own = statusList?.flatMap(withKindAsText).map((item) => ({ ...item, uuid }));
      return own && { uuid, statusList: own };
    },
  );

const lookUpBy =
  (
    request: 'getAccountInfo' | 'getCardInfo',
    words: (said?: Envelope) => string | null | undefined = messageOf,
  ) =>
  (number: string): AppThunk<Promise<LoanStatus | undefined>> =>
  async (dispatch) => {
    // Every start is followed by one success or failure with the same number, because the slice
    // takes that number out once for each end. After a failure the caller gets undefined.
    dispatch({ type: GET_ACC_INFO_LOADING, payload: { number } });
    const { said, failure } = await askBank(() => bankApi[request](number), words);
    if (said) dispatch({ type: GET_ACC_INFO_SUCCESS, payload: { number } });
    else dispatch({ type: GET_ACC_INFO_FAILURE, payload: { number, failure } });
    return said;
  };

/**
 * The bank's own message comes first, and the text for its error code stands in when the message
 * is missing or empty.
 */
export const getAccountInfo = lookUpBy(
  'getAccountInfo',
  (said) => said?.message || findErrorText(said?.errorCode),
);
export const getCardInfo = lookUpBy('getCardInfo');

/** `pan` is the number by which the list knows the loan. */
export type LoanDeletion = { id: number; pan: string; isAccount: boolean };

/** Takes the loan of somebody else off the customer's list. */
export const deleteOthersLoan =
  ({ id, pan, isAccount }: LoanDeletion): AppThunk<Promise<void>> =>
  async (dispatch) => {
    // The bank is asked by number, but the slice removes by `id`, and not before the bank has
    // agreed. A refusal with a message shows that message; other failures get the general text.
    const { said, refusal } = await askBank(() => bankApi.deleteLoan(pan, isAccount));
    if (said) dispatch({ type: DELETE_OTHERS_LOAN_SUCCESS, payload: { id } });
    else if (refusal?.message) toastService.show(refusal.message, 1000, 'failure');
    else toastService.show(resourcesI18n.t('main.opFailure'), 2000, 'failure');
  };
