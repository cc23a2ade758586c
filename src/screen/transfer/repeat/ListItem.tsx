/*
 * Shows one kept transfer as a card with its recipient, source, balance, destination and amount.
 * The balance has its own state from useRevealedBalance and is shown through BalanceReveal; taps
 * and long presses go to the list that renders the item.
 */
import { inRials } from '@/bank/amounts';
import { displayFormatNumber } from '@/bank/bankDirectory';
import type { Told } from '@/bank/digits';
import { RepeatCard, RepeatLine } from '@/commons/ktv/RepeatCard';
import { isolateNumbers } from '@/commons/ui/isolate';
import { useTranslation } from '@/i18n';
import { useRevealedBalance } from '../form/useRevealedBalance';
import { BalanceReveal } from '../form/Withdrawable';
import type { RepeatEntry, RepeatKind } from './RepetitiveStateSlice';

type Props = { type: RepeatKind; item: RepeatEntry; onPress: () => void; onLongPress: () => void };

/** The same in both languages. */
const RECIPIENT = 'نام گیرنده';

/**
 * The values are the ends of text keys, misspellings included: 'h2h' gives
 * 'TransferScreen.desination'. Correcting one here alone would lose its text.
 */
const destinationLabels = { h2h: 'desination', b2b: 'disIban', c2c: 'disCard' } as const;

/**
 * The source, destination and amount go to RepeatCard as `needs`. An entry that lacks its amount
 * doesn't start a transfer when tapped, but a long press still offers to delete it.
 */
export function ListItem({ type, item, onPress, onLongPress }: Props) {
  const { t } = useTranslation();
  // The bank takes the id of a card's entry for that of its card.
  const sourceId = type === 'c2c' ? item.id || item.panId : item.panId;
  // Called even without an id, since hooks must run on every render; the line for the balance is
  // then left out below.
  const balance = useRevealedBalance(type === 'c2c' ? 'card' : 'account', sourceId);
  // Also part of the card's spoken name. A null amount drops out there, leaving just the
  // recipient's name.
  const amount = inRials(item.amount);
  const shown = (number: Told) => isolateNumbers(displayFormatNumber(number));

  return (
    <RepeatCard
      name={[item.destinationOwner, amount].filter(Boolean).join(' ')}
      needs={[item.source, item.destination, item.amount]}
      onPress={onPress}
      onLongPress={onLongPress}
    >
      <RepeatLine icon="idCard" label={RECIPIENT} value={item.destinationOwner} />
      <RepeatLine icon="hand_coin" label={t('TransferScreen.source')} value={shown(item.source)} />
      {Boolean(sourceId) && (
        <RepeatLine icon="coins" label={t('TransferScreen.withdrawable')}>
          <BalanceReveal {...balance} />
        </RepeatLine>
      )}
      <RepeatLine
        icon="hand_coin"
        label={t(`TransferScreen.${destinationLabels[type]}`)}
        value={shown(item.destination)}
      />
      <RepeatLine icon="coins" label={t('TransferScreen.mablagh')} value={amount} />
    </RepeatCard>
  );
}
