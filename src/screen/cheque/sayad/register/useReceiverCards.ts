import { useState } from 'react';
import type { ChequePerson } from '@/api/answers/cheques';
import { randomString } from '@/bank/encoding';

/** `id` keeps a card's fields and its name inquiry with it when one above it goes. It isn't sent. */
type Card = ChequePerson & { id: string };

const blank: ChequePerson = { idType: '', idCode: '', name: '' };

/** There is always a card to write on. */
const cardsOf = (persons: ChequePerson[]): Card[] =>
  (persons.length ? persons : [blank]).map((person) => ({ id: randomString(), ...person }));

export const personOf = ({ idType, idCode, name }: ChequePerson): ChequePerson => ({
  idType,
  idCode,
  name: name.trim(),
});

/** The receivers of a cheque while they are being entered. */
export function useReceiverCards(initial: ChequePerson[] = []) {
  const [cards, setCards] = useState(() => cardsOf(initial));
  return {
    cards,
    add: () => setCards([...cards, ...cardsOf([])]),
    remove: (id: string) => setCards(cardsOf(cards.filter((card) => card.id !== id))),
    keepOnly: (kept: Card[]) => setCards(cardsOf(kept)),
    change: (id: string, fields: Partial<ChequePerson>) =>
      setCards((former) => former.map((card) => (card.id === id ? { ...card, ...fields } : card))),
  };
}
