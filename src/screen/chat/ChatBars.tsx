/*
 * Draws the two bars of a chat: one for writing a message and one for stepping through search
 * matches. Both hold no state: the text, the position and the permission to send come from the
 * parent, and changes go back through callbacks. They share their button and their styles, so a
 * change to `bar` or `button` shows in both.
 */
import { StyleSheet, View } from 'react-native';
import { isolate } from '@/commons/ui/isolate';
import { Picture, type PictureName } from '@/commons/ui/Picture';
import { Pressable } from '@/commons/ui/Pressable';
import { Spinner } from '@/commons/ui/Spinner';
import { Text } from '@/commons/ui/Text';
import { TextInput } from '@/commons/ui/TextInput';
import { colors, themeColors } from '@/commons/ui/theme';
import { useTranslation } from '@/i18n';

type ComposerProps = {
  msg: string;
  onChange: (text: string) => void;
  isSending: boolean;
  canSend: boolean;
  onSend: () => void;
};

/**
 * While a message is being sent the field is locked, so its text can't change under way. The
 * spinner takes the send button's style and thus its size, which keeps the field from shifting.
 */
export function Composer({ msg, onChange, isSending, canSend, onSend }: ComposerProps) {
  const { t } = useTranslation();
  return (
    <View style={styles.bar}>
      <TextInput
        accessibilityLabel={t('Conversations.yourMsg')}
        placeholder={t('Conversations.yourMsg')}
        editable={!isSending}
        multiline
        onChangeText={onChange}
        style={styles.field}
        value={msg}
      />
      {isSending ? (
        <Spinner name={t('main.pleaseWait')} color={colors.blue} style={styles.button} />
      ) : (
        <BarButton
          icon="send"
          name={t('GiftCard.send')}
          color={canSend ? colors.blue : '#AFAFAF'}
          disabled={!canSend}
          onPress={onSend}
        />
      )}
    </View>
  );
}

/**
 * `position` counts from 0 at the newest match, and `count` is the number of matches.
 */
type StepsProps = { count: number; position: number; onStep: (position: number) => void };

/** Up leads to older matches. */
export function SearchSteps({ count, position, onStep }: StepsProps) {
  const { byLanguage } = useTranslation();
  // Gives a button its target, colour and disabled state together. With 3 matches at position 0,
  // newer would lead to -1 and is disabled, while older leads to 1. At position 2, older would
  // lead to 3, which is past the end. With no matches both are disabled.
  const step = (to: number) => {
    const disabled = to < 0 || to >= count;
    return { disabled, color: disabled ? '#d4d4d4' : themeColors.secondaryColor, onPress: () => onStep(to) };
  };
  // The total comes first: 3 matches at position 0 read "3 / 1". `count &&` makes it "0 / 0" when
  // there are none, where `position + 1` alone could give 1.
  return (
    <View style={styles.bar}>
      <Text role="status" style={styles.counter}>
        {isolate(`${count} / ${count && position + 1}`)}
      </Text>
      <BarButton
        icon="chevron-down"
        name={byLanguage('مورد جدیدتر', 'Newer match')}
        {...step(position - 1)}
      />
      <BarButton icon="up" name={byLanguage('مورد قدیمی‌تر', 'Older match')} {...step(position + 1)} />
    </View>
  );
}

type ButtonProps = { icon: PictureName; name: string; color: string; disabled: boolean; onPress: () => void };

/**
 * The picture has no text, so `name` is what a screen reader says.
 */
const BarButton = ({ icon, name, color, disabled, onPress }: ButtonProps) => (
  <Pressable accessibilityLabel={name} disabled={disabled} onPress={onPress} style={styles.button}>
    <Picture name={icon} color={color} />
  </Pressable>
);

/**
 * The bar has a minimum height, so it grows with a message of several lines until the field
 * reaches 120. `minWidth: 0` lets the field shrink beside the button.
 */
const styles = StyleSheet.create({
  bar: {
    minHeight: 56,
    paddingLeft: 12,
    paddingRight: 4,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    borderTopWidth: 1,
    borderColor: colors.grayBorder,
    backgroundColor: colors.white,
  },
  field: {
    flex: 1,
    minWidth: 0,
    maxHeight: 120,
    marginVertical: 8,
    padding: 8,
    borderRadius: 10,
    backgroundColor: colors.grayGradientLight,
  },
  counter: { marginHorizontal: 8 },
  button: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
});
