/*
 * Draws a switch beside its label and holds no state of its own: `value` comes from the parent,
 * which must change it in `onPress` for the switch to stay flipped.
 */
import { Row } from '../ui/Row';
import { Switch } from '../ui/Switch';
import { Text } from '../ui/Text';
import { colors } from '../ui/theme';

type Props = { value: boolean; onPress: () => void; label: string };

/** Something to confirm, with a switch. */
export const CheckboxItem = ({ value, onPress, label }: Props) => (
  <Row style={{ gap: 12 }}>
    <Switch
      value={value}
      onValueChange={onPress}
      thumbColor={value ? colors.green : colors.white}
      trackColor={{ false: colors.grayDark, true: colors.greenReceipt }}
      accessibilityLabel={label}
    />
    <Text numberOfLines={2} align="start" style={{ flex: 1 }}>
      {label}
    </Text>
  </Row>
);
