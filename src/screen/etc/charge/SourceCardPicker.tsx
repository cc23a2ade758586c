/*
 * Wires the shared card picker to the ETC service, passing the picked card to the opener's
 * callback.
 */
import { CardPicker, type PickedCard } from '@/domain/payees/CardPicker';
import type { PageProps } from '@/state/navigation';

type Props = PageProps<'etcSourceCard', { onSelect: (card: PickedCard) => void }>;

export default function SourceCardPicker({ route }: Props) {
  return <CardPicker service="ETC" onSelect={route.params?.onSelect} />;
}
