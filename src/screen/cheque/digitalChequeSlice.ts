/*
 * Holds the state of the cheque pages: what the customer chose and entered, next to the answers of
 * bank reads. The pages dispatch `dashboardChequeActions`, and the reducer's table ties each type
 * to the fields it changes. `noRegistration` and `noIssue` serve both as first values and as reset
 * values, so a field added to one of them is also cleared with it.
 */
import type { BankBranch } from '@/api/answers/branches';
import type {
  BlockReason,
  ChakadCartableItem,
  ChakadCheque,
  ChakadPerson,
  ChequeBookRequestItem,
  ChequeHolders,
  OwnerChequeStatus,
  TransfersChain,
} from '@/api/answers/chakad';
import type { Cheque, ChequeBooks, ChequeHistory, ChequePerson } from '@/api/answers/cheques';
import type { AccountDto } from '@/domain/records/records';
import { actionCreator } from '@/state/actionCreator';
import { createReduxConstant } from '@/state/createReduxConstant';
import { readHandlers, unasked } from '@/state/defineRead';
import { sliceReducer } from '@/state/sliceReducer';
import { furtherActions, furtherFields, furtherHandlers } from './furtherActions';

export type Branch = Partial<BankBranch> & { id?: number | string };

/** What has been entered of a cheque. Its password is never stored. */
export type ChequeInfo = Partial<
  Record<'sayyadId' | 'seriesNo' | 'serialNo' | 'amount' | 'dueDate' | 'toIban' | 'description', string>
>;

/** `id` tells the entries of a list apart, and isn't sent. */
export type ListedPerson = ChakadPerson & { id: string };

/**
 * Each key becomes a field of the state and is also passed to `readHandlers`, so a read added here
 * gets its first value and its handling together.
 */
const reads = {
  selectedChequeInfo: unasked<ChequeBooks>(),
  chequeSeriesList: unasked<Cheque[]>(),
  chequeHistory: unasked<ChequeHistory['history']>(),
  followUpCheckBookRequest: unasked<ChequeBookRequestItem[]>(),
  chakadCartable: unasked<ChakadCartableItem[]>(),
  blockReasons: unasked<BlockReason[]>(),
  inquiryByHolderResult: unasked<ChakadCheque>(),
  issuerInquiry: unasked<ChakadCheque>(),
  chakadTransferInquiry: unasked<ChakadCheque>(),
  guarantorInquiry: unasked<ChakadCheque>(),
  guaranteeInquiry: unasked<ChakadCheque>(),
  chakadOwnerChequeStatus: unasked<OwnerChequeStatus>(),
  chakadDaynamicInfo: unasked<ChequeHolders>(),
  chakadTransferChain: unasked<TransfersChain>(),
};

export type DigitalReads = typeof reads;

/** A paper cheque on its way into the Sayad registry. */
const noRegistration = { chequeInfo: {} as ChequeInfo, sayadReceivers: [] as ChequePerson[] };

/** A digital cheque that is being written on the chosen leaf. */
const noIssue = {
  chakadIssueStep: 0,
  chakadChequeInfo: {} as ChequeInfo & { reasonCode?: string },
  chakadIssueRecipients: [] as ListedPerson[],
};

/**
 * The resets hand out this object and its parts again, so nothing may mutate them; a changed
 * `initialState` would make every later reset wrong.
 */
const initialState = {
  ...reads,
  ...noRegistration,
  ...noIssue,
  ...furtherFields,
  /** The names that the bank has told, by the person's type and code. */
  toldNames: {} as Record<string, string>,
  currentAccountInfo: null as AccountDto | null,
  selectedBranch: null as Branch | null,
  /** The leaf whose menu was opened last. */
  selectedChakadChequeSerial: null as Cheque | null,
};

/**
 * The type is derived from the first values, which is why they carry casts. Without `as AccountDto
 * | null` the field would be typed as null alone.
 */
type State = typeof initialState;

const name = createReduxConstant('DASHBOARD_CHEQUE');

/**
 * Some types are named unlike their creators: `setChakadIssueRecipients` sends
 * SET_CHAKAD_ISSUANCE_RECIPIENTS, and `resetChequeByKey` sends RESET_TRANSACTION_RESULT. Search
 * for both names when tracing an action.
 */
const types = {
  GET_CURRENT_ACCOUNT_INFO: name('GET_CURRENT_ACCOUNT_INFO'),
  ADD_TOLD_NAME: name('ADD_TOLD_NAME'),
  SET_BRANCH: name('SET_BRANCH'),
  SET_REGISTRATION_CHEQUE_INFO: name('SET_REGISTRATION_CHEQUE_INFO'),
  SET_SAYAD_RECEIVERS: name('SET_SAYAD_RECEIVERS'),
  RESET_REGISTRATION: name('RESET_REGISTRATION'),
  SET_CHAKAD_SELECTED_CHEQUE_SERIAL: name('SET_CHAKAD_SELECTED_CHEQUE_SERIAL'),
  SET_CHAKAD_ISSUE_STEP: name('SET_CHAKAD_ISSUE_STEP'),
  SET_CHAKAD_REGISTRATION_CHEQUE_INFO: name('SET_CHAKAD_REGISTRATION_CHEQUE_INFO'),
  SET_CHAKAD_ISSUANCE_RECIPIENTS: name('SET_CHAKAD_ISSUANCE_RECIPIENTS'),
  RESET_ISSUE: name('RESET_ISSUE'),
  RESET_TRANSACTION_RESULT: name('RESET_TRANSACTION_RESULT'),
  RESET_ALL: name('RESET_ALL'),
};

