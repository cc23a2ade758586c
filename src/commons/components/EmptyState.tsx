/*
 * Draws a bordered box with an optional title, a description and an optional button. Whether
 * `type` is "info" decides the colours, the alignment of the description and whether an icon
 * stands beside it. The title and the button look the same in both kinds.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '../ui/Button';
import { Picture } from '../ui/Picture';
import { Text } from '../ui/Text';
import { colors, fontMaker, fonts } from '../ui/theme';

/**
 * Without a `type` the box is drawn as a warning.
 */
type Props = {
  /** "info" explains something; the others warn, or say that nothing was found. */
  type?: 'info' | 'warning';
  /** Stands over the description. */
  title?: string;
  /**
   * Its row is drawn even when this is missing, and the gap around it stays.
   */
  description?: string;
  /** In place of the "i" of an information. */
  icon?: ReactNode;
  /**
   * Decides alone about the button: `buttonText` and `pressAction` without it draw nothing.
   */
  haveButton?: boolean;
  buttonText?: string;
  pressAction?: () => void;
};

/** A box with a hint. */
export function EmptyState({
  type,
  title,
  description,
  icon,
  haveButton = false,
  buttonText,
  pressAction,
}: Props) {
  // Also decides about `icon`, which is ignored in a warning.
  const isInfo = type === 'info';
  return (
    <View style={[styles.box, isInfo ? styles.info : styles.warning]}>
      {title ? (
        <Text weight="Bold" color={colors.darkOrange} align="center">
          {title}
        </Text>
      ) : null}
      <View style={styles.row}>
        <Text
          color={isInfo ? colors.grayApproxSnow : colors.darkOrange}
          style={[styles.text, isInfo && { textAlign: 'right' }]}
        >
          {description}
        </Text>
        {isInfo && (icon ?? <Picture name="InfoIcon" size={16} color={colors.grayApproxSnow} />)}
      </View>
      {haveButton && (
        <Button
          buttonText={buttonText}
          onPress={pressAction}
          color={colors.kimberlyBlue}
          textStyle={styles.buttonText}
        />
      )}
    </View>
  );
}

/**
 * The information's border has the colour of its background, so it can't be seen but still takes
 * its width: both kinds keep the same measures.
 */
const styles = StyleSheet.create({
  box: { width: '100%', padding: 10, gap: 10, borderWidth: 1, borderRadius: 2 },
  info: { backgroundColor: colors.grayDarkBackground, borderColor: colors.grayDarkBackground },
  warning: { backgroundColor: colors.warning, borderColor: colors.darkOrangeBorder },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 10 },
  text: { flexShrink: 1, lineHeight: 24, textAlign: 'center' },
  buttonText: { ...fontMaker(fonts.primaryFontFamily, fonts.weightMedium), fontSize: fonts.mediumFont },
});
