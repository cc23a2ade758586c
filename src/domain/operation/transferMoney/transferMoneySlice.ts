import type { AccountOwner, CardOwner, IbanOwner } from '@/api/answers/destinations';
import type { LoanStatus } from '@/api/answers/loans';
import type { ReasonCodes, Receipt, TransferConfigs } from '@/api/answers/transfers';
import type { CardInfo } from '@/api/requests';
import { actionCreator } from '@/state/actionCreator';
import { createReduxConstant } from '@/state/createReduxConstant';
import { PROFILE_SWITCHED } from '@/state/lifetime';
import { sliceReducer } from '@/state/sliceReducer';

const name = createReduxConstant('DASHBOARD_TRANSFER_MONEY');

export const transferMoneyTypes = {
  SET_CONFIGS: name('SET_CONFIGS'),
  SAGAS_SET_CONFIGS: name('SAGAS_SET_CONFIGS'),
  SET_INQUIRY: name('SET_INQUIRY'),
  SAGAS_SET_INQUIRY: name('SAGAS_SET_INQUIRY'),
  SAGAS_SET_LOAN_STATUS: name('SAGAS_SET_LOAN_STATUS'),
  SET_MIN_MAX_VALUES: name('SET_MIN_MAX_VALUES'),
  SAGAS_SET_MIN_MAX_VALUES: name('SAGAS_SET_MIN_MAX_VALUES'),
  SET_CONFIRM_TRANSACTION: name('SET_CONFIRM_TRANSACTION'),
  SAGAS_SET_CONFIRM_TRANSACTION: name('SAGAS_SET_CONFIRM_TRANSACTION'),
  SET_LOADING: name('SET_LOADING'),
  SET_TRANSACTION_RECEIPT: name('SET_TRANSACTION_RECEIPT'),
  TRANSACTION_RECEIPT_STATUS: name('TRANSACTION_RECEIPT_STATUS'),
  SET_REASON_CODES_LIST: name('SET_REASON_CODES_LIST'),
  SAGAS_SET_REASON_CODES_LIST: name('SAGAS_SET_REASON_CODES_LIST'),
  SET_GOVERNMENT_FUNDS_TRANSFER_PAYMENT_ID: name('SET_GOVERNMENT_FUNDS_TRANSFER_PAYMENT_ID'),
  DESTINATION_CHANGED: name('DESTINATION_CHANGED'),
};
const types = transferMoneyTypes;

export type Reason = ReasonCodes['list'][number];

/** Whose the destination is; which fields there are depends on its kind. Empty while nobody has said. */
export type Owner = Partial<AccountOwner & CardOwner & IbanOwner>;

const join = (...names: (string | undefined)[]) => names.filter(Boolean).join(' ');

/** The bank tells the name in parts, in one piece, or both. */
export const nameOf = ({ firstName, lastName, fullName, owner, ...account }: Owner) =>
  join(firstName, lastName) ||
  fullName ||
  owner ||
  account.accountOwners ||
  join(account.accountFirstNames, account.accountLastNames);

/** In rials; the empty text where the bank hasn't told one. */
type Bounds = Record<'minPayaAmount' | 'maxPayaAmount' | 'minSatnaAmount' | 'maxSatnaAmount', number | ''>;

/** What the result modal shows. Empty while there is nothing. */
export type TransactionReceipt = Partial<Receipt> & { payaOrSatnaWatermark?: boolean };

export type InquiryWish = { type: 'account' | 'card' | 'iban'; value: string };

export type LoanStatusWish = {
  type: 'account' | 'loanAccount' | 'card' | 'loanCard';
  selectedNumber: string;
};

export type ConfirmationWish = (
  | { type: 'account'; model: { accountNumber: string } }
  | { type: 'card'; model: CardInfo & { destinationPan: string } }
  | { type: 'iban'; model: { iban: string; isSatna: boolean } }
) & {
  /** The loan whose own amount is to be paid: it is asked how it stands by now. */
  loan?: LoanStatusWish;
};

/** What the bank has said at "Confirm". */
export type Confirmed = Owner & { loan?: LoanStatus };

type Inquiry = { data: Owner; errorMessage?: string | null };
/** `smartPage` holds the form's button, `rules` only what needs them. */
type Flag = 'inquiry' | 'smartPage' | 'amount' | 'rules';
type GovernmentFunds = { paymentId: string; cardNumber: string };

/** The slice takes what the bank has said; with `{ sagas: true }` a saga takes the wish to ask for it. */
const answerOrWish =
  <Answer, Wish>(type: string, sagasType: string) =>
  (
    ...[payload, options]:
      | [answer: Answer, options?: { sagas?: false }]
      | [wish: Wish, options: { sagas: true }]
  ) =>
    actionCreator<Answer | Wish>(type, sagasType)(payload, options);

