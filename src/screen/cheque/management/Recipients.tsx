import type { ChakadPerson } from '@/api/answers/chakad';
import { useTranslation } from '@/i18n';
import { PersonBoxes } from '../pieces/PersonBoxes';

/** Those to whom the cheque was written. */
export function Recipients({ persons }: { persons?: ChakadPerson[] }) {
  const { t } = useTranslation();
  return (
    <PersonBoxes
      persons={persons}
      title={t('dashboard.cheque.management.recipientInfo')}
      pluralTitle={t('dashboard.cheque.management.recipientsInfo')}
    />
  );
}
