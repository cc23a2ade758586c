import type {
  AmountBound,
  Operation,
  ReasonCodes,
  Receipt,
  RepeatTransfers,
  TransferConfigs,
} from '../answers/transfers';
import { digits, get, type Id, LANG, once, post } from '../rows';

/** Which service keeps the receipt, by the kind of operation. */
const RECEIPT_SERVICES = {
  internal: 'AccountTransferMoney',
  Internal: 'AccountTransferMoney',
  paya: 'PayaTransferMoney',
  Paya: 'PayaTransferMoney',
  Satna: 'SatnaTransferMoney',
  InstantPayment: 'InstantPayment',
  card: 'CardTransferMoney',
  payLoanAccount: 'AccountInstallment',
  payLoanCard: 'CardInstallment',
  cancelStandingOrder: 'CancelStandingOrder',
  blockCard: 'BlockCard',
  renewCard: 'RenewCard',
  replicaCard: 'ReplicaCard',
  addAccountToCard: 'AddAccountToCard',
  removeAccountFromCard: 'RemoveAccountFromCard',
  changeDefaultAccount: 'ChangeDefaultAccount',
  changeCardPIN: 'ChangeCardPIN',
  ChangeCardPIN: 'ChangeCardPIN',
  changeCardPin: 'ChangeCardPin',
  ChangeCardPin: 'ChangeCardPin',
  receiptIssuance: 'Cardless',
  cancelCardless: 'CancelCardless',
  purchaseVoucher: 'PurchaseVoucher',
  topUpVoucher: 'TopUp',
  etcCharge: 'ETCCharge',
  transferEtcCharge: 'ETCTransferCharge',
  blockEtc: 'ETCBlock',
  inactivationEtc: 'ETCInactivation',
  chequebook: 'RequestChequeBook',
  blockCheque: 'BlockCheque',
  confirmCheque: 'ChequeAmountConfirm',
  chequeTransfer: 'PichakTransferCheque',
  pichakConfirmCheque: 'PichakConfirmCheque',
  pichakAddCheque: 'PichakRegisterCheque',
};

export type ReceiptKind = keyof typeof RECEIPT_SERVICES;

/** What an answer gives where there is no batch, transaction or workflow. */
type Ref = Id | null;

/** `service` counts for the kind "custom" only. */
const receipt = (
  hasWorkflow: boolean,
  batchId: Ref,
  txId: Ref,
  workflowId: Ref,
  kind: ReceiptKind | 'custom' = 'internal',
  service?: string,
) =>
  get<Receipt>(
    `${kind === 'custom' ? service : RECEIPT_SERVICES[kind]}/GetReceiptDetails`,
    ['isBatch', false],
    ['shouldBeSuccessful', false],
    ['hasWorkflow', hasWorkflow],
    ['batchId', batchId],
    ['txId', txId],
    ['workflowId', workflowId],
    LANG,
  );

