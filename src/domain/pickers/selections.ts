import type { Id } from '@/api/rows';
import { actionCreator } from '@/state/actionCreator';
import {
  CHANGE_TAB_INDEX,
  SELECT_ACCOUNT_DIST,
  SELECT_ACCOUNT_SOURCE,
  SELECT_CARD_DIST,
  SELECT_CARD_REQ_CARD_LESS_CASH,
  SELECT_CARD_SOURCE,
  SELECT_DIST_LOAN,
  SELECT_HAVALE_DIST,
  SELECT_HAVALE_SOURCE,
  SELECT_VOUCHER_CARD,
} from '@/state/actionTypes';
import type { HavaleDestination } from './HavaleTransferSlice';

// What a page chooses on behalf of another feature before it opens that one's page.

/** An own account or card. */
type Own = { id: Id; number: string };

/** Where an older form sends money. `name` is the owner's, followed by the bank's. */
export type ChosenDestination = { name: string; number: string; owner: { name: string; family: string } };

/** Takes a choice back. */
type None = Record<string, never>;

/** Which tab the transfer page shows: its place, counted from the left. */
export const changeTabIndex = actionCreator<number>(CHANGE_TAB_INDEX);

// The two ends of the standing order and of the older transfers.
export const selectHavaleSource = actionCreator<Own | None>(SELECT_HAVALE_SOURCE);
export const selectHavaleDist = actionCreator<HavaleDestination | None>(SELECT_HAVALE_DIST);
export const selectAccountSource = actionCreator<Own>(SELECT_ACCOUNT_SOURCE);
export const selectAccountDist = actionCreator<ChosenDestination>(SELECT_ACCOUNT_DIST);
export const cardiTransferActions = {
  selectCardSource: actionCreator<Own>(SELECT_CARD_SOURCE),
  selectCardDist: actionCreator<ChosenDestination>(SELECT_CARD_DIST),
};

/** The loan whose instalment is to be paid. */
export const selectDest = (item: Pick<ChosenDestination, 'name' | 'number'>) => ({
  type: SELECT_DIST_LOAN,
  payload: { item },
});

const selectCardBy = (type: string) => (card: Own | None) => ({ type, payload: { card } });
export const voucherActions = { selectCard: selectCardBy(SELECT_VOUCHER_CARD) };
export const cardLessCashActions = {
  selectCardCardLessCash: selectCardBy(SELECT_CARD_REQ_CARD_LESS_CASH),
};
