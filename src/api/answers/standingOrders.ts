export type StandingOrder = {
  standingOrderCode: string;
  accountNumber: string;
  destinationAccountNo: string;
  amount: number;
  dateOfFirstDateOfTransfer: string;
  /** The same date, as it is shown. */
  firstDateOfTransfer: string;
};

export type StandingOrders = { infoList: StandingOrder[]; showMore: boolean; totalCount: number };

export type StandingOrderPayment = {
  paymentDate: string;
  specifiedPaymentDate: string;
  /** "موفق" in both languages for a payment that went through. */
  status: string;
  trackingCode: string;
};

export type StandingOrderDetails = {
  destinationAccountOwner: string;
  destinationName: string;
  fromDate: string;
  frequency: string;
  amount: number;
  description: string;
  standingOrderDuration: number;
  history: StandingOrderPayment[];
};

export type FrequencyTypes = { frequencyItems: unknown[] };
