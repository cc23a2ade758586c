/*
 * Offers the saved destinations in two tabs, accounts and IBANs, which differ in their list, their
 * type and the page that adds a new one. The search looks at the number, the name and both forms
 * of the bank's name, without regard to case. A choice from either tab goes into the store by the
 * same `selectAccountDist`, so its readers get accounts and IBANs alike.
 */
import { getBankName } from '@/bank/bankDirectory';
import { DestinationPicker } from '@/domain/pickers/older/DestinationPicker';
import { selectAccountDist } from '@/domain/pickers/selections';
import { useTranslation } from '@/i18n';
import { useAppDispatch } from '@/state/hooks';
import type { PageProps } from '@/state/navigation';
import { accountDists, shabaDists } from './savedLists';

/** The saved accounts and IBANs. */
export default function SelectDistAcc({ navigation }: PageProps<'selectDistAccount'>) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  return (
    <DestinationPicker
      title={t('TransferScreen.disIbanAccount')}
      tabs={[
        {
          title: t('TransferScreen.account'),
          list: accountDists,
          type: 'account',
          onAdd: () => navigation.navigate('addNewDistAccount'),
        },
        {
          title: t('TransferScreen.iban'),
          list: shabaDists,
          type: 'iban',
          onAdd: () => navigation.navigate('addNewDistIban'),
        },
      ]}
      searched={({ number, name }) => [number, name, getBankName(number), getBankName(number, true)]}
      ignoresCase
      onSelect={(entry) => dispatch(selectAccountDist(entry))}
    />
  );
}
