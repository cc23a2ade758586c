/*
 * Draws a newly issued card as a picture, with its number, CVV2 and expiry date laid over it.
 */
import { StyleSheet } from 'react-native';
import { addCardSpaceSeparator, toFaDigit } from '@/bank/digits';
import { CardPicture } from '@/commons/components/CardPicture';
import { isolateNumbers } from '@/commons/ui/isolate';
import { Picture } from '@/commons/ui/Picture';
import { Row } from '@/commons/ui/Row';
import { Text } from '@/commons/ui/Text';
import { colors, fonts } from '@/commons/ui/theme';
import { useTranslation } from '@/i18n';

/**
 * Without a cvv2 an empty text still holds its place in the bottom row, so that space-between
 * keeps the date at the far side. Without an expDate its text is left out altogether.
 */
export type IssuedCard = { cardNumber: string; expDate?: string; cvv2?: string | null };

/** The new card, until the plastic one is fetched from the branch. */
export function CardItem({ cardNumber, expDate, cvv2 }: IssuedCard) {
  // The card number is wrapped in U+2066 and U+2069, which isolate it as left-to-right text; among
  // right-to-left text its spaced groups could otherwise appear in the wrong order.
  const { t } = useTranslation();
  return (
    <CardPicture cardNumber={cardNumber} style={styles.card}>
      <Row style={{ gap: 8 }}>
        <Picture name="LogoIcon" size={35} />
        <Text weight="Bold" color={colors.grayHeader}>
          {t('OpenAccount.olvana')}
        </Text>
      </Row>
      <Text keepsDigits size={fonts.xxlargFont} color={colors.grayHeader} align="center">
        {`\u2066${addCardSpaceSeparator(cardNumber)}\u2069`}
      </Text>
      <Row style={{ justifyContent: 'space-between' }}>
        <Text keepsDigits color={colors.grayHeader}>
          {cvv2 ? `CVV2: ${cvv2}` : ''}
        </Text>
        {!!expDate && (
          <Text color={colors.grayHeader}>{isolateNumbers(`تاریخ انقضا: ${toFaDigit(expDate)}`)}</Text>
        )}
      </Row>
    </CardPicture>
  );
}

const styles = StyleSheet.create({
  card: { width: '100%', maxWidth: 360, height: 190, marginBottom: 10, alignSelf: 'center' },
});
