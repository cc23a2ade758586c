/*
 * Draws one saved bill as a card with two separate touch targets: a wide area with the logo, title
 * and detail that calls `onPress`, and a menu whose single entry calls `onDelete`. The menu is a
 * sibling of the pressable and not its child, so opening it does not count as a press on the bill.
 * The component holds no state and changes no list itself.
 */
import { StyleSheet, View } from 'react-native';
import { getBillLogo } from '@/bank/bills';
import { DropDown } from '@/commons/ktv/DropDown';
import { Picture } from '@/commons/ui/Picture';
import { Pressable } from '@/commons/ui/Pressable';
import { Row } from '@/commons/ui/Row';
import { Text } from '@/commons/ui/Text';
import { colors, fonts } from '@/commons/ui/theme';
import { useTranslation } from '@/i18n';

type Props = { billId: string; title: string; detail: string; onPress: () => void; onDelete: () => void };

export function SavedBillListItem({ billId, title, detail, onPress, onDelete }: Props) {
  const { t } = useTranslation();
  // Derived from the bill identifier alone. When the lookup gives nothing, the round frame is left
  // out together with the picture, so no empty circle is drawn.
  const logo = getBillLogo(billId);
  return (
    <Row style={styles.card}>
      <Pressable onPress={onPress} style={styles.wide}>
        <Row style={styles.bill}>
          {logo && (
            <View style={styles.logo}>
              <Picture name={logo} color={colors.orangeTheme} />
            </View>
          )}
          <View style={styles.wide}>
            <Text weight="Bold" color={colors.blueDark} align="start" numberOfLines={2}>
              {title}
            </Text>
            <Text size={fonts.smallFont} color={colors.grayZambezi} align="start">
              {detail}
            </Text>
          </View>
        </Row>
      </Pressable>
      <DropDown
        icon="more"
        size={24}
        revert
        style={styles.more}
        data={[{ title: t('Bill.delete'), onPress: onDelete }]}
      />
    </Row>
  );
}

/**
 * `wide` is used twice: on the pressable it takes the room that the menu leaves, and on the text
 * column the room that the logo leaves.
 */
const styles = StyleSheet.create({
  card: {
    marginBottom: 8,
    borderRadius: 8,
    borderWidth: 1,
    borderColor: colors.grayLightBorder,
    backgroundColor: colors.white,
  },
  wide: { flex: 1 },
  bill: { minHeight: 64, padding: 12, gap: 12 },
  logo: { padding: 8, borderRadius: 20, backgroundColor: colors.lightXNewOrange },
  more: { margin: 10 },
});
