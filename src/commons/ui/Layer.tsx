import { type ReactNode, useEffect, useRef } from 'react';
import { Animated, KeyboardAvoidingView, Pressable, StyleSheet } from 'react-native';
import { useTranslation } from '@/i18n';
import { keepFocusOut, returnFocus } from '@/platform/focus';
import { os } from '@/platform/os';
import { Frame } from './Frame';
import { Overlay } from './Overlay';
import { ToastSurface } from './TimedToast';

type Props = {
  isVisible: boolean;
  /**
   * Asked for by the back key (Escape in a browser) and by a tap beside the content. Without it the layer only
   * keeps touches away for a while, as a spinner does, and leaves the keyboard open.
   */
  onClose?: (by: 'back' | 'shade') => void;
  /** Colour over the screen, around the content. */
  shade?: string;
  /** "bottom" slides up; "fill" leaves the whole screen to the content. */
  position?: 'center' | 'bottom' | 'fill';
  /** Comes at once instead of fading in. */
  sudden?: boolean;
  /** What screen readers call it. */
  accessibilityLabel?: string;
  children: ReactNode;
};

/** Whatever lies over the screen: dialogs, sheets, menus. Holds the focus while it is there. */
export function Layer({ isVisible, onClose, sudden = false, accessibilityLabel, ...props }: Props) {
  const { t } = useTranslation();
  if (!isVisible) return null;
  return (
    <Overlay
      label={accessibilityLabel || t('common.olvanaBank')}
      sudden={sudden}
      keepsKeyboard={!onClose}
      onBack={() => onClose?.('back')}
    >
      <Content {...props} onShadePress={() => onClose?.('shade')} />
    </Overlay>
  );
}

type ContentProps = Omit<Props, 'isVisible' | 'onClose' | 'sudden' | 'accessibilityLabel'> & {
  onShadePress: () => void;
};

function Content({
  shade = 'rgba(0, 0, 0, 0.5)',
  position = 'center',
  onShadePress,
  children,
}: ContentProps) {
  const rise = useRef(new Animated.Value(position === 'bottom' ? 240 : 0)).current;
  useEffect(() => {
    Animated.timing(rise, { toValue: 0, duration: 250, useNativeDriver: os !== 'web' }).start();
  }, [rise]);
  // What has opened the layer may be gone or disabled by now.
  useEffect(() => () => returnFocus(), []);
  return (
    <Frame style={{ backgroundColor: shade }}>
      <KeyboardAvoidingView
        behavior="padding"
        pointerEvents="box-none"
        style={[styles.area, position === 'center' && styles.center, position === 'bottom' && styles.bottom]}
      >
        <Animated.View
          pointerEvents="box-none"
          style={[{ transform: [{ translateY: rise }] }, position === 'fill' ? styles.fill : styles.content]}
        >
          {children}
        </Animated.View>
      </KeyboardAvoidingView>
      {/* Drawn last, so that the focus starts in the content. */}
      <Pressable
        ref={keepFocusOut}
        accessible={false}
        aria-hidden
        focusable={false}
        onPress={onShadePress}
        style={StyleSheet.absoluteFill}
      />
      <ToastSurface />
    </Frame>
  );
}

const styles = StyleSheet.create({
  area: { flex: 1, zIndex: 1 },
  center: { justifyContent: 'center' },
  bottom: { justifyContent: 'flex-end' },
  content: { alignItems: 'center' },
  fill: { flex: 1 },
});
