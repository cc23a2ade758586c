import { bankApi } from '@/api/bankApi';
import { isSmsi } from '@/api/channel';
import type { BillPayment } from '@/api/requests';
import { operate } from '@/domain/operation/operate';
import { leavesTrace } from '@/domain/operation/perform';
import { billRows } from '@/domain/payees/bills/billRows';
import { checkBillRedundant } from '@/domain/pickers/inquiries';
import { balanceMoved } from '@/domain/records/balanceActions';
import {
  CLEAR_FORM,
  DELETE_BILL_FAILURE,
  DELETE_BILL_LOADING,
  DELETE_BILL_SUCCESS,
  GET_SAVED_BILLS_FAILURE,
  GET_SAVED_BILLS_LOADING,
  GET_SAVED_BILLS_SUCCESS,
} from '@/state/actionTypes';
import { attempt } from '@/state/askBank';
import { soon } from '@/state/soon';
import type { AppThunk } from '@/store';

export const clearForm = () => ({ type: CLEAR_FORM });

let deletions = 0;

/** A list from before a deletion would bring that bill back: then it is read anew. */
async function readSavedBills(): ReturnType<typeof bankApi.getSavedBillsList> {
  const known = deletions;
  const answer = await bankApi.getSavedBillsList();
  return known === deletions ? answer : readSavedBills();
}

export const getSavedBillList = () =>
  attempt(
    [GET_SAVED_BILLS_LOADING, GET_SAVED_BILLS_SUCCESS, GET_SAVED_BILLS_FAILURE],
    readSavedBills,
    ({ billList }) => billList ?? [],
  );

/**
 * What the confirmation needs to know of a bill that may be saved. Paid without the name that the customer has given it,
 * it would lose that: where neither the bank nor the list can tell, `isShown` is missing, and the payment leaves it alone.
 */
export const findSaved =
  (billId: string): AppThunk<Promise<{ isShown?: boolean; billTitle?: string }>> =>
  async (dispatch, getState) => {
    const find = () => getState().Bills.savedBills.find((bill) => bill.billId === billId);
    const isSaved = !(await isSmsi()) && (await soon(checkBillRedundant(billId).catch(() => undefined)));
    const isListKnown =
      isSaved === false || find() || (await soon(dispatch(getSavedBillList()).then((failure) => !failure)));
    return { isShown: isListKnown ? (isSaved ?? Boolean(find())) : undefined, billTitle: find()?.title };
  };

/** Gives the text of a failure. */
export const deleteBill = (id: number) =>
  attempt(
    [DELETE_BILL_LOADING, DELETE_BILL_SUCCESS, DELETE_BILL_FAILURE],
    async () => {
      const answer = await bankApi.deleteBill(id);
      deletions += 1;
      return answer;
    },
    () => id,
  );

export function payBill(body: BillPayment, isCard: boolean) {
  const [{ billId, payId, amount }] = body.bills;
  const source = (isCard ? body.cardInfo?.pan : body.sourceAccountInfo?.accountNumber) ?? '';
  return operate(
    {
      type: 'bill',
      name: isCard ? 'Bill.cardBill' : 'Bill.accountBill',
      unknownText: 'common.outcomeUnknown',
      send: () => (isCard ? bankApi.payBillByCard(body) : bankApi.payBillByAccount(body)),
      readReceipt: ({ hasWorkflow, transactionId, workflowId }) =>
        bankApi.getCardBillReceipt(isCard, hasWorkflow, transactionId, workflowId),
      refusalHasReceipt: leavesTrace,
      ownRows: () => billRows({ billId, paymentId: payId }, source, isCard),
    },
    {
      onDone(dispatch) {
        dispatch(balanceMoved(isCard ? 'card' : 'account', source, `-${amount}`));
        // The forms stay open, and the next payment of this bill would send its former title.
        if (body.isShown) dispatch(getSavedBillList());
      },
    },
  );
}
