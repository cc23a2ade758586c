import { getCardBankName } from '@/bank/bankDirectory';
import { cardBanks } from '@/bank/bankNames';
import type { NewCard } from '@/domain/counter/dashboardSlice';
import { resourcesI18n } from '@/i18n';

const inPersian = (bank = 'نامشخص') => ` کارت بانک ${bank}`;
const inEnglish = (bank = 'Undefined') => ` Bank ${bank}`;

/** After the card's bank; empty while the number is too short to tell it. */
export function defaultCardName(cardNumber: string) {
  const bank = getCardBankName(cardNumber);
  return bank && resourcesI18n.byLanguage(inPersian, inEnglish)(bank);
}

/** A name that the customer typed is theirs; only the others follow the language. */
export function hasTypedName({ cardNumber, cardName }: NewCard) {
  const bank = cardBanks[cardNumber.slice(0, 6)];
  return !['', inPersian(bank?.fa), inEnglish(bank?.en)].includes(cardName);
}
