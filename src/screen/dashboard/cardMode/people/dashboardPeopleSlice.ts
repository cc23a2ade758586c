import {
  DASHBOARD_ADD_OR_EDIT_PEOPLE_DESTINATION_LIST,
  DASHBOARD_ADD_PEOPLE_TO_DESTINATION_LIST,
  DASHBOARD_DELETE_PEOPLE_FROM_DESTINATION_LIST,
  DASHBOARD_SELECT_DESTINATION_PEOPLE,
} from '@/state/actionTypes';
import { sliceReducer } from '@/state/sliceReducer';
import type { RootState } from '@/store';

/** A card or toll tag. It has no id: number and name tell it from the others. */
export type CounterPersonItem = { number: string; name: string; cardName?: string };

export type CounterPerson = {
  id: number;
  name: string;
  family: string;
  /** A person who was saved along with a card has neither of these two. */
  mobileNumber?: string;
  email?: string;
  cardList: CounterPersonItem[];
  loanCardList: CounterPersonItem[];
  etcList: CounterPersonItem[];
};

type NewPerson = Pick<CounterPerson, 'name' | 'family'> & Partial<Omit<CounterPerson, 'id'>>;
type Changes = Pick<CounterPerson, 'id'> & Partial<CounterPerson>;

const initialState = {
  peopleList: [] as CounterPerson[],
  selectedId: undefined as number | undefined,
};

/** The person that the book makes of these fields. */
export const newPersonIn = (peopleList: CounterPerson[], fields: NewPerson): CounterPerson => ({
  cardList: [],
  loanCardList: [],
  etcList: [],
  ...fields,
  id: Math.max(0, ...peopleList.map(({ id }) => id)) + 1,
});

/** The counter's own book of people. The bank knows nothing of it. */
export const dashboardPeopleInformation = sliceReducer(
  initialState,
  {
    [DASHBOARD_ADD_PEOPLE_TO_DESTINATION_LIST]: ({ peopleList }, fields: NewPerson) => ({
      peopleList: [...peopleList, newPersonIn(peopleList, fields)],
    }),
    [DASHBOARD_ADD_OR_EDIT_PEOPLE_DESTINATION_LIST]: ({ peopleList }, changes: Changes) => ({
      peopleList: peopleList.map((person) => (person.id === changes.id ? { ...person, ...changes } : person)),
    }),
    [DASHBOARD_DELETE_PEOPLE_FROM_DESTINATION_LIST]: ({ peopleList }, id: number) => ({
      peopleList: peopleList.filter((person) => person.id !== id),
    }),
    [DASHBOARD_SELECT_DESTINATION_PEOPLE]: (_, { id }: CounterPerson) => ({ selectedId: id }),
  },
  { lasts: 'owner' },
);

export const addContactDestination = (payload: NewPerson) => ({
  type: DASHBOARD_ADD_PEOPLE_TO_DESTINATION_LIST,
  payload,
});

/** Lays the fields over the person with that id. It never adds one. */
export const editOrAddDesPeople = (payload: Changes) => ({
  type: DASHBOARD_ADD_OR_EDIT_PEOPLE_DESTINATION_LIST,
  payload,
});

export const deleteDesPeopleItem = (payload: number) => ({
  type: DASHBOARD_DELETE_PEOPLE_FROM_DESTINATION_LIST,
  payload,
});

export const selectPeople = (payload: CounterPerson) => ({
  type: DASHBOARD_SELECT_DESTINATION_PEOPLE,
  payload,
});

export const selectCounterPeople = (state: RootState) => state.dashboardPeopleInformation.peopleList;

export const selectSelectedPeople = ({ dashboardPeopleInformation: book }: RootState) =>
  book.peopleList.find(({ id }) => id === book.selectedId);
