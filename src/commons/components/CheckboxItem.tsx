import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '../ui/Text';
import { RadioButton } from './RadioButton';

type Props = { value: boolean; onPress?: () => void; label: string; icon?: ReactNode };

/** A choice with its name at the other end of the row. Only the selector takes presses. */
export const CheckboxItem = ({ value, onPress, label, icon }: Props) => (
  <View style={[styles.row, { justifyContent: 'space-between' }]}>
    <RadioButton value={value} onPress={onPress} accessibilityLabel={label} />
    <View style={[styles.row, { flexShrink: 1 }]}>
      <Text align="center" style={{ flexShrink: 1 }}>
        {label}
      </Text>
      {icon}
    </View>
  </View>
);

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center', gap: 10 } });
