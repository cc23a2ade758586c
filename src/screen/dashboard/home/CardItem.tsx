/*
 * Draws the two kinds of item in the counter's carousel: a saved card and the button that adds
 * one. Both take their size from the carousel's item width, so they line up as the user swipes.
 * The card's number decides its picture, its bank logo and the colours of the text on it. Neither
 * component changes any data; presses go out through the callbacks.
 */
import { StyleSheet } from 'react-native';
import { getCardBankLogo } from '@/bank/bankDirectory';
import { addCardSpaceSeparatorWithStart } from '@/bank/digits';
import { CardPicture, inksOf } from '@/commons/components/CardPicture';
import { useItemWidth } from '@/commons/components/Carousel';
import { DropDown } from '@/commons/ktv/DropDown';
import { isolate } from '@/commons/ui/isolate';
import { Picture } from '@/commons/ui/Picture';
import { Pressable } from '@/commons/ui/Pressable';
import { Row } from '@/commons/ui/Row';
import { Text } from '@/commons/ui/Text';
import { colors, fonts } from '@/commons/ui/theme';
import type { SavedCard } from '@/domain/counter/dashboardSlice';
import { useTranslation } from '@/i18n';
import { useScreenWidth } from '@/platform/screen';

/**
 * Keeps the shape at three to two: a width of 300 gives a height of 200.
 */
const sized = (width: number) => ({ width, height: (width * 2) / 3, alignSelf: 'center' }) as const;

/** Leaves a gap to the neighbours. */
const useSize = () => sized(useItemWidth() - 12);

/**
 * The callbacks take no argument, so the caller binds them to the card. Nothing is confirmed here:
 * `CardServices` answers `deleteCard` by asking the user first.
 */
type Props = { card: SavedCard; deleteCard: () => void; editCard: () => void };

export function CardItem({ card, deleteCard, editCard }: Props) {
  const { byLanguage } = useTranslation();
  const size = useSize();
  const { cardNumber, cardName, owner, expYear, expMonth } = card;
  const inks = inksOf(cardNumber);
  // Measured on the card after the gap is taken off, not on the screen: an item 250 wide leaves
  // 238 and gets the smaller fonts.
  const isSmall = size.width < 240;
  return (
    <CardPicture cardNumber={cardNumber} style={size}>
      <Row style={styles.top}>
        <Picture name={getCardBankLogo(cardNumber) ?? 'unknown_bank'} size={35} />
        <Text
          color={inks.name}
          weight="Bold"
          size={isSmall ? fonts.smallFont : undefined}
          numberOfLines={2}
          style={styles.wide}
        >
          {cardName.trim()}
        </Text>
        <DropDown
          icon="more"
          size={30}
          iconColor={inks.name}
          revert
          data={[
            { title: byLanguage('حذف', 'delete'), onPress: deleteCard },
            { title: byLanguage('ویرایش', 'edit'), onPress: editCard },
          ]}
        />
      </Row>
      <Text align="center" size={isSmall ? fonts.largFont : fonts.xlargFont} color={inks.number}>
        {isolate(addCardSpaceSeparatorWithStart(cardNumber))}
      </Text>
      <Row style={styles.row}>
        <Text color={inks.foot} numberOfLines={1} style={styles.wide}>
          {owner}
        </Text>
        <Text color={inks.foot}>{`${expYear}/${expMonth}`}</Text>
      </Row>
    </CardPicture>
  );
}

export function AddCardButton({ isLarge, onPress }: { isLarge?: boolean; onPress: () => void }) {
  const { t } = useTranslation();
  // Both sizes are computed on each render, since hooks may not be called conditionally. The large
  // one is the screen less 64: a screen 360 wide gives 296 by about 197.
  const [size, large] = [useSize(), sized(useScreenWidth() - 64)];
  return (
    <Pressable onPress={onPress} style={[styles.add, isLarge ? large : size]}>
      <Picture name="plus" size={36} color={colors.orangeTheme} />
      <Text align="center" color={colors.grayZambezi}>
        {t('common.addCard')}
      </Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  top: { gap: 4 },
  row: { gap: 8 },
  wide: { flex: 1 },
  add: {
    gap: 8,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 14,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: colors.grayDark,
    backgroundColor: colors.grayLightReceipt,
  },
});
