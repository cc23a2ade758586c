/*
 * Draws one pressable row with an icon, a caption and optional extras at its end, and shares the
 * styles that other pages use for their boxes and lists. The same component is a button or a
 * switch, depending on whether `isOn` is given. It holds no state: the owner changes `isOn` or
 * `value` after `onPress`.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { toFaDigit } from '@/bank/digits';
import { Picture, type PictureName } from '@/commons/ui/Picture';
import { Pressable } from '@/commons/ui/Pressable';
import { Row } from '@/commons/ui/Row';
import { Text } from '@/commons/ui/Text';
import { cardShadowStyle, colors, fonts, themeColors } from '@/commons/ui/theme';

type Props = {
  icon: PictureName;
  label: string;
  /**
   * Left out only when undefined; its digits pass through `toFaDigit`.
   */
  value?: string;
  /** Makes the whole row a switch. */
  isOn?: boolean;
  disable?: boolean;
  /**
   * Called without the press event, so a handler with optional parameters does not receive it by
   * mistake.
   */
  onPress: () => void;
  /** At the row's far end. */
  children?: ReactNode;
};

/** A row of the settings or of the other services. */
export const SettingItem = ({ icon, label, value, isOn, disable = false, onPress, children }: Props) => (
  <Pressable
    role={isOn === undefined ? 'button' : 'switch'}
    aria-checked={isOn}
    disabled={disable}
    onPress={() => onPress()}
    style={whiteBox}
  >
    <Row style={styles.row}>
      <Picture name={icon} color={themeColors.secondaryColor} />
      <Text numberOfLines={1} color={colors.grayText} style={{ flex: 1 }}>
        {label}
      </Text>
      {value !== undefined && (
        <Text size={fonts.smallFont} color={colors.grayDarker}>
          {toFaDigit(value)}
        </Text>
      )}
      {isOn !== undefined && <SwitchState isOn={isOn} />}
      {children}
    </Row>
  </Pressable>
);

/** Only a picture: a real switch would be a second control inside the row. */
const SwitchState = ({ isOn }: { isOn: boolean }) => (
  <View style={[styles.track, isOn && { alignItems: 'flex-end', backgroundColor: colors.greenReceipt }]}>
    <View style={[styles.thumb, isOn && { backgroundColor: colors.green }]} />
  </View>
);

/**
 * A plain object, so other pages can spread it into boxes with their own padding and gap, as the
 * profile does.
 */
export const whiteBox = { ...cardShadowStyle, borderRadius: 4, backgroundColor: colors.white };

/** For what holds the rows. */
export const rowList = { padding: 16, gap: 12 };

/**
 * The thumb of 18 with a padding of 2 on each side makes the track 22 high, so the radius of 11
 * rounds its ends fully. In a width of 40 the thumb moves by 40 - 4 - 18 = 18 when `alignItems`
 * changes.
 */
const styles = StyleSheet.create({
  row: { height: 50, paddingHorizontal: 16, gap: 16 },
  track: {
    width: 40,
    padding: 2,
    borderRadius: 11,
    alignItems: 'flex-start',
    backgroundColor: colors.silver,
  },
  thumb: { width: 18, height: 18, borderRadius: 9, backgroundColor: colors.white },
});
