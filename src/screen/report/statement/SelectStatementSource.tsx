/*
 * Lets the user pick the account or card for a statement, on two tabs with a searchable list each.
 * The page starts one load per kind and passes its state to the matching list, which reads its
 * rows from the store. Pressing a row dispatches the choice and goes back.
 */
import { useState } from 'react';
import { getBankName } from '@/bank/bankDirectory';
import { BackHeader } from '@/commons/ktv/BackHeader';
import { Screen } from '@/commons/ktv/Screen';
import { type Tab, Tabs } from '@/commons/ui/Tabs';
import { useOpeningLoad } from '@/domain/asking/useOpeningLoad';
import { PickerList } from '@/domain/pickers/older/PickerList';
import { SelectAccListItem } from '@/domain/pickers/older/SelectAccListItem';
import { useTranslation } from '@/i18n';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { type PageProps, useAppNavigation } from '@/state/navigation';
import { selectUserStatementSourceList } from '@/state/selectors';
import { getSourceList, selectSource } from './statementActions';

type Kind = 'deposit' | 'card';

export default function SelectStatementSource({ navigation }: PageProps<'selectStatementSource'>) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const [kind, setKind] = useState<Kind>('deposit');

  // Both loads belong to the page and not to the lists, so their state doesn't depend on which tab
  // is mounted. The argument tells the kinds apart: true for accounts, false for cards.
  const cards = useOpeningLoad(() => dispatch(getSourceList(false)));
  const accounts = useOpeningLoad(() => dispatch(getSourceList(true)));

  const tabs: Tab<Kind>[] = [
    { key: 'deposit', title: t('Statement.account'), content: <StatementList ofAccounts {...accounts} /> },
    { key: 'card', title: t('Statement.card'), content: <StatementList ofAccounts={false} {...cards} /> },
  ];
  return (
    <Screen>
      <BackHeader title="انتخاب مبدا" onBack={navigation.goBack} />
      <Tabs tabs={tabs} selected={kind} onSelect={setKind} />
    </Screen>
  );
}

/**
 * The result of useOpeningLoad is spread into the list's props, so a field added to that hook
 * arrives here too and is passed on to PickerList.
 */
type ListProps = { ofAccounts: boolean } & ReturnType<typeof useOpeningLoad>;

function StatementList({ ofAccounts, load, dialog, ...loading }: ListProps) {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  // One selector gives both kinds, and ofAccounts decides which is shown. The search also looks at
  // two forms of the bank's name worked out from the number, so a row can be found by its bank.
  const { accounts, cards } = useAppSelector(selectUserStatementSourceList);
  return (
    <>
      <PickerList
        items={ofAccounts ? accounts : cards}
        searched={({ number, name }) => [number, name, getBankName(number), getBankName(number, true)]}
        ignoresCase
        {...loading}
        reload={load}
        renderItem={(source) => (
          <SelectAccListItem
            title={source.name}
            number={source.number}
            isDist={!ofAccounts}
            onPress={() => {
              // goBack carries no value, so the choice has to be dispatched before the page is
              // left.
              dispatch(selectSource(source));
              navigation.goBack();
            }}
          />
        )}
      />
      {dialog}
    </>
  );
}
