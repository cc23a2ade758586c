import { type ReactNode, type Ref, useEffect, useEffectEvent, useImperativeHandle } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useTranslation } from '@/i18n';
import { frameWidth } from './Frame';
import { Layer } from './Layer';
import { Picture } from './Picture';
import { Pressable } from './Pressable';
import { colors } from './theme';
import { useAnchor } from './useAnchor';

export type ErrorTooltipHandle = { show: () => void };

type Props = {
  ref?: Ref<ErrorTooltipHandle>;
  /** What the bubble stands above. */
  children: ReactNode;
  tooltipComponent: ReactNode;
  containerStyle?: StyleProp<ViewStyle>;
  wrapperStyle?: StyleProp<ViewStyle>;
  onOpen?: () => void;
  /** Also called at the back key, which leaves the bubble where it is. */
  onClose?: () => void;
};

/** With less room than this on its usual side, a bubble opens to the other. */
const LEAST_ROOM = 160;

/** A speech bubble above its anchor, to the right in Persian and to the left in English. A tap anywhere closes it. */
export function ErrorTooltip({
  ref,
  children,
  tooltipComponent,
  containerStyle,
  wrapperStyle,
  onOpen,
  onClose,
}: Props) {
  const { isRtl } = useTranslation();
  const { anchor, place, open, close } = useAnchor();
  useImperativeHandle(ref, () => ({ show: open }));

  const isOpen = Boolean(place);
  const opensRight =
    place && (isRtl ? frameWidth() - place.x >= LEAST_ROOM : place.x + place.width < LEAST_ROOM);
  const report = useEffectEvent((opened: boolean) => (opened ? onOpen : onClose)?.());
  useEffect(() => {
    if (!isOpen) return;
    report(true);
    return () => report(false);
  }, [isOpen]);

  return (
    <>
      <View ref={anchor} onLayout={close} style={wrapperStyle}>
        {children}
      </View>
      <Layer
        isVisible={isOpen}
        onClose={(by) => (by === 'back' ? onClose?.() : close())}
        shade="transparent"
        position="fill"
      >
        {place && (
          <View
            pointerEvents="box-none"
            style={[
              styles.room,
              { height: place.y },
              opensRight
                ? { left: place.x, alignItems: 'flex-start' }
                : { right: frameWidth() - place.x - place.width, alignItems: 'flex-end' },
            ]}
          >
            <Pressable onPress={close}>
              <Picture
                name="tooltipTri"
                size={18}
                color={colors.red}
                style={[styles.pointer, opensRight ? { left: 7 } : { right: 7 }]}
              />
              <View style={[containerStyle, styles.box]}>{tooltipComponent}</View>
            </Pressable>
          </View>
        )}
      </Layer>
    </>
  );
}

const styles = StyleSheet.create({
  // From the top and the side of the screen to the anchor, so that a long message wraps.
  room: { position: 'absolute', top: 0, left: 0, right: 0, justifyContent: 'flex-end' },
  box: { minHeight: 40, justifyContent: 'center' },
  pointer: { position: 'absolute', bottom: -8, transform: [{ rotate: '180deg' }] },
});
