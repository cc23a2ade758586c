import { memo, useContext, useEffect, useRef } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { useTranslation } from '../../i18n';
import { onBackKey } from '../../platform/backKey';
import { os } from '../../platform/os';
import { SCREEN } from '../../platform/screen';
import { dashboard2Actions } from '../../state/dashboard2';
import { useAppDispatch, useAppSelector } from '../../state/hooks';
import { Pressable } from '../ui/Pressable';
import { colors } from '../ui/theme';
import { DrawerContent, type DrawerProps } from './drawerContent';

const WIDTH = SCREEN.width * 0.8;

/** The drawer over a page that lies outside the main one. The store's `drawerOpen` opens it. */
export const DrawerMenu = memo(function DrawerMenu(props: DrawerProps) {
  return useAppSelector(({ dashboard2 }) => dashboard2.drawerOpen) && <OpenDrawer {...props} />;
});

function OpenDrawer(props: DrawerProps) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const Content = useContext(DrawerContent);
  const shown = useRef(new Animated.Value(0)).current;

  useEffect(() => {
    Animated.spring(shown, { toValue: 1, overshootClamping: true, useNativeDriver: os !== 'web' }).start();
  }, [shown]);

  const close = () => dispatch(dashboard2Actions.setDrawerOpen(false));
  useEffect(
    () =>
      onBackKey(() => {
        dispatch(dashboard2Actions.setDrawerOpen(false));
        // The page goes back too.
        return false;
      }),
    [dispatch],
  );

  return (
    <View style={[StyleSheet.absoluteFill, styles.area]}>
      <Animated.View style={[StyleSheet.absoluteFill, styles.shade, { opacity: shown }]}>
        <Pressable accessibilityLabel={t('common.close')} onPress={close} style={{ flex: 1 }} />
      </Animated.View>
      <Animated.View
        style={[
          styles.panel,
          { transform: [{ translateX: shown.interpolate({ inputRange: [0, 1], outputRange: [WIDTH, 0] }) }] },
        ]}
      >
        <Content {...props} />
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  area: { zIndex: 1, overflow: 'hidden' },
  shade: { backgroundColor: 'rgba(0, 0, 0, 0.5)' },
  panel: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    right: 0,
    width: WIDTH,
    backgroundColor: colors.white,
  },
});
