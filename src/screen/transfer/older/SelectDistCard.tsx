/*
 * Offers the saved cards in the shared picker and puts the chosen one into the store as the card
 * transfer's destination. There is a single tab, which therefore bears the page's own title. The
 * search looks at number and name alone, not at the bank.
 */
import { DestinationPicker } from '@/domain/pickers/older/DestinationPicker';
import { cardiTransferActions } from '@/domain/pickers/selections';
import { useTranslation } from '@/i18n';
import { useAppDispatch } from '@/state/hooks';
import type { PageProps } from '@/state/navigation';
import { cardDists } from './savedLists';

/** The saved cards. */
export default function SelectDistCard({ navigation }: PageProps<'selectDistCard'>) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const title = t('TransferScreen.disCard');
  return (
    <DestinationPicker
      title={title}
      tabs={[{ title, list: cardDists, type: 'card', onAdd: () => navigation.navigate('addNewDistCard') }]}
      searched={({ number, name }) => [number, name]}
      keepsFooter
      explainsFailure
      onSelect={(entry) => dispatch(cardiTransferActions.selectCardDist(entry))}
    />
  );
}
