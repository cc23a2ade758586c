import { isAction, type Reducer, type Store } from 'redux';
import { keyValueStore } from '../platform/keyValueStore';
import type { Action } from '../state/sliceReducer';
import type { RootState } from './rootReducer';

/** All of the store that outlives the app: one field of each of these slices. */
const keptFields = { loginScreen: 'locale', dashboard: 'cardList' } as const;

type KeptSlice = keyof typeof keptFields;
const keptSlices = Object.keys(keptFields) as KeptSlice[];

const keptOf = (state: RootState, slice: KeptSlice) =>
  (state[slice] as Record<string, unknown>)[keptFields[slice]];

const entryOf = (slice: KeptSlice) => `persist:${slice}`;

const RESTORE = 'PERSIST/RESTORE';

export const isRestoring = (action: unknown) => isAction(action) && action.type === RESTORE;

/** Lets the store of this reducer take in what was kept. */
export const restorable =
  (reducer: Reducer<RootState, Action>): Reducer<RootState, Action> =>
  (state, action) => {
    if (!state || !isRestoring(action)) return reducer(state, action);
    const restored = Object.entries(action.payload as Partial<RootState>);
    const slices = restored.map(([slice, fields]) => [slice, { ...state[slice as KeptSlice], ...fields }]);
    return { ...state, ...Object.fromEntries(slices) };
  };

/** Only loaded when there is something to keep, which isn't so at the first start. */
const loadCipher = () => import('./stateCipher');

/** A spoilt entry counts as missing. Fails when the phone doesn't hand it over, or the cipher doesn't load. */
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

/** Brings back what the last start of the app left, then keeps every change of it. */
export function createPersistor(store: Store<RootState, Action>) {
  let writing: Promise<void> = Promise.resolve();
  /** Entries that this start couldn't get at. They are not written over: the next one will find them. */
  const unread = new Set<KeptSlice>();

  /** One entry after the other, each with what the store holds by then. A failed one waits for the next change. */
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
    if (kept.length) store.dispatch({ type: RESTORE, payload: Object.fromEntries(kept) });
    let before = store.getState();
    store.subscribe(() => {
      const state = store.getState();
      for (const slice of keptSlices) if (keptOf(state, slice) !== keptOf(before, slice)) write(slice);
      before = state;
    });
  }

  const restored = restore();
  return {
    /** Completes when the store holds what was kept; never fails. */
    restored,
    /** Writes everything kept anew. */
    writeAll: async () => {
      await restored;
      await Promise.all(keptSlices.map(write));
    },
  };
}
