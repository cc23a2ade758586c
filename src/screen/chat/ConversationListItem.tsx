/*
 * Draws a conversation as a card of two lines: subject and unread badge above, group and time
 * below. It keeps no state and leaves both presses to its parent.
 */
import { StyleSheet, View } from 'react-native';
import type { Conversation } from '@/api/answers/chat';
import { readMoment } from '@/bank/dates';
import { dayAndTimeText } from '@/bank/periods';
import { isolate } from '@/commons/ui/isolate';
import { Picture } from '@/commons/ui/Picture';
import { Pressable } from '@/commons/ui/Pressable';
import { Row } from '@/commons/ui/Row';
import { Text } from '@/commons/ui/Text';
import { cardShadowStyle, colors, fonts, themeColors } from '@/commons/ui/theme';
import { useTranslation } from '@/i18n';

type Props = { item: Conversation; onPress: () => void; onLongPress: () => void };

/**
 * Screen readers get the long press as an action labelled with the word for deleting. It is the
 * one action declared, so its handler needn't check the name. The `!!` before the unread count
 * matters: a bare 0 would itself be rendered, and React Native doesn't allow that outside a text.
 */
export function ConversationListItem({ item, onPress, onLongPress }: Props) {
  const { t, language } = useTranslation();
  const date = readMoment(item.date);
  // A string pattern replaces the first space alone, so 'a b c' would become 'a - b c'. A date
  // that can't be read leaves the place empty.
  const when = date ? dayAndTimeText(date, language).replace(' ', ' - ') : '';
  return (
    <Pressable
      accessibilityActions={[{ name: 'longpress', label: t('main.delete') }]}
      onAccessibilityAction={onLongPress}
      onLongPress={onLongPress}
      onPress={onPress}
      style={styles.card}
    >
      <Row style={styles.line}>
        <Picture name="conversation" size={14} />
        <Text numberOfLines={1} color={themeColors.lightBlue} style={styles.wide}>
          {item.subject}
        </Text>
        {!!item.unreadMessageCount && (
          <View style={styles.badge}>
            <Text size={fonts.xSmallFont} color={colors.white} align="center">
              {item.unreadMessageCount}
            </Text>
          </View>
        )}
      </Row>
      <Row style={styles.line}>
        <Text numberOfLines={1} size={fonts.smallFont} color="#707070" style={styles.wide}>
          {item.adminGroupTitle}
        </Text>
        <Text size={fonts.smallFont} color="#707070">
          {isolate(when)}
        </Text>
      </Row>
    </Pressable>
  );
}

/**
 * The card's height is fixed, so its texts keep to one line and `wide` gives way to the badge and
 * the time. The badge is a circle of 18 for a short count and widens for a longer one.
 */
const styles = StyleSheet.create({
  card: {
    ...cardShadowStyle,
    height: 67,
    marginHorizontal: 10,
    marginBottom: 12,
    paddingHorizontal: 12,
    justifyContent: 'space-evenly',
    borderRadius: 3,
    backgroundColor: colors.white,
  },
  line: { gap: 8 },
  wide: { flex: 1 },
  badge: {
    height: 18,
    minWidth: 18,
    paddingHorizontal: 5,
    borderRadius: 9,
    justifyContent: 'center',
    backgroundColor: themeColors.secondaryColor,
  },
});
