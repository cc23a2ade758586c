/*
 * Holds the actions of the payment form, the two saved lists of loans and the call that pays.
 * `payLoan` gets the source, the loan as the bank described it and the values of the form, turns
 * them into a card body or an account body, and hands the request to `operate` together with the
 * matching kind of receipt. The two lists have their own requests and store keys, so that one can
 * load while the other fails.
 */
import type { LoanStatus } from '@/api/answers/loans';
import type { ReceiptRow } from '@/api/answers/transfers';
import { bankApi } from '@/api/bankApi';
import type { LoanPayment } from '@/api/requests';
import { instalmentFields, makeFullName } from '@/bank/instalments';
import { operate, receiptOf } from '@/domain/operation/operate';
import { leavesTrace } from '@/domain/operation/perform';
import { DESTINATION_TYPE } from '@/domain/pickers/HavaleTransferSlice';
import { savedList } from '@/domain/pickers/savedList';
import {
  CLEAR_PAY_LOAN_FORM,
  PAY_LOAN_SELECT_PAY_INFO,
  PAY_LOAN_SUCCESS,
  SELECT_SOURCE_LOAN,
} from '@/state/actionTypes';
import {
  selectUserPayLoanDestTashilatiAccounts,
  selectUserPayLoanDestTashilatiCards,
} from '@/state/selectors';
import { LOAN_ACCOUNTS_STORED, LOAN_CARDS_STORED, type LoanSource, type PayInfo } from '../payLoanSlice';

/** What an account or a card has to offer in order to pay an instalment. */
export const PAYING_SERVICE = { account: 'Account_Installment', card: 'Card_Transfer' };

/**
 * Replaces the former source as a whole, so no field of a previous account or card is left in it.
 */
export const selectSource = (item: LoanSource) => ({ type: SELECT_SOURCE_LOAN, payload: { item } });
/**
 * Puts the PINs into the store, where they stay until `clearPayLoanForm` is dispatched.
 */
export const selectPayInfo = (payInfo: PayInfo) => ({ type: PAY_LOAN_SELECT_PAY_INFO, payload: { payInfo } });
/**
 * Empties the source, the loan and `payInfo`; the saved lists stay.
 */
export const clearPayLoanForm = () => ({ type: CLEAR_PAY_LOAN_FORM });

export type DestinationKind = { type: number; isCard: boolean };

/**
 * `storedBy` has to be a key that the reducer of `payLoanSlice` handles, and `select` has to read
 * the field written under it. `extra` carries `isCard`, which the form prefers to judging by the
 * number.
 */
export const loanAccounts = savedList<DestinationKind>({
  requests: [bankApi.getAccountLoanDistList],
  uniqueBy: 'number',
  keepsUnlisted: true,
  extra: { type: DESTINATION_TYPE.loanAccount, isCard: false },
  askDeletion: bankApi.deleteDesAccount,
  storedBy: LOAN_ACCOUNTS_STORED,
  select: selectUserPayLoanDestTashilatiAccounts,
});

/**
 * The request, the deletion, the key and the selector belong together: change one alone, and cards
 * end up among the accounts or are deleted as accounts.
 */
export const loanCards = savedList<DestinationKind>({
  requests: [bankApi.getCardLoanDistList],
  uniqueBy: 'number',
  keepsUnlisted: true,
  extra: { type: DESTINATION_TYPE.loanCard, isCard: true },
  askDeletion: bankApi.deleteDesCard,
  storedBy: LOAN_CARDS_STORED,
  select: selectUserPayLoanDestTashilatiCards,
});

/**
 * The destination is taken from `loan`, but the amount from `payInfo`, because the customer may
 * pay something other than what the bank asks for.
 */
type Instalment = {
  source: LoanSource;
  loan: LoanStatus;
  payInfo: PayInfo;
  addToInstallmentList: boolean;
};

/**
 * A card payment names no reason, owner or loan type. `instalmentFields` supplies the loan's two
 * numbers and both amounts.
 */
const byCard = ({ source, loan, payInfo, addToInstallmentList }: Instalment): LoanPayment => ({
  cardInfo: { pan: source.number, pin2: payInfo.cardPassword, oTPPassword: payInfo.oTPPassword },
  ...instalmentFields(loan, payInfo.amount),
  addToInstallmentList,
});

function byAccount({ source, loan, payInfo, addToInstallmentList }: Instalment): LoanPayment {
  // Splits off the amounts so that what remains, the card and account number of the loan, can be
  // spread in one go.
  const { amount, installmentAmount, ...destination } = instalmentFields(loan, payInfo.amount);
  const { number: accountNumber, passwordType } = source;
  return {
    sourceAccountInfo: { accountNumber, accountPin: payInfo.accountPin, passwordType },
    ...destination,
    isDestinationCard: false,
    amount,
    installmentAmount,
    addToInstallmentList,
    loanType: loan.accountTypeId,
    owner: makeFullName(loan),
    reasonCode: payInfo.reason?.code,
  };
}

/** `rows` make the receipt if the bank's can't be read. */
export function payLoan(instalment: Instalment, rows: ReceiptRow[]) {
  // This one flag picks the service, the body and the kind of receipt, which must agree.
  const { isCard } = instalment.source;
  return operate(
    {
      type: 'payLoan',
      name: 'Loan.payLoan',
      unknownText: 'common.outcomeUnknown',
      // A function, so the body isn't built before `operate` asks for it.
      send: () =>
        isCard
          ? bankApi.payLoanCardInstallment(byCard(instalment))
          : bankApi.payLoanAccountInstallment(byAccount(instalment)),
      readReceipt: receiptOf(isCard ? 'payLoanCard' : 'payLoanAccount'),
      refusalHasReceipt: leavesTrace,
      ownRows: () => rows,
    },
    { receiptAction: PAY_LOAN_SUCCESS },
  );
}
