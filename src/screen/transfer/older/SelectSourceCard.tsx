/*
 * Offers the customer's cards that pass `hasService` for the card transfer services, searched by
 * number and type. The list comes from the store, and the picker gets the functions that load it
 * and ask for a balance.
 */
import { SourcePicker } from '@/domain/pickers/older/SourcePicker';
import { cardiTransferActions } from '@/domain/pickers/selections';
import { getBalance, getCardsList } from '@/domain/records/lists/cardsListActions';
import { hasService } from '@/domain/records/records';
import { useTranslation } from '@/i18n';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import type { PageProps } from '@/state/navigation';
import { selectUserCards } from '@/state/selectors';
import { cardTransferServices } from './savedLists';

/** The cards that can make a transfer. `onAction` is told once the choice is in the store. */
export default function SelectSourceCard({ route }: PageProps<'selectSourceCard', { onAction: () => void }>) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const cards = useAppSelector(selectUserCards);
  return (
    <SourcePicker
      title={t('TransferScreen.firstCard')}
      items={cards.filter((card) => hasService(card, ...cardTransferServices))}
      searched={({ number, type }) => [number, type]}
      load={getCardsList}
      getBalance={getBalance}
      onSelect={(card) => {
        // The order matters: a dispatched plain action is in the store at once, so `onAction` can
        // already read the new card. Params and callback may both be missing.
        dispatch(cardiTransferActions.selectCardSource(card));
        route.params?.onAction?.();
      }}
    />
  );
}
