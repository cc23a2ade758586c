import type { DestinationPerson } from '@/api/answers/destinations';
import type { Reason } from '@/domain/operation/transferMoney/transferMoneySlice';
import { type OwnEntries, replaceEntries, type SavedEntry } from '@/domain/pickers/savedEntries';
import {
  ADD_OR_EDIT_DES_PEOPLE_SUCCESS,
  CLEAR_PAY_LOAN_FORM,
  DELETE_DES_CARD_SUCCESS,
  DELETE_DESTINATION_SUCCESSFUL,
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

/** A load keeps the loans that the bank no longer lists, so one that is deleted elsewhere has to be taken off. */
const without = (state: typeof initialState, isGone: (entry: SavedEntry) => boolean) => ({
  TashilatiAccounts: state.TashilatiAccounts.filter((entry) => !isGone(entry)),
  TashilatiCards: state.TashilatiCards.filter((entry) => !isGone(entry)),
});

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
    [DELETE_DES_CARD_SUCCESS]: (state, gone: Pick<SavedEntry, 'uuid' | 'number'>) =>
      without(state, ({ uuid, number }) => uuid === gone.uuid && number === gone.number),
    [DELETE_DESTINATION_SUCCESSFUL]: (state, personId: number) =>
      without(state, ({ owner }) => owner.id === personId),
    [ADD_OR_EDIT_DES_PEOPLE_SUCCESS]: (state, person: DestinationPerson) => {
      // A loan card may stand among the plain cards.
      const left = [person.loanAccountList, person.loanCardList, person.cardList].flatMap(
        (list) => list ?? [],
      );
      return without(
        state,
        ({ owner, number }) => owner.id === person.id && !left.some((entry) => entry.number === number),
      );
    },
  },
  { lasts: 'profile', keeps: ['TashilatiAccounts', 'TashilatiCards'] },
);
