import type { Id } from '@/api/rows';
import { type ActionOptions, actionCreator } from '@/state/actionCreator';
import { createReduxConstant } from '@/state/createReduxConstant';
import { sliceReducer } from '@/state/sliceReducer';
import { BALANCES_DROPPED, BALANCES_OUTDATED, type BalanceChange } from './balanceActions';

/** Ids come as numbers from the bank and as texts from a page's parameters. */
export const sameId = (one: Id, other: Id) => String(one) === String(other);

/** A balance after a signed amount has moved. One that isn't known stays unknown: the amount says nothing of it. */
export const moved = (balance: number | null | undefined, amount: string) =>
  balance === null || balance === undefined ? null : Number(balance) + Number(amount);

type Stored = { id: number; number: string; balance: number | null };

type Names<List, IdField> = {
  /** Stands in every type: "DASHBOARD_ACCOUNT/GET_ACCOUNTS". */
  name: 'ACCOUNT' | 'CARD';
  /** The field of the slice that holds the list. */
  list: List;
  /** How the payloads name an item's id. */
  idField: IdField;
  /** The action by which other features tell that money has moved. */
  balanceChange: string;
};

/** The accounts or the cards of the current customer, with the actions that change them. */
export function recordSlice<Item extends Stored, List extends string, IdField extends string>(
  { name, list, idField, balanceChange }: Names<List, IdField>,
  none: Item[],
) {
  const type = createReduxConstant(`DASHBOARD_${name}`);
  const types = {
    GET_LIST: type(`GET_${name}S`),
    SAGAS_GET_LIST: type(`SAGA_GET_${name}S`),
    UPDATE_NAME: type(`UPDATE_${name}_NAME`),
    SAGAS_UPDATE_NAME: type(`SAGAS_UPDATE_${name}_NAME`),
    UPDATE_BALANCE: type(`UPDATE_${name}_BALANCE`),
    LOADING: type('LOADING'),
    LIST_ERROR: type('LIST_ERROR'),
  };

  type About<Fields> = Fields & { [Field in IdField]: Id };
  const about = <Fields extends object>(id: Id, fields: Fields) =>
    ({ ...fields, [idField]: id }) as About<Fields>;

  const actions = {
    /** Stores the list. With `{ sagas: true }` it is loaded instead, whatever is given. */
    setList: actionCreator<Item[]>(types.GET_LIST, types.SAGAS_GET_LIST),
    /** With `{ sagas: true }` the bank is told first. */
    updateName: (id: Id, newName: string, options?: ActionOptions) => ({
      type: options?.sagas ? types.SAGAS_UPDATE_NAME : types.UPDATE_NAME,
      payload: about(id, { newName }),
    }),
    /** An answer without a balance is as good as none. */
    updateBalance: (id: Id, newBalance: number | null = null) => ({
      type: types.UPDATE_BALANCE,
      payload: about(id, { newBalance }),
    }),
    setLoading: actionCreator<boolean>(types.LOADING),
    setListError: actionCreator<string>(types.LIST_ERROR),
  };

  type State = { [Field in List]: Item[] } & {
    /** A load of the list, a sync or a renaming is running. */
    loading: boolean;
    /** Why the list could not be loaded; empty once one is there. */
    listError: string;
  };
  const withList = (items: Item[]) => ({ [list]: items }) as Partial<State>;

  /** Lays over each item what `changeOf` gives for it. */
  const changed = (state: State, changeOf: (item: Item) => Partial<Stored & { name: string }> | false) => {
    const items: Item[] = state[list];
    return withList(
      items.map((item) => {
        const change = changeOf(item);
        return change ? { ...item, ...change } : item;
      }),
    );
  };

  const withoutBalances = (state: State, numbers: string[]) =>
    changed(state, (item) => numbers.includes(item.number) && { balance: null });

  const reducer = sliceReducer<State>(
    { ...withList(none), loading: false, listError: '' } as State,
    {
      [types.GET_LIST]: (_, items: Item[]) => ({ ...withList(items), listError: '' }),
      [types.UPDATE_NAME]: (state, { newName, [idField]: id }: About<{ newName: string }>) =>
        changed(state, (item) => sameId(item.id, id) && { name: newName }),
      [types.UPDATE_BALANCE]: (state, { newBalance, [idField]: id }: About<{ newBalance: number | null }>) =>
        changed(state, (item) => sameId(item.id, id) && { balance: newBalance }),
      [balanceChange]: (state, { accountNumber, balance }: BalanceChange) =>
        changed(state, (item) => item.number === accountNumber && { balance: moved(item.balance, balance) }),
      [BALANCES_OUTDATED]: withoutBalances,
      [BALANCES_DROPPED]: withoutBalances,
      [types.LOADING]: 'loading',
      [types.LIST_ERROR]: 'listError',
    },
    { lasts: 'profile' },
  );

  return { types, actions, reducer };
}
