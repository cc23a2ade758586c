/*
 * Gives each kind of destination its own text keys for the labels, prompts and messages that name
 * an account, a card or an IBAN. The values are keys that still have to be translated, not words
 * to show. The nested Record makes the compiler demand each name for each type, so neither a new
 * kind nor a new name can be left without a text.
 */
import type { DestinationType } from '@/domain/pickers/pickerSlice';
import type { TextKey } from '@/i18n';

/**
 * A name added here must be filled in under all three types.
 */
type Name = 'number' | 'incomplete' | 'saved' | 'list' | 'search' | 'empty' | 'reload' | 'remove';

/** What the three tabs of the destination picker say differently. */
export const destinationTexts: Record<DestinationType, Record<Name, TextKey>> = {
  account: {
    number: 'common.accountNumber',
    incomplete: 'common.pleaseEnterAccountInfo',
    saved: 'common.thisAccountSaved',
    list: 'dashboard.account.list',
    search: 'transferMoney.fullNameAndEmailAndMobileAndAccount',
    empty: 'transferMoney.noActiveAccountFoundByDestination',
    reload: 'dashboard.smartTransfer.savedAccountDestination',
    remove: 'common.removeAccountConfirmMessage',
  },
  card: {
    number: 'common.cardNumber',
    incomplete: 'common.pleaseEnterCardInfo',
    saved: 'common.thisCardSaved',
    list: 'dashboard.card.list',
    search: 'transferMoney.fullNameAndEmailAndMobileAndCard',
    empty: 'transferMoney.noActiveCardFoundBySource',
    reload: 'dashboard.smartTransfer.savedCardDestination',
    remove: 'common.removeCardConfirmMessage',
  },
  iban: {
    number: 'common.iban',
    incomplete: 'common.pleaseEnterIbanInfo',
    saved: 'common.thisIbanSaved',
    list: 'common.ibanList',
    search: 'transferMoney.fullNameAndEmailAndMobileAndIban',
    empty: 'transferMoney.noActiveIbanFoundBySource',
    reload: 'dashboard.smartTransfer.savedIbanDestination',
    remove: 'common.removeIbanConfirmMessage',
  },
};
