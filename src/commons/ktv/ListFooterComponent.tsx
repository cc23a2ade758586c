import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { ReloadBar } from '../ui/ReloadBar';
import { cardShadowStyle } from '../ui/theme';

type Props = {
  text?: string;
  onPress?: () => void;
  loading?: boolean;
  disabled?: boolean;
  iconColor?: string;
  /** Takes the place of the margins and the shadow. */
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
};

const defaultStyle = { ...cardShadowStyle, marginTop: 10, marginHorizontal: 10 };

/** The bar under a list that loads it again, and takes no presses meanwhile. */
export const ListFooterComponent = ({
  loading = false,
  disabled = false,
  style = defaultStyle,
  ...props
}: Props) => (
  <ReloadBar
    {...props}
    loading={loading}
    loadingColor="#d4d4d4"
    disabled={loading || disabled}
    style={[{ marginBottom: 16 }, style]}
  />
);
