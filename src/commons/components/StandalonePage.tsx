/*
 * Puts a page together from top to bottom: toolbar, content, tabs, and the drawer menu, which is
 * there with or without a toolbar.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { AppNavigation } from '@/state/navigation';
import { PageFrame } from '../ui/PageFrame';
import { colors } from '../ui/theme';
import { DrawerMenu } from './DrawerMenu';
import { Toolbar, type ToolbarProps } from './Toolbar';

type Props = ToolbarProps & {
  navigation: AppNavigation;
  children?: ReactNode;
  /**
   * Both this and `tabsComponent` are needed: tabs given without the flag are not drawn.
   */
  hasTabs?: boolean;
  /** Stands at the foot of the page. */
  tabsComponent?: ReactNode;
  /** The drawer has the counter's menu. */
  isVirtualCounter?: boolean;
};

/** The frame of a page: without a title it has no toolbar. */
export function StandalonePage({
  title,
  theme = 'login',
  hasDrawer,
  onBack,
  navigation,
  children,
  hasTabs = false,
  tabsComponent,
  isVirtualCounter,
}: Props) {
  // An empty title counts as none, for the strip's colour as well as for the toolbar. The double
  // negation turns it into false, since React Native doesn't accept a bare string outside a text
  // element.
  return (
    <PageFrame color={colors.grayApproxSnow} stripColor={title ? colors.grayHeader : undefined}>
      {!!title && (
        <Toolbar title={title} theme={theme} hasDrawer={hasDrawer} onBack={onBack} navigation={navigation} />
      )}
      <View style={styles.content}>{children}</View>
      {hasTabs && tabsComponent}
      <DrawerMenu navigation={navigation} isVirtualCounter={isVirtualCounter} />
    </PageFrame>
  );
}

const styles = StyleSheet.create({
  content: { flex: 1, width: '100%', paddingVertical: 14, paddingHorizontal: 16, alignItems: 'center' },
});
