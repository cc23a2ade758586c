import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { StyleSheet, View } from 'react-native';
import { Pressable } from '../../commons/ui/Pressable';
import { Text } from '../../commons/ui/Text';
import { colors, fonts } from '../../commons/ui/theme';

const HEIGHT = 60;

export function CustomTabBar({ state, descriptors, navigation, insets }: BottomTabBarProps) {
  return (
    <View style={[styles.tabBarStyle, { height: HEIGHT + insets.bottom, paddingBottom: insets.bottom }]}>
      {state.routes.map(({ key, name }, index) => {
        const { title, tabBarIcon, tabBarAccessibilityLabel, tabBarButtonTestID } = descriptors[key].options;
        const focused = index === state.index;

        const press = () => {
          const event = navigation.emit({ type: 'tabPress', target: key, canPreventDefault: true });
          if (!focused && !event.defaultPrevented) navigation.navigate(name);
        };

        return (
          <Pressable
            key={key}
            style={styles.tab}
            onPress={press}
            onLongPress={() => navigation.emit({ type: 'tabLongPress', target: key })}
            accessibilityState={{ selected: focused }}
            aria-current={focused}
            accessibilityLabel={tabBarAccessibilityLabel}
            testID={tabBarButtonTestID}
          >
            {tabBarIcon?.({ focused, color: colors.white, size: 24 })}
            <Text align="center" size={fonts.smallFont} color={colors.white}>
              {title}
            </Text>
          </Pressable>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  // The first tab stands at the right edge in both languages.
  tabBarStyle: { flexDirection: 'row-reverse', backgroundColor: colors.grayHeader },
  tab: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
