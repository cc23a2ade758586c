import type { Destination, DestinationPerson } from '../../api/answers/destinations';
import type { Id } from '../../api/rows';
import { type ActionOptions, actionCreator } from '../../state/actionCreator';
import { createReduxConstant } from '../../state/createReduxConstant';
import { PROFILE_SWITCHED } from '../../state/lifetime';
import { selectCId } from '../../state/selectors';
import { sliceReducer } from '../../state/sliceReducer';
import type { RootState } from '../../store';
import type { Owner } from '../operation/transferMoney/transferMoneySlice';
import type { AccountDto, CardModel } from '../records/records';

const name = createReduxConstant('DASHBOARD_PICKER');

export const pickerActionTypes = {
  LOCAL_RESET: name('LOCAL_RESET'),
  SET_SELECTED_TRANSFER_SOURCE: name('SET_SELECTED_TRANSFER_SOURCE'),
  SAGAS_SET_SELECTED_TRANSFER_SOURCE: name('SAGAS_SET_SELECTED_TRANSFER_SOURCE'),
  SET_SELECTED_TRANSFER_DESTINATION: name('SET_SELECTED_TRANSFER_DESTINATION'),
  SAGAS_SET_SELECTED_TRANSFER_DESTINATION: name('SAGAS_SET_SELECTED_TRANSFER_DESTINATION'),
  CLEAR_SELECTED_TRANSFER_SOURCE: name('CLEAR_SELECTED_TRANSFER_SOURCE'),
  SAGAS_CLEAR_SELECTED_TRANSFER_SOURCE: name('SAGAS_CLEAR_SELECTED_TRANSFER_SOURCE'),
  CLEAR_SELECTED_TRANSFER_DESTINATION: name('CLEAR_SELECTED_TRANSFER_DESTINATION'),
  SAGAS_CLEAR_SELECTED_TRANSFER_DESTINATION: name('SAGAS_CLEAR_SELECTED_TRANSFER_DESTINATION'),
  SET_SHOW_SOURCE_TABS: name('SET_SHOW_SOURCE_TABS'),
  SET_SHOW_DESTINATION_TABS: name('SET_SHOW_DESTINATION_TABS'),
  SET_ACCOUNTS: name('SET_ACCOUNTS'),
  SET_CARDS: name('SET_CARDS'),
  SAGAS_EXTRACT_TRANSFER_SOURCE: name('SAGAS_EXTRACT_TRANSFER_SOURCE'),
  SAGAS_EXTRACT_TRANSFER_SOURCE_ACCOUNTS: name('SAGAS_EXTRACT_TRANSFER_SOURCE_ACCOUNTS'),
  SAGAS_EXTRACT_TRANSFER_SOURCE_CARDS: name('SAGAS_EXTRACT_TRANSFER_SOURCE_CARDS'),
  SET_DESTINATION: name('SET_DESTINATION'),
  SAGAS_SET_DESTINATION: name('SAGA_SET_DESTINATION'),
  SAGAS_REMOVE_DESTINATION: name('SAGA_REMOVE_DESTINATION'),
  SET_LOADING: name('SET_LOADING'),
  SET_IS_DESTINATION_CALLED: name('SET_IS_DESTINATION_CALLED'),
  SAGAS_GET_INQUIRY: name('SAGA_GET_INQUIRY'),
  SAGAS_SUBMIT_ADD_ITEM: name('SAGA_SUBMIT_ADD_ITEM'),
  SET_INQUIRY_DESTINATION_LIST: name('SET_INQUIRY_DESTINATION_LIST'),
  SET_INQUIRY_ITEM: name('SET_INQUIRY_ITEM'),
  SET_IS_INQUIRY_FINISHED: name('SET_IS_INQUIRY_FINISHED'),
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
  entity: Entity | null;
  loanType: 'loanAccount' | 'loanCard' | null;
  isLoan: boolean;
  /** The tab that it was chosen under. */
  tabKey?: Type;
};

