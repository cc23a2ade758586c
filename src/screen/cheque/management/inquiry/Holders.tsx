/*
 * Shows a cheque's holders under a title for one person or for several, leaving the layout and the
 * choice of title to PersonBoxes.
 */
import type { ChakadPerson } from '@/api/answers/chakad';
import { useTranslation } from '@/i18n';
import { PersonBoxes } from '../../pieces/PersonBoxes';

export function Holders({ persons }: { persons?: ChakadPerson[] }) {
  const { t } = useTranslation();
  return (
    <PersonBoxes
      persons={persons}
      title={t('dashboard.cheque.management.holderInfo')}
      pluralTitle={t('dashboard.cheque.management.holdersInfo')}
      icon="PeopleInfoIcon"
    />
  );
}
