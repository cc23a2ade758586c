/*
 * Shows the shared card picker for the cardless service and hands it the callback from the route's
 * parameters.
 */
import { CardPicker, type PickedCard } from '@/domain/payees/CardPicker';
import type { PageProps } from '@/state/navigation';

type Props = PageProps<'cardlessCashCardPicker', { onSelect: (card: PickedCard) => void }>;

export default function CardlessCardPicker({ route }: Props) {
  return <CardPicker service="CardlessCash" alwaysLoads onSelect={route.params?.onSelect} />;
}
