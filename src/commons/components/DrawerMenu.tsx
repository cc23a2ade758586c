/*
 * Slides a panel in from the right over a darkened page, led by a flag in the store. A press on
 * the shade or the back key clears the flag through `closeMenu`, and an effect then springs one
 * animated value towards 0 or 1. That value sets both the shade's opacity and the panel's place.
 * What the panel holds comes from a context, and the props are passed on to it.
 */
import { memo, useCallback, useContext, useEffect, useRef } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { useTranslation } from '@/i18n';
import { onBackKey } from '@/platform/backKey';
import { os } from '@/platform/os';
import { useScreenWidth } from '@/platform/screen';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { dashboard2Actions } from '@/state/slices/dashboard2';
import { Pressable } from '../ui/Pressable';
import { colors } from '../ui/theme';
import { DrawerContent, type DrawerProps } from './drawerContent';

/** The state of the drawer that lies over a page. */
export function useDrawer() {
  const dispatch = useAppDispatch();
  const isOpen = useAppSelector(({ dashboard2 }) => dashboard2.drawerOpen);
  // Must keep its identity between renders: the effect below depends on it, and would otherwise
  // restart the spring and register the back key anew each time.
  const closeMenu = useCallback(() => dispatch(dashboard2Actions.setDrawerOpen(false)), [dispatch]);
  return { isOpen, closeMenu };
}

/** The drawer over a page that lies outside the main one. The store's `drawerOpen` opens it. */
export const DrawerMenu = memo(function DrawerMenu(props: DrawerProps) {
  const { t } = useTranslation();
  const { isOpen, closeMenu } = useDrawer();
  const Content = useContext(DrawerContent);
  const width = useScreenWidth() * 0.8;
  const shown = useRef(new Animated.Value(0)).current;

  useEffect(() => {
    const toValue = isOpen ? 1 : 0;
    // Without clamping the value could pass 1, and the panel would shift beyond its place and
    // leave a gap at the right edge.
    Animated.spring(shown, { toValue, overshootClamping: true, useNativeDriver: os !== 'web' }).start();
    if (!isOpen) return;
    // What this returns becomes the effect's cleanup, so the listener lasts only while the drawer
    // is open and mounted.
    return onBackKey(() => {
      closeMenu();
      // The page goes back too.
      return false;
    });
  }, [isOpen, closeMenu, shown]);

  // When the flag falls the panel is unmounted at once, while the shade stays to fade out and
  // already lets presses through to the page.
  return (
    <>
      <Animated.View
        pointerEvents={isOpen ? 'auto' : 'none'}
        style={[StyleSheet.absoluteFill, styles.shade, { opacity: shown }]}
      >
        {isOpen && (
          <Pressable accessibilityLabel={t('common.close')} onPress={closeMenu} style={{ flex: 1 }} />
        )}
      </Animated.View>
      {isOpen && (
        <Animated.View
          style={[
            styles.panel,
            {
              width,
              transform: [{ translateX: shown.interpolate({ inputRange: [0, 1], outputRange: [width, 0] }) }],
            },
          ]}
        >
          <Content {...props} />
        </Animated.View>
      )}
    </>
  );
});

const styles = StyleSheet.create({
  shade: { zIndex: 1, backgroundColor: 'rgba(0, 0, 0, 0.5)' },
  panel: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    right: 0,
    zIndex: 1,
    backgroundColor: colors.white,
  },
});
