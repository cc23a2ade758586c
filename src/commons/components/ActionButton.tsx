import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Button } from '../ui/Button';
import { colors, fontMaker, fonts } from '../ui/theme';

type Props = {
  label?: string;
  onPress?: () => void;
  /** Stays while disabled: pages choose a paler one then. */
  backgroundColor?: string;
  labelColor?: string;
  loading?: boolean;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** The flat button of the newer pages. It fills the free width of its row. */
export const ActionButton = ({
  label,
  onPress,
  backgroundColor = colors.grayDarkBackground,
  labelColor = colors.white,
  loading,
  disabled,
  style,
}: Props) => (
  <Button
    buttonText={label}
    onPress={onPress}
    buttonTextColor={labelColor}
    loading={loading}
    loadingColor={colors.orangeTheme}
    disable={disabled}
    style={[styles.button, { backgroundColor }, style]}
    indent={0}
    textStyle={styles.label}
  />
);

const styles = StyleSheet.create({
  // A long label takes a second line.
  button: {
    flex: 1,
    height: 'auto',
    minHeight: 41,
    padding: 4,
    borderRadius: 4,
    elevation: 0,
    shadowOpacity: 0,
  },
  label: { ...fontMaker(fonts.primaryFontFamily, fonts.weightMedium), fontSize: fonts.mediumFont },
});
