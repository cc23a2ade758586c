/*
 * Offers the accounts that pass `hasService` for standing orders and puts the chosen one into the
 * store as the source. Whether to load at opening depends on the unfiltered list: with three
 * accounts in the store and none fit for standing orders, the picker stays empty but isn't told to
 * load again.
 */
import { SourcePicker } from '@/domain/pickers/older/SourcePicker';
import { selectHavaleSource } from '@/domain/pickers/selections';
import { getBalance } from '@/domain/records/lists/accountsListActions';
import { getAccountSourceList } from '@/domain/records/lists/getAccountSourceList';
import { hasService } from '@/domain/records/records';
import { useTranslation } from '@/i18n';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { STANDING_ORDER_SERVICE } from './savedLists';

/** The accounts that can pay a standing order. */
export default function SelectSourceHavale() {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const accounts = useAppSelector((state) => state.account.accounts);
  return (
    <SourcePicker
      title={t('TransferScreen.firstAccount')}
      items={accounts.filter((account) => hasService(account, STANDING_ORDER_SERVICE))}
      searched={({ number, type }) => [number, type]}
      load={getAccountSourceList}
      loadsAtOpening={!accounts.length}
      getBalance={getBalance}
      onSelect={(account) => dispatch(selectHavaleSource(account))}
    />
  );
}
