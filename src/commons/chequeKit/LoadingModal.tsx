/*
 * Lays a box with a spinner and a text over the page for as long as the caller keeps `isOpen`
 * true.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n';
import { Layer } from '../ui/Layer';
import { Spinner } from '../ui/Spinner';
import { Text } from '../ui/Text';
import { colors } from '../ui/theme';

/** Holds the page while something is under way. Only its caller can close it. */
export function LoadingModal({ isOpen, message }: { isOpen: boolean; message?: string }) {
  const { t } = useTranslation();
  // Only a missing message gets the default; '' stays empty. The same text is shown and labels the
  // layer, hence the silent spinner.
  const text = message ?? t('common.bePatient');
  return (
    <Layer isVisible={isOpen} accessibilityLabel={text}>
      <View role="status" style={styles.box}>
        <Spinner silent />
        <Text align="center">{text}</Text>
      </View>
    </Layer>
  );
}

const styles = StyleSheet.create({
  box: { width: '80%', padding: 24, gap: 16, borderRadius: 16, backgroundColor: colors.white },
});
