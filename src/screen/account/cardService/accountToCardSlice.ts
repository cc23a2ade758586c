import type { AddableAccounts } from '@/api/answers/cards';
import type { Id } from '@/api/rows';
import { sameId } from '@/domain/records/recordSlice';
import {
  CHANGE_ACCOUNT_DEFAULT_SUCCESS,
  GET_ACCOUNT_TO_CARD_LIST_SUCCESS,
  GET_ADDABLE_ACCOUNT_LIST_SUCCESS,
  REMOVE_ACCOUNT_FROM_CARD_SUCCESS,
  SELECT_CARD_FROM_CARD_LIST,
} from '@/state/actionTypes';
import { sliceReducer } from '@/state/sliceReducer';
import type { OwnCard } from './ownCard';

/** `index` is the account's slot on the card. The bank may send it as text. */
export type LinkedAccount = { accountNumber: string; index: number; accountType?: string };
export type AddableAccount = AddableAccounts['accountList'][number];

export const DEFAULT_SLOT = 1;
export const noAccount: LinkedAccount = { accountNumber: '', index: 0 };
export const isDefault = ({ index }: LinkedAccount) => sameId(index, DEFAULT_SLOT);

const initialState = {
  selectedCard: undefined as OwnCard | undefined,
  /** The default account first. */
  list: [] as LinkedAccount[],
  addableAccountList: [] as AddableAccount[],
};

/** The account in this slot and the default one change their slots. */
function withDefault(list: LinkedAccount[], slot: Id) {
  const next = list.find(({ index }) => sameId(index, slot));
  if (!next) return list;
  const others = list.filter((account) => account !== next);
  return [
    { ...next, index: DEFAULT_SLOT },
    ...others.map((account) => (isDefault(account) ? { ...account, index: next.index } : account)),
  ];
}

/** The accounts that one card reaches, and those that it could. */
export const accountToCard = sliceReducer(
  initialState,
  {
    [SELECT_CARD_FROM_CARD_LIST]: (_, selectedCard: OwnCard) => ({ ...initialState, selectedCard }),

    [GET_ACCOUNT_TO_CARD_LIST_SUCCESS]: 'list',
    [GET_ADDABLE_ACCOUNT_LIST_SUCCESS]: 'addableAccountList',

    [CHANGE_ACCOUNT_DEFAULT_SUCCESS]: ({ list }, slot: Id) => ({ list: withDefault(list, slot) }),
    [REMOVE_ACCOUNT_FROM_CARD_SUCCESS]: ({ list }, slot: Id) => ({
      list: list.filter(({ index }) => !sameId(index, slot)),
    }),
  },
  { lasts: 'profile' },
);

export const selectCard = (card: OwnCard) => ({ type: SELECT_CARD_FROM_CARD_LIST, payload: card });
