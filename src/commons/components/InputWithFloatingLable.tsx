import { type ComponentProps, type ReactNode, useState } from 'react';
import type { GestureResponderEvent } from 'react-native';
import { isPersian } from '@/bank/validators';
import { LabelledBox } from '../ui/LabelledBox';
import { Pressable } from '../ui/Pressable';
import { Text } from '../ui/Text';
import { TextInput } from '../ui/TextInput';

type Props = Omit<ComponentProps<typeof TextInput>, 'onPress'> & {
  /** Makes it a picker field: pressed as a whole, with its value as plain text. */
  onPress?: (event: GestureResponderEvent) => void;
  /** Of a picker field's value. */
  alignment?: 'left' | 'right';
  /** At the right end, while the field has no focus. */
  icon?: ReactNode;
  /** While the field has the focus or a text. */
  suffix?: ReactNode;
  /** At the left end. */
  prefix?: ReactNode;
  errorText?: string;
  hasError?: boolean;
  backgroundColor?: string;
};

/** A line to type in, or to pick a value for, whose label gives way to the text. */
export function InputWithFloatingLable({
  value = '',
  placeholder,
  onPress,
  alignment = 'right',
  icon,
  suffix,
  prefix,
  errorText,
  hasError,
  backgroundColor,
  onFocus,
  onBlur,
  style,
  ...rest
}: Props) {
  const [isFocused, setFocused] = useState(false);

  const field = (
    <LabelledBox
      text={placeholder}
      isFocused={isFocused}
      isFilled={Boolean(value)}
      isStill={Boolean(onPress)}
      inset={icon ? 45 : undefined}
      errorText={errorText}
      hasError={hasError || Boolean(errorText)}
      backgroundColor={backgroundColor}
    >
      {prefix}
      {(isFocused || Boolean(value)) && suffix}
      {onPress ? (
        <Text numberOfLines={1} style={{ flex: 1, textAlign: alignment }}>
          {/* The spaces keep label, value and error apart for voice control, as they are in the name. */}
          {` ${value ?? ''} `}
        </Text>
      ) : (
        <TextInput
          accessibilityLabel={placeholder}
          value={value}
          {...rest}
          onFocus={(event) => {
            setFocused(true);
            onFocus?.(event);
          }}
          onBlur={(event) => {
            setFocused(false);
            onBlur?.(event);
          }}
          style={[
            { flex: 1, minWidth: 0, height: 46, textAlign: isPersian(value) ? 'right' : 'left' },
            style,
          ]}
        />
      )}
      {!isFocused && icon}
    </LabelledBox>
  );
  if (!onPress) return field;
  return (
    <Pressable
      accessibilityLabel={[placeholder, value, errorText].filter(Boolean).join(' ')}
      onPress={onPress}
    >
      {field}
    </Pressable>
  );
}
