/*
 * Loads the accounts linked to the selected card, and those that could be added to it, into the
 * accountToCard slice. Both loads share one path: take the selected card, ask the bank, drop the
 * answer if the selection has changed, then store the list or return the text of the failure. The
 * addable accounts are asked for with the linked ones already in the store, so the linked list
 * should be loaded first.
 */
import type { CardAccounts } from '@/api/answers/cards';
import { bankApi } from '@/api/bankApi';
import type { Envelope, Id } from '@/api/rows';
import { GET_ACCOUNT_TO_CARD_LIST_SUCCESS, GET_ADDABLE_ACCOUNT_LIST_SUCCESS } from '@/state/actionTypes';
import { askBank, messageOf } from '@/state/askBank';
import type { AppThunk } from '@/store';
import { DEFAULT_SLOT, isDefault, type LinkedAccount } from './accountToCardSlice';

/**
 * The action type names the list to fill, ask makes the request, and read turns the answer into
 * that list.
 */
type Load<Said> = {
  type: string;
  ask: (cardId: Id, linked: LinkedAccount[]) => Promise<{ data: Said }>;
  read: (answer: Said) => unknown[];
};

/**
 * Loads a list of the selected card, and gives the text of a failure. What comes once another card is selected belongs
 * to nobody.
 */
const load =
  <Said extends Envelope>({ type, ask, read }: Load<Said>): AppThunk<Promise<string | undefined>> =>
  async (dispatch, getState) => {
    const { selectedCard, list } = getState().accountToCard;
    if (!selectedCard) return undefined;
    const heard = await askBank(() => ask(selectedCard.id, list), messageOf);
    // The state is read anew, because another card may have been selected during the wait. A
    // failure is dropped as well, so the new card shows no message about the old one.
    if (getState().accountToCard.selectedCard?.id !== selectedCard.id) return undefined;
    if (heard.said) dispatch({ type, payload: read(heard.said) });
    return heard.failure;
  };

/** The default account first; the bank may name it among the others once more. */
function linkedAccounts({ defaultAccountNumber, cardAccounts }: CardAccounts): LinkedAccount[] {
  const named = cardAccounts ?? [];
  // The bank names the default account by its number alone, so its type is borrowed from the entry
  // in the default slot, if there is one.
  const { accountType } = named.find(isDefault) ?? {};
  // The filter keeps the first entry of each number. With the default a and the named accounts b
  // and a, the result is a, b.
  return [{ accountNumber: defaultAccountNumber, index: DEFAULT_SLOT, accountType }, ...named].filter(
    ({ accountNumber }, place, all) => place === all.findIndex((one) => one.accountNumber === accountNumber),
  );
}

export const getAccountToCardList = () =>
  load({
    type: GET_ACCOUNT_TO_CARD_LIST_SUCCESS,
    ask: (cardId: Id) => bankApi.getAccountToCardList(cardId),
    read: linkedAccounts,
  });

export const getAddableAccountList = () =>
  load({
    type: GET_ADDABLE_ACCOUNT_LIST_SUCCESS,
    // The linked numbers go as one text, a and b as 'a,b', with the default account given
    // separately.
    ask: (cardId, linked) =>
      bankApi.getAddableAccountList(
        cardId,
        linked.map(({ accountNumber }) => accountNumber).join(','),
        linked.find(isDefault)?.accountNumber ?? '',
      ),
    read: ({ accountList }) => accountList ?? [],
  });
