/*
 * Keeps the customer's cards in the same kind of slice as the accounts, under card names;
 * `SET_CARD_BALANCE` tells it of moved amounts.
 */
import { SET_CARD_BALANCE } from '@/state/actionTypes';
import { recordSlice } from './recordSlice';
import type { CardModel } from './records';

export const cardSlice = recordSlice(
  { name: 'CARD', list: 'userCards', idField: 'cardId', balanceChange: SET_CARD_BALANCE },
  [] as CardModel[],
);

const { setList, updateName, updateBalance, setLoading } = cardSlice.actions;

export const cardActions = {
  setUserCards: setList,
  updateCardNameById: updateName,
  updateCardBalanceById: updateBalance,
  setLoading,
};
