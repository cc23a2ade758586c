import { View } from 'react-native';
import { Pressable } from '../ui/Pressable';
import { colors } from '../ui/theme';

type Props = {
  value: boolean;
  onPress?: () => void;
  /** What is chosen with it, for screen readers. */
  accessibilityLabel?: string;
};

/** A round selector. Without `onPress` it only shows whether something is chosen. */
export function RadioButton({ value, onPress, accessibilityLabel }: Props) {
  const circle = (
    <View
      style={{
        width: 20,
        height: 20,
        borderRadius: 10,
        borderWidth: 2,
        borderColor: colors.extraLight,
        alignItems: 'center',
        justifyContent: 'center',
      }}
    >
      {value && (
        <View style={{ width: 10, height: 10, borderRadius: 5, backgroundColor: colors.extraLight }} />
      )}
    </View>
  );
  return onPress ? (
    <Pressable
      role="radio"
      aria-checked={value}
      accessibilityLabel={accessibilityLabel}
      hitSlop={10}
      onPress={onPress}
    >
      {circle}
    </Pressable>
  ) : (
    circle
  );
}
