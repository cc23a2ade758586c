import { View } from 'react-native';
import { EmptyState } from '@/commons/components/EmptyState';
import { useTranslation } from '@/i18n';
import type { PageProps } from '@/state/navigation';
import { ChequePage, Step } from '../../pieces/ChequePage';
import { MenuRows } from '../../pieces/MenuRows';

const operations = [
  ['dashboard.cheque.confirmRegisteredCheque', 'ChequeConfirmIcon', 'confirmDigitalCheque'],
  ['dashboard.cheque.transferCheque', 'ChequeTransferIcon', 'transferDigitalCheque'],
  ['dashboard.cheque.lockCheque', 'ChequeLockIcon', 'chequeLocking'],
  ['dashboard.cheque.chequeUnLocking', 'ChequeUnLockIcon', 'chequeUnLocking'],
  ['dashboard.cheque.chequeCashing', 'ChequeCashIcon', 'chequeCashing'],
] as const;

/** What a holder can do with a cheque whose Sayad id is at hand. */
export default function Operations({ navigation }: PageProps<'operationCheque'>) {
  const { t } = useTranslation();
  return (
    <ChequePage title={t('dashboard.cheque.chequeOperation')}>
      <Step>
        <View style={{ gap: 16 }}>
          <EmptyState type="info" description={t('dashboard.cheque.pichakHeaderDescription')} />
          <MenuRows
            entries={operations.map(([label, icon, route]) => [
              label,
              icon,
              () => navigation.navigate(route),
            ])}
          />
        </View>
      </Step>
    </ChequePage>
  );
}
