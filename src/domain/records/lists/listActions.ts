import type { Balance } from '@/api/answers/accounts';
import type { HttpResponse } from '@/api/http';
import type { Answer, Id } from '@/api/rows';
import { asText, convertNumberToEnglish, type Told } from '@/bank/digits';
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

type Slice = { setLoading: (isLoading: boolean) => Action };

/** The tabs take their records away while a list loads: a balance that was revealed there is hidden afterwards. */
export const loadList =
  <Result>({ setLoading }: Slice, load: AppThunk<Promise<Result>>): AppThunk<Promise<Result>> =>
  async (dispatch) => {
    dispatch(setLoading(true));
    return dispatch(load).finally(() => dispatch(setLoading(false)));
  };

type Bank = {
  askBalance: (id: Id) => Promise<HttpResponse<Answer<Balance>>>;
  /** Keeps the balance in the newer slice as well. */
  keepBalance: (id: Id, balance: number) => Action;
};

/** What the older pages do with their list of accounts or cards. */
export function listActions<Item extends Owned & { number: string; type?: string | null }>(
  { list, filtered, types, on }: Listing,
  { askBalance, keepBalance }: Bank,
) {
  return {
    /** Replaces the list of the customer it was loaded for. */
    setList:
      (items: Item[] = [], owner = items[0]?.uuid): AppThunk =>
      (dispatch, getState) => {
        const uuid = owner ?? selectUUID(getState());
        dispatch({ type: on.set, payload: { uuid, [list]: items, [types]: typeChoices(items) } });
      },

    /** Finds the items whose number and type hold the given texts. */
    filterList: (items: Item[], numberTerm = '', typeTerm = '') => {
      const wantedType = Object.values(ALL).includes(typeTerm) ? '' : typeTerm;
      const wantedNumber = convertNumberToEnglish(numberTerm).replace(/-/g, '');
      const found = items.filter(
        ({ number, type }) =>
          (!wantedType || type?.includes(wantedType)) && asText(number).includes(wantedNumber),
      );
      return { type: on.filter, payload: { [filtered]: found } };
    },

    getBalance:
      (id: Id): AppThunk<Promise<number>> =>
      async (dispatch) => {
        dispatch({ type: on.balanceLoading, payload: { id } });
        const { said, failure } = await askBank(() => askBalance(id), messageOf);
        if (!said) {
          dispatch({ type: on.balanceFailed, payload: { id } });
          throw failure;
        }
        const { balance } = said;
        dispatch(keepBalance(id, balance));
        dispatch({ type: on.balance, payload: { id, balance } });
        return balance;
      },
  };
}
