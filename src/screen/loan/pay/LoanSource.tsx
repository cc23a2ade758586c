/*
 * Lets the customer choose the account or card that pays an instalment. Both lists are read from
 * the store and loaded through `useListLoads`, and `tab` builds the same content for either kind.
 * A choice goes to the opener's `onSelect` with a mark that tells cards from accounts, and then
 * the page closes.
 */
import { useState } from 'react';
import type { Id } from '@/api/rows';
import { BackHeader } from '@/commons/ktv/BackHeader';
import { Screen } from '@/commons/ktv/Screen';
import { Tabs } from '@/commons/ui/Tabs';
import { PickerList } from '@/domain/pickers/older/PickerList';
import { SelectAccListItem, SourceBalance } from '@/domain/pickers/older/SelectAccListItem';
import { useListLoads } from '@/domain/pickers/older/useListLoads';
import { balancesDropped } from '@/domain/records/balanceActions';
import { getBalance as getAccBalance } from '@/domain/records/lists/accountsListActions';
import { getBalance as getCardBalance, getCardsList } from '@/domain/records/lists/cardsListActions';
import { getAccountSourceList } from '@/domain/records/lists/getAccountSourceList';
import type { AccountDto, CardModel } from '@/domain/records/records';
import { useTranslation } from '@/i18n';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import type { PageProps } from '@/state/navigation';
import type { LoanSource as Source } from '../payLoanSlice';
import { PAYING_SERVICE } from './payLoanActions';

type Kind = keyof typeof PAYING_SERVICE;
type Item = AccountDto | CardModel;
type Props = PageProps<'loanSource', { onSelect: (source: Source) => void }>;

/** The accounts and cards that can pay an instalment. The bank decides on those whose service is disabled. */
export default function LoanSource({ navigation, route }: Props) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const accounts = useAppSelector((state) => state.account.accounts);
  const cards = useAppSelector((state) => state.card.userCards);
  const [selected, select] = useState<Kind>('account');
  // The order of these two loaders is relied on in `tab`, where place 0 is the accounts' and place
  // 1 the cards'. Swapping them would show each tab the other's loading state.
  const { lists, tell, dialog } = useListLoads([getAccountSourceList, getCardsList]);

  function tab(kind: Kind, items: Item[]) {
    const isCard = kind === 'card';
    const loading = lists[isCard ? 1 : 0];
    // The dialog tells of a failure, and the row keeps the balance that it had.
    const getBalance = (id: Id) => dispatch((isCard ? getCardBalance : getAccBalance)(id)).catch(tell);
    // Accounts and cards end up in the same field of the store, so `isCard` is added here for
    // later pages to tell them apart. The opener gets its choice before this page goes back.
    const choose = (item: Item) => {
      route.params?.onSelect?.({ ...item, isCard });
      navigation.goBack();
    };
    // An item is listed if one of its services has the key for its kind; one without services is
    // left out. Whether that service is disabled isn't tested, so such items stay in the list.
    const content = (
      <PickerList
        {...loading}
        reload={() => {
          // Drops the balances before the new load starts, and does so for the whole kind,
          // including the items that the filter below keeps out of sight.
          dispatch(balancesDropped(items));
          loading.reload();
        }}
        items={items.filter(({ services }) => services?.some(({ key }) => key === PAYING_SERVICE[kind]))}
        searched={({ number, type, name }) => [number, type, name]}
        footerText={t('Loan.updateList')}
        renderItem={(item) => (
          <SelectAccListItem title={item.type} number={item.number} onPress={() => choose(item)}>
            <SourceBalance item={item} getBalance={getBalance} missingText={t('Loan.errorBalance')} />
          </SelectAccListItem>
        )}
      />
    );
    return { key: kind, title: t(`Loan.${kind}`), content };
  }

  // The dialog stands outside the tabs, so a failure of either list or of a balance is told
  // whichever tab is in front.
  return (
    <Screen>
      <BackHeader title={t('Loan.selectSource')} onBack={navigation.goBack} />
      <Tabs tabs={[tab('account', accounts), tab('card', cards)]} selected={selected} onSelect={select} />
      {dialog}
    </Screen>
  );
}
