import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Picture, type PictureName } from '../ui/Picture';
import { Pressable } from '../ui/Pressable';
import { Row } from '../ui/Row';
import { Text } from '../ui/Text';
import { colors, fonts } from '../ui/theme';
import { twoLines } from './KTVTextInput';

type Props = {
  placeholder: string;
  value?: string;
  onPress: () => void;
  disabled?: boolean;
  icon?: PictureName;
  /** The value speaks for itself, and gets the whole width. */
  hidesLabel?: boolean;
  style?: StyleProp<ViewStyle>;
};

const IDLE = '#AFAFAF';
const ICON = 20;

/** A field that is not typed into: a press opens where its value is chosen. */
export function ChoiceField({ onPress, style, ...box }: Props) {
  const { placeholder, value, disabled } = box;
  return (
    <Pressable
      accessibilityLabel={value ? `${placeholder.trim()}: ${value}` : placeholder.trim()}
      disabled={disabled}
      onPress={() => onPress()}
      style={style}
    >
      <ChoiceBox {...box} />
    </Pressable>
  );
}

/** Its look alone: for a value that is only shown, or as the face of a menu. */
export function ChoiceBox({
  placeholder,
  value,
  disabled,
  icon,
  hidesLabel,
}: Omit<Props, 'onPress' | 'style'>) {
  return (
    <Row style={[frame, { borderColor: disabled ? colors.gray : '#707070' }]}>
      {!!value && !hidesLabel && (
        <Text size={fonts.smallFont} weight="Bold" color={colors.orangeTheme}>
          {/* The blank keeps label and value two words for voice control. */}
          {`${placeholder} `}
        </Text>
      )}
      {/* As in a field to type into, a placeholder stands in the middle of the whole field. */}
      {!value && icon && <View style={{ width: ICON }} />}
      <Text
        numberOfLines={2}
        align={value ? 'start' : 'center'}
        color={disabled ? IDLE : value ? colors.black : '#707070'}
        style={[twoLines, { flex: 1 }]}
      >
        {value || placeholder}
      </Text>
      {icon && <Picture name={icon} size={ICON} color={disabled ? IDLE : colors.orangeTheme} />}
    </Row>
  );
}

const frame = {
  height: 41,
  gap: 8,
  paddingHorizontal: 10,
  borderWidth: 1,
  borderRadius: 3,
  backgroundColor: colors.white,
};
