/*
 * Keeps the two chosen ends of a transfer, the bank's answers about a new destination, and the
 * destination book of each profile. Handlers return just the part of the state that they change.
 * Setting or clearing a choice goes through replacing, so the tab outlasts what was chosen under
 * it. The initial values are built in three layers, and each reset restores one: a begun transfer
 * the choices, a profile switch all but the books, clearStore everything. The selectors then read
 * the book of the current profile.
 */
import type { Destination, DestinationPerson } from '@/api/answers/destinations';
import type { Envelope, Id } from '@/api/rows';
import type { Owner } from '@/domain/operation/transferMoney/transferMoneySlice';
import type { AccountDto, CardModel } from '@/domain/records/records';
import { actionCreator } from '@/state/actionCreator';
import { TRANSFER_BEGUN } from '@/state/actionTypes';
import { createReduxConstant } from '@/state/createReduxConstant';
import { PROFILE_SWITCHED } from '@/state/lifetime';
import { selectCId } from '@/state/selectors';
import { sliceReducer } from '@/state/sliceReducer';
import type { RootState } from '@/store';
import { withoutGone } from './savedEntries';

const name = createReduxConstant('DASHBOARD_PICKER');

/**
 * The keys begin with SAGAS_ where the strings have SAGA_. The reducer below has no handler for
 * those, so by themselves they change nothing in this slice.
 */
export const pickerActionTypes = {
  LOCAL_RESET: name('LOCAL_RESET'),
  SET_SELECTED_TRANSFER_SOURCE: name('SET_SELECTED_TRANSFER_SOURCE'),
  SET_SELECTED_TRANSFER_DESTINATION: name('SET_SELECTED_TRANSFER_DESTINATION'),
  CLEAR_SELECTED_TRANSFER_SOURCE: name('CLEAR_SELECTED_TRANSFER_SOURCE'),
  CLEAR_SELECTED_TRANSFER_DESTINATION: name('CLEAR_SELECTED_TRANSFER_DESTINATION'),
  SET_DESTINATION: name('SET_DESTINATION'),
  SAGAS_SET_DESTINATION: name('SAGA_SET_DESTINATION'),
  SAGAS_BOOK_CHANGED: name('SAGA_BOOK_CHANGED'),
  SAGAS_REMOVE_DESTINATION: name('SAGA_REMOVE_DESTINATION'),
  SET_LOADING: name('SET_LOADING'),
  SAGAS_GET_INQUIRY: name('SAGA_GET_INQUIRY'),
  SAGAS_SUBMIT_ADD_ITEM: name('SAGA_SUBMIT_ADD_ITEM'),
  SET_INQUIRY_DESTINATION_LIST: name('SET_INQUIRY_DESTINATION_LIST'),
  SET_INQUIRY_ITEM: name('SET_INQUIRY_ITEM'),
  SHOW_INQUIRY_LOADING: name('SHOW_INQUIRY_LOADING'),
};
const types = pickerActionTypes;

export type SourceType = 'account' | 'card';
export type DestinationType = SourceType | 'iban';

type Selection<Type, Entity> = {
  /** The number as its list gives it: a saved IBAN begins with "IR". Empty while nothing is chosen. */
  key: string;
  type: Type | null;
  title?: string | null;
  /**
   * Null in the empty choice, so whoever reads its number has to check first, as the handler for
   * deleted destinations does.
   */
  entity: Entity | null;
  loanType: 'loanAccount' | 'loanCard' | null;
  isLoan: boolean;
  /** The tab that it was chosen under. */
  tabKey?: Type;
};

/** A saved destination with its person, or a typed one, which has little but its number. */
export type DestinationEntity = Partial<Destination> & {
  /**
   * Required even of a typed destination: the check for deleted entries compares this, not the
   * key.
   */
  number: string;
  typeString?: string;
  targetCode?: string;
  parent?: Pick<DestinationPerson, 'id' | 'name' | 'family' | 'mobileNumber' | 'email'>;
};

export type TransferSource = Selection<SourceType, AccountDto | CardModel> & { identityType: 'source' };
export type TransferDestination = Selection<DestinationType, DestinationEntity> & {
  identityType: 'destination';
  isMine?: boolean;
};

/** What the bank has said of a new destination, with the number that it was asked for. */
export type InquiryItem = Owner &
  Omit<Envelope, 'isSuccessful' | 'message'> & { ibanNumber?: string; paymentId?: string };

/** Without `data` it counts as not loaded. */
type Book = { commercialCustomerId: Id | null; data?: DestinationPerson[] };
type InquiryRequest = { type: DestinationType; number: string; paymentId?: string };
type RemovalRequest = { id: Id; subItemId: Id; type: DestinationType };

export const pickerActions = {
  clearStore: () => ({ type: types.LOCAL_RESET }),

  setSelectedTransferSource: actionCreator<TransferSource>(types.SET_SELECTED_TRANSFER_SOURCE),
  setSelectedTransferDestination: actionCreator<TransferDestination>(types.SET_SELECTED_TRANSFER_DESTINATION),
  clearSelectedTransferSource: () => ({ type: types.CLEAR_SELECTED_TRANSFER_SOURCE }),
  clearSelectedTransferDestination: () => ({ type: types.CLEAR_SELECTED_TRANSFER_DESTINATION }),

  setDestinations: actionCreator<Book | { reload: boolean }>(
    types.SET_DESTINATION,
    types.SAGAS_SET_DESTINATION,
  ),
  /** The people book holds the same destinations, and has been edited. */
  bookChanged: () => ({ type: types.SAGAS_BOOK_CHANGED }),
  removeDestination: actionCreator<RemovalRequest>(types.SAGAS_REMOVE_DESTINATION),
  loading: actionCreator<boolean>(types.SET_LOADING),

  getInquiry: actionCreator<InquiryRequest>(types.SAGAS_GET_INQUIRY),
  submitAddItem: actionCreator<{ type: DestinationType; item: InquiryItem }>(types.SAGAS_SUBMIT_ADD_ITEM),
  setInquiryDestinationList: actionCreator<DestinationPerson[]>(types.SET_INQUIRY_DESTINATION_LIST),
  setInquiryItem: actionCreator<InquiryItem>(types.SET_INQUIRY_ITEM),
  showInquiryLoading: actionCreator<boolean>(types.SHOW_INQUIRY_LOADING),
};

