/** What the bodies of several operations hold. Amounts are in rials. */

export type CardInfo = {
  pan: string;
  /** The second PIN, typed or dynamic. */
  pin2?: string;
  cvv2?: string;
  /** YYMM, or "0000" for the customer's own cards. */
  expirationDate?: string;
  issuer?: string;
  /**
   * The token's one-time code has two names: `otpPassword` for the accounts of a card and for payments at the
   * counter, `oTPPassword` for everything else, the counter's transfers included.
   */
  oTPPassword?: string;
  otpPassword?: string;
};

export type AccountInfo = { accountNumber: string; accountPin?: string; passwordType: number };

/** Whichever of the two pays. */
type Payer = { cardInfo?: CardInfo; sourceAccountInfo?: AccountInfo };

export type BillPayment = Payer & {
  /** The bill is in the customer's list, or goes there now. */
  isShown: boolean;
  /** Always a single one. */
  bills: {
    id: number;
    billId: string;
    payId: string;
    mobile: string | null;
    amount: string;
    isRedundant: boolean;
    title?: string;
    billType?: string;
    isInvalid?: boolean;
    isPaid?: boolean;
  }[];
};

export type VoucherPurchase = Payer & {
  /** The operator: 1 Irancell, 2 MCI, 3 Talya, 5 RighTel. */
  voucherType: number;
  /** The counter keeps no repeats, and leaves it out. */
  isRepetitive?: boolean;
  mobileNumber?: string;
  /** Of a top-up. */
  amount?: string | number;
  /** Of vouchers: how many, and the value of each. */
  voucherCount?: string | number;
  voucherAmount?: string | number;
};

export type LoanPayment = Payer & {
  destinationCardPan?: string | null;
  destinationAccountNumber?: string | null;
  isDestinationCard?: boolean;
  amount: string | number;
  /** What one instalment comes to, whatever is paid now. */
  installmentAmount?: string | number | null;
  addToInstallmentList?: boolean;
  loanType?: number | null;
  owner?: string;
  reasonCode?: string;
  description?: string;
};

type Transfer = {
  amount: string;
  paymentId?: string;
  description?: string;
  reasonCode?: string;
  destinationFirstName?: string;
  destinationLastName?: string;
};

// The odd spellings are the bank's.

export type CardTransfer = Transfer & {
  cardInfo: CardInfo;
  destinationPan: string;
  isrepetitive: boolean;
  /** These two as the inquiry of the card has given them. */
  transferInfo?: string;
  inquiryTransactionId?: string;
};

export type AccountTransfer = Transfer & {
  sourceAccountInfo: AccountInfo;
  destinationAccountNumber: string;
  destinationOwner?: string;
  isRepetitive: boolean;
};

/** By Paya, Satna or instant payment. */
export type IbanTransfer = Transfer & {
  sourceAccountInfo: AccountInfo;
  DestinationIban: string;
  /** In English. */
  DestinationBank?: string;
  IsWithoutInquiry?: boolean;
  isRepetitive: boolean;
};

export type TollTagCharge = {
  etcSerial: string;
  cardInfo: CardInfo;
  amount: string;
  isRepetitive?: boolean;
};

export type GiftCardOrderRequest = {
  giftCardProfileImageId: number;
  giftCardProfileText: string;
  color: string;
  font: string;
  giftCardProfileAmountId: number;
  /** The gift and the fee together. */
  amount: number;
  /** Of the new card. */
  giftCardPin: string;
  nationalCode: string;
  cardInfo: CardInfo;
};

/** `code` was sent by SMS. */
export type GiftCardPin = { id: number; pin: string; code: string };

/** Status 1 marks the order as handed over to its receiver; the last two go out empty. */
export type GiftCardHandOver = { id: number; status: number; cvv2: string; pin2: string };

/** The dates are Jalali days: "1402/03/05". */
export type CreditCalculateRequest = {
  RequestType: string;
  StartDate: string;
  EndDate: string;
  AccountNumber: string;
  RequestedLoanTypeId: number;
};
