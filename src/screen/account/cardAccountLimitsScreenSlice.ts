import type { Limits } from '@/api/answers/accounts';
import { GET_CARD_ACCOUNT_LOADING, GET_CARD_ACCOUNT_SUCCESSFUL } from '@/state/actionTypes';
import { sliceReducer } from '@/state/sliceReducer';

/** Empty while they are being asked for, so that nobody else's show. */
const initialState = { limits: {} as Partial<Limits> };

export const cardAccountLimitsScreen = sliceReducer(
  initialState,
  {
    [GET_CARD_ACCOUNT_LOADING]: () => initialState,
    [GET_CARD_ACCOUNT_SUCCESSFUL]: 'limits',
  },
  { lasts: 'profile' },
);
