import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { type BankMark, getBankNameTextColor, getCardNumberTextColor } from '@/bank/bankPictures';
import { bankMarks } from './bankMarks';
import { gradient } from './gradient';
import { colors } from './theme';

type Props = { bank: BankMark; style?: StyleProp<ViewStyle> };

/**
 * A bank's card as a background; it fills what holds it. Where the bank's name is written in a light colour,
 * the card is dark behind it.
 */
export function CardFace({ bank, style }: Props) {
  if (bank === 'unknown_bank') return null;
  const color = bank === 'Olvana' ? colors.orageNew : bankMarks[bank][2];
  const tint = `${color}3d`;
  const face = /^#f/i.test(getCardNumberTextColor(bank))
    ? `linear-gradient(150deg, #2b2b2b, ${color})`
    : /^#f/i.test(getBankNameTextColor(bank))
      ? `linear-gradient(${color} 0%, ${color} 30%, ${tint} 42%, ${tint})`
      : `linear-gradient(150deg, #ffffff, ${tint})`;
  return (
    <View
      aria-hidden
      style={[StyleSheet.absoluteFill, { backgroundColor: 'white' }, gradient(face), style]}
    />
  );
}
