import type { StyleProp, ViewStyle } from 'react-native';
import { displayFormatNumber } from '@/bank/bankDirectory';
import { Pressable } from '../ui/Pressable';
import { colors } from '../ui/theme';
import { KTVTextInput } from './KTVTextInput';

type Props = {
  onPress: () => void;
  input?: string;
  placeholder?: string;
  /** Of the ground, which has to be light: the text is black. */
  color?: string;
  disableColor?: string;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** A field that shows a choice; pressing it lets its page offer the choices. */
export function Picker({
  onPress,
  input = '',
  placeholder,
  color = colors.white,
  disableColor = '#EEEEEE',
  disabled = false,
  style,
}: Props) {
  return (
    <Pressable disabled={disabled} onPress={onPress} style={style}>
      <KTVTextInput
        editable={false}
        input={displayFormatNumber(input)}
        align="start"
        placeholder={placeholder}
        style={{ elevation: 0, backgroundColor: disabled ? disableColor : color }}
      />
    </Pressable>
  );
}
