import type { RootState } from '@/store';
import { sameId } from './recordSlice';
import type { AccountDto, CardModel } from './records';

/**
 * A chosen account or card as the bank lists it now: since the choice its password may have been switched on, or
 * its balance hidden. One that isn't listed stays as it was chosen.
 */
export const latestRecord = <Chosen extends Partial<AccountDto> | Partial<CardModel> | null>(
  { account, card }: RootState,
  kind: 'account' | 'card',
  chosen: Chosen,
) => {
  const records: (AccountDto | CardModel)[] = kind === 'card' ? card.userCards : account.accounts;
  return (records.find(({ id }) => sameId(id, chosen?.id ?? '')) as Chosen | undefined) ?? chosen;
};
