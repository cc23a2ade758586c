import { digitsIn } from '@/bank/digits';
import { defaultCardName } from '../cardNames';

export type CardForm = {
  /** Digits only. */
  cardNumber: string;
  cardName: string;
  /** The name is the default one, and follows the number's bank. */
  isDefaultName: boolean;
  expMonth: string;
  expYear: string;
};

export const emptyForm: CardForm = {
  cardNumber: '',
  cardName: '',
  isDefaultName: false,
  expMonth: '',
  expYear: '',
};

/** A number of fewer than eight characters, its blank counted, is another card's: name and expiry go with the old one. */
export function withNumber(form: CardForm, text: string): CardForm {
  const cardNumber = digitsIn(text);
  const kept = text.length < 8 ? emptyForm : form;
  const name = (form.isDefaultName || !form.cardName) && defaultCardName(cardNumber);
  return { ...kept, cardNumber, ...(name && { cardName: name, isDefaultName: true }) };
}

/** What the month field holds after this entry; nothing where it is no month. "0" and "1" wait for a second digit. */
export function readMonth(text: string) {
  const month = digitsIn(text);
  if (month.length > 1) return Number(month) >= 1 && Number(month) <= 12 ? month : undefined;
  return Number(month) > 1 ? `0${month}` : month;
}
