/** What can be done with an account or a card; `key` is the bank's own, misspellings included. */
export type Service = { key: string; name: string; isEnabled: boolean };

type Category = {
  key: string;
  name: string;
  /** "G" and "GS" are current accounts, "LO" and "DE" loans. */
  typeString: string;
};

export type Account = {
  id: number;
  number: string;
  name?: string;
  type: string;
  /** With its leading "IR". */
  iban?: string;
  owners?: { id: number; fullName: string; image: string }[];
  category: Category | null;
  /** 0 nothing, 1 one-time code, 2 PIN above the service's limit only, 3 PIN always. */
  passwordType: 0 | 1 | 2 | 3;
  tokenTypeId: number;
  tokenSerial?: string;
  services: Service[];
  hasAccessToGetBalance: boolean;
};

export type Accounts = { accountList: Account[] };

/** In rials; the whole answer to every question for a balance. */
export type Balance = { balance: number };

export type AccountDetails = {
  openingDate: string;
  types: { mcdsLoanTypeId: number; title: string; duration: number; profit: number }[];
};

/** What is left for today; amounts in rials. */
export type Limits = {
  totalTransactionCountThreshold: number;
  totalAllowedTransactionCount: number;
  transactionAmountThreshold: number;
  transactionTotalRemainedAmount: number;
  groupTransactionAmountThreshold: number;
  groupTransactionTotalRemainedCount: number;
};

/** What kind of password an account has in one of the bank's channels; this app's `key` is "MobileBanking". */
export type AccountApplication = {
  key: string;
  hasToken: boolean;
  tokenTypeId: number;
  tokenTypeFarsiName: string;
  tokenTypeEnglishName: string;
};

export type AccountApplications = { applications: AccountApplication[] | null };
