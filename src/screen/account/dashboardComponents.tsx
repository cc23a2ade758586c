import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Pressable } from '@/commons/ui/Pressable';
import { Text } from '@/commons/ui/Text';
import { cardShadowStyle, colors, fonts } from '@/commons/ui/theme';
import { useScreenWidth } from '@/platform/screen';

export { ToolbarServices as Toolbar } from '@/commons/components/ToolbarServices';
export { AccountBox } from './AccountBox';
export { AccountCardSetting } from './AccountCardSetting';

/** The line above a section. The title stands at the right edge in both languages. */
export const Heading = ({ title, option }: { title: string; option?: ReactNode }) => (
  <View style={styles.heading}>
    <View>{option}</View>
    <Text weight="Bold" role="heading" aria-level={2} style={{ textAlign: 'right' }}>
      {title}
    </Text>
  </View>
);

export const useTileSide = () => useScreenWidth() * 0.26;

const LINE_HEIGHT = 17;
/** An icon and two lines. Every tile has room for both, so that the icons of a row stand at one height. */
const CONTENT_HEIGHT = 36 + 2 * LINE_HEIGHT;

type ServiceProps = { name?: string; icon: ReactNode; handlePress: () => void; disable?: boolean };

/** A tile of the services grid. */
export function Service({ name, icon, handlePress, disable = false }: ServiceProps) {
  const side = useTileSide();
  const paddingVertical = Math.max(6, (side - CONTENT_HEIGHT) / 2);
  return (
    <Pressable
      disabled={disable}
      onPress={handlePress}
      style={[styles.tile, { width: side, minHeight: side, paddingVertical }, disable && { opacity: 0.7 }]}
    >
      {icon}
      <View style={styles.name}>
        <Text size={fonts.smallFont} align="center" style={{ lineHeight: LINE_HEIGHT }}>
          {name}
        </Text>
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  heading: {
    width: '100%',
    paddingVertical: 12,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  tile: {
    paddingHorizontal: 3,
    gap: 4,
    alignItems: 'center',
    borderRadius: 8,
    backgroundColor: colors.white,
    ...cardShadowStyle,
  },
  name: { flexGrow: 1, alignSelf: 'stretch', justifyContent: 'center' },
});
