/*
 * Looks up the spoken source number among the customer's cards, then the accounts, and throws if
 * neither has it. An answer that names no source passes.
 */
import { isCard } from '@/bank/bankDirectory';
import { getAccountList } from '@/domain/records/lists/accountsListActions';
import { getCardsList } from '@/domain/records/lists/cardsListActions';
import type { AppThunk } from '@/store';
import { entityOf } from './entities';
import type { VoiceCommandResult } from './speech';

type Source = { number: string };

/** Fails with a text to show unless a card or account that was named is the customer's own. */
export const checkSpokenSource =
  ({ entities, subIntent }: VoiceCommandResult, vc: boolean): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const spoken = entityOf(entities, 'ORIGINACCOUNT');
    if (!spoken) return;

    // Loads a list only if the store's is empty. At the counter no number counts as known, so one
    // that is named there fails.
    async function isAmong(known: Source[], load: AppThunk<Promise<Source[]>>) {
      if (vc) return false;
      return (known.length ? known : await dispatch(load)).some(({ number }) => number === spoken);
    }

    const { card, account } = getState();
    const needsCard = subIntent === 'PhoneCharge';
    if (await isAmong(card.userCards, getCardsList())) return;
    // A phone charge is paid by card only, so the accounts are not even loaded for it.
    if (!needsCard && (await isAmong(account.accounts, getAccountList()))) return;
    throw `شماره ${spoken} در لیست ${needsCard || isCard(spoken) ? 'کارت' : 'حساب'} ها وجود ندارد`;
  };