export const transferMoneyActions = {
  setConfigs: actionCreator<Partial<TransferConfigs> | null>(types.SET_CONFIGS, types.SAGAS_SET_CONFIGS),
  setMinAndMaxValues: answerOrWish<Partial<Bounds>, object>(
    types.SET_MIN_MAX_VALUES,
    types.SAGAS_SET_MIN_MAX_VALUES,
  ),
  setReasonCodeList: answerOrWish<Reason[], null>(
    types.SET_REASON_CODES_LIST,
    types.SAGAS_SET_REASON_CODES_LIST,
  ),
  setInquiry: answerOrWish<Inquiry, InquiryWish>(types.SET_INQUIRY, types.SAGAS_SET_INQUIRY),
  setLoanStatus: actionCreator<LoanStatusWish>(types.SAGAS_SET_LOAN_STATUS),
  /** Emptying it also drops a confirmation that is still on its way. */
  setConfirmTransaction: answerOrWish<{ data?: Confirmed }, ConfirmationWish>(
    types.SET_CONFIRM_TRANSACTION,
    types.SAGAS_SET_CONFIRM_TRANSACTION,
  ),
  loading: (status: boolean, type: Flag) => ({ type: types.SET_LOADING, payload: { status, type } }),
  transactionReceipt: actionCreator<{ data: TransactionReceipt }>(types.SET_TRANSACTION_RECEIPT),
  setTransactionReceiptStatus: actionCreator<boolean>(types.TRANSACTION_RECEIPT_STATUS),
  /** A payment id is good for the card that it was inquired with, and for no other. */
  setGovTransferPaymentId: actionCreator<GovernmentFunds | null>(
    types.SET_GOVERNMENT_FUNDS_TRANSFER_PAYMENT_ID,
  ),
  /** Takes the new destination's number, or the empty text: all that was said of the former one goes. */
  destinationChanged: actionCreator<string>(types.DESTINATION_CHANGED),
};

const ofDestination = {
  inquiry: {} as Owner,
  inquiryErrorMessage: '' as string | null,
  confirmTransaction: {} as Confirmed,
};

const noGovernmentFunds = {
  governmentFundsTransferPaymentId: null as string | null,
  governmentFundsCardNumber: null as string | null,
};

const ofProfile = {
  ...ofDestination,
  ...noGovernmentFunds,
  loading: { inquiry: false, smartPage: false, amount: false, rules: false },
  transactionReceiptStatus: false,
  transactionReceipt: {} as TransactionReceipt,
};

const initialState = {
  ...ofProfile,
  ...({ minPayaAmount: '', maxPayaAmount: '', minSatnaAmount: '', maxSatnaAmount: '' } as Bounds),
  /** Empty until the bank has answered; null if it has told nothing. */
  configs: {} as Partial<TransferConfigs> | null,
  reasonCodesList: [] as Reason[],
};

export const transferMoney = sliceReducer(
  initialState,
  {
    [types.SET_CONFIGS]: 'configs',
    [types.SET_MIN_MAX_VALUES]: (_, bounds: Partial<Bounds>) => bounds,
    [types.SET_REASON_CODES_LIST]: 'reasonCodesList',
    [types.SET_INQUIRY]: (_, { data, errorMessage = null }: Inquiry) => ({
      inquiry: data,
      inquiryErrorMessage: errorMessage,
    }),
    [types.SET_CONFIRM_TRANSACTION]: (_, { data = {} }: { data?: Confirmed }) => ({
      confirmTransaction: data,
    }),
    [types.SET_LOADING]: ({ loading }, { status, type }: { status: boolean; type: Flag }) => ({
      loading: { ...loading, [type]: status },
    }),
    [types.SET_TRANSACTION_RECEIPT]: (_, { data }: { data: TransactionReceipt }) => ({
      transactionReceipt: data,
    }),
    [types.TRANSACTION_RECEIPT_STATUS]: 'transactionReceiptStatus',
    [types.SET_GOVERNMENT_FUNDS_TRANSFER_PAYMENT_ID]: (_, funds: GovernmentFunds | null) => ({
      governmentFundsTransferPaymentId: funds?.paymentId ?? null,
      governmentFundsCardNumber: funds?.cardNumber ?? null,
    }),
    [types.DESTINATION_CHANGED]: (state, number: string) => ({
      ...ofDestination,
      ...(number !== state.governmentFundsCardNumber && noGovernmentFunds),
    }),
    // Configuration, bounds and reasons are the bank's own, and the form that has loaded them stays on show.
    [PROFILE_SWITCHED]: () => ofProfile,
  },
  { lasts: 'login' },
);
