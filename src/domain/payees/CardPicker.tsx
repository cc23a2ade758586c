import { useState } from 'react';
import { Picture } from '@/commons/ui/Picture';
import { themeColors } from '@/commons/ui/theme';
import { SourcePicker } from '@/domain/pickers/older/SourcePicker';
import { getBalance, getCardsList } from '@/domain/records/lists/cardsListActions';
import { hasService } from '@/domain/records/records';
import { useTranslation } from '@/i18n';
import { useAppSelector } from '@/state/hooks';
import { selectUserCards } from '@/state/selectors';

export type PickedCard = ReturnType<typeof selectUserCards>[number];

type Props = {
  /** Only cards on which it is enabled are listed. */
  service: 'CardlessCash' | 'ETC';
  /** Otherwise the cards are loaded only where none are known. */
  alwaysLoads?: boolean;
  onSelect?: (card: PickedCard) => void;
};

/** A whole page on which the customer picks the card that shall pay for a service. */
export function CardPicker({ service, alwaysLoads = false, onSelect }: Props) {
  const { t } = useTranslation();
  const cards = useAppSelector(selectUserCards);
  const [loadsAtOpening] = useState(alwaysLoads || !cards.length);

  return (
    <SourcePicker
      title={t('CardLessCash.selectCard')}
      items={cards.filter((card) => hasService(card, service))}
      icon={<Picture name="olvana_icon" size={18} color={themeColors.secondaryColor} />}
      load={getCardsList}
      loadsAtOpening={loadsAtOpening}
      getBalance={getBalance}
      onSelect={(card) => onSelect?.(card)}
    />
  );
}