/** A saved destination with its person, or a typed one, which has little but its number. */
export type DestinationEntity = Partial<Destination> & {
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
export type InquiryItem = Owner & { ibanNumber?: string };

type Book = { commercialCustomerId: Id | null; data: DestinationPerson[] };
export type InquiryRequest = { type: DestinationType; number: string; paymentId?: string };
export type RemovalRequest = { id: Id; subItemId: Id; type: DestinationType | 'loanAccount' | 'loanCard' };

const clear = (type: string, sagasType: string) => (options?: ActionOptions) => ({
  type: options?.sagas ? sagasType : type,
});

/** With `true` whatever may be a source at all, with `false` what can pay a destination of its own kind. */
const extract =
  (type: string) =>
  (payload = true) => ({ type, payload });

export const pickerActions = {
  clearStore: () => ({ type: types.LOCAL_RESET }),

  // With `{ sagas: true }` these four also fit the picker of the other side to the choice.
  setSelectedTransferSource: actionCreator<TransferSource>(
    types.SET_SELECTED_TRANSFER_SOURCE,
    types.SAGAS_SET_SELECTED_TRANSFER_SOURCE,
  ),
  setSelectedTransferDestination: actionCreator<TransferDestination>(
    types.SET_SELECTED_TRANSFER_DESTINATION,
    types.SAGAS_SET_SELECTED_TRANSFER_DESTINATION,
  ),
  clearSelectedTransferSource: clear(
    types.CLEAR_SELECTED_TRANSFER_SOURCE,
    types.SAGAS_CLEAR_SELECTED_TRANSFER_SOURCE,
  ),
  clearSelectedTransferDestination: clear(
    types.CLEAR_SELECTED_TRANSFER_DESTINATION,
    types.SAGAS_CLEAR_SELECTED_TRANSFER_DESTINATION,
  ),
  setShowSourceTabs: actionCreator<Record<SourceType, boolean>>(types.SET_SHOW_SOURCE_TABS),
  setShowDestinationTabs: actionCreator<Record<DestinationType, boolean>>(types.SET_SHOW_DESTINATION_TABS),

  setAccounts: actionCreator<AccountDto[]>(types.SET_ACCOUNTS),
  setCards: actionCreator<CardModel[]>(types.SET_CARDS),
  extractTransferSource: extract(types.SAGAS_EXTRACT_TRANSFER_SOURCE),
  extractTransferSourceAccounts: extract(types.SAGAS_EXTRACT_TRANSFER_SOURCE_ACCOUNTS),
  extractTransferSourceCards: extract(types.SAGAS_EXTRACT_TRANSFER_SOURCE_CARDS),

  setDestinations: actionCreator<Book | { reload: boolean }>(
    types.SET_DESTINATION,
    types.SAGAS_SET_DESTINATION,
  ),
  removeDestination: actionCreator<RemovalRequest>(types.SAGAS_REMOVE_DESTINATION),
  loading: actionCreator<boolean>(types.SET_LOADING),
  setDestinationIsCalled: actionCreator<boolean>(types.SET_IS_DESTINATION_CALLED),

  getInquiry: actionCreator<InquiryRequest>(types.SAGAS_GET_INQUIRY),
  submitAddItem: actionCreator<{ type: DestinationType; item: InquiryItem }>(types.SAGAS_SUBMIT_ADD_ITEM),
  setInquiryDestinationList: actionCreator<DestinationPerson[]>(types.SET_INQUIRY_DESTINATION_LIST),
  setInquiryItem: actionCreator<InquiryItem>(types.SET_INQUIRY_ITEM),
  setIsInquiryFinished: actionCreator<boolean>(types.SET_IS_INQUIRY_FINISHED),
  showInquiryLoading: actionCreator<boolean>(types.SHOW_INQUIRY_LOADING),
};

const nothing = { key: '', type: null, title: null, entity: null, loanType: null, isLoan: false };

const ofProfile = {
  sourceTabShow: { account: true, card: true },
  destinationTabShow: { account: true, card: true, iban: true },
  selectedTransferSource: { ...nothing, identityType: 'source' } as TransferSource,
  selectedTransferDestination: { ...nothing, identityType: 'destination' } as TransferDestination,
  loading: false,
  accounts: [] as AccountDto[],
  cards: [] as CardModel[],
  inquiryDestinationList: [] as DestinationPerson[],
  inquiryItem: {} as InquiryItem,
  isInquiryFinished: false,
  showInquiryLoading: false,
  isDestinationCalled: false,
};

const initialState = {
  ...ofProfile,
  /** The destination book of each profile, by its commercial customer id; "null" is the personal one. */
  pickers: {} as Record<string, DestinationPerson[] | undefined>,
};

/** A choice replaces the former one whole: merged, it would inherit another's id, token or loan mark. */
const replacing = <Chosen extends { tabKey?: string }>(former: Chosen, chosen: Chosen) => ({
  ...chosen,
  tabKey: chosen.tabKey ?? former.tabKey,
});

export const picker = sliceReducer(
  initialState,
  {
    [types.SET_SELECTED_TRANSFER_SOURCE]: (state, source: TransferSource) => ({
      selectedTransferSource: replacing(state.selectedTransferSource, source),
    }),
    [types.SET_SELECTED_TRANSFER_DESTINATION]: (state, destination: TransferDestination) => ({
      selectedTransferDestination: replacing(state.selectedTransferDestination, destination),
    }),
    [types.CLEAR_SELECTED_TRANSFER_SOURCE]: (state) => ({
      selectedTransferSource: replacing(state.selectedTransferSource, ofProfile.selectedTransferSource),
    }),
    [types.CLEAR_SELECTED_TRANSFER_DESTINATION]: (state) => ({
      selectedTransferDestination: replacing(
        state.selectedTransferDestination,
        ofProfile.selectedTransferDestination,
      ),
    }),
    [types.SET_SHOW_SOURCE_TABS]: 'sourceTabShow',
    [types.SET_SHOW_DESTINATION_TABS]: 'destinationTabShow',
    [types.SET_ACCOUNTS]: 'accounts',
    [types.SET_CARDS]: 'cards',
    [types.SET_DESTINATION]: ({ pickers }, { commercialCustomerId, data }: Book) => ({
      pickers: { ...pickers, [String(commercialCustomerId)]: data },
    }),
    [types.SET_LOADING]: 'loading',
    [types.SET_IS_DESTINATION_CALLED]: 'isDestinationCalled',
    [types.SET_INQUIRY_DESTINATION_LIST]: 'inquiryDestinationList',
    [types.SET_INQUIRY_ITEM]: 'inquiryItem',
    [types.SET_IS_INQUIRY_FINISHED]: 'isInquiryFinished',
    [types.SHOW_INQUIRY_LOADING]: 'showInquiryLoading',
    [types.LOCAL_RESET]: () => initialState,
    [PROFILE_SWITCHED]: () => ofProfile,
  },
  { lasts: 'login' },
);

const NOBODY: DestinationPerson[] = [];

export const selectDestinationGroups = (state: RootState) =>
  state.picker.pickers[String(selectCId(state))] ?? NOBODY;

/** The payment id of a government-funds card, while that card is the destination. */
export const selectGovTransferPaymentId = ({ picker, transferMoney }: RootState) =>
  transferMoney.governmentFundsCardNumber === picker.selectedTransferDestination.key
    ? transferMoney.governmentFundsTransferPaymentId
    : null;
