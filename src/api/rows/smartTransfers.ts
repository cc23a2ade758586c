import type { CardOwner } from '../answers/destinations';
import type { Operation, ReasonCodes, Receipt } from '../answers/transfers';
import type { AccountTransfer, CardInfo, CardTransfer, IbanTransfer } from '../requests';
import { get, type Id, LANG, once, post } from '../rows';

/** Where the receipt of an operation is kept, as its answer has said. */
type ReceiptParams = {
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
  /** As `getReasonCodes`, whose path has one slash more. */
  getReasonCodeList: () => get<ReasonCodes>('TransferMoney/GetReasonCodes', LANG),
  getCardOwner: (cardInfo: CardInfo, destinationPan: string, paymentId?: string) =>
    post<CardOwner>('CardTransferMoney/GetDestinationOwner', { cardInfo, destinationPan, paymentId }, LANG),
  transferToAccount: once(transfer<AccountTransfer>('TransferMoney/Internal')),
  transferToCard: once(transfer<CardTransfer>('CardTransferMoney')),
  transferByPaya: once(transfer<IbanTransfer>('TransferMoney/Paya')),
  transferBySatna: once(transfer<IbanTransfer>('TransferMoney/Satna')),
  transferByPol: once(transfer<IbanTransfer>('InstantPayment')),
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
