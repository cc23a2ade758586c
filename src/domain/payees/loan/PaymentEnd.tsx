/*
 * Shows one side of an instalment payment as a choice field, with an optional line below for the
 * holder's name and the bank's logo. The presence of `onPress` decides both whether the field is
 * enabled and whether it has an arrow. The number is formatted for display here, so callers pass
 * it plain.
 */
import { View } from 'react-native';
import { displayFormatNumber, getBankInfo } from '@/bank/bankDirectory';
import { addCardStarSeperator, toFaDigit } from '@/bank/digits';
import { ChoiceField } from '@/commons/ktv/ChoiceField';
import { isolate } from '@/commons/ui/isolate';
import { Picture } from '@/commons/ui/Picture';
import { Row } from '@/commons/ui/Row';
import { Text } from '@/commons/ui/Text';
import { colors, fonts } from '@/commons/ui/theme';

type EndProps = {
  placeholder: string;
  number?: string;
  /** Whose it is: stands below, beside the bank's mark. */
  name?: string;
  isMasked?: boolean;
  /** Without it the choice is fixed. */
  onPress?: () => void;
};

/** The source or the loan of an instalment. */
export function PaymentEnd({ placeholder, number, name, isMasked = false, onPress }: EndProps) {
  // Looked up even when there is no number yet, but drawn only inside the name's row: without a
  // `name` no logo appears.
  const logo = getBankInfo(number).image;
  // A masked number gets its stars and separators first and its Persian digits last. It runs only
  // for a non-empty number, since the field's value is guarded by `number &&`.
  const format = (digits: string) =>
    isMasked ? toFaDigit(addCardStarSeperator(digits)) : displayFormatNumber(digits);
  return (
    <View style={{ gap: 6 }}>
      <ChoiceField
        placeholder={placeholder}
        value={number && isolate(format(number))}
        icon={onPress && 'down-bar'}
        disabled={!onPress}
        onPress={() => onPress?.()}
      />
      {!!name && (
        <Row style={{ gap: 8 }}>
          {logo && <Picture name={logo} size={20} />}
          <Text size={fonts.smallFont} color={colors.grayDarker} numberOfLines={1} style={{ flexShrink: 1 }}>
            {name}
          </Text>
        </Row>
      )}
    </View>
  );
}
