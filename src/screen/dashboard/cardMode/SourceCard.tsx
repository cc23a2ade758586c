import { StyleSheet, View } from 'react-native';
import { getCardBankLogo } from '@/bank/bankDirectory';
import { addCardStarSeperator } from '@/bank/digits';
import { isolate } from '@/commons/ui/isolate';
import { Picture } from '@/commons/ui/Picture';
import { Row } from '@/commons/ui/Row';
import { Text } from '@/commons/ui/Text';
import { colors, fonts } from '@/commons/ui/theme';
import { useSelectedCard } from '@/domain/counter/useSelectedCard';
import { useTranslation } from '@/i18n';

/** Heads a form of the counter: the card that is going to pay. */
export function SourceCard() {
  const { t } = useTranslation();
  const { cardNumber, cardName, owner } = useSelectedCard();
  return (
    <Row style={styles.box}>
      <Picture name={getCardBankLogo(cardNumber) ?? 'unknown_bank'} size={36} />
      <View style={{ flex: 1 }}>
        <Text size={fonts.xSmallFont} color={colors.grayZambezi}>
          {t('Dashboard.sourceCard')}
        </Text>
        <Text weight="Bold" color={colors.blueDark}>
          {isolate(addCardStarSeperator(cardNumber))}
        </Text>
        <Text size={fonts.smallFont} color={colors.grayZambezi} numberOfLines={1}>
          {[cardName.trim(), owner].filter(Boolean).join(' - ')}
        </Text>
      </View>
    </Row>
  );
}

const styles = StyleSheet.create({
  box: {
    gap: 12,
    padding: 12,
    borderRadius: 8,
    borderWidth: 1,
    borderColor: colors.grayLightBorder,
    backgroundColor: colors.white,
  },
});
