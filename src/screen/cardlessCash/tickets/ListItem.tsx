import { StyleSheet, View } from 'react-native';
import type { CardlessTicket } from '../../../api/answers/cardlessCash';
import { displayFormatNumber } from '../../../bank/bankDirectory';
import { toFaDigit } from '../../../bank/digits';
import { DropDown } from '../../../commons/ktv/DropDown';
import { isolate } from '../../../commons/ui/isolate';
import { Row } from '../../../commons/ui/Row';
import { Text } from '../../../commons/ui/Text';
import { cardShadowStyle, colors, fonts } from '../../../commons/ui/theme';
import { useTranslation } from '../../../i18n';

const NOT_TAKEN = '4';

type Props = { ticket: CardlessTicket; onPressInfo: () => void; onPressCancel: () => void };

export function ListItem({ ticket, onPressInfo, onPressCancel }: Props) {
  const { t } = useTranslation();
  const canCancel = String(ticket.ticketStatus) === NOT_TAKEN;
  const info = { title: t('CardLessCash.receiptInfo'), onPress: onPressInfo };
  const cancel = { title: t('CardLessCash.cancel'), onPress: onPressCancel };

  return (
    <View style={styles.card}>
      <Row style={styles.upper}>
        <View style={styles.names}>
          <Text weight="Bold" color={colors.blueDark}>
            {isolate(displayFormatNumber(ticket.cardNumber))}
          </Text>
          <Text size={fonts.smallFont} color={colors.grayZambezi}>
            {t('CardLessCash.mobileNumber')}: {toFaDigit(ticket.phoneNumber)}
          </Text>
        </View>
        <DropDown icon="more" size={30} data={canCancel ? [info, cancel] : [info]} />
      </Row>
      <Row style={styles.lower}>
        <Text
          size={fonts.smallFont}
          color={canCancel ? colors.darkOrange : colors.grayZambezi}
          style={{ flexShrink: 1 }}
        >
          {ticket.ticketStatusDesc}
        </Text>
        <Text weight="Bold" color={colors.blueDark}>
          {toFaDigit(ticket.ticketAmount, true)} {t('main.rial')}
        </Text>
      </Row>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { ...cardShadowStyle, paddingHorizontal: 14, borderRadius: 8, backgroundColor: colors.white },
  upper: { paddingVertical: 10 },
  names: { flex: 1, gap: 4 },
  lower: {
    justifyContent: 'space-between',
    paddingVertical: 10,
    gap: 12,
    borderTopWidth: 1,
    borderTopColor: colors.grayLightReceipt,
  },
});
