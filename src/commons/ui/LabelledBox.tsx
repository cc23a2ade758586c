import type { ReactNode } from 'react';
import { View, type ViewStyle } from 'react-native';
import { FloatingLabel, type FloatingLabelProps } from './FloatingLabel';
import { Text } from './Text';
import { colors, fonts } from './theme';

type Props = FloatingLabelProps & {
  isFocused: boolean;
  isFilled: boolean;
  /** Stands under the box. */
  errorText?: string;
  hasError?: boolean;
  /** From left to right in both languages. */
  children: ReactNode;
};

/** The frame of the newer fields, with a label that floats while there is something in the field. */
export function LabelledBox({
  isFocused,
  isFilled,
  errorText,
  hasError = Boolean(errorText),
  children,
  ...label
}: Props) {
  const color = isFocused ? colors.extraXLight : colors.disabledText;
  return (
    <View>
      <View style={[boxStyle, { borderColor: hasError ? colors.redError : color }]}>
        <FloatingLabel {...label} isFloated={isFocused || isFilled} hasError={hasError} />
        {children}
      </View>
      {errorText ? (
        <Text size={fonts.smallFont} color={colors.redError} style={{ textAlign: 'right' }}>
          {errorText}
        </Text>
      ) : null}
    </View>
  );
}

export const boxStyle: ViewStyle = {
  minHeight: 48,
  flexDirection: 'row',
  alignItems: 'center',
  gap: 10,
  paddingHorizontal: 10,
  borderWidth: 1,
  borderRadius: 2,
};
