import { bankApi } from '../../../api/bankApi';
import type { BillPayment } from '../../../api/requests';
import { operate } from '../../../domain/operation/operate';
import { hear, leavesTrace } from '../../../domain/operation/perform';
import { billRows } from '../../../domain/payees/bills/billRows';
import { resourcesI18n } from '../../../i18n';
import {
  CLEAR_FORM,
  DELETE_BILL_FAILURE,
  DELETE_BILL_LOADING,
  DELETE_BILL_SUCCESS,
  GET_SAVED_BILLS_FAILURE,
  GET_SAVED_BILLS_LOADING,
  GET_SAVED_BILLS_SUCCESS,
  PAY_BILL_HIDE_ERROR_MODAL,
  SET_ACCOUNT_BALANCE,
  SET_CARD_BALANCE,
} from '../../../state/actionTypes';
import type { AppThunk } from '../../../store';

export const clearForm = () => ({ type: CLEAR_FORM });
export const hideSavedBillModal = () => ({ type: PAY_BILL_HIDE_ERROR_MODAL });

const reasonOf = (answer?: { message?: string | null }) =>
  answer?.message || resourcesI18n.t('Bill.connectionError');

export const getSavedBillList = (): AppThunk<Promise<void>> => async (dispatch) => {
  dispatch({ type: GET_SAVED_BILLS_LOADING });
  const answer = await hear(() => bankApi.getSavedBillsList());
  if (answer?.isSuccessful) dispatch({ type: GET_SAVED_BILLS_SUCCESS, payload: answer.billList ?? [] });
  else dispatch({ type: GET_SAVED_BILLS_FAILURE, payload: reasonOf(answer) });
};

/** Rejects with the text that the slice holds too. */
export const deleteBill =
  (id: number): AppThunk<Promise<void>> =>
  async (dispatch) => {
    dispatch({ type: DELETE_BILL_LOADING });
    const answer = await hear(() => bankApi.deleteBill(id));
    if (!answer?.isSuccessful) {
      dispatch({ type: DELETE_BILL_FAILURE, payload: reasonOf(answer) });
      throw reasonOf(answer);
    }
    dispatch({ type: DELETE_BILL_SUCCESS, payload: id });
  };

export function payBill(body: BillPayment, isCard: boolean) {
  const [{ billId, payId, amount }] = body.bills;
  const source = (isCard ? body.cardInfo?.pan : body.sourceAccountInfo?.accountNumber) ?? '';
  return operate(
    {
      type: 'bill',
      send: () => (isCard ? bankApi.payBillByCard(body) : bankApi.payBillByAccount(body)),
      readReceipt: ({ hasWorkflow, transactionId, workflowId }) =>
        bankApi.getCardBillReceipt(isCard, hasWorkflow, transactionId, workflowId),
      refusalHasReceipt: leavesTrace,
      ownRows: () => billRows({ billId, paymentId: payId }, source, isCard),
    },
    {
      onDone(dispatch) {
        const payload = { accountNumber: source, balance: -Number(amount) };
        dispatch({ type: isCard ? SET_CARD_BALANCE : SET_ACCOUNT_BALANCE, payload });
        // The forms stay open, and the next payment of this bill would send its former title.
        if (body.isShown) dispatch(getSavedBillList());
      },
    },
  );
}
