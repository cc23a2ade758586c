import { sliceReducer } from '../../state/sliceReducer';

/** Whom the customer acts for: a company, or himself, who has no such id. Both are absent until the bank has told. */
type Profile = { commercialCustomerId: string | number | null; username?: string };

const initialState = { currentCustomer: { commercialCustomerId: null } as Profile };

export const profile = sliceReducer(initialState, {}, { resets: true });
