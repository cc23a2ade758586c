import { useEffect, useState } from 'react';
import { conditionalCall } from '../../../api/channel';
import { getBankName } from '../../../bank/bankDirectory';
import { BackHeader } from '../../../commons/ktv/BackHeader';
import { FailureDialog } from '../../../commons/ktv/FailureDialog';
import { Screen } from '../../../commons/ktv/Screen';
import { type Tab, Tabs } from '../../../commons/ui/Tabs';
import { PickerList } from '../../../domain/pickers/older/PickerList';
import { SelectAccListItem } from '../../../domain/pickers/older/SelectAccListItem';
import { useTranslation } from '../../../i18n';
import { useAppDispatch, useAppSelector } from '../../../state/hooks';
import { type PageProps, useAppNavigation } from '../../../state/navigation';
import { selectUserStatementSourceList } from '../../../state/selectors';
import { getSourceList, hideSourceErrorModal, selectSource } from './statementActions';

type Kind = 'deposit' | 'card';

export default function SelectStatementSource({ navigation }: PageProps<'selectStatementSource'>) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const failure = useAppSelector((state) => state.statement.getSourceError);
  const [kind, setKind] = useState<Kind>('deposit');

  useEffect(() => {
    conditionalCall(() => Promise.all([dispatch(getSourceList(false)), dispatch(getSourceList(true))]));
    return () => void dispatch(hideSourceErrorModal());
  }, [dispatch]);

  const tabs: Tab<Kind>[] = [
    { key: 'deposit', title: t('Statement.account'), content: <StatementList ofAccounts /> },
    { key: 'card', title: t('Statement.card'), content: <StatementList ofAccounts={false} /> },
  ];
  return (
    <Screen>
      <BackHeader title="انتخاب مبدا" onBack={navigation.goBack} />
      <Tabs tabs={tabs} selected={kind} onSelect={setKind} />
      <FailureDialog text={failure} onDismiss={() => dispatch(hideSourceErrorModal())} />
    </Screen>
  );
}

function StatementList({ ofAccounts }: { ofAccounts: boolean }) {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const { accounts, cards } = useAppSelector(selectUserStatementSourceList);
  const isLoading = useAppSelector((state) => state.statement.getSourceLoading);
  return (
    <PickerList
      items={ofAccounts ? accounts : cards}
      searched={({ number, name }) => [number, name, getBankName(number), getBankName(number, true)]}
      ignoresCase
      isLoading={isLoading}
      reload={() => dispatch(getSourceList(ofAccounts))}
      renderItem={(source) => (
        <SelectAccListItem
          title={source.name}
          number={source.number}
          isDist={!ofAccounts}
          onPress={() => {
            dispatch(selectSource(source));
            navigation.goBack();
          }}
        />
      )}
    />
  );
}
