import { bankApi } from '@/api/bankApi';
import type { Contact } from '@/api/requestFields';
import { isLoanCard } from '@/bank/bankDirectory';
import { hasReceipt, type Outcome, perform, unsent, type Verdict } from '@/domain/operation/perform';
import type { Kind } from '@/domain/people/book/kinds';
import type { Person } from '@/domain/people/book/persons';
import { pickerActions } from '@/domain/pickers/pickerSlice';
import {
  ADD_OR_EDIT_DES_PEOPLE_SUCCESS,
  DELETE_DESTINATION_SUCCESSFUL,
  GET_PEOPLE_INFO_LIST_FAILURE,
  GET_PEOPLE_INFO_LIST_LOADING,
  GET_PEOPLE_INFO_LIST_SUCCESS,
  SELECT_PEOPLE,
} from '@/state/actionTypes';
import { askBank, attempt, messageOf } from '@/state/askBank';
import { selectUid } from '@/state/selectors';
import type { AppThunk } from '@/store';
import { bookKinds, withEntry, withoutEntry } from './bookKinds';
import { type PeopleDestination, selectSelectedPeople } from './peopleInformationSlice';

type Change = AppThunk<Promise<Outcome>>;

export const selectPeople = ({ id }: PeopleDestination) => ({ type: SELECT_PEOPLE, payload: id });

export const getPeopleDesList = () =>
  attempt(
    [GET_PEOPLE_INFO_LIST_LOADING, GET_PEOPLE_INFO_LIST_SUCCESS, GET_PEOPLE_INFO_LIST_FAILURE],
    bankApi.getContactDestinationsList,
    ({ destinations }, state) =>
      (destinations ?? []).map((person) => ({ ...person, uuid: selectUid(state) })),
  );

/** Reads the book anew, and tells whether the selected person is still there: another phone may have deleted them. */
export const findSelectedAnew = (): AppThunk<Promise<boolean>> => async (dispatch, getState) => {
  await dispatch(getPeopleDesList());
  return Boolean(selectSelectedPeople(getState()));
};

/** Sends a change once. When no answer comes, only the bank's book can tell what has become of it. */
const change =
  <Said extends Verdict>(
    send: () => Promise<{ data: Said }>,
    onDone: (answer: Said) => AppThunk<unknown>,
  ): Change =>
  async (dispatch, getState) => {
    const outcome = await perform({
      type: 'peopleBook',
      name: 'PeopleInfo.peopleInfoBook',
      unknownText: 'PeopleInfo.changeUnknown',
      send,
      refusalHasReceipt: () => false,
    });
    // A book that is still on its way may be older than the change.
    const isAwaited = getState().peopleInformation.isLoading;
    if (hasReceipt(outcome)) dispatch(onDone(outcome.answer));
    if (outcome.end === 'unknown' || isAwaited) dispatch(getPeopleDesList());
    if (outcome.end !== 'refused') dispatch(pickerActions.bookChanged());
    return outcome;
  };

const revise =
  (id: number, anew: (person: PeopleDestination) => PeopleDestination): AppThunk<void> =>
  (dispatch, getState) => {
    const person = getState().peopleInformation.peopleList.find((one) => one.id === id);
    if (person) dispatch({ type: ADD_OR_EDIT_DES_PEOPLE_SUCCESS, payload: anew(person) });
  };

export const addContactDestination = (contact: Contact) =>
  change(() => bankApi.addContactDestination(contact), getPeopleDesList);

/**
 * The bank takes the whole record, and drops every destination that it lacks. The phone's copy may be older than
 * what was saved during a transfer or on another device, so the record is read anew first, and only the fields that
 * differ from what the form was opened with are changed.
 */
export const editOrAddDesPeople =
  (held: PeopleDestination, fields: Required<Person>): Change =>
  async (dispatch) => {
    const { said: book, failure } = await askBank(bankApi.getContactDestinationsList, messageOf);
    if (!book) return unsent(failure);
    const typed = Object.entries(fields).filter(
      ([name, text]) => text !== (held[name as keyof Person] ?? ''),
    );
    const latest = book.destinations?.find(({ id }) => id === held.id);
    const edited = { ...held, ...latest, ...Object.fromEntries(typed) };
    return dispatch(change(() => bankApi.addOrEditDesPeople(edited), getPeopleDesList));
  };

export const deleteDesPeopleItem = (id: number) =>
  change(
    () => bankApi.deleteDesPeopleItem(id),
    () => (dispatch) => dispatch({ type: DELETE_DESTINATION_SUCCESSFUL, payload: id }),
  );

export const deleteDestination = (kind: Kind, id: number, peopleId: number) =>
  change(
    () => bankApi[`deleteDes${bookKinds[kind].word}`](id, peopleId),
    () => revise(peopleId, (person) => withoutEntry(person, kind, id)),
  );

type Typed = {
  peopleId: number;
  /** Of the destination that is changed; a new one has none. */
  id?: number;
  number: string;
  name: string;
  /** Counts for an account. A card's number tells by itself. */
  isLoan: boolean;
};

export function addOrEditDestination(kind: Kind, { peopleId, id, number, name, isLoan }: Typed) {
  const { word, loans } = bookKinds[kind];
  const IsLoan = kind === 'card' ? isLoanCard(number) : isLoan;
  const body = {
    ...(loans && { IsLoan }),
    id: id ?? peopleId,
    Name: name,
    Number: kind === 'iban' ? `IR${number}` : number,
    flag: id === undefined ? 1 : 2,
  };
  return change(
    () => bankApi[`editDestination${word}`](body),
    ({ result }) =>
      revise(peopleId, (person) =>
        withEntry(withoutEntry(person, kind, id ?? result), kind, { id: result, number, name }, IsLoan),
      ),
  );
}
