/*
 * Turns an order on a paper cheque into something a page can dispatch: blocking a leaf, confirming
 * its amount, or asking for a new book. Each one hands `operate` a description made of shared
 * cheque settings, its own name, a `send` that calls the bank and `ownRows` that lists the
 * details. The confirmation pages draw their rows with the same row builders, so what the customer
 * agrees to and the operation's own rows have one source.
 */
import type { BankBranch } from '@/api/answers/branches';
import type { ReceiptRow } from '@/api/answers/transfers';
import { bankApi } from '@/api/bankApi';
import type { ReceiptKind } from '@/api/rows/transfers';
import { operate, receiptOf } from '@/domain/operation/operate';
import { leavesTrace } from '@/domain/operation/perform';
import type { AccountPin } from '@/domain/pin/useAccountPin';
import { resourcesI18n } from '@/i18n';
import type { OfLeaf } from '../reads';
import { markBlocked, type RequestChequeData } from './chequeSlice';

/**
 * The account number is left out here because it comes with the PIN in `Drawer`, so the number and
 * the PIN that are sent belong together.
 */
type Leaf = Omit<OfLeaf, 'accountNumber'>;
type Drawer = AccountPin['accountInfo'];

const ofCheque = (kind: ReceiptKind) => ({
  type: 'cheque',
  unknownText: 'common.chequeUnknown' as const,
  readReceipt: receiptOf(kind),
  refusalHasReceipt: leavesTrace,
});

/**
 * Takes a partial leaf because pages pass their route params straight in. A missing field keeps
 * its row, with an undefined value.
 */
export function leafRows({ accountNumber, series, serial }: Partial<OfLeaf>): ReceiptRow[] {
  const { t } = resourcesI18n;
  return [
    { label: t('ChequeScreen.accountNumber'), value: accountNumber },
    { label: t('ChequeScreen.serieCheque'), value: series },
    { label: t('ChequeScreen.chequeSeril'), value: serial },
  ];
}

export function bookRows({
  currentAccount,
  chequeBookType,
  selectedBranch,
}: RequestChequeData): ReceiptRow[] {
  const { t } = resourcesI18n;
  // The annotation adds `BranchNameFa`, which `BankBranch` doesn't declare. An empty `branchName`
  // falls through to it as well, because of `||`.
  const { branchCode, branchName, BranchNameFa }: BankBranch & { BranchNameFa?: string } = selectedBranch;
  return [
    { label: t('CardsListScreen.operationType'), value: t('ChequeScreen.requestChequebook') },
    { label: t('ChequeScreen.accountNumber'), value: currentAccount.number },
    { label: t('ChequeScreen.chequeBookType'), value: chequeBookType.title },
    { label: t('CardsListScreen.branchCode'), value: branchCode },
    { label: t('ChequeScreen.branchName'), value: branchName || BranchNameFa },
  ];
}

export const blockCheque = ({ series, serial }: Leaf, { accountNumber, accountPin, passwordType }: Drawer) =>
  operate(
    {
      ...ofCheque('blockCheque'),
      name: 'ChequeScreen.blockCheque',
      // The status of a blank leaf shows it as little.
      unknownText: 'common.receiptUnknown',
      // The argument order differs from the row order: series and serial come before the account
      // number.
      send: () => bankApi.blockCheque(series, serial, accountNumber, accountPin, passwordType),
      ownRows: () => leafRows({ accountNumber, series, serial }),
    },
    { onDone: (dispatch) => dispatch(markBlocked(serial)) },
  );

export const chequeConfirm = (
  { series, serial }: Leaf,
  amount: string,
  { accountNumber, accountPin, passwordType }: Drawer,
) =>
  operate({
    ...ofCheque('confirmCheque'),
    name: 'ChequeScreen.confirmChequeAmount',
    // The cheque's status doesn't show it.
    unknownText: 'common.receiptUnknown',
    send: () => bankApi.chequeAmountConfirm(series, serial, amount, accountNumber, accountPin, passwordType),
    // The amount is added only here, since the page itself shows it in its input field.
    ownRows: () => [
      ...leafRows({ accountNumber, series, serial }),
      { label: resourcesI18n.t('ChequeScreen.amount'), value: amount, type: 'Amount' },
    ],
  });

export function requestChequeBook(request: RequestChequeData) {
  const { currentAccount, accountPassword, chequeBookType, selectedBranch } = request;
  const { number, passwordType } = currentAccount;
  return operate({
    ...ofCheque('chequebook'),
    name: 'ChequeScreen.requestChequebook',
    unknownText: 'common.receiptUnknown',
    // The bank gets the type's `key`, such as '25', and the branch's code; titles and names serve
    // the rows alone.
    send: () =>
      bankApi.requestChequeBook(
        number,
        passwordType,
        accountPassword,
        chequeBookType.key,
        selectedBranch.branchCode,
      ),
    ownRows: () => bookRows(request),
  });
}
