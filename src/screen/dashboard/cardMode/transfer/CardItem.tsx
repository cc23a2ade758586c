/*
 * Draws a bank card as a bordered row in two forms: a saved card that can be picked or deleted,
 * and a card just looked up with a switch for saving it. Both share the same logo, name and number
 * lines and the same narrow labelled column at the side. No state is kept here; presses and switch
 * changes go to the caller.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { getCardBankLogo } from '@/bank/bankDirectory';
import { addCardSeprator } from '@/bank/digits';
import { isolate } from '@/commons/ui/isolate';
import { Picture } from '@/commons/ui/Picture';
import { Pressable } from '@/commons/ui/Pressable';
import { Row } from '@/commons/ui/Row';
import { Switch } from '@/commons/ui/Switch';
import { Text } from '@/commons/ui/Text';
import { colors, fonts } from '@/commons/ui/theme';
import { useTranslation } from '@/i18n';

type Card = { number: string; cardName: string };

/**
 * The logo follows from the number, and a number without a known bank gets the unknown_bank
 * picture. The name is cut to one line so that a long one can't stretch the row.
 */
const CardLines = ({ number, cardName }: Card) => (
  <Row style={styles.card}>
    <Picture name={getCardBankLogo(number) ?? 'unknown_bank'} size={32} />
    <View style={styles.wide}>
      <Text weight="Bold" color={colors.blueDark} numberOfLines={1}>
        {cardName}
      </Text>
      <Text size={fonts.smallFont} color={colors.grayZambezi}>
        {isolate(addCardSeprator(number))}
      </Text>
    </View>
  </Row>
);

/**
 * Sets a small caption under a control. Both kinds of row use it, so their side columns line up
 * alike.
 */
const Labelled = ({ text, color, children }: { text: string; color: string; children: ReactNode }) => (
  <View style={styles.side}>
    {children}
    <Text size={fonts.xSmallFont} color={color} align="center">
      {text}
    </Text>
  </View>
);

/** A saved card in a picker. */
export function CardItem({
  onPress,
  onDelete,
  ...card
}: Card & { onPress: () => void; onDelete: () => void }) {
  // The card and the delete button are separate press areas side by side, so deleting never picks
  // the card as well. The delete label includes the card's name to tell the rows apart for a
  // screen reader; an empty name is filtered out and leaves no trailing space.
  const { t } = useTranslation();
  return (
    <Row style={styles.box}>
      <Pressable onPress={onPress} style={styles.wide}>
        <CardLines {...card} />
      </Pressable>
      <Pressable
        accessibilityLabel={[t('main.delete'), card.cardName].filter(Boolean).join(' ')}
        onPress={onDelete}
      >
        <Labelled text={t('main.delete')} color={colors.grayZambezi}>
          <Picture name="delete" size={22} color={colors.redError} />
        </Labelled>
      </Pressable>
    </Row>
  );
}

type ResultProps = {
  number: string;
  /**
   * Shown as it comes on the name line, so a caller that wants the bank's name in front must put
   * it there.
   */
  owner: string;
  /**
   * The switch shows this value and keeps none of its own: unless the caller updates it from
   * onValueChange, the switch doesn't stay turned.
   */
  shouldSave: boolean;
  onValueChange: (on: boolean) => void;
};

/** A card whose owner the bank has just named, with the offer to save it. */
export function CardInquiryResult({ number, owner, shouldSave, onValueChange }: ResultProps) {
  const { t } = useTranslation();
  // One text serves as the visible caption and as the switch's accessibility label.
  const text = t('Dashboard.shouldSave');
  return (
    <Row style={styles.box}>
      <View style={styles.wide}>
        <CardLines number={number} cardName={owner} />
      </View>
      <Labelled text={text} color={shouldSave ? colors.green : colors.grayZambezi}>
        <Switch
          accessibilityLabel={text}
          value={shouldSave}
          onValueChange={onValueChange}
          thumbColor={shouldSave ? colors.green : colors.grayLightBrachItem}
          trackColor={{ false: colors.grayDark, true: colors.greenReceipt }}
        />
      </Labelled>
    </Row>
  );
}

/**
 * The wide part takes the room that the side column leaves.
 */
const styles = StyleSheet.create({
  box: {
    borderRadius: 8,
    borderWidth: 1,
    borderColor: colors.grayLightBorder,
    backgroundColor: colors.white,
  },
  wide: { flex: 1 },
  card: { minHeight: 64, padding: 12, gap: 12 },
  side: { alignItems: 'center', gap: 2, paddingVertical: 8, paddingHorizontal: 12 },
});
