import { bankApi } from '@/api/bankApi';
import type { ReceiptDetails } from '@/domain/operation/perform';
import {
  GET_RECEIPTS_DETAILES_FAILURE,
  GET_RECEIPTS_LOADMORE_SUCCESS,
  GET_RECEIPTS_SUCCESS,
  GET_TRANSACTION_TYPES_SUCCESS,
  REPRINT_HIDE_MODAL,
  SET_RECEIPTE,
} from '@/state/actionTypes';
import { askBank, shortReasonOf } from '@/state/askBank';
import type { AppThunk } from '@/store';
import type { PageQuery } from '../list/useReportList';
import type { ListedReceipt } from './reprintSlice';

/** Stores a page of the list and gives the number of its rows, or the text of a failure. */
export const getReceipts =
  (query: PageQuery, isWanted: () => boolean): AppThunk<Promise<number | string | undefined>> =>
  async (dispatch) => {
    const { fromDate, toDate, startIndex, count, transactionType } = query;
    const { said, failure } = await askBank(
      () => bankApi.getReceipts(fromDate, toDate, startIndex, count, transactionType),
      shortReasonOf,
    );
    if (!isWanted()) return undefined;
    if (!said) return failure;
    const receipts = said.receipts ?? [];
    dispatch({
      type: startIndex > 0 ? GET_RECEIPTS_LOADMORE_SUCCESS : GET_RECEIPTS_SUCCESS,
      payload: receipts,
    });
    return receipts.length;
  };

/** After a failure the former types stay; they are asked for again whenever the filter opens. */
export const getTransactionTypes = (): AppThunk<Promise<void>> => async (dispatch) => {
  const { said } = await askBank(bankApi.getTransactionTypes, shortReasonOf);
  if (said) dispatch({ type: GET_TRANSACTION_TYPES_SUCCESS, payload: said.transactionTypes ?? [] });
};

/** Stores the entry's receipt for the receipt page, and says whether it has. */
export const rePrintReceipt =
  ({ id, transactionTypeString }: ListedReceipt, isWanted: () => boolean): AppThunk<Promise<boolean>> =>
  async (dispatch) => {
    const heard = await askBank(
      () => bankApi.getReceiptDetails(false, null, id, null, 'custom', transactionTypeString),
      shortReasonOf,
    );
    if (!isWanted()) return false;
    // The receipt of a failed operation comes as a refusal that has rows.
    const said = heard.said ?? heard.refusal;
    if (!said?.keyValues) {
      const payload = heard.failure ?? shortReasonOf(said);
      dispatch({ type: GET_RECEIPTS_DETAILES_FAILURE, payload });
      return false;
    }
    const receiptDetails: ReceiptDetails = {
      type: 'custom',
      hasWorkflow: false,
      receipt: said.keyValues,
      description: said.description ?? '',
      workflowDescription: said.workflowDescription ?? '',
      isError: !said.isSuccessful,
    };
    dispatch({ type: SET_RECEIPTE, payload: { receiptDetails } });
    return true;
  };

export const hideModal = () => ({ type: REPRINT_HIDE_MODAL });
