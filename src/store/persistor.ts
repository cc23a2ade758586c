import { isAction, type Reducer, type Store } from 'redux';
import { keyValueStore } from '@/platform/keyValueStore';
import type { Action } from '@/state/sliceReducer';
import type { RootState } from './rootReducer';

/** All that is saved from one start to the next: one field of each of these slices. */
const keptFields = { loginScreen: 'locale', dashboard: 'cardList' } as const;

type KeptSlice = keyof typeof keptFields;
const keptSlices = Object.keys(keptFields) as KeptSlice[];

const keptOf = (state: RootState, slice: KeptSlice) =>
  (state[slice] as Record<string, unknown>)[keptFields[slice]];

const entryOf = (slice: KeptSlice) => `persist:${slice}`;

const RESTORE = 'PERSIST/RESTORE';

type Restored = { [Slice in KeptSlice | 'language']?: Partial<RootState[Slice]> };

/** What the last start left. Unlike any other action it starts no sagas, and runs no other features' code. */
export const restoreSlices = (payload: Restored) => ({ type: RESTORE, payload });

export const isRestoring = (action: unknown) => isAction(action) && action.type === RESTORE;

/** Makes a reducer take in what was saved. */
export const restorable =
  (reducer: Reducer<RootState, Action>): Reducer<RootState, Action> =>
  (state, action) => {
    if (!state || !isRestoring(action)) return reducer(state, action);
    const restored = Object.entries(action.payload as Restored);
    const slices = restored.map(([slice, fields]) => [slice, { ...state[slice as KeptSlice], ...fields }]);
    return { ...state, ...Object.fromEntries(slices) };
  };

/** Loaded only when there is something to save or restore, which isn't so at the very first start. */
const loadCipher = () => import('./stateCipher');

/** An unreadable entry counts as missing. Throws when the storage fails or the cipher can't be loaded. */
async function read(slice: KeptSlice) {
  const entry = await keyValueStore.getItem(entryOf(slice));
  if (entry === null) return undefined;
  const { decipher } = await loadCipher();
  try {
    return JSON.parse(decipher(entry));
  } catch {
    return undefined;
  }
}

/** Restores what the last start saved, then saves every change. */
export function createPersistor(store: Store<RootState, Action>) {
  let writing: Promise<void> = Promise.resolve();
  /** Entries that the storage didn't give this time. They are not overwritten, so that the next start may read them. */
  const unread = new Set<KeptSlice>();

  /** Writes one entry after the other, each from the store's latest state. A failed one waits for the next change. */
  const write = (slice: KeptSlice) => {
    writing = writing
      .then(async () => {
        if (unread.has(slice) && (await keyValueStore.getItem(entryOf(slice))) !== null) return;
        unread.delete(slice);
        const { encipher } = await loadCipher();
        const fields = { [keptFields[slice]]: keptOf(store.getState(), slice) };
        await keyValueStore.setItem(entryOf(slice), encipher(JSON.stringify(fields)));
      })
      .catch(() => {});
    return writing;
  };

  async function restore() {
    const fields = await Promise.all(
      keptSlices.map((slice) => read(slice).catch(() => void unread.add(slice))),
    );
    const kept = keptSlices.map((slice, i) => [slice, fields[i]] as const).filter(([, found]) => found);
    if (kept.length) store.dispatch(restoreSlices(Object.fromEntries(kept)));
    let before = store.getState();
    store.subscribe(() => {
      const state = store.getState();
      for (const slice of keptSlices) if (keptOf(state, slice) !== keptOf(before, slice)) write(slice);
      before = state;
    });
  }

  const restored = restore();
  return {
    /** Resolves when the store has been restored; never rejects. */
    restored,
    /** Writes all entries again. */
    writeAll: async () => {
      await restored;
      await Promise.all(keptSlices.map(write));
    },
  };
}
