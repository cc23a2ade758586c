/*
 * Draws one service tile and the grid that holds them. Tile and grid both size themselves through
 * `useTileSize`, which is why exactly three fit in a row before the grid wraps. A disabled tile
 * ignores presses and turns its icon and text grey.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Picture, type PictureName } from '@/commons/ui/Picture';
import { Pressable } from '@/commons/ui/Pressable';
import { Row } from '@/commons/ui/Row';
import { Text } from '@/commons/ui/Text';
import { cardShadowStyle, colors, fonts, themeColors } from '@/commons/ui/theme';
import { SCREEN, useScreenWidth } from '@/platform/screen';

/**
 * The tile size sets aside four gaps, two between the tiles and two for the sides. On a tall
 * screen 320 wide a tile is floor((320 - 48) / 3) = 90, and the grid is 3 * 90 + 24 = 294.
 * Changing only one of these sums would break the row of three.
 */
const GAP = 12;
const DISABLED = '#AFAFAF';

/**
 * Decides both the largest tile size and the label's font, so the two change together.
 */
const isTall = () => SCREEN.height > 500;

/** Three fit side by side on the narrowest phone too. */
const useTileSize = () => Math.min(isTall() ? 100 : 80, Math.floor((useScreenWidth() - 4 * GAP) / 3));

type Props = { icon?: PictureName; text: string; disabled: boolean; onPress: () => void };

/** The tile of one service. */
export function DashboardItem({ icon, text, disabled, onPress }: Props) {
  const size = useTileSize();
  return (
    <Pressable disabled={disabled} onPress={onPress} style={[styles.tile, { width: size, height: size }]}>
      {icon && <Picture name={icon} size={30} color={disabled ? DISABLED : themeColors.secondaryColor} />}
      <View style={styles.label}>
        <Text
          align="center"
          numberOfLines={2}
          size={isTall() ? fonts.smallFont : fonts.verySmallFont}
          color={disabled ? DISABLED : '#707070'}
        >
          {text}
        </Text>
      </View>
    </Pressable>
  );
}

/** Three tiles in a row, in reading order. */
export const TileGrid = ({ children }: { children: ReactNode }) => (
  <Row style={[styles.grid, { width: 3 * useTileSize() + 2 * GAP }]}>{children}</Row>
);

const styles = StyleSheet.create({
  grid: { alignSelf: 'center', flexWrap: 'wrap', gap: GAP, marginVertical: GAP },
  tile: {
    ...cardShadowStyle,
    padding: 4,
    paddingTop: 10,
    borderRadius: 10,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.white,
  },
  // Room for two lines, so that the icons of a row stand level.
  label: { minHeight: 36, justifyContent: 'center' },
});
