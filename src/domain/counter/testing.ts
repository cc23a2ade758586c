import { ADD_CARD_TO_DASHBOARD } from '@/state/actionTypes';
import { PHONE_CHANGED_HANDS } from '@/state/lifetime';
import type { AppDispatch } from '@/store';
import type { NewCard } from './dashboardSlice';

// For tests of the counter: cards that the sandbox bank knows.

const printed = { owner: 'Demo Customer', expMonth: '12', expYear: '12' };
export const ownCard: NewCard = { ...printed, cardNumber: '9900111234567896', cardName: 'Daily' };
export const otherBanksCard: NewCard = { ...printed, cardNumber: '6104337812045597', cardName: 'Other' };

/** An empty counter with just these cards; the last one is in view. */
export function saveCards({ dispatch }: { dispatch: AppDispatch }, ...cards: NewCard[]) {
  dispatch({ type: PHONE_CHANGED_HANDS });
  for (const payload of cards) dispatch({ type: ADD_CARD_TO_DASHBOARD, payload });
}
