import type { Reason } from '@/domain/operation/transferMoney/transferMoneySlice';
import { type OwnEntries, replaceEntries, type SavedEntry, withoutGone } from '@/domain/pickers/savedEntries';
import {
  CLEAR_PAY_LOAN_FORM,
  GET_LOAN_DEST_SUCCESSFUL,
  PAY_LOAN_SELECT_PAY_INFO,
  SELECT_DIST_LOAN,
  SELECT_SOURCE_LOAN,
} from '@/state/actionTypes';
import { sliceReducer } from '@/state/sliceReducer';

/** An own account or card. */
export type LoanSource = {
  number: string;
  isCard?: boolean;
  passwordType: number;
  tokenTypeId?: number;
  tokenSerial?: string;
  /** Of a card. */
  defaultAccountNumber?: string;
};

/** One from the loan lists knows both of its numbers; a saved one knows its person. */
export type LoanDestination = {
  number: string;
  name: string;
  isCard?: boolean;
  accountNumber?: string;
  cardNumber?: string;
  owner?: { id?: SavedEntry['owner']['id'] };
};

type LoanDestinationEntry = SavedEntry & { type: number; isCard: boolean };

/** What the form showed at the press; a field that it didn't show is empty. */
export type PayInfo = {
  accountPin: string;
  cardPassword: string;
  amount: string;
  oTPPassword: string;
  reason?: Reason;
};

export const LOAN_ACCOUNTS_STORED = `${GET_LOAN_DEST_SUCCESSFUL}/ACCOUNTS`;
export const LOAN_CARDS_STORED = `${GET_LOAN_DEST_SUCCESSFUL}/CARDS`;

const emptyForm = {
  selectedSource: null as LoanSource | null,
  selectedDest: null as LoanDestination | null,
  payInfo: null as PayInfo | null,
};

const initialState = {
  ...emptyForm,
  TashilatiAccounts: [] as LoanDestinationEntry[],
  TashilatiCards: [] as LoanDestinationEntry[],
};

export const payLoan = sliceReducer(
  initialState,
  {
    [SELECT_SOURCE_LOAN]: (_, { item }: { item: LoanSource }) => ({ selectedSource: item }),
    [SELECT_DIST_LOAN]: (_, { item }: { item: LoanDestination }) => ({ selectedDest: item }),
    [PAY_LOAN_SELECT_PAY_INFO]: (_, { payInfo }: { payInfo: PayInfo }) => ({ payInfo }),
    [CLEAR_PAY_LOAN_FORM]: () => emptyForm,
    [LOAN_ACCOUNTS_STORED]: (state, own: OwnEntries<LoanDestinationEntry>) => ({
      TashilatiAccounts: replaceEntries(state.TashilatiAccounts, own),
    }),
    [LOAN_CARDS_STORED]: (state, own: OwnEntries<LoanDestinationEntry>) => ({
      TashilatiCards: replaceEntries(state.TashilatiCards, own),
    }),
    // A load keeps the loans that the bank no longer lists, so one that is deleted elsewhere has to be taken off.
    ...withoutGone<typeof initialState>(
      ({ TashilatiAccounts, TashilatiCards }, isGone) => ({
        TashilatiAccounts: TashilatiAccounts.filter((entry) => !isGone(entry)),
        TashilatiCards: TashilatiCards.filter((entry) => !isGone(entry)),
      }),
      // A loan card may stand among the plain cards.
      ['loanAccountList', 'loanCardList', 'cardList'],
    ),
  },
  { lasts: 'profile', keeps: ['TashilatiAccounts', 'TashilatiCards'] },
);
