import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { displayFormatNumber } from '../../../bank/bankDirectory';
import { toFaDigit } from '../../../bank/digits';
import { isolateNumbers } from '../../../commons/ui/isolate';
import { Picture, type PictureName } from '../../../commons/ui/Picture';
import { Pressable } from '../../../commons/ui/Pressable';
import { Row } from '../../../commons/ui/Row';
import { Text } from '../../../commons/ui/Text';
import { colors, fonts } from '../../../commons/ui/theme';
import { useTranslation } from '../../../i18n';
import { useRevealedBalance } from '../form/useRevealedBalance';
import { BalanceReveal } from '../form/Withdrawable';
import type { RepeatEntry, RepeatKind } from './RepetitiveStateSlice';

type Props = { type: RepeatKind; item: RepeatEntry; onPress: () => void; onLongPress: () => void };

/** The same in both languages. */
const RECIPIENT = 'نام گیرنده';

const destinationLabels = { h2h: 'desination', b2b: 'disIban', c2c: 'disCard' } as const;

export function ListItem({ type, item, onPress, onLongPress }: Props) {
  const { t } = useTranslation();
  // The bank takes the id of a card's entry for that of its card.
  const sourceId = type === 'c2c' ? item.id || item.panId : item.panId;
  const balance = useRevealedBalance(type === 'c2c' ? 'card' : 'account', sourceId);
  const amount = `${toFaDigit(item.amount, true)} ${t('main.rial')}`;
  const shown = (number: string) => isolateNumbers(displayFormatNumber(number));

  return (
    <View style={styles.card}>
      {/* Behind the rows, since one of them holds a button of its own. */}
      <Pressable
        accessibilityLabel={`${item.destinationOwner} ${amount}`}
        onPress={onPress}
        onLongPress={onLongPress}
        style={[StyleSheet.absoluteFill, styles.face]}
      />
      <Line icon="idCard" label={RECIPIENT} value={item.destinationOwner} />
      <Line icon="hand_coin" label={t('TransferScreen.source')} value={shown(item.source)} />
      {Boolean(sourceId) && (
        <Line icon="coins" label={t('TransferScreen.withdrawable')}>
          <BalanceReveal {...balance} />
        </Line>
      )}
      <Line
        icon="hand_coin"
        label={t(`TransferScreen.${destinationLabels[type]}`)}
        value={shown(item.destination)}
      />
      <Line icon="coins" label={t('TransferScreen.mablagh')} value={amount} />
    </View>
  );
}

type LineProps = { icon: PictureName; label: string; value?: string; children?: ReactNode };

const Line = ({ icon, label, value, children }: LineProps) => (
  <Row pointerEvents="box-none" style={styles.line}>
    <View pointerEvents="none" style={{ flex: 1 }}>
      <Row style={{ gap: 8 }}>
        <Picture name={icon} size={18} color={colors.orangeTheme} />
        <Text size={fonts.smallFont} color={colors.grayZambezi}>
          {label}
        </Text>
        <Text align="end" weight="Bold" size={fonts.smallFont} color={colors.blueDark} style={{ flex: 1 }}>
          {value}
        </Text>
      </Row>
    </View>
    {children}
  </Row>
);

const styles = StyleSheet.create({
  card: { paddingHorizontal: 12, paddingVertical: 8 },
  face: { borderRadius: 8, borderWidth: 1, borderColor: colors.gray, backgroundColor: colors.white },
  line: { minHeight: 32 },
});
