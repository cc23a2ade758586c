import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import type { DestinationPerson } from '../../../api/answers/destinations';
import { Picture, type PictureName } from '../../../commons/ui/Picture';
import { Row } from '../../../commons/ui/Row';
import { Text } from '../../../commons/ui/Text';
import { cardShadowStyle, colors, type Theme, themed } from '../../../commons/ui/theme';
import { useTranslation } from '../../../i18n';

type Props = {
  item: Partial<Pick<DestinationPerson, 'name' | 'family' | 'mobileNumber' | 'email'>>;
  style?: StyleProp<ViewStyle>;
  theme?: Theme;
};

const styleConstructor = themed('stylesheet.transfer.contactDestinationList.ContactDestinationsListItem', {
  containerStyle: {
    ...cardShadowStyle,
    height: 100,
    paddingHorizontal: 12,
    justifyContent: 'space-evenly',
    borderRadius: 3,
    backgroundColor: colors.white,
  },
  rowStyle: { gap: 12 },
});

export function ContactDestinationsListItem({ item, style, theme }: Props) {
  const { containerStyle, rowStyle } = styleConstructor(theme);
  const name = [item.name, item.family].filter(Boolean).join(' ');
  return (
    <View style={[containerStyle, style]}>
      <Row style={rowStyle}>
        <CardFiledIcon icon="account" iconSize={16} text={name} style={{ flex: 1 }} />
        <CardFiledIcon icon="mobile" text={item.mobileNumber || '...'} left />
      </Row>
      <Row style={rowStyle}>
        <CardFiledIcon icon="email" text={item.email || '...'} left style={{ flex: 1 }} />
      </Row>
    </View>
  );
}

type FieldProps = {
  icon: PictureName;
  text: string;
  iconColor?: string;
  iconSize?: number;
  /** Runs against the direction of reading. */
  left?: boolean;
  textStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
};

function CardFiledIcon({
  icon,
  text,
  iconColor = colors.orangeTheme,
  iconSize = 22,
  left = false,
  textStyle,
  style,
}: FieldProps) {
  const isFromRight = useTranslation().isRtl !== left;
  return (
    <Row style={[{ flexDirection: isFromRight ? 'row-reverse' : 'row', gap: 8 }, style]}>
      <Picture name={icon} size={iconSize} color={iconColor} />
      <Text numberOfLines={1} align={left ? 'end' : 'start'} style={[{ flexShrink: 1 }, textStyle]}>
        {text}
      </Text>
    </Row>
  );
}
