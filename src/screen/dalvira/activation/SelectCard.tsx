/*
 * Lists the customer's cards, filtered by their transfer services, and hands the chosen number to
 * the page that opened this one. The cards come from the store, which `getCardsList` fills, and
 * the choice goes back through the `setCardNumber` callback in the route's parameters.
 */
import { asText } from '@/bank/digits';
import { BackHeader } from '@/commons/ktv/BackHeader';
import { Screen } from '@/commons/ktv/Screen';
import { PickerList } from '@/domain/pickers/older/PickerList';
import { SelectAccListItem } from '@/domain/pickers/older/SelectAccListItem';
import { useListLoads } from '@/domain/pickers/older/useListLoads';
import { getCardsList } from '@/domain/records/lists/cardsListActions';
import { hasService, type ListedCard } from '@/domain/records/records';
import { useTranslation } from '@/i18n';
import { useAppSelector } from '@/state/hooks';
import type { PageProps } from '@/state/navigation';
import { selectUserCards } from '@/state/selectors';

type Props = PageProps<'dalviraSelectCard', { setCardNumber: (cardNumber: string) => void }>;

/** Picks the card that a token is for. */
export default function SelectCard({ navigation, route }: Props) {
  const { t } = useTranslation();
  const cards = useAppSelector(selectUserCards);
  // Only one loader is passed, so its state is `lists[0]` below.
  const { lists, dialog } = useListLoads([getCardsList]);

  const row = ({ name, number }: ListedCard) => (
    <SelectAccListItem
      title={name}
      number={number}
      onPress={() => {
        // The caller gets the number without dashes: 9900-1131-0927-7460 becomes 9900113109277460.
        // It is handed over before going back, so the former page has it when it comes to the
        // front.
        route.params?.setCardNumber?.(asText(number).replace(/-/g, ''));
        navigation.goBack();
      }}
    />
  );

  return (
    <Screen>
      <BackHeader title={t('Dalvira.cardSelect')} onBack={navigation.goBack} />
      <PickerList
        {...lists[0]}
        items={cards.filter((card) => hasService(card, 'Card_Transfer', 'Card_ShetabTransfer'))}
        renderItem={row}
      />
      {dialog}
    </Screen>
  );
}
