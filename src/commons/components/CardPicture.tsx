import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import {
  getBankNameCardTextColor,
  getCardBankBackground,
  getCardNumberCardTextColor,
} from '@/bank/bankDirectory';
import { CardFace } from '../ui/CardFace';
import { colors } from '../ui/theme';

/** What can be read on the card's picture. A bank's light colour for its name holds in the top row only. */
export function inksOf(cardNumber: string) {
  const name = getBankNameCardTextColor(cardNumber) ?? colors.black;
  const number = getCardNumberCardTextColor(cardNumber) ?? colors.black;
  return { name, number, foot: /^#f/i.test(name) ? number : name };
}

type Props = { cardNumber: string; style: StyleProp<ViewStyle>; children: ReactNode };

/** A card in the colours of its bank, white while that is unknown. Its rows spread from top to bottom. */
export const CardPicture = ({ cardNumber, style, children }: Props) => (
  <View style={[styles.card, style]}>
    <CardFace bank={getCardBankBackground(cardNumber) ?? 'unknown_bank'} />
    {children}
  </View>
);

const styles = StyleSheet.create({
  card: {
    padding: 14,
    justifyContent: 'space-between',
    overflow: 'hidden',
    borderRadius: 14,
    borderWidth: 1,
    borderColor: colors.grayLightBorder,
    backgroundColor: colors.white,
  },
});
