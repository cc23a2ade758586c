/*
 * Draws one chat message as a bubble with its time, and below it a day label if the row has one.
 * Whose message it is decides the side, the colour and whether a footer is shown. Search
 * highlighting colours the whole row behind the bubble.
 */
import { StyleSheet, View } from 'react-native';
import { isolateNumbers } from '@/commons/ui/isolate';
import { Text } from '@/commons/ui/Text';
import { colors, fonts } from '@/commons/ui/theme';
import { useTranslation } from '@/i18n';
import { THIS_APP } from './chatPageSlice';
import { type ThreadRow, timeOf } from './thread';

/**
 * The keys are also the values that `highlight` accepts, so a new kind of highlight needs just an
 * entry here.
 */
const highlights = { match: '#DFDFDF', current: '#aFaFaF' };

type Props = ThreadRow & { highlight?: keyof typeof highlights };

/** A message: the bank's at the left and the customer's at the right, in both languages. */
export function ChatItem({ message, day, highlight }: Props) {
  const { t } = useTranslation();
  // A message without an `adminUserId` counts as the customer's.
  const isOwn = !message.adminUserId;
  // Tells whether the message was written in this app or elsewhere. It is worked out for each
  // message, but shown on the customer's own alone.
  const footer = message.applicationId === THIS_APP ? 'chatFooter' : 'chatFooterInternet';
  return (
    <View>
      <View style={[styles.row, highlight && { backgroundColor: highlights[highlight] }]}>
        <View style={[styles.bubble, isOwn ? styles.own : styles.banks]}>
          <Text size={fonts.xSmallFont} color={colors.extraLight}>
            {timeOf(message)}
          </Text>
          <View style={styles.texts}>
            <Text selectable style={styles.right}>
              {isolateNumbers(message.body)}
            </Text>
            {isOwn && (
              <Text size={fonts.verySmallFont} color={colors.extraLight} style={styles.right}>
                {t(`Conversations.${footer}`)}
              </Text>
            )}
          </View>
        </View>
      </View>
      {!!day && <SectionListItem title={day} />}
    </View>
  );
}

/**
 * Declared after `ChatItem`, which is fine because it isn't read until a render, when the module
 * has been fully evaluated.
 */
const SectionListItem = ({ title }: { title: string }) => (
  <View style={styles.day}>
    <Text size={fonts.smallFont} color={colors.white} align="center">
      {title}
    </Text>
  </View>
);

/**
 * `own` and `banks` come after `bubble` in the style array, so their 0 wins over the radius of 10
 * and squares the top corner on the sender's side. The day label's last two hex digits are its
 * opacity: 88 is 136 of 255, about 53%.
 */
const styles = StyleSheet.create({
  row: { paddingHorizontal: 12, paddingVertical: 6 },
  bubble: {
    width: '80%',
    padding: 8,
    gap: 8,
    borderRadius: 10,
    flexDirection: 'row',
    alignItems: 'flex-end',
  },
  banks: { borderTopLeftRadius: 0, backgroundColor: colors.white },
  own: { alignSelf: 'flex-end', borderTopRightRadius: 0, backgroundColor: '#EEDDCF' },
  texts: { flex: 1, gap: 2 },
  right: { textAlign: 'right' },
  day: {
    alignSelf: 'center',
    marginTop: 6,
    marginBottom: 12,
    paddingHorizontal: 12,
    paddingVertical: 2,
    borderRadius: 100,
    backgroundColor: '#00000088',
  },
});
