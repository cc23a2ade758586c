/*
 * Gathers the bank calls of a money transfer under one set of names, from limits and inquiries to
 * the transfer and its receipt. Entries that only rename a call hold the `bankApi` function
 * itself, taken when the module loads, and pass every argument on. The arrow functions look theirs
 * up at each call and reshape the arguments first.
 */
import { bankApi } from './bankApi';
import type { CardInfo } from './requests';

/** What the smart transfer, its pickers and the result modal ask of the bank. */
export const TransferMoneyServiceProvider = {
  fetchConfig: bankApi.getTransferConfig,
  fetchReasonCodeList: bankApi.getReasonCodeList,
  fetchMinPayaAmount: bankApi.getMinPayaAmount,
  fetchMaxPayaAmount: bankApi.getMaxAmountPaya,
  fetchMinSatnaAmount: bankApi.getMinAmountSatna,
  fetchMaxSatnaAmount: bankApi.getMaxAmountSatna,

  fetchAccountInquiry: (accountNumber: string) => bankApi.getDestinationSummary(accountNumber),
  /** Whose a card is, asked without a source. */
  fetchCardInquiry: (destinationPan: string, paymentId?: string) =>
    bankApi.getCardOwner({ pan: '' }, destinationPan, paymentId || undefined),
  fetchIbanInquiry: (iban: string, isSatna: boolean) => bankApi.getShabaDestinationSummary(iban, isSatna),
  fetchAccountLoanStatus: (accountNumber: string) => bankApi.getAccountInfo(accountNumber),
  fetchCardLoanStatus: (cardPan: string) => bankApi.getCardInfo(cardPan),

  // Asks the same as `fetchAccountInquiry`, but takes the number inside a model.
  fetchAccountDestinationSummary: (model: { accountNumber: string }) =>
    bankApi.getDestinationSummary(model.accountNumber),
  // Here the source card goes along with its PIN, CVV2 and expiry date, where `fetchCardInquiry`
  // sends an empty `pan`. Naming the four fields keeps `destinationPan` and anything else in the
  // model out of the source.
  fetchCardDestinationSummary: (model: CardInfo & { destinationPan: string }) => {
    const { pan, cvv2, expirationDate, pin2, destinationPan } = model;
    return bankApi.getCardOwner({ pan, cvv2, expirationDate, pin2 }, destinationPan);
  },
  fetchIbanDestinationSummary: (model: { iban: string; isSatna: boolean }) =>
    bankApi.getShabaDestinationSummary(model.iban, model.isSatna),

  fetchDoTransactionAccountToAccount: bankApi.transferToAccount,
  fetchDoTransactionCardToCard: bankApi.transferToCard,
  fetchDoTransactionPaya: bankApi.transferByPaya,
  fetchDoTransactionSatna: bankApi.transferBySatna,
  fetchDoTransactionPol: bankApi.transferByPol,
  fetchDoTransactionCardInstallment: bankApi.payLoanCardInstallment,
  fetchDoTransactionAccountInstallment: bankApi.payLoanAccountInstallment,
  fetchReceipt: bankApi.getOperationReceipt,
};
