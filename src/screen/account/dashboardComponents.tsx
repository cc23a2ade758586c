import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Pressable } from '../../commons/ui/Pressable';
import { Text } from '../../commons/ui/Text';
import { cardShadowStyle, colors, fonts } from '../../commons/ui/theme';
import { SCREEN } from '../../platform/screen';

export { ToolbarServices as Toolbar } from '../../commons/components/ToolbarServices';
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

type ServiceProps = { name?: string; icon: ReactNode; handlePress: () => void; disable?: boolean };

/** A tile of the services grid. What a press on a disabled one does is up to its owner. */
export const Service = ({ name, icon, handlePress, disable = false }: ServiceProps) => (
  <Pressable aria-disabled={disable} onPress={handlePress} style={[styles.tile, disable && { opacity: 0.7 }]}>
    {icon}
    <Text size={fonts.smallFont} align="center">
      {name}
    </Text>
  </Pressable>
);

const side = SCREEN.width * 0.26;

const styles = StyleSheet.create({
  heading: {
    width: '100%',
    paddingVertical: 12,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  tile: {
    width: side,
    minHeight: side,
    padding: 8,
    gap: 8,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    backgroundColor: colors.white,
    ...cardShadowStyle,
  },
});
