import { StyleSheet } from 'react-native';
import { HeadedSheet, type HeadedSheetProps } from '../ui/HeadedSheet';

/** As `OverlaySheet`, a little narrower than the screen, and a swipe closes it too. */
export const ModalSheet = (props: HeadedSheetProps) => (
  <HeadedSheet {...props} canSwipe shade="rgba(0, 0, 0, 0.8)" style={styles.sheet} />
);

const styles = StyleSheet.create({
  sheet: {
    width: '95%',
    alignItems: 'center',
    borderTopLeftRadius: 10,
    borderTopRightRadius: 10,
    borderWidth: 1,
    borderColor: '#AFAFAF',
  },
});
