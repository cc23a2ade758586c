/*
 * Lets the user pick a saved destination card; without isLoan the picker lists ordinary cards, not
 * loan cards.
 */
import { useTranslation } from '@/i18n';
import type { PageProps } from '@/state/navigation';
import { type PickerParams, SavedCardPicker } from './SavedCardPicker';

export default function CardDestSelector({ route }: PageProps<'dashboardCardDestList', PickerParams>) {
  const { t } = useTranslation();
  return <SavedCardPicker title={t('TransferScreen.disCard')} onSelect={route.params?.onSelect} />;
}
