/*
 * Turns a described transfer into one call to the bank and hands the rest to `operateWithResult`,
 * which gets the sending, the rule for refusals and the customer's own rows as callbacks. The kind
 * of the transfer picks the service method, and the body passes through untouched. After success
 * the source's balance is marked for an update.
 */
import type { Operation, ReceiptRow } from '@/api/answers/transfers';
import type { AccountTransfer, CardTransfer, IbanTransfer, LoanPayment } from '@/api/requests';
import type { Answer, Id } from '@/api/rows';
import { TransferMoneyServiceProvider as service } from '@/api/TransferMoneyServiceProvider';
import { operateWithResult } from '@/domain/operation/transferMoney/operateWithResult';
import { dashboard2Actions } from '@/state/slices/dashboard2';
import { getOperationType } from './transferKind';

export type IbanType = 'paya' | 'satna' | 'pol';

/** The kind of a transfer with its body, which goes out as it is. */
export type TransferRequest =
  | { type: 'card'; model: CardTransfer }
  | { type: 'account'; model: AccountTransfer }
  | { type: 'iban'; ibanType: IbanType; model: IbanTransfer }
  | { type: 'cardInstallment' | 'accountInstallment'; model: LoanPayment };

type Transaction = TransferRequest & {
  sourceId: Id;
  sourceType: 'account' | 'card';
  /** What the customer has confirmed: the receipt, should the bank's own not be readable. */
  rows?: ReceiptRow[];
};

/** The bank's refusal by the account's rule of withdrawal. */
const WITHDRAW_RULE = 'ib9';

/**
 * Switching on `type` narrows `model` to the body that the chosen method takes. A new kind in
 * `TransferRequest` needs its own case here, or nothing is sent for it.
 */
function send(request: TransferRequest) {
  switch (request.type) {
    case 'card':
      return service.fetchDoTransactionCardToCard(request.model);
    case 'account':
      return service.fetchDoTransactionAccountToAccount(request.model);
    case 'cardInstallment':
      return service.fetchDoTransactionCardInstallment(request.model);
    case 'accountInstallment':
      return service.fetchDoTransactionAccountInstallment(request.model);
    case 'iban':
      if (request.ibanType === 'pol') return service.fetchDoTransactionPol(request.model);
      if (request.ibanType === 'satna') return service.fetchDoTransactionSatna(request.model);
      // Paya is what remains once instant payment and Satna are ruled out.
      return service.fetchDoTransactionPaya(request.model);
  }
}

function refusalHasReceipt({ type }: TransferRequest, { errorCode }: Answer<Operation>) {
  // The comparison is with null and undefined alone, since "0", 0 and the empty string count as
  // codes that come with a receipt.
  if (errorCode === null || errorCode === undefined) return false;
  // The rule of withdrawal matters for sources that are accounts: "IB9" from an account gives
  // false, the same code from a card gives true. `String` is needed because the code may be a
  // number such as 51.
  return type === 'card' || type === 'cardInstallment' || String(errorCode).toLowerCase() !== WITHDRAW_RULE;
}

/** Sends the smart form's transfer once. The outcome comes when its receipt is stored for the result modal. */
export function doTransactionByType(transaction: Transaction) {
  // Undefined for every kind but an IBAN transfer, which also keeps the watermark off the other
  // receipts.
  const ibanType = transaction.type === 'iban' ? transaction.ibanType : undefined;
  return operateWithResult(
    {
      type: transaction.type,
      name: getOperationType(transaction.type, ibanType).type,
      unknownText: 'common.outcomeUnknown',
      send: () => send(transaction),
      refusalHasReceipt: (answer) => refusalHasReceipt(transaction, answer),
      // Without confirmed rows the fallback receipt has no rows of the customer's own.
      ownRows: () => transaction.rows ?? [],
    },
    {
      payaOrSatnaWatermark: ibanType !== undefined && ibanType !== 'pol',
      onDone: (dispatch) => {
        const { sourceId: entityId, sourceType: entityType } = transaction;
        dispatch(dashboard2Actions.updateBalance({ entityId, entityType }));
      },
    },
  );
}