/**
 * Has no tabKey, which is what lets replacing carry the former tab over when this takes the place
 * of a choice.
 */
const nothing = { key: '', type: null, title: null, entity: null, loanType: null, isLoan: false };

/**
 * The casts widen the types: inferred from the values alone, type and entity would be null for
 * good, and State could hold no real choice.
 */
const nothingChosen = {
  selectedTransferSource: { ...nothing, identityType: 'source' } as TransferSource,
  selectedTransferDestination: { ...nothing, identityType: 'destination' } as TransferDestination,
};

/**
 * What a profile switch resets. The books stay out of it: they are filed by customer id, so one
 * profile's can't be taken for another's.
 */
const ofProfile = {
  ...nothingChosen,
  loading: false,
  inquiryDestinationList: [] as DestinationPerson[],
  inquiryItem: {} as InquiryItem,
  showInquiryLoading: false,
};

const initialState = {
  ...ofProfile,
  /** The destination book of each profile, by its commercial customer id; "null" is the personal one. */
  pickers: {} as Record<string, DestinationPerson[] | undefined>,
};

type State = typeof initialState;

/** A choice replaces the former one whole: merged, it would inherit another's id, token or loan mark. */
const replacing = <Chosen extends { tabKey?: string }>(former: Chosen, chosen: Chosen) => ({
  ...chosen,
  tabKey: chosen.tabKey ?? former.tabKey,
});

const withoutDestination = ({ selectedTransferDestination }: State) => ({
  selectedTransferDestination: replacing(selectedTransferDestination, ofProfile.selectedTransferDestination),
});

export const picker = sliceReducer(
  initialState,
  {
    [types.SET_SELECTED_TRANSFER_SOURCE]: (state, source: TransferSource) => ({
      selectedTransferSource: replacing(state.selectedTransferSource, source),
    }),
    // With a former tab of card, a choice without tabKey ends up under card; one that brings iban
    // moves the tab to iban.
    [types.SET_SELECTED_TRANSFER_DESTINATION]: (state, destination: TransferDestination) => ({
      selectedTransferDestination: replacing(state.selectedTransferDestination, destination),
    }),
    [types.CLEAR_SELECTED_TRANSFER_SOURCE]: (state) => ({
      selectedTransferSource: replacing(state.selectedTransferSource, ofProfile.selectedTransferSource),
    }),
    [types.CLEAR_SELECTED_TRANSFER_DESTINATION]: withoutDestination,
    ...withoutGone<State>((state, isGone) => {
      const { entity } = state.selectedTransferDestination;
      // A typed destination has no parent, hence no owner's id, and a deletion leaves it chosen. A
      // saved one goes when its owner is deleted or its number is no longer among the owner's. The
      // empty object changes nothing.
      return entity && isGone({ number: entity.number, owner: entity.parent })
        ? withoutDestination(state)
        : {};
    }),
    // Replaces one profile's book and leaves the others: id 7 is filed under "7", null under
    // "null". A payload without data stores undefined, which puts that book back to not loaded.
    [types.SET_DESTINATION]: ({ pickers }, { commercialCustomerId, data }: Book) => ({
      pickers: { ...pickers, [String(commercialCustomerId)]: data },
    }),
    [types.SET_LOADING]: 'loading',
    [types.SET_INQUIRY_DESTINATION_LIST]: 'inquiryDestinationList',
    [types.SET_INQUIRY_ITEM]: 'inquiryItem',
    [types.SHOW_INQUIRY_LOADING]: 'showInquiryLoading',
    // Bypasses replacing, so the tabs go along with the choices.
    [TRANSFER_BEGUN]: () => nothingChosen,
    [types.LOCAL_RESET]: () => initialState,
    [PROFILE_SWITCHED]: () => ofProfile,
  },
  { lasts: 'login' },
);

/**
 * Stands for a book that hasn't come. It has to be one shared array: selectIsDestinationCalled
 * compares by identity, and a new array on each read would look like a change to whoever
 * subscribes. A book that was loaded empty is a different array, so it counts as called.
 */
const NOBODY: DestinationPerson[] = [];

/**
 * Turns the id into a string just as the reducer does when it files a book; if the two differed, a
 * loaded book would never be found.
 */
export const selectDestinationGroups = (state: RootState) =>
  state.picker.pickers[String(selectCId(state))] ?? NOBODY;

/** Whether the book has come at all: until then it isn't empty, but unknown. */
export const selectIsDestinationCalled = (state: RootState) => selectDestinationGroups(state) !== NOBODY;

/** The payment id of a government-funds card, while that card is the destination. */
export const selectGovTransferPaymentId = ({ picker, transferMoney }: RootState) =>
  transferMoney.governmentFundsCardNumber === picker.selectedTransferDestination.key
    ? transferMoney.governmentFundsTransferPaymentId
    : null;
