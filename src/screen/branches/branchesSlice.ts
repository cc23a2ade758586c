import { sliceReducer } from '../../state/sliceReducer';

/** `type` is 1 for a branch, 2 for a cash machine and 3 for a kiosk. */
const initialState = { list: [] as { type: 1 | 2 | 3 }[] };

export const branches = sliceReducer(initialState, {});
