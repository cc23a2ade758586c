/*
 * Shows the card from the route params and, once the customer agrees, dispatches `blockCard` with
 * its number. The Confirmation component does the asking and the sending.
 */
import { Confirmation } from '@/domain/operation/Confirmation';
import { useTranslation } from '@/i18n';
import { useAppDispatch } from '@/state/hooks';
import type { PageProps } from '@/state/navigation';
import { blockCard, cardRow } from './cardOperations';
import { nameOf, type OwnCard } from './ownCard';

/** Asks for no PIN: whoever has lost a card must be able to stop it at once. */
export default function BlockCard({ route }: PageProps<'blockCard', { selectedCard: OwnCard }>) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  // May be undefined, so each row reads it with a guard and the page still draws without a card.
  const card = route.params?.selectedCard;

  return (
    <Confirmation
      title={t('CardsListScreen.blockingCard')}
      leaveIcon="close"
      rows={[
        cardRow(card?.number),
        { label: t('CardsListScreen.nameCard'), value: card && nameOf(card) },
        { label: t('CardsListScreen.typeCard'), value: card?.type },
      ]}
      agreement={t('CardsListScreen.iAgreeWithBlockingAboveCard')}
      send={() => dispatch(blockCard(card?.number ?? ''))}
      onUnknown={null}
    />
  );
}
