import { Row } from '../ui/Row';
import { Switch } from '../ui/Switch';
import { Text } from '../ui/Text';
import { colors } from '../ui/theme';

type Props = { text: string; value: boolean; onChange: (value: boolean) => void };

/** A choice beside an operation, such as to keep its payee in a list. */
export const SwitchRow = ({ text, value, onChange }: Props) => (
  <Row style={{ justifyContent: 'space-between', paddingHorizontal: 14 }}>
    <Text color={colors.grayText}>{text}</Text>
    <Switch
      accessibilityLabel={text}
      value={value}
      onValueChange={onChange}
      thumbColor={value ? colors.green : colors.grayLightBrachItem}
      trackColor={{ false: colors.grayDark, true: colors.greenReceipt }}
    />
  </Row>
);
