import { STEP_STATUS } from '@/bank/statuses';
import type { Outcome } from '@/domain/operation/perform';
import { secureStorage } from '@/storage';
import type { AppThunk, RootState } from '@/store';
import { restore, saveProgress, updateTransitionCode } from '../openAccountActions';
import { type OpenAccountTransaction, transactionOf } from '../trackingRecord';

// Payment and card are each followed by an update of the bank's tracking record. Until that has arrived, a
// resume would ask for them again; so the phone notes them under the tracking code for just that long.

export type Order = 'payment' | 'card';

type Note = {
  /** Has gone out, and no clear answer has come. */
  sent?: Order;
  /** The tracking record that the bank should have, without the card's CVV2. */
  record?: OpenAccountTransaction;
};

const keyOf = ({ openAccount }: RootState) => `unsavedOpening${openAccount.id}`;

const readNote = async (key: string): Promise<Note> => (await secureStorage.getItem(key)) || {};

// A keychain that fails must not keep anybody from an account.
const writeNote = (key: string, note: Note) => secureStorage.setItem(key, note).catch(() => {});

/** Once the bank has it, only an order without an answer is left to note. */
async function dropRecord(key: string) {
  const { sent } = await readNote(key);
  if (sent) await writeNote(key, { sent });
  else await secureStorage.removeItem(key).catch(() => {});
}

const reachedBy = ({ openAccount }: RootState) => (openAccount.getCard && !openAccount.haveCard ? 7 : 8);

/** Sends the order, with a note that outlives the app. */
export const noted =
  <Said>(sent: Order, order: AppThunk<Promise<Outcome<Said>>>): AppThunk<Promise<Outcome<Said>>> =>
  async (dispatch, getState) => {
    const key = keyOf(getState());
    const before = await readNote(key);
    await writeNote(key, { ...before, sent });
    const outcome = await dispatch(order);
    if (outcome.end === 'refused') await writeNote(key, before);
    if (outcome.end === 'done' && keyOf(getState()) === key) {
      const state = getState();
      const record = transactionOf({ ...state.openAccount, cardCvv2: undefined }, reachedBy(state));
      await writeNote(key, { record });
    }
    return outcome;
  };

/** Whether this order may have been carried out already. */
export const wasSent =
  (order: Order): AppThunk<Promise<boolean>> =>
  async (_, getState) =>
    (await readNote(keyOf(getState()))).sent === order;

/** Tells the bank what has been paid or issued. Fails with a text. */
export const saveOutcome = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const key = keyOf(getState());
  await dispatch(saveProgress(reachedBy(getState())));
  await dropRecord(key);
};

/** After a resume: goes on to where this phone has seen the opening get, if the bank's record lags behind. */
export const catchUp = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const { id = '', steps } = getState().openAccount;
  const key = keyOf(getState());
  const { record } = await readNote(key);
  if (!record || getState().openAccount.id !== id) return;
  const next = steps.find(({ status }) => status !== STEP_STATUS.DONE)?.id ?? 8;
  if (record.processState > next) {
    dispatch(restore(id, JSON.stringify(record)));
    try {
      await dispatch(updateTransitionCode({ id, additionalData: record }));
    } catch {
      // The note stays for the next resume.
      return;
    }
  }
  await dropRecord(key);
};
