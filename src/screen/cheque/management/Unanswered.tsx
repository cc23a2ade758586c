import { EmptyState } from '@/commons/components/EmptyState';
import { useTranslation } from '@/i18n';
import { LoadFailed, Waiting } from '../pieces/Waiting';

/** In the place of a cheque that the bank has not told yet, or could not tell. */
export const Unanswered = ({ failure, onRetry }: { failure?: string; onRetry: () => void }) =>
  failure ? <LoadFailed text={failure} onRetry={onRetry} /> : <Waiting isOpen />;

/** For a page that was opened without a cheque. */
export function NoCheque() {
  const { t } = useTranslation();
  return <EmptyState description={t('dashboard.cheque.management.noChequeChosen')} />;
}
