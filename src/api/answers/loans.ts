/** In rials. */
type Amount = number | string;

/** How a loan stands; the same whether its account or its card was asked for. */
export type LoanStatus = {
  accountNumber: string;
  /** None has been issued for some loans. */
  cardNumber?: string | null;
  ibanNumber: string;
  firstName: string;
  familyName: string;
  /** 1 a savings box, 0 and 2 loans. */
  accountType: number;
  accountTypeId: number;
  accountTypeTitle: string;
  accountStatusTitle: string;
  /** One instalment. */
  amount: Amount;
  /** The whole loan. */
  totalAmount: Amount;
  allLoanCount: Amount;
  payLoanCount: Amount;
  firstLoanDate: string;
  nextLoanDate: string;
  /** Overdue: instalments, fee and penalty. */
  delayRemain: Amount;
  wage: Amount;
  penalty: Amount;
  /** To be paid from the next instalment on. */
  defTotal: Amount;
  totalRemain: Amount;
  /** What settles the loan today. */
  settlementRemain: Amount;
  isOtherLoan: boolean;
};

/** A loan of the customer, or of somebody else whose instalments the customer pays. */
export type LoanListItem = LoanStatus & {
  cardNumber: string;
  id: number;
  loanIdType: 'MyAccount' | 'MyCard' | 'OthersAccount' | 'OthersCard' | 'Unknown';
  /** Tells whose loan it is where `loanIdType` doesn't. */
  IsOtherLoan?: boolean;
  /** The loan's account, for its statement and its PIN. */
  loanAocId: number;
};

export type Loans = { statusList: LoanListItem[] };

export type CreditCalculation = {
  /** `belongedLoanAmount` is the loan that the balance has earned, in rials. */
  averageLoanBalanceDetails?: { calculationStartDate: string; belongedLoanAmount?: number | string | null }[];
};

/** Comes bare, or wrapped in `result`. */
export type CreditAnswer = CreditCalculation & { result?: CreditCalculation | null };