/** What the customer chooses and enters. What is asked of the bank: `reads.ts` and `operations.ts`. */
export const dashboardChequeActions = {
  ...furtherActions,
  getCurrentAccountInfo: actionCreator<AccountDto | null>(types.GET_CURRENT_ACCOUNT_INFO),
  addToldName: actionCreator<State['toldNames']>(types.ADD_TOLD_NAME),
  setBranch: actionCreator<Branch | null>(types.SET_BRANCH),

  setRegistrationChequeInfo: actionCreator<ChequeInfo>(types.SET_REGISTRATION_CHEQUE_INFO),
  setSayadReceivers: actionCreator<ChequePerson[]>(types.SET_SAYAD_RECEIVERS),
  resetRegistration: () => ({ type: types.RESET_REGISTRATION }),

  /** Another leaf drops what was written on the former one. */
  setChakadSelectedChequeSerial: actionCreator<Cheque>(types.SET_CHAKAD_SELECTED_CHEQUE_SERIAL),
  setChakadIssueStep: actionCreator<number>(types.SET_CHAKAD_ISSUE_STEP),
  setChakadRegistrationChequeInfo: actionCreator<State['chakadChequeInfo']>(
    types.SET_CHAKAD_REGISTRATION_CHEQUE_INFO,
  ),
  setChakadIssueRecipients: actionCreator<ListedPerson[]>(types.SET_CHAKAD_ISSUANCE_RECIPIENTS),
  // Dispatched when the issue page is left, so that the next issue starts at the first step with
  // empty fields.
  resetIssue: () => ({ type: types.RESET_ISSUE }),

  /** Gives one field its first value again. */
  resetChequeByKey: actionCreator<keyof State>(types.RESET_TRANSACTION_RESULT),
  resetAll: () => ({ type: types.RESET_ALL }),
};

/**
 * An entry that is a string names the field that takes the payload. A function gets the state and
 * the payload and returns only the fields to change.
 */
export const digitalChequeReducer = sliceReducer(
  initialState,
  {
    ...readHandlers(reads),
    ...furtherHandlers,
    [types.GET_CURRENT_ACCOUNT_INFO]: 'currentAccountInfo',
    // Merges instead of replacing, so names told earlier stay known. A name told again under the
    // same key takes the place of the old one.
    [types.ADD_TOLD_NAME]: ({ toldNames }, told: State['toldNames']) => ({
      toldNames: { ...toldNames, ...told },
    }),
    [types.SET_BRANCH]: 'selectedBranch',
    [types.SET_REGISTRATION_CHEQUE_INFO]: 'chequeInfo',
    [types.SET_SAYAD_RECEIVERS]: 'sayadReceivers',
    // Clears `chequeInfo` and `sayadReceivers`; the account, the branch and a digital cheque being
    // written stay.
    [types.RESET_REGISTRATION]: () => noRegistration,
    // Choosing the same leaf again keeps what was written, because spreading `false` adds nothing.
    // Another `sayyadId` brings in `noIssue`, which sets the step to 0 and empties info and
    // recipients. With no former leaf the comparison is undefined against the new ID, so the first
    // choice starts afresh too.
    [types.SET_CHAKAD_SELECTED_CHEQUE_SERIAL]: ({ selectedChakadChequeSerial: former }, leaf: Cheque) => ({
      ...(former?.sayyadId !== leaf.sayyadId && noIssue),
      selectedChakadChequeSerial: leaf,
    }),
    [types.SET_CHAKAD_ISSUE_STEP]: 'chakadIssueStep',
    [types.SET_CHAKAD_REGISTRATION_CHEQUE_INFO]: 'chakadChequeInfo',
    [types.SET_CHAKAD_ISSUANCE_RECIPIENTS]: 'chakadIssueRecipients',
    // The chosen leaf and the account aren't part of `noIssue`, so they outlast this reset.
    [types.RESET_ISSUE]: () => noIssue,
    // The payload is the field's name: 'selectedBranch' gives `{ selectedBranch: null }`, and a
    // read's key gives its unasked value.
    [types.RESET_TRANSACTION_RESULT]: (_, field: keyof State) => ({ [field]: initialState[field] }),
    [types.RESET_ALL]: () => initialState,
  },
  { lasts: 'profile' },
);
