/*
 * Centres a picture and, below it, the children it is given; without `logoImage` the children
 * stand alone.
 */
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { SCREEN } from '@/platform/screen';
import { Picture, type PictureName } from '../ui/Picture';
import { type Theme, themed } from '../ui/theme';

type Props = { logoImage?: PictureName; children?: ReactNode; style?: StyleProp<ViewStyle>; theme?: Theme };

/**
 * Chosen once, when the module loads. A screen of exactly 500 still gets the smaller size, half of
 * the other in both directions.
 */
const [width, height] = SCREEN.height > 500 ? [138, 104] : [69, 52];

const styleConstructor = themed('stylesheet.component.commons.components.KTVLogo', {
  containerStyle: { alignItems: 'center', justifyContent: 'center' },
});

/** A logo with its caption, at the head of a page or a receipt. */
export const KTVLogo = ({ logoImage, children, style, theme }: Props) => (
  <View style={[styleConstructor(theme).containerStyle, style]}>
    {logoImage && <Picture name={logoImage} size={height} style={{ width, margin: 1 }} />}
    {children}
  </View>
);
