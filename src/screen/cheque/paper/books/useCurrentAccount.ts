import type { AccountDto } from '@/domain/records/records';
import { useAppSelector } from '@/state/hooks';
import { selectCurrentAccounts } from '../../pieces/currentAccounts';

/** The current accounts, and among them the wanted one with its latest balance; else the first. */
export function useCurrentAccount(wanted: AccountDto | null | undefined) {
  const accounts = useAppSelector(selectCurrentAccounts);
  const listed = accounts.find(({ id }) => String(id) === String(wanted?.id));
  return { accounts, account: listed ?? wanted ?? accounts.at(0) };
}
