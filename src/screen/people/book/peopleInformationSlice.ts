/*
 * Keeps the people book in the store, along with a loading flag and the id of the selected person.
 * A load replaces the whole list, while a change or deletion touches one person by id. The
 * selected person is looked up by id in the current list, so there is no second copy to keep in
 * step.
 */
import type { DestinationPerson } from '@/api/answers/destinations';
import {
  ADD_OR_EDIT_DES_PEOPLE_SUCCESS,
  DELETE_DESTINATION_SUCCESSFUL,
  GET_PEOPLE_INFO_LIST_FAILURE,
  GET_PEOPLE_INFO_LIST_LOADING,
  GET_PEOPLE_INFO_LIST_SUCCESS,
  SELECT_PEOPLE,
} from '@/state/actionTypes';
import type { Owned } from '@/state/selectors';
import { sliceReducer } from '@/state/sliceReducer';
import type { RootState } from '@/store';

export type PeopleDestination = DestinationPerson & Owned;

const initialState = {
  peopleList: [] as PeopleDestination[],
  isLoading: false,
  selectedId: undefined as number | undefined,
};

/** The phone's copy of the people book that the bank keeps for a profile. */
export const peopleInformation = sliceReducer(
  initialState,
  {
    [GET_PEOPLE_INFO_LIST_LOADING]: () => ({ isLoading: true }),
    // Keeps the first person of each id: ids 1, 2, 1 leave 1 and 2.
    [GET_PEOPLE_INFO_LIST_SUCCESS]: (_, people: PeopleDestination[]) => ({
      peopleList: people.filter(({ id }, place) => people.findIndex((first) => first.id === id) === place),
      isLoading: false,
    }),
    // The people loaded earlier stay when a reload fails.
    [GET_PEOPLE_INFO_LIST_FAILURE]: () => ({ isLoading: false }),
    [SELECT_PEOPLE]: 'selectedId',
    // Replaces in place, so the order holds; an id that isn't in the list adds nothing.
    [ADD_OR_EDIT_DES_PEOPLE_SUCCESS]: ({ peopleList }, changed: PeopleDestination) => ({
      peopleList: peopleList.map((person) => (person.id === changed.id ? changed : person)),
    }),
    [DELETE_DESTINATION_SUCCESSFUL]: ({ peopleList }, id: number) => ({
      peopleList: peopleList.filter((person) => person.id !== id),
    }),
  },
  { lasts: 'profile' },
);

/**
 * Undefined when nobody is selected or the selected person has left the list, which callers must
 * expect.
 */
export const selectSelectedPeople = ({ peopleInformation: book }: RootState) =>
  book.peopleList.find(({ id }) => id === book.selectedId);
