import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Pressable } from '../ui/Pressable';
import { FixedRow } from '../ui/Row';
import { Text } from '../ui/Text';
import { colors } from '../ui/theme';

type Props = {
  title: string;
  titleColor?: string;
  icon?: ReactNode;
  /** A text before the title, which can be pressed where `onOptionPress` is given. */
  option?: string;
  optionColor?: string;
  onOptionPress?: () => void;
  /** Stands at the other end of the line. */
  renderLeft?: ReactNode;
};

/** The heading over a box of rows. */
export function ChequeInfoItem({
  title,
  titleColor,
  icon,
  option,
  optionColor = colors.darkText,
  onOptionPress,
  renderLeft,
}: Props) {
  const optionText = !!option && <Text color={optionColor}>{option}</Text>;
  return (
    <FixedRow style={styles.line}>
      {renderLeft}
      {optionText && onOptionPress ? (
        <Pressable hitSlop={10} onPress={() => onOptionPress()}>
          {optionText}
        </Pressable>
      ) : (
        optionText
      )}
      <Text role="heading" weight="Bold" color={titleColor} style={styles.title}>
        {title}
      </Text>
      {icon}
    </FixedRow>
  );
}

const styles = StyleSheet.create({
  line: { width: '100%', paddingVertical: 10, gap: 8 },
  title: { flex: 1, textAlign: 'right' },
});
