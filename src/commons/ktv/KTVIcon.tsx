import { Animated, StyleSheet, View, type ViewStyle } from 'react-native';
import { type TextKey, useTranslation } from '@/i18n';
import { isPictureName, Picture, type PictureName } from '../ui/Picture';
import { Pressable } from '../ui/Pressable';
import { Text } from '../ui/Text';
import { fontMaker, fonts } from '../ui/theme';

type Props = {
  /** Null keeps the place empty; an unknown name shows the picture of an account. */
  name?: PictureName | null;
  size?: number;
  color?: string;
  /** Goes to the box and to the picture in it, so that a turn acts twice. Callers count on that. */
  style?: Animated.WithAnimatedValue<ViewStyle> | Animated.WithAnimatedValue<ViewStyle>[];
  onPress?: () => void;
  /** False inside something that is pressed as a whole. */
  touchable?: boolean;
  BadgeCount?: number | string | null;
  badgeColor?: string;
  badgeTextColor?: string;
  accessible?: boolean;
  accessibilityLabel?: string;
};

/** What an icon that is pressed says to screen readers, unless its screen knows better. */
const spoken: { [Name in PictureName]?: TextKey } = {
  back: 'common.goBack',
  close: 'common.close',
  delete: 'main.delete',
  dots: 'common.options',
  download: 'common.download',
  edit: 'common.edit',
  more: 'common.options',
  pencil: 'common.edit',
  refresh: 'common.update',
  scan: 'common.scan',
  search: 'common.search',
  send: 'common.send',
  setting: 'common.settings',
  share: 'common.share',
  tick: 'common.submit',
};

export const getImage = (name?: string | null) =>
  name === null ? null : name !== undefined && isPictureName(name) ? name : 'account';

/** An icon by its name. It can be pressed and can carry a count. */
export function KTVIcon({
  name,
  size = 20,
  color,
  style,
  onPress,
  touchable = true,
  BadgeCount = 0,
  badgeColor = '#EC6B06',
  badgeTextColor = 'white',
  accessible = Boolean(onPress),
  accessibilityLabel,
}: Props) {
  const { t } = useTranslation();
  // Most icons stand still, which is much cheaper.
  const Box = (style ? Animated.View : View) as typeof Animated.View;
  const image = getImage(name);
  const { width = size } = StyleSheet.flatten(style) ?? {};
  const picture = (
    <Box style={[styles.picture, { width: size, height: size }, style]}>
      {image && <Picture name={image} size={Number(width) || size} color={color} />}
    </Box>
  );
  const ownName = image && spoken[image] ? t(spoken[image]) : image;
  return (
    <Box style={[styles.box, style]}>
      <View>
        {touchable ? (
          <Pressable
            accessible={accessible}
            accessibilityLabel={accessibilityLabel || (onPress && ownName) || undefined}
            tabIndex={onPress ? 0 : -1}
            hitSlop={15}
            onPress={onPress}
            repeats={name === 'back'}
            role={onPress ? 'button' : undefined}
          >
            {picture}
          </Pressable>
        ) : (
          picture
        )}
        {(BadgeCount === null || Number(BadgeCount) !== 0) && (
          <View pointerEvents="none" style={[styles.badge, { backgroundColor: badgeColor }]}>
            <Text
              align="center"
              color={badgeTextColor}
              size={fonts.verySmallFont}
              style={fontMaker(fonts.primaryFontFamily, fonts.weightLight)}
            >
              {BadgeCount}
            </Text>
          </View>
        )}
      </View>
    </Box>
  );
}

const styles = StyleSheet.create({
  box: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  picture: { margin: 7, alignItems: 'center', justifyContent: 'center' },
  badge: {
    position: 'absolute',
    top: 1,
    right: 1,
    height: 17,
    minWidth: 17,
    paddingHorizontal: 6,
    borderRadius: 8.5,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
