import type { StyleProp, ViewStyle } from 'react-native';
import { useTranslation } from '../../i18n';
import { Picture, type PictureName } from '../ui/Picture';
import { Pressable } from '../ui/Pressable';
import { Row } from '../ui/Row';
import { Text } from '../ui/Text';
import { colors, fonts } from '../ui/theme';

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
  const { isRtl } = useTranslation();
  return (
    <Row style={[frame, { borderColor: disabled ? colors.gray : '#707070' }]}>
      {!!value && !hidesLabel && (
        <Text size={fonts.smallFont} weight="Bold" color={colors.orangeTheme}>
          {/* The blank keeps label and value two words for voice control. */}
          {`${placeholder} `}
        </Text>
      )}
      <Text
        numberOfLines={1}
        align={value ? 'start' : 'center'}
        color={disabled ? IDLE : value ? colors.black : '#707070'}
        // A placeholder stands in the middle of the whole field, as it does in those that are typed into.
        style={[{ flex: 1 }, !value && icon && (isRtl ? { marginRight: 28 } : { marginLeft: 28 })]}
      >
        {value || placeholder}
      </Text>
      {icon && <Picture name={icon} size={20} color={disabled ? IDLE : colors.orangeTheme} />}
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
