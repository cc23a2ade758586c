/*
 * Sends a confirmed transfer from an account or a card and brings the stored state in line with
 * its outcome. Both thunks wrap their bank call in `send` and pass it to `operate`, together with
 * the shared traits from `asTransfer` and a reader for the receipt. The balance changes travel
 * along as `onDone`. What depends on the finished outcome is dispatched after `operate` has
 * returned, and the outcome then goes back to the caller.
 */
import type { Operation, ReceiptRow } from '@/api/answers/transfers';
import { bankApi } from '@/api/bankApi';
import type { AccountInfo, CardInfo } from '@/api/requests';
import type { ReceiptKind } from '@/api/rows/transfers';
import { operate, receiptOf } from '@/domain/operation/operate';
import { hasReceipt, leavesTrace, type Outcome, type Verdict } from '@/domain/operation/perform';
import { balanceMoved } from '@/domain/records/balanceActions';
import {
  CARD_TRANSFER_SUCCESS,
  EMPTY_SELECTED_ACCOUNTS,
  INTERNAL_TRANSFER_SUCCESS,
} from '@/state/actionTypes';
import type { AppDispatch, AppThunk } from '@/store';
import { type AccountBody, type CardBody, operationNames, withoutCountry } from './prepared';

/** What the confirmation adds to a prepared transfer. */
export type Confirmed = {
  /**
   * Goes to the bank with the transfer, as does the reason code.
   */
  repetitive: boolean;
  reasonCode: string | undefined;
  /** What the customer has seen: the receipt, should the bank's own not be readable. */
  rows: ReceiptRow[];
};

/**
 * The keys are the type codes of a prepared transfer; the values go to the bank call and choose
 * the receipt reader. A transfer without a type code is an internal one and has no entry.
 */
const kinds = { satna: 'Satna', paya: 'Paya', pol: 'InstantPayment' } as const;

/**
 * The traits that both transfers share. The callers spread them and add `send` and `readReceipt`,
 * which differ.
 */
const asTransfer = (kind: keyof typeof operationNames, rows: ReceiptRow[]) => ({
  type: 'transfer',
  name: operationNames[kind],
  unknownText: 'common.outcomeUnknown' as const,
  refusalHasReceipt: leavesTrace,
  refusalText: ({ extendedMessage }: Verdict) => extendedMessage,
  // The confirmed rows are captured here, so they are at hand even when nothing can be read from
  // the bank.
  ownRows: () => rows,
});

/** A single transfer belongs to no batch, whatever its answer holds in that field. */
const transferReceipt = (kind: ReceiptKind) => (answer: Operation) =>
  receiptOf(kind)({ ...answer, batchId: null });

/** Of a card transfer that waits for signatures, the transfer's own answer says so. */
async function cardReceipt(answer: Operation) {
  // The receipt is read first and only its description is replaced. With `||` an empty description
  // in the answer also falls back to the receipt's own.
  const { data } = await transferReceipt('card')(answer);
  return { data: { ...data, workflowDescription: answer.workflowDescription || data.workflowDescription } };
}

/** The balances that the phone holds follow the money. */
const moveBalances =
  (kind: 'account' | 'card', from: string, to: string, amount: string) => (dispatch: AppDispatch) => {
    // The amount is text, and the debit is made by putting a minus before it: '5000' gives '-5000'
    // for the payer and '5000' for the receiver. It must therefore come without a sign of its own.
    dispatch(balanceMoved(kind, from, `-${amount}`));
    dispatch(balanceMoved(kind, to, amount));
  };

export const transferAccountMoney =
  (
    source: AccountInfo,
    body: AccountBody,
    { repetitive, reasonCode, rows }: Confirmed,
  ): AppThunk<Promise<Outcome>> =>
  async (dispatch) => {
    const { amount, paymentId, description, distName, distFamily } = body;
    // The request and the balance change both use this form of the number, so they name the same
    // destination.
    const dist = withoutCountry(body.dist);
    // This value steers the rest: 'paya' gives 'Paya', which goes through `doSatnaTransfer` and is
    // read as a 'Paya' receipt. Without a type code it is undefined, so `doInternalTransfer` is
    // called and the receipt is read as 'internal'.
    const kind = body.typeCode && kinds[body.typeCode];
    // Both bank calls begin with these eight arguments in this order. `as const` keeps them a
    // tuple, which the spread into fixed parameters needs; a change of order here changes both
    // calls.
    const fields = [source, dist, amount, paymentId, description, repetitive, distName, distFamily] as const;
    const send = () =>
      kind
        ? bankApi.doSatnaTransfer(...fields, body.destBank, reasonCode, kind)
        : bankApi.doInternalTransfer(...fields, body.distOwner, reasonCode);

    const outcome = await dispatch(
      operate(
        {
          ...asTransfer(body.typeCode ?? 'internal', rows),
          send,
          readReceipt: transferReceipt(kind ?? 'internal'),
        },
        {
          receiptAction: INTERNAL_TRANSFER_SUCCESS,
          onDone: moveBalances('account', source.accountNumber, dist, amount),
        },
      ),
    );
    // A receipt alone is not enough: the answer must also report success. Otherwise the selected
    // accounts stay selected.
    if (hasReceipt(outcome) && outcome.answer.isSuccessful) dispatch({ type: EMPTY_SELECTED_ACCOUNTS });
    return outcome;
  };

export const doCardTransfer =
  (
    cardInfo: CardInfo,
    body: CardBody,
    { repetitive, reasonCode, rows }: Confirmed,
  ): AppThunk<Promise<Outcome>> =>
  async (dispatch) => {
    const { source, dist, amount } = body;
    const send = () =>
      bankApi.doCardTransfer(
        source.number,
        dist,
        amount,
        body.userCardId,
        body.TransferInfo,
        body.InquiryTransactionId,
        cardInfo,
        body.distName,
        body.distFamily,
        repetitive,
        body.paymentId,
        reasonCode,
      );

    const outcome = await dispatch(
      operate(
        { ...asTransfer('card', rows), send, readReceipt: cardReceipt },
        { onDone: moveBalances('card', source.number, dist, amount) },
      ),
    );
    // Here the receipt alone decides, whatever success its answer reports.
    if (hasReceipt(outcome)) dispatch({ type: CARD_TRANSFER_SUCCESS, payload: {} });
    return outcome;
  };
