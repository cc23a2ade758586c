/*
 * Shows the number, name and owner of one card, found in the store by the id that the route
 * carries. Editing the name leads to the changeCardName page, which gets the same id.
 */
import type { Id } from '@/api/rows';
import { addCardSeprator } from '@/bank/digits';
import { isolate } from '@/commons/ui/isolate';
import { sameId } from '@/domain/records/recordSlice';
import { useTranslation } from '@/i18n';
import { useAppSelector } from '@/state/hooks';
import type { PageProps } from '@/state/navigation';
import { selectUserCards } from '@/state/selectors';
import { Fact, InfoPage } from '../InfoPage';
import { nameOf } from './ownCard';

/** What the bank knows of a card. */
export default function CardInfo({ navigation, route }: PageProps<'cardInfo', { cardId: Id }>) {
  const { t } = useTranslation();
  const cardId = route.params?.cardId ?? '';
  // A card that stands in both lists is taken from the first. sameId lets an id given as text
  // match a numeric one, so '9' finds the card 9. Without a match the card is undefined, and the
  // page still opens, with no values.
  const card = useAppSelector((state) =>
    [...selectUserCards(state), ...state.card.userCards].find(({ id }) => sameId(id, cardId)),
  );

  return (
    <InfoPage title={t('CardsListScreen.cardInfo')} onBack={navigation.goBack}>
      <Fact label={t('CardsListScreen.cardNumber')} value={card && isolate(addCardSeprator(card.number))} />
      <Fact
        label={t('CardsListScreen.cardName')}
        value={card && nameOf(card)}
        onEdit={() => navigation.navigate('changeCardName', { id: cardId })}
      />
      <Fact label={t('CardsListScreen.cardOwner')} value={card?.owner} />
    </InfoPage>
  );
}
