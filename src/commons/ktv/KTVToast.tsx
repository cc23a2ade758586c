/*
 * Draws a coloured bar with a text and, if given, an icon before it. The type picks the colour,
 * and the caller's style comes last, so it can replace the size set here.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { useScreenWidth } from '@/platform/screen';
import type { ToastType } from '@/platform/toastService';
import { Picture, type PictureName } from '../ui/Picture';
import { Row } from '../ui/Row';
import { Text } from '../ui/Text';
import { ToastBar } from '../ui/ToastBar';
import { colors, fonts } from '../ui/theme';

type Props = { text: string; type?: ToastType; icon?: PictureName; style?: StyleProp<ViewStyle> };

/**
 * Any type but the two named here gets the green of a success.
 */
const getBackgroundColor = (type: ToastType) =>
  type === 'failure' ? 'red' : type === 'warning' ? '#e65100' : '#5b8844';

/** The toast bar of the older pages. Whoever draws it says how long. */
export function KTVToast({ text, type = 'success', icon, style }: Props) {
  // Follows the screen: 360 wide gives a bar of 320, which leaves 20 at each side if it is
  // centred.
  const width = useScreenWidth() - 40;
  return (
    <ToastBar color={getBackgroundColor(type)} style={[{ width, height: 75, padding: 10 }, style]}>
      <Row style={{ gap: 8 }}>
        {icon && <Picture name={icon} size={15} color={colors.white} />}
        <Text size={fonts.smallFont} color={colors.white} align="center" style={{ flex: 1 }}>
          {text}
        </Text>
      </Row>
    </ToastBar>
  );
}
