/*
 * Holds the account that pays, the chosen destination and the saved destinations of each owner.
 * Accounts and IBANs come by separate actions but share one record per uuid, so each answer is
 * merged into what the other has left there.
 */
import { type OwnEntries, replaceEntries, type SavedEntry } from '../../domain/pickers/savedEntries';
import type { ChosenDestination } from '../../domain/pickers/selections';
import type { AccountDto } from '../../domain/records/records';
import {
  GET_ACCOUNT_DIST_LIST_SUCCESS,
  GET_SHABA_DIST_LIST_SUCCESS,
  SELECT_ACCOUNT_DIST,
  SELECT_ACCOUNT_SOURCE,
} from '../../state/actionTypes';
import type { Owned } from '../../state/selectors';
import { sliceReducer } from '../../state/sliceReducer';

/** The destinations that a customer has saved: accounts and IBANs. */
type SavedDestinations = Owned & { acc: SavedEntry[]; shaba: SavedEntry[] };

const initialState = {
  selectedAccountSource: {} as Partial<AccountDto>,
  selectedAccountDist: {} as Partial<ChosenDestination>,
  accountSourceList: [] as (Owned & { number: string })[],
  accountDistList: [{ uuid: '', acc: [], shaba: [] }] as SavedDestinations[],
};

const stores =
  (list: 'acc' | 'shaba') =>
  ({ accountDistList }: typeof initialState, { uuid, entries }: OwnEntries) => {
    // The owner's present record is the base, so that loading IBANs doesn't lose the accounts. An
    // owner without a record starts with both lists empty.
    const own = accountDistList.find((one) => one.uuid === uuid) ?? { uuid, acc: [], shaba: [] };
    // The new list comes after the spread and so wins: `shaba` with two IBANs gives one record
    // with those two and the former `acc`.
    return {
      accountDistList: replaceEntries(accountDistList, { uuid, entries: [{ ...own, [list]: entries }] }),
    };
  };

export const HesabiTransfer = sliceReducer(
  initialState,
  {
    [SELECT_ACCOUNT_SOURCE]: 'selectedAccountSource',
    [SELECT_ACCOUNT_DIST]: 'selectedAccountDist',
    [GET_ACCOUNT_DIST_LIST_SUCCESS]: stores('acc'),
    [GET_SHABA_DIST_LIST_SUCCESS]: stores('shaba'),
  },
  { lasts: 'profile', keeps: ['accountSourceList', 'accountDistList'] },
);
