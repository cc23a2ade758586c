/*
 * Shows a full-size camera preview with an aiming frame and a torch switch. The page itself only
 * lays things out: useBarcode holds the torch state and gets both the navigation and the caller's
 * callback, so a code read by the camera and a press on back both end there.
 */
import { StyleSheet, View } from 'react-native';
import { StandalonePage } from '@/commons/components/StandalonePage';
import { Picture } from '@/commons/ui/Picture';
import { Pressable } from '@/commons/ui/Pressable';
import { colors } from '@/commons/ui/theme';
import { useTranslation } from '@/i18n';
import { BarcodeScanner as Camera } from '@/platform/BarcodeScanner';
import type { PageProps } from '@/state/navigation';
import { useBarcode } from './useBarcode';

/**
 * The callback travels in the route's params, which are read as optional, so the page also opens
 * without one.
 */
type Props = PageProps<'barcodeScanner', { onSelect: (text: string) => void }>;

/** Reads one code and hands its text, whole, to the page that asked for it. */
export default function BarcodeScanner({ navigation, route }: Props) {
  const { t } = useTranslation();
  const { isFlashOn, toggleFlash, read, cancel } = useBarcode(navigation, route.params?.onSelect);

  // The frame lets touches through and is only a guide: nothing passes its bounds to the camera.
  // The torch button's picture shows what a press will bring, while aria-checked tells the present
  // state.
  return (
    <StandalonePage title={t('common.barcodeScanner')} navigation={navigation} onBack={cancel}>
      <View style={styles.preview}>
        <Camera isTorchOn={isFlashOn} onRead={read} />
        <View pointerEvents="none" style={styles.aim}>
          <View style={[styles.corner, styles.top, styles.left]} />
          <View style={[styles.corner, styles.top, styles.right]} />
          <View style={[styles.corner, styles.bottom, styles.left]} />
          <View style={[styles.corner, styles.bottom, styles.right]} />
        </View>
        <Pressable
          role="switch"
          aria-checked={isFlashOn}
          accessibilityLabel={t('common.flashlight')}
          onPress={toggleFlash}
          style={styles.torch}
        >
          <Picture name={isFlashOn ? 'FlashOff' : 'FlashOn'} size={28} color={colors.white} />
        </Pressable>
      </View>
    </StandalonePage>
  );
}

/**
 * The frame leaves out 35% above and below, so a preview 600 high is framed from 210 to 390. Each
 * corner joins one vertical and one horizontal style, which draw just its two outer sides.
 */
const styles = StyleSheet.create({
  preview: { position: 'absolute', inset: 0, backgroundColor: colors.black },
  aim: { position: 'absolute', top: '35%', bottom: '35%', left: 20, right: 20, opacity: 0.7 },
  corner: { position: 'absolute', width: 50, height: 50, borderColor: colors.white },
  top: { top: 0, borderTopWidth: 4 },
  bottom: { bottom: 0, borderBottomWidth: 4 },
  left: { left: 0, borderLeftWidth: 4 },
  right: { right: 0, borderRightWidth: 4 },
  torch: {
    position: 'absolute',
    right: 8,
    bottom: 8,
    width: 50,
    height: 50,
    justifyContent: 'center',
    borderRadius: 25,
    backgroundColor: colors.extraXLight,
  },
});
