/*
 * Connects React Navigation's tab state to SectionBar, announcing each press as a tabPress event
 * before it navigates.
 */
import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { type Section, SectionBar } from '@/commons/ui/SectionBar';

export function CustomTabBar({ state, navigation, insets }: BottomTabBarProps) {
  const current = state.routes[state.index].name;

  function press(section: Section) {
    const target = state.routes.find(({ name }) => name === section)?.key;
    // Sent for the current tab too, so listeners notice a repeated press; one that prevents the
    // default stops the navigation below.
    const event = navigation.emit({ type: 'tabPress', target, canPreventDefault: true });
    if (section !== current && !event.defaultPrevented) navigation.navigate(section);
  }

  return <SectionBar current={current} onPress={press} bottomInset={insets.bottom} />;
}
