import type { LoanListItem, LoanStatus } from '../../api/answers/loans';
import { bankApi } from '../../api/bankApi';
import { findErrorText } from '../../bank/errorCodes';
import { stringsI18n } from '../../i18n';
import { toastService } from '../../platform/toastService';
import {
  DELETE_OTHERS_LOAN_SUCCESS,
  GET_ACC_INFO_FAILURE,
  GET_ACC_INFO_LOADING,
  GET_ACC_INFO_SUCCESS,
  GET_LOAN_LIST_FAILURE,
  GET_LOAN_LIST_HIDE_ERROR,
  GET_LOAN_LIST_LOADING,
  GET_LOAN_LIST_SUCCESSFUL,
} from '../../state/actionTypes';
import { selectUUID } from '../../state/selectors';
import type { AppThunk } from '../../store';

// None of these thunks rejects: a failure ends in the slice's `serverError` or in a toast.

/** The bank may name a kind by its place here. */
const KINDS = ['MyAccount', 'MyCard', 'OthersAccount', 'OthersCard', 'Unknown'] as const;

function withKindAsText(item: LoanListItem): LoanListItem[] {
  const told: unknown = item.loanIdType;
  const loanIdType = KINDS.find((kind, place) => told === kind || told === place);
  return loanIdType ? [{ ...item, loanIdType }] : [];
}

const noAnswer = () => undefined;
const orOffline = (text?: string | null) => text || stringsI18n.t('main.connectionError');

export const hideErrorModal = () => ({ type: GET_LOAN_LIST_HIDE_ERROR });

export const getLoanList = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const uuid = selectUUID(getState());
  dispatch({ type: GET_LOAN_LIST_LOADING });
  const answer = (await bankApi.getLoanList().catch(noAnswer))?.data;
  if (answer?.isSuccessful && answer.statusList) {
    const statusList = answer.statusList.flatMap(withKindAsText).map((item) => ({ ...item, uuid }));
    dispatch({ type: GET_LOAN_LIST_SUCCESSFUL, payload: { uuid, statusList } });
  } else {
    const serverError = orOffline(answer?.isSuccessful ? '' : answer?.message);
    dispatch({ type: GET_LOAN_LIST_FAILURE, payload: { serverError } });
  }
};

const lookUpBy =
  (request: 'getAccountInfo' | 'getCardInfo', textOfCode?: typeof findErrorText) =>
  (number: string): AppThunk<Promise<LoanStatus | undefined>> =>
  async (dispatch) => {
    dispatch({ type: GET_ACC_INFO_LOADING, payload: { number } });
    const answer = (await bankApi[request](number).catch(noAnswer))?.data;
    if (answer?.isSuccessful) {
      dispatch({ type: GET_ACC_INFO_SUCCESS, payload: { number } });
      return answer;
    }
    const serverError = orOffline(answer?.message || textOfCode?.(answer?.errorCode));
    dispatch({ type: GET_ACC_INFO_FAILURE, payload: { number, serverError } });
    return undefined;
  };

export const getAccountInfo = lookUpBy('getAccountInfo', findErrorText);
export const getCardInfo = lookUpBy('getCardInfo');

/** `pan` is the number by which the list knows the loan. */
export type LoanDeletion = { id: number; pan: string; isAccount: boolean };

/** Takes the loan of somebody else off the customer's list. */
export const deleteOthersLoan =
  ({ id, pan, isAccount }: LoanDeletion): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const answer = (await bankApi.deleteLoan(pan, isAccount).catch(noAnswer))?.data;
    if (answer?.isSuccessful) dispatch({ type: DELETE_OTHERS_LOAN_SUCCESS, payload: { id } });
    else if (answer?.message) toastService.show(answer.message, 1000, 'failure');
    else toastService.show(stringsI18n.t('main.opFailure'), 2000, 'failure');
  };
