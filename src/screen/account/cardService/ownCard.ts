import type { CardModel, ListedCard } from '@/domain/records/records';

/** A card as the cards tab has it, or as the drawer's list has it. */
export type OwnCard = CardModel | ListedCard;

/** The name that the customer has given: the drawer's list keeps the card's type in `name`. */
export const nameOf = (card: OwnCard) => ('uuid' in card ? card.cardName : card.name);
