import type { Balance } from '@/api/answers/accounts';
import type { HttpResponse } from '@/api/http';
import type { Answer, Id } from '@/api/rows';
import { asText, convertNumberToEnglish, holds, type Told } from '@/bank/digits';
import { resourcesI18n } from '@/i18n';
import { askBank, messageOf } from '@/state/askBank';
import { type Owned, selectUUID } from '@/state/selectors';
import type { Action } from '@/state/sliceReducer';
import type { AppThunk } from '@/store';
import type { Listing } from './listSlice';

/** The choice that filters nothing. */
export const ALL = { fa: 'همه', en: 'all' };

/** What the filter lets the customer choose from. */
export const typeChoices = (items: { type?: Told }[]) => [
  ALL[resourcesI18n.language],
  ...new Set(items.flatMap(({ type }) => asText(type) || [])),
];

type Balances = {
  ask: (id: Id) => Promise<HttpResponse<Answer<Balance>>>;
  /** Keeps the balance in the newer slice as well. */
  keep: (id: Id, balance: number) => Action;
};

/** What the older pages do with their list of accounts or cards. */
export function listActions<Item extends Owned & { number: string; type?: string | null }>(
  { list, filtered, types, on }: Listing,
  { ask, keep }: Balances,
) {
  return {
    /** Replaces the current owner's list. One that was asked for as another would take the items away from it. */
    setList:
      (items: Item[] = [], owner = items[0]?.uuid): AppThunk =>
      (dispatch, getState) => {
        const uuid = selectUUID(getState());
        if (owner && owner !== uuid) return;
        dispatch({ type: on.set, payload: { uuid, [list]: items, [types]: typeChoices(items) } });
      },

    /** Finds the items whose number and type hold the given texts. */
    filterList: (items: Item[], numberTerm = '', typeTerm = '') => {
      const wantedType = Object.values(ALL).includes(typeTerm) ? '' : typeTerm;
      const wantedNumber = convertNumberToEnglish(numberTerm).replace(/-/g, '');
      const found = items.filter(
        ({ number, type }) => holds(type, wantedType) && holds(number, wantedNumber),
      );
      return { type: on.filter, payload: { [filtered]: found } };
    },

    getBalance:
      (id: Id): AppThunk<Promise<number>> =>
      async (dispatch) => {
        dispatch({ type: on.balanceLoading, payload: { id } });
        const { said, failure } = await askBank(() => ask(id), messageOf);
        if (!said) {
          dispatch({ type: on.balanceFailed, payload: { id } });
          throw failure;
        }
        const { balance } = said;
        dispatch(keep(id, balance));
        dispatch({ type: on.balance, payload: { id, balance } });
        return balance;
      },
  };
}
