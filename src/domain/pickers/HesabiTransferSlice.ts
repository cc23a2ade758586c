/*
 * Keeps the choices for an account transfer, the destinations each customer has saved, and the
 * payment reasons. Saved accounts and IBANs arrive by separate actions but share one record per
 * customer, so `stores` has to merge each answer into the record at hand. Beginning a transfer
 * clears the choices; completing one resets the saved destinations.
 */
import type { ReasonCodes } from '@/api/answers/transfers';
import { paymentReasons } from '@/bank/paymentReasons';
import type { AccountDto } from '@/domain/records/records';
import {
  EMPTY_SELECTED_ACCOUNTS,
  GET_ACCOUNT_DIST_LIST_SUCCESS,
  GET_REASON_CODES_SUCCESSFUL,
  GET_SHABA_DIST_LIST_SUCCESS,
  INTERNAL_TRANSFER_SUCCESS,
  SELECT_ACCOUNT_DIST,
  SELECT_ACCOUNT_SOURCE,
  TRANSFER_BEGUN,
} from '@/state/actionTypes';
import type { Owned } from '@/state/selectors';
import { sliceReducer } from '@/state/sliceReducer';
import { type OwnEntries, replaceEntries, type SavedEntry, withoutGone } from './savedEntries';
import type { ChosenDestination } from './selections';

const nothingChosen = {
  selectedAccountSource: {} as Partial<AccountDto>,
  selectedAccountDist: {} as Partial<ChosenDestination>,
};

/** The destinations that a customer has saved: accounts and IBANs. */
type SavedDestinations = Owned & { acc: SavedEntry[]; shaba: SavedEntry[] };

const initialState = {
  ...nothingChosen,
  accountSourceList: [] as (Owned & { number: string })[],
  accountDistList: [{ uuid: '', acc: [], shaba: [] }] as SavedDestinations[],
  /** The bank's own list takes their place once it has come. */
  reasons: paymentReasons as { value: string; name: string }[],
};

/**
 * `list` names the half of the record that the answer fills.
 */
const stores =
  (list: 'acc' | 'shaba') =>
  ({ accountDistList }: typeof initialState, { uuid, entries }: OwnEntries) => {
    // Starting from the customer's present record saves the other half: with `acc` [a] and `shaba`
    // empty, an IBAN answer [b] gives `acc` [a] and `shaba` [b]. A customer without a record gets
    // an empty one first.
    const own = accountDistList.find((one) => one.uuid === uuid) ?? { uuid, acc: [], shaba: [] };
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
    ...withoutGone<typeof initialState>(({ accountDistList }, isGone) => ({
      accountDistList: accountDistList.map(({ uuid, acc, shaba }) => ({
        uuid,
        acc: acc.filter((entry) => !isGone(entry)),
        shaba: shaba.filter((entry) => !isGone(entry)),
      })),
    })),
    // Copies each `code` into `value`, the field that the built-in reasons use as well. Only a
    // missing list keeps the present reasons; an empty one replaces them.
    [GET_REASON_CODES_SUCCESSFUL]: ({ reasons }, list: ReasonCodes['list'] | null) => ({
      reasons: list?.map((reason) => ({ ...reason, value: reason.code })) ?? reasons,
    }),
    [EMPTY_SELECTED_ACCOUNTS]: () => nothingChosen,
    [TRANSFER_BEGUN]: () => nothingChosen,
    // Resets only the saved destinations; the choices are cleared by the two actions above.
    [INTERNAL_TRANSFER_SUCCESS]: () => ({ accountDistList: initialState.accountDistList }),
  },
  { lasts: 'profile', keeps: ['accountSourceList', 'accountDistList', 'reasons'] },
);
