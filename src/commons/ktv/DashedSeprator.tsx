/*
 * Paints the dashes as a background in tiles 6 px wide: 4 px of colour, then 2 px of gap. `style`
 * comes last and can override height and margins.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { gradient } from '../ui/gradient';

type Props = { color?: string; style?: StyleProp<ViewStyle> };

/** A dashed line between rows. */
export const DashedSeprator = ({ color = 'black', style }: Props) => (
  <View
    style={[
      { height: 2, marginHorizontal: 39.5, marginBottom: 10 },
      gradient(`linear-gradient(90deg, ${color} 0px, ${color} 4px, transparent 4px)`, '6px 2px'),
      style,
    ]}
  />
);
