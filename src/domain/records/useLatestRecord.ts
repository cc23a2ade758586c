import { useMemo } from 'react';
import { useAppSelector } from '@/state/hooks';

/**
 * A chosen account or card as the bank lists it now: since the choice its password may have been switched on, or its
 * balance hidden. One that isn't listed stays as it was chosen.
 */
export function useLatestRecord<Chosen extends { number?: string | null } | null | undefined>(
  chosen: Chosen,
): Chosen {
  const isChosen = ({ number }: { number: string }) => String(number) === String(chosen?.number);
  const listed = useAppSelector(
    ({ account, card }) => account.accounts.find(isChosen) ?? card.userCards.find(isChosen),
  );
  return useMemo(() => {
    if (!chosen || !listed) return chosen;
    // The older lists have another name in its place.
    const { name: _, ...latest } = listed;
    return { ...chosen, ...latest };
  }, [chosen, listed]);
}
