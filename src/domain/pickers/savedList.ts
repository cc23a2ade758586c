import type { PickerPeople } from '@/api/answers/destinations';
import type { HttpResponse } from '@/api/http';
import type { Answer, Envelope, Id } from '@/api/rows';
import { getBankName } from '@/bank/bankDirectory';
import type { Told } from '@/bank/digits';
import { fullName } from '@/domain/people/book/persons';
import { DELETE_DES_CARD_SUCCESS } from '@/state/actionTypes';
import { answerOrThrow, messageOf } from '@/state/askBank';
import { firstOfEach } from '@/state/firstOfEach';
import { selectUUID } from '@/state/selectors';
import { reportFault } from '@/state/workers';
import type { AppThunk, RootState } from '@/store';
import { pickerActions } from './pickerSlice';
import type { SavedEntry } from './savedEntries';

export const withBankName = (name: string, number: Told) =>
  [name, getBankName(number)].filter(Boolean).join(' - ');

const entriesOf = ({ people }: PickerPeople, uuid: string): SavedEntry[] =>
  (people ?? []).flatMap(({ items, ...owner }) =>
    (items ?? []).map((item) => ({
      ...item,
      uuid,
      owner,
      name: withBankName(fullName(owner), item.number),
    })),
  );

type Source<Extra> = {
  /** Asked one after the other; their answers make one list. */
  requests: (() => Promise<HttpResponse<Answer<PickerPeople>>>)[];
  uniqueBy?: 'id' | 'number';
  /** What the bank no longer lists stays behind the rest; needs `uniqueBy`. */
  keepsUnlisted?: boolean;
  /** Laid over every entry. */
  extra?: Extra;
  askDeletion: (id: Id, personId: Id) => Promise<HttpResponse<Envelope & { Message?: string }>>;
  /** The action by which the slice takes the list, as `OwnEntries`. */
  storedBy: string;
  /** The current customer's entries. */
  select: (state: RootState) => (SavedEntry & NoInfer<Extra>)[];
};

/** A list of the destinations that a customer has saved at the bank. Its thunks fail with a text. */
export function savedList<Extra extends object = object>(source: Source<Extra>) {
  const { requests, uniqueBy, extra, askDeletion, storedBy, select } = source;

  async function find(uuid: string) {
    const found: SavedEntry[] = [];
    for (const ask of requests) found.push(...entriesOf(await answerOrThrow(ask, messageOf), uuid));
    return found;
  }

  const load = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
    const uuid = selectUUID(getState());
    const found = await find(uuid);
    if (source.keepsUnlisted) found.push(...select(getState()));
    const entries = (uniqueBy ? firstOfEach(found, uniqueBy) : found).map((one) => ({ ...one, ...extra }));
    dispatch({ type: storedBy, payload: { uuid, entries } });
  };

  const forget =
    ({ id, uuid, number }: SavedEntry): AppThunk<void> =>
    (dispatch, getState) => {
      const entries = select(getState()).filter((entry) => entry.id !== id);
      dispatch({ type: storedBy, payload: { uuid, entries } });
      // For the lists that keep what the bank no longer names: no load would take it off them.
      dispatch({ type: DELETE_DES_CARD_SUCCESS, payload: { uuid, number } });
      dispatch(pickerActions.bookChanged());
    };

  /** After a failed deletion: another phone may have been quicker, or the answer was lost. */
  const forgetIfGone =
    (entry: SavedEntry): AppThunk<Promise<void>> =>
    async (dispatch) => {
      try {
        const listed = await find(entry.uuid);
        if (!listed.some(({ id }) => id === entry.id)) dispatch(forget(entry));
      } catch (failure) {
        reportFault(failure);
      }
    };

  const remove =
    (entry: SavedEntry): AppThunk<Promise<void>> =>
    async (dispatch) => {
      try {
        await answerOrThrow(() => askDeletion(entry.id, entry.owner.id), messageOf);
      } catch (failure) {
        void dispatch(forgetIfGone(entry));
        throw failure;
      }
      dispatch(forget(entry));
    };

  return { select, load, remove };
}

export type SavedList<Extra extends object = object> = ReturnType<typeof savedList<Extra>>;
