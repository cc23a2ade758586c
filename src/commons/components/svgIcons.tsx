import type { StyleProp, ViewStyle } from 'react-native';
import { Picture, type PictureName } from '../ui/Picture';
import { svgGlyphs } from '../ui/pictureNames';

type SvgIconProps = {
  color?: string;
  width?: number;
  height?: number;
  /** Taken for callers' sake: a drawing always fills its size. */
  viewBoxWidth?: number;
  viewBoxHeight?: number;
  style?: StyleProp<ViewStyle>;
};
export type SvgIcon = (props: SvgIconProps) => React.ReactNode;
type SvgIconName = Extract<PictureName, `${string}Icon`>;

const icon =
  (name: SvgIconName): SvgIcon =>
  ({ color, width = 24, height = width, style }) => (
    <Picture name={name} size={Math.min(width, height)} color={color} style={[{ width, height }, style]} />
  );

const drawn = ['IRIcon', 'LogoIcon', 'LogoWithTextIcon'] as const;

/** The icons of the newer kit, as components, to be kept in tables and drawn by their callers. */
export const svgIcons = Object.fromEntries(
  [...Object.keys(svgGlyphs), ...drawn].map((name) => [name, icon(name as SvgIconName)]),
) as Record<SvgIconName, SvgIcon>;
svgIcons.InfoIcon = ({ color, style }) => <Picture name="InfoIcon" size={16} color={color} style={style} />;