export const transferRows = {
  doCardTransfer: once(
    (
      _sourcePan: string,
      destinationPan: string,
      amount: string,
      _userCardId: Id,
      transferInfo: unknown,
      inquiryTransactionId: unknown,
      cardInfo: object,
      destinationFirstName?: string,
      destinationLastName?: string,
      isrepetitive?: boolean,
      paymentId?: string,
      reasonCode?: Id,
    ) =>
      post<Operation>('CardTransferMoney/DoTransfer', {
        cardInfo,
        destinationPan: digits(destinationPan),
        amount: digits(amount),
        inquiryTransactionId,
        transferInfo,
        isrepetitive,
        destinationFirstName: digits(destinationFirstName),
        destinationLastName: digits(destinationLastName),
        paymentId: digits(paymentId),
        reasonCode,
      }),
  ),
  doInternalTransfer: once(
    (
      sourceAccountInfo: object,
      destinationAccountNumber: string,
      amount: string,
      paymentId?: string,
      description?: string,
      isRepetitive?: boolean,
      destinationFirstName?: string,
      destinationLastName?: string,
      destinationOwner?: string,
      reasonCode?: Id,
    ) =>
      post<Operation>(
        'TransferMoney/Internal/DoTransfer',
        {
          SourceAccountInfo: sourceAccountInfo,
          DestinationAccountNumber: digits(destinationAccountNumber),
          Amount: digits(amount),
          PaymentId: digits(paymentId),
          Description: description,
          IsRepetitive: isRepetitive,
          DestinationFirstName: digits(destinationFirstName),
          DestinationLastName: digits(destinationLastName),
          DestinationOwner: digits(destinationOwner),
          ReasonCode: reasonCode,
        },
        LANG,
      ),
  ),
  /** Every transfer to an IBAN. */
  doSatnaTransfer: once(
    (
      sourceAccountInfo: object,
      destinationIban: string,
      amount: string,
      paymentId?: string,
      description?: string,
      isRepetitive?: boolean,
      destinationFirstName?: string,
      destinationLastName?: string,
      destinationBank?: string,
      reasonCode?: Id,
      type: 'Satna' | 'Paya' | 'InstantPayment' = 'Satna',
    ) =>
      post<Operation>(
        type === 'InstantPayment' ? 'InstantPayment/DoTransfer' : `TransferMoney/${type}/DoTransfer`,
        {
          SourceAccountInfo: sourceAccountInfo,
          DestinationIban: digits(destinationIban),
          Amount: digits(amount),
          PaymentId: digits(paymentId),
          Description: digits(description),
          IsRepetitive: isRepetitive,
          DestinationFirstName: digits(destinationFirstName),
          DestinationLastName: digits(destinationLastName),
          DestinationBank: digits(destinationBank),
          IsWithoutInquiry: false,
          ReasonCode: reasonCode,
        },
        LANG,
      ),
  ),
  /** Registers a standing order. */
  transferHavale: once(
    (
      sourceAccountInfo: object,
      /** 1 an account, 2 a loan account, 3 a loan card. */
      destinationType: number,
      destinationPan: string,
      destinationOwner: string,
      startDate: string,
      description: string,
      frequencyNo: Id,
      frequencyType: Id,
      repeatNo: Id,
      amount: string,
      reasonCode?: Id,
    ) =>
      post<Operation>(
        'RegisterStandingOrder/Register',
        {
          SourceAccountInfo: sourceAccountInfo,
          DestinationType: destinationType,
          DestinationPan: destinationPan,
          DestinationOwner: destinationOwner,
          StartDate: startDate,
          Description: description,
          FrequencyNo: frequencyNo,
          FrequencyType: frequencyType,
          RepeatNo: repeatNo,
          Amount: amount,
          ReasonCode: reasonCode,
        },
        LANG,
      ),
  ),

  getTransferConfig: () => get<TransferConfigs>('TransferMoney/Batch/GetConfigs', LANG),
  getMaxAmountSatna: () => get<AmountBound>('TransferMoney/Satna/GetMaxAmount', LANG),
  getMinAmountSatna: () => get<AmountBound>('TransferMoney/Satna/GetMinAmount', LANG),
  getMaxAmountPaya: () => get<AmountBound>('PayaTransferMoney/GetMaxAmount', LANG),
  getMinPayaAmount: () => get<AmountBound>('PayaTransferMoney/GetMinAmount', LANG),
  getReasonCodes: () => get<ReasonCodes>('/TransferMoney/GetReasonCodes', LANG),

  getAccountTransferMoney: () => get<RepeatTransfers>('RepeatTransaction/GetAccountTransferMoney', LANG),
  getSatnaTransferMoney: () => get<RepeatTransfers>('RepeatTransaction/GetSatnaTransferMoney', LANG),
  getPayaTransferMoney: () => get<RepeatTransfers>('RepeatTransaction/GetPayaTransferMoney', LANG),
  getCardTransferMoney: () => get<RepeatTransfers>('RepeatTransaction/GetCardTransferMoney', LANG),
  deleteRepeatetive: (id: Id) => get('RepeatTransaction/Delete', ['transactionRepetitiveId', id], LANG),

  getReceiptDetails: receipt,
  getReceiptHavaleDetails: (hasWorkflow: boolean, batchId: Ref, txId: Ref, workflowId: Ref) =>
    receipt(hasWorkflow, batchId, txId, workflowId, 'custom', '/RegisterStandingOrder'),
  getDashboardReceipt: (service: string, txId: Ref, _workflowRunId: Id, isBatch: boolean, batchId: Ref) =>
    get<Receipt>(
      `${service}/GetReceiptDetails`,
      ['isBatch', isBatch],
      ['shouldBeSuccessful', false],
      ['hasWorkflow', false],
      ['batchId', batchId],
      ['txId', txId],
      LANG,
    ),
};
