/*
 * Keeps the state of the standing order page: the chosen source and destination, three lists of
 * saved destinations, the tab in view and a counter of beginnings. Each list has its own load
 * action, and `stores` makes the reducers for all three. The state lasts for the login, longer
 * than a profile, so a switch of profile has to drop the choices explicitly.
 */
import type { AccountDto } from '@/domain/records/records';
import {
  CHANGE_TAB_INDEX,
  GET_ACCOUNTS_HAVALE_DIST_LIST_SUCCESS,
  GET_HAVALE_TASHILATI_ACCOUNTS_DIST_LIST_SUCCESS,
  GET_HAVALE_TASHILATI_CARDS_DIST_LIST_SUCCESS,
  HAVALE_TRANSFER_SUCCESS,
  SELECT_HAVALE_DIST,
  SELECT_HAVALE_SOURCE,
  TRANSFER_BEGUN,
} from '@/state/actionTypes';
import { PROFILE_SWITCHED } from '@/state/lifetime';
import { sliceReducer } from '@/state/sliceReducer';
import { type OwnEntries, replaceEntries, type SavedEntry, withoutGone } from './savedEntries';
import type { ChosenDestination } from './selections';

/** What a standing order pays into, by the bank's numbers. */
export const DESTINATION_TYPE = { account: 1, loanAccount: 2, loanCard: 3 } as const;

type Entry = SavedEntry & { type: number };
/**
 * `type` is one of the numbers in `DESTINATION_TYPE`.
 */
export type HavaleDestination = ChosenDestination & {
  type: number;
  isMine?: boolean;
  /** A saved one knows its person. */
  owner: { id?: SavedEntry['owner']['id'] };
};

const nothingChosen = {
  selectedHavaleSource: {} as Partial<AccountDto>,
  selectedHavaleDist: {} as Partial<HavaleDestination>,
};

const initialState = {
  ...nothingChosen,
  havaleDists: { Accounts: [] as Entry[], TashilatiAccounts: [] as Entry[], TashilatiCards: [] as Entry[] },
  /** Which tab the transfer page shows, counted from the left. */
  tabIndex: 2,
  /** Counts the beginnings: with each the page's forms are made anew. */
  begun: 0,
};

type State = typeof initialState;

/**
 * Takes the name of a list and gives the reducer that fills it. The other two lists are copied
 * over, as the three share one object: an answer for 'Accounts' must not wipe the loan lists.
 */
const stores =
  (list: keyof State['havaleDists']) =>
  ({ havaleDists }: State, own: OwnEntries<Entry>) => ({
    havaleDists: { ...havaleDists, [list]: replaceEntries(havaleDists[list], own) },
  });

export const HavaleTransfer = sliceReducer(
  initialState,
  {
    [CHANGE_TAB_INDEX]: 'tabIndex',
    [SELECT_HAVALE_SOURCE]: 'selectedHavaleSource',
    [SELECT_HAVALE_DIST]: 'selectedHavaleDist',
    [GET_ACCOUNTS_HAVALE_DIST_LIST_SUCCESS]: stores('Accounts'),
    [GET_HAVALE_TASHILATI_ACCOUNTS_DIST_LIST_SUCCESS]: stores('TashilatiAccounts'),
    [GET_HAVALE_TASHILATI_CARDS_DIST_LIST_SUCCESS]: stores('TashilatiCards'),
    ...withoutGone<State>(({ havaleDists, selectedHavaleDist }, isGone) => {
      // Goes over all three lists, since the removed entry may be in any of them. The chosen
      // destination is checked too, or the form would go on paying into one that is gone.
      const left = (entries: Entry[]) => entries.filter((entry) => !isGone(entry));
      return {
        havaleDists: {
          Accounts: left(havaleDists.Accounts),
          TashilatiAccounts: left(havaleDists.TashilatiAccounts),
          TashilatiCards: left(havaleDists.TashilatiCards),
        },
        selectedHavaleDist: isGone(selectedHavaleDist) ? {} : selectedHavaleDist,
      };
    }),
    // The payload is the tab to open. With `begun` at 3 the next beginning makes it 4, and the
    // changed number is what renews the forms.
    [TRANSFER_BEGUN]: ({ begun }, tabIndex: number) => ({ ...nothingChosen, tabIndex, begun: begun + 1 }),
    // Puts back everything, the saved lists and the tab included, except the counter: setting it
    // to 0 would look like another beginning.
    [HAVALE_TRANSFER_SUCCESS]: ({ begun }) => ({ ...initialState, begun }),
    // Lists, tab and counter outlive the switch.
    [PROFILE_SWITCHED]: () => nothingChosen,
  },
  { lasts: 'login' },
);
