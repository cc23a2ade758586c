import type { CardOwner } from '../answers/destinations';
import type { Operation, Receipt } from '../answers/transfers';
import type { AccountTransfer, CardInfo, CardTransfer, IbanTransfer } from '../requests';
import { get, type Id, LANG, post } from '../rows';

/** Where the receipt of an operation is kept, as its answer has said. */
export type ReceiptParams = {
  transactionTypeString: string;
  txId: Id | null;
  workflowId: Id | null;
  hasWorkflow: boolean;
};

const transfer =
  <Body>(service: string) =>
  (body: Body) =>
    post<Operation>(`${service}/DoTransfer`, body, LANG);

/** The smart transfer shares its paths with the older transfers, but spells its bodies otherwise. */
export const smartTransferRows = {
  getCardOwner: (cardInfo: CardInfo, destinationPan: string, paymentId?: string) =>
    post<CardOwner>('CardTransferMoney/GetDestinationOwner', { cardInfo, destinationPan, paymentId }, LANG),
  transferToAccount: transfer<AccountTransfer>('TransferMoney/Internal'),
  transferToCard: transfer<CardTransfer>('CardTransferMoney'),
  transferByPaya: transfer<IbanTransfer>('TransferMoney/Paya'),
  transferBySatna: transfer<IbanTransfer>('TransferMoney/Satna'),
  transferByPol: transfer<IbanTransfer>('InstantPayment'),
  getOperationReceipt: ({ transactionTypeString, hasWorkflow, txId, workflowId }: ReceiptParams) =>
    get<Receipt>(
      `${transactionTypeString}/GetReceiptDetails`,
      LANG,
      ['isBatch', false],
      ['shouldBeSuccessful', false],
      ['hasWorkflow', hasWorkflow],
      ['txId', txId],
      ['workflowId', workflowId],
    ),
};
