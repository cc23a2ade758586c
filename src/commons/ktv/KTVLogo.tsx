import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { SCREEN } from '../../platform/screen';
import { Picture, type PictureName } from '../ui/Picture';

type Props = { logoImage?: PictureName; children?: ReactNode; style?: StyleProp<ViewStyle> };

const [width, height] = SCREEN.height > 500 ? [138, 104] : [69, 52];

/** A logo with its caption, at the head of a page or a receipt. */
export const KTVLogo = ({ logoImage, children, style }: Props) => (
  <View style={[{ alignItems: 'center', justifyContent: 'center' }, style]}>
    {logoImage && <Picture name={logoImage} size={height} style={{ width, margin: 1 }} />}
    {children}
  </View>
);
