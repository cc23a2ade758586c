/*
 * Offers the customer's accounts that pass `hasService` for the transfer services, and puts the
 * chosen one into the store as the source. The list is read from the store and filtered at each
 * render, so accounts that arrive later show up by themselves. Loading and balances are left to
 * the picker, which gets the functions for both.
 */
import { SourcePicker } from '@/domain/pickers/older/SourcePicker';
import { selectAccountSource } from '@/domain/pickers/selections';
import { getBalance } from '@/domain/records/lists/accountsListActions';
import { getAccountSourceList } from '@/domain/records/lists/getAccountSourceList';
import { hasService } from '@/domain/records/records';
import { useTranslation } from '@/i18n';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { selectUserAccounts } from '@/state/selectors';
import { accountTransferServices } from './savedLists';

/** The accounts that can make a transfer. */
export default function SelectSourceAcc() {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const accounts = useAppSelector(selectUserAccounts);
  return (
    <SourcePicker
      title={t('TransferScreen.firstAccount')}
      items={accounts.filter((account) => hasService(account, ...accountTransferServices))}
      searched={({ number, name }) => [number, name]}
      load={getAccountSourceList}
      getBalance={getBalance}
      onSelect={(account) => dispatch(selectAccountSource(account))}
    />
  );
}
