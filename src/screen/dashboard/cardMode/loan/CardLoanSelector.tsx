/*
 * Opens the saved card picker for loan cards and passes it the onSelect that came with the route.
 */
import { useTranslation } from '@/i18n';
import type { PageProps } from '@/state/navigation';
import { type PickerParams, SavedCardPicker } from '../transfer/SavedCardPicker';

export default function CardLoanSelector({ route }: PageProps<'dashBoardCardLoanSelector', PickerParams>) {
  const { t } = useTranslation();
  return <SavedCardPicker isLoan title={t('Dashboard.cardDest')} onSelect={route.params?.onSelect} />;
}
