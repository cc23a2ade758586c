/*
 * Draws one order as a pressable card and, while `isOpen` holds, a row of two actions under it.
 * The status picks the frame colour, the badge text and the label of the first action in one go,
 * so these can't disagree. Nothing is remembered here: the parent decides which row is open and
 * gets each tap through a callback. Picture and amount are looked up by id through `useOffer`,
 * while the other facts come straight from the order.
 */
import { StyleSheet, View } from 'react-native';
import type { GiftCardOrder } from '@/api/answers/giftCards';
import { Picture, type PictureName } from '@/commons/ui/Picture';
import { Pressable } from '@/commons/ui/Pressable';
import { Row } from '@/commons/ui/Row';
import { Text } from '@/commons/ui/Text';
import { colors, fonts } from '@/commons/ui/theme';
import { useTranslation } from '@/i18n';
import { Card } from '../card/Card';
import { amountText, useOffer } from '../useOffer';

type Props = {
  order: GiftCardOrder;
  isOpen: boolean;
  onOpen: () => void;
  onSend: () => void;
  onSetPin: () => void;
};

export function OrderRow({ order, isOpen, onOpen, onSend, onSetPin }: Props) {
  const { t } = useTranslation();
  const { frameOf, amountOf } = useOffer();
  // Anything but exactly 'Sent' counts as a draft: 'Registered' gives a red frame, the draft badge
  // and the label for a first sending.
  const isSent = order.status === 'Sent';
  const color = isSent ? colors.green : colors.red;

  return (
    <View style={[styles.frame, { borderColor: color }]}>
      <Pressable aria-expanded={isOpen} onPress={onOpen}>
        <Card
          background={frameOf(order.giftCardProfileImageId)}
          pan={order.pan}
          amount={amountText(amountOf(order.giftCardProfileAmountId))}
          title={order.giftCardProfileText}
          colorDesc={order.color}
          font={order.font}
          style={isOpen && styles.squared}
        />
        {/* Red and green alone say nothing to those who can't tell them apart. */}
        <Text size={fonts.xSmallFont} weight="Bold" color={color} style={styles.status}>
          {t(isSent ? 'GiftCard.submit' : 'GiftCard.draft')}
        </Text>
      </Pressable>
      {isOpen && (
        <Row>
          <Action
            icon="share"
            color={color}
            label={t(isSent ? 'GiftCard.retry' : 'GiftCard.sendToReciever')}
            onPress={onSend}
          />
          <View style={styles.divider} />
          <Action
            icon="card_pin"
            color={colors.orangeTheme}
            label={t('GiftCard.pin2Again')}
            onPress={onSetPin}
          />
        </Row>
      )}
    </View>
  );
}

type ActionProps = { icon: PictureName; color: string; label: string; onPress: () => void };

/**
 * `flex: 1` makes the two actions share the width evenly, whatever the length of their labels,
 * which keeps the divider in the middle.
 */
const Action = ({ icon, color, label, onPress }: ActionProps) => (
  <Pressable onPress={onPress} style={{ flex: 1 }}>
    <Row style={styles.action}>
      <Picture name={icon} size={18} color={color} />
      <Text size={fonts.smallFont} weight="Bold" color={color}>
        {label}
      </Text>
    </Row>
  </Pressable>
);

/**
 * `squared` flattens the lower corners of the card while the actions hang below it. `status` is
 * laid over the picture, hence its nearly opaque white ground, and `overflow` cuts that ground to
 * the round corners.
 */
const styles = StyleSheet.create({
  frame: { alignSelf: 'center', borderWidth: 1, borderRadius: 11, backgroundColor: colors.white },
  squared: { borderBottomLeftRadius: 0, borderBottomRightRadius: 0 },
  status: {
    position: 'absolute',
    bottom: 10,
    alignSelf: 'center',
    paddingHorizontal: 10,
    paddingVertical: 2,
    borderRadius: 10,
    overflow: 'hidden',
    backgroundColor: '#ffffffd9',
  },
  divider: { width: 1, height: 24, backgroundColor: colors.grayLightBorder },
  action: { height: 48, gap: 6, justifyContent: 'center' },
});
