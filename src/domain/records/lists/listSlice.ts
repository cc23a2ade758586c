import type { Id } from '@/api/rows';
import { firstOfEach } from '@/state/firstOfEach';
import type { Balances, Owned } from '@/state/selectors';
import { sliceReducer } from '@/state/sliceReducer';
import { BALANCES_DROPPED, BALANCES_OUTDATED, type BalanceChange } from '../balanceActions';
import { moved, sameId } from '../recordSlice';

type Listed = Owned & { id: number; number: string; balance?: number | null };

/** How the lists of accounts and of cards name the same things. Payloads bear the fields' names too. */
export type Listing = {
  list: 'accountsList' | 'cardsList';
  filtered: 'accountListFiltered' | 'cardListFiltered';
  balances: 'accountBalances' | 'cardBalances';
  /** What the filter lets the customer choose from. */
  types: 'accountTypeList' | 'cardTypeList';
  /** Holds the name that the customer has given. */
  ownName: 'accountName' | 'cardName';
  idField: 'accountId' | 'cardId';
  /** Further fields that a new list sets. */
  onSet?: Record<string, unknown>;
  on: {
    set: string;
    filter: string;
    balanceLoading: string;
    balance: string;
    balanceFailed: string;
    balanceChange: string;
    rename: string;
  };
};

/** `running` holds a comma and the id for each balance that is being asked for. */
export const isBalanceRunning = (running: string, id: Id) => running.split(',').includes(String(id));

function ended(running: string, id: Id) {
  const entries = running.split(',');
  const place = entries.indexOf(String(id));
  return entries.map((entry, i) => (i === place ? '' : entry)).join(',');
}

/** Items of a customer whose name wasn't known show to nobody, and could be anybody's after the next login. */
const isNamed = (uuid: string) => !/#(undefined|null)?$/.test(uuid);

/** Of both slices. Each has those that its `Listing` names. */
type Fields = Record<Listing['list' | 'filtered'], Listed[]> &
  Record<Listing['balances'], Balances> &
  Record<Listing['types'], string[]> & { getBalanceLoading: string };

/** The lists of the older pages: everybody's, told apart by `uuid`, with the balances by number. */
export function listSlice<State extends { getBalanceLoading: string }>(
  initialState: State,
  { list, filtered, balances, types, ownName, idField, onSet, on }: Listing,
  handlers: Parameters<typeof sliceReducer<State>>[1],
) {
  const balanceTold = (state: Fields, { id, balance }: { id: Id; balance: number | null }) => {
    const item = state[list].find((one) => sameId(one.id, id));
    return {
      ...(item && { [balances]: { ...state[balances], [item.number]: balance } }),
      getBalanceLoading: ended(state.getBalanceLoading, id),
    };
  };

  const withoutBalances = (state: Fields, numbers: string[]) => ({
    [balances]: Object.fromEntries(
      Object.entries(state[balances]).map(([number, balance]) => [
        number,
        numbers.includes(number) ? null : balance,
      ]),
    ),
  });

  const shared: Record<string, (state: Fields, payload: never) => object> = {
    [on.set]: (state, payload: Owned & Fields) => {
      if (!isNamed(payload.uuid)) return { ...onSet };
      const others = state[list].filter(({ uuid }) => uuid !== payload.uuid);
      const items: Listed[] = [...payload[list], ...others];
      const told: Balances = Object.fromEntries(
        items.map(({ number, balance }) => [number, balance ?? null]),
      );
      return {
        ...onSet,
        [list]: firstOfEach(items, 'number'),
        [balances]: { ...state[balances], ...told },
        [types]: payload[types],
      };
    },
    [on.filter]: (_, payload: Fields) => ({ [filtered]: payload[filtered] }),
    [on.balanceLoading]: ({ getBalanceLoading }, { id }: { id: Id }) => ({
      getBalanceLoading: `${getBalanceLoading},${id}`,
    }),
    [on.balance]: balanceTold,
    [on.balanceFailed]: (state, { id }: { id: Id }) => balanceTold(state, { id, balance: null }),
    [on.balanceChange]: (state, { accountNumber, balance }: BalanceChange) => ({
      [balances]: { ...state[balances], [accountNumber]: moved(state[balances][accountNumber], balance) },
    }),
    [BALANCES_OUTDATED]: withoutBalances,
    [BALANCES_DROPPED]: withoutBalances,
    [on.rename]: (state, { newName, [idField]: id }: Record<string, Id>) => {
      const renamed = (items: Listed[]) =>
        items.map((item) => (sameId(item.id, id) ? { ...item, [ownName]: newName } : item));
      return { [list]: renamed(state[list]), [filtered]: renamed(state[filtered]) };
    },
  };
  const keeps = [list, filtered, balances] as (keyof State)[];
  return sliceReducer(initialState, { ...shared, ...handlers } as typeof handlers, {
    lasts: 'profile',
    keeps,
  });
}
