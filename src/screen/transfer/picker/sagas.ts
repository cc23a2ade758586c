import { put } from 'redux-saga/effects';
import type { DestinationPerson } from '@/api/answers/destinations';
import {
  pickerActions,
  selectDestinationGroups,
  selectIsDestinationCalled,
} from '@/domain/pickers/pickerSlice';
import { DELETE_DES_CARD_SUCCESS } from '@/state/actionTypes';
import { answerOrAlert, askBank, shortReasonOf } from '@/state/askBank';
import { selectCId, selectUUID } from '@/state/selectors';
import { commonActions, showFailure } from '@/state/slices/common';
import { soon } from '@/state/soon';
import { ask, read } from '@/state/workers';
import { destinationRequests } from './destinationRequests';
import { PickerServiceProvider } from './services';

type Wish<Name extends keyof typeof pickerActions> = ReturnType<(typeof pickerActions)[Name]>;

function* keepDestinations(data?: DestinationPerson[]) {
  yield put(pickerActions.setDestinations({ commercialCustomerId: yield* read(selectCId), data }));
}

const loadBook = ({ isAskedFor }: { isAskedFor: boolean }) =>
  function* () {
    yield put(pickerActions.loading(true));
    const { said, failure } = yield* ask(() => askBank(PickerServiceProvider.fetchDestinations));
    if (said) yield* keepDestinations(said.destinations ?? []);
    else if (isAskedFor) yield* showFailure(failure);
    yield put(pickerActions.loading(false));
  };

export const fetchDestinations = loadBook({ isAskedFor: true });
/** After a change of the profile, or of what is saved. The saved ones stay if it fails. */
export const fetchNewDestination = loadBook({ isAskedFor: false });

/** A payee's former number must not be offered any longer, not even if the new book can't be read. */
export function* renewDestinations() {
  const isLoading = yield* read(({ picker }) => picker.loading);
  if (!isLoading && !(yield* read(selectIsDestinationCalled))) return;
  yield* keepDestinations();
  yield* fetchNewDestination();
}

export function* removeDestination({ payload: { type, id, subItemId } }: Wish<'removeDestination'>) {
  const { remove, lists } = destinationRequests[type];
  yield put(commonActions.setAppLoading(true));
  if (yield* answerOrAlert(() => remove(id, subItemId))) {
    const groups = (yield* read(selectDestinationGroups)).map((group) => ({ ...group }));
    const gone = groups
      .flatMap((group) => lists.flatMap((list) => group[list] ?? []))
      .find((entry) => entry.id === subItemId);
    // The saved loans keep what the bank no longer lists: no load would take it off them.
    yield put({
      type: DELETE_DES_CARD_SUCCESS,
      payload: { uuid: yield* read(selectUUID), number: gone?.number },
    });
    for (const group of groups)
      for (const list of lists) group[list] = (group[list] ?? []).filter((entry) => entry.id !== subItemId);
    yield* keepDestinations(groups);
  }
  // Another phone may have been quicker.
  else yield* fetchNewDestination();
  yield put(commonActions.setAppLoading(false));
}

/** The book in which a new number may be already. Without an answer it counts as it was read last. */
function* readInquiryBook() {
  const known = yield* read(selectDestinationGroups);
  if (known.length) yield put(pickerActions.setInquiryDestinationList(known));
  const heard = yield* ask(() => soon(askBank(PickerServiceProvider.fetchDestinations)));
  if (heard?.said) yield put(pickerActions.setInquiryDestinationList(heard.said.destinations ?? []));
}

/** Asks whose a new number is. */
export function* getInquiry({ payload: { type, number, paymentId } }: Wish<'getInquiry'>) {
  yield put(pickerActions.showInquiryLoading(true));
  try {
    yield* readInquiryBook();
    const { inquire, numberField } = destinationRequests[type];
    const answer = yield* answerOrAlert(() => inquire(number, paymentId), shortReasonOf);
    if (!answer) return;
    const { isSuccessful, message, ...owner } = answer;
    // The answer of one kind must not pass for that of another.
    const numbers = { accountNumber: undefined, cardNumber: undefined, [numberField]: number };
    yield put(pickerActions.setInquiryItem({ ...owner, ...numbers, paymentId }));
  } finally {
    yield put(pickerActions.showInquiryLoading(false));
  }
}

export function* submitAddItem({ payload: { type, item } }: Wish<'submitAddItem'>) {
  const { said, refusal, failure } = yield* ask(() => askBank(() => destinationRequests[type].add(item)));
  if (failure) yield* showFailure(failure);
  if (said || refusal) yield* fetchNewDestination();
}
