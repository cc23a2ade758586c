/*
 * Offers a link that opens the batch page and passes it the rows and the service name as route
 * parameters, so that page needs no request for its list.
 */
import { useTranslation } from '@/i18n';
import { useAppNavigation } from '@/state/navigation';
import { Link } from '../pieces';
import type { BatchRow } from './BatchDetailItem';

/** Leads to the single transactions of a batch. */
export function BatchLink({ data, serviceName }: { data?: BatchRow[]; serviceName?: string }) {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  return (
    <Link
      text={t('Cartable.showBatchDetails')}
      onPress={() => navigation.navigate('batchDetails', { data, serviceName })}
    />
  );
}
