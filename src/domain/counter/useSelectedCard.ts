import { type CardPinOptions, useCardPin } from '@/domain/pin/useCardPin';
import { useAppSelector } from '@/state/hooks';
import { type SavedCard, selectSelectedCard } from './dashboardSlice';

const noCard: SavedCard = { id: 0, cardNumber: '', cardName: '', owner: '', expMonth: '', expYear: '' };

/** The card that pays. No tile opens a form without one; a form that is opened nevertheless gets empty texts. */
export const useSelectedCard = () => useAppSelector(selectSelectedCard) ?? noCard;

/** The PIN block of that card. */
export function useCounterPin(options: Omit<CardPinOptions, 'card' | 'atCounter' | 'savedExpiry'>) {
  const { cardNumber, expYear, expMonth } = useSelectedCard();
  return useCardPin({
    ...options,
    card: cardNumber,
    atCounter: true,
    savedExpiry: { year: expYear, month: expMonth },
  });
}
