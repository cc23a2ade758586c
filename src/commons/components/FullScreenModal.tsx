/*
 * Lays out a whole page: a header, then either plain children or a set of tabs, with an optional
 * submit button, add button and drawer. Both kinds of content go through `body`, which sets the
 * margin, the scrolling and the submit button, so each tab gets its own. The position of the shown
 * tab is kept here, while the drawer's open state goes to the store, which the menu button reaches
 * by a dispatch.
 */
import { type ReactNode, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n';
import { useAppDispatch } from '@/state/hooks';
import type { AppNavigation } from '@/state/navigation';
import { dashboard2Actions } from '@/state/slices/dashboard2';
import { FloatIcon } from '../ktv/FloatIcon';
import { PageFrame } from '../ui/PageFrame';
import { Picture } from '../ui/Picture';
import { Pressable } from '../ui/Pressable';
import { FixedRow } from '../ui/Row';
import { Tabs } from '../ui/Tabs';
import { Text } from '../ui/Text';
import { colors, fonts } from '../ui/theme';
import { DrawerMenu } from './DrawerMenu';
import { HamburgerButton } from './HamburgerButton';
import { KTVButton } from './KTVButton';

/** `index` is the tab's own position. */
type Tab = { key: string; title: string; index: number };

type Props<Route extends Tab> = {
  title?: string;
  /**
   * Called by the back arrow. The page does not hide itself, so the caller has to take it away.
   */
  onClose?: () => void;
  children?: ReactNode;
  /**
   * Without it the content fills the room left on the page and does not scroll, which suits
   * content that scrolls by itself.
   */
  scrollY?: boolean;
  /** The content has no margin. */
  full?: boolean;
  /** Wants the `navigation` too, for the menu in the drawer. */
  hasDrawer?: boolean;
  navigation?: AppNavigation;
  /** On white. */
  receipt?: boolean;
  /**
   * Takes away the back arrow and the menu button along with the title.
   */
  hideToolbar?: boolean;
  /**
   * Stands under the content, outside the part that scrolls.
   */
  submit?: { name: string; onPress: () => void; loading?: boolean; disable?: boolean };
  /** Tabs in place of the children, in reading order. */
  tabOption?: {
    /**
     * Keys must be unique, because a selected key is turned back into a position by `findIndex`,
     * which stops at the first match. The list must not be empty, as the key of the shown route is
     * read on every render.
     */
    routes: Route[];
    renderScene: (scene: { route: Route }) => ReactNode;
    /**
     * Only a notice of the press: the page switches tabs by itself through `onSelect`.
     */
    onTabPress: (tab: Route) => void;
  };
  /**
   * Read on mount only, so changing it later does not move the selection. It must be a valid
   * position in `routes`.
   */
  defaultIndex?: number;
  /** A button over the tabs that adds something to the one shown. */
  visibleFab?: boolean;
  onFabClick?: (tab: Route) => void;
};

/** A whole page with a dark header. */
export function FullScreenModal<Route extends Tab>({
  title,
  onClose,
  children,
  scrollY = false,
  full = false,
  hasDrawer = false,
  navigation,
  receipt = false,
  hideToolbar = false,
  submit,
  tabOption,
  defaultIndex = 0,
  visibleFab = false,
  onFabClick,
}: Props<Route>) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const [shown, setShown] = useState(defaultIndex);

  // Builds the content for a margin of 24, or 0 for `full` children. When scrolling without a
  // submit button, the scroll view's margin of -24 cancels the padding around it, and the 24
  // inside puts the content back in place. With a submit button the bottom values are 0, so the
  // scrolling part ends above the button, 16 apart.
  const body = (content: ReactNode, margin: number) => (
    <View style={{ flex: 1, padding: margin, gap: 16 }}>
      {scrollY ? (
        <ScrollView
          keyboardDismissMode="on-drag"
          keyboardShouldPersistTaps="handled"
          tabIndex={0}
          // The margin scrolls with the content, which would else be cut off short of the page's edge.
          style={{ margin: -margin, marginBottom: submit ? 0 : -margin }}
          contentContainerStyle={{ padding: margin, paddingBottom: submit ? 0 : margin }}
        >
          {content}
        </ScrollView>
      ) : (
        <View style={{ flex: 1 }}>{content}</View>
      )}
      {submit && (
        <KTVButton
          buttonText={submit.name}
          loading={submit.loading}
          disable={submit.disable}
          onPress={submit.onPress}
        />
      )}
    </View>
  );

  // A title of 32 characters still gets the larger font; from 33 on it gets the smaller one, to
  // fit the two lines allowed. `full` has no effect on tabs, whose margin stays 24.
  return (
    <PageFrame color={receipt ? colors.white : colors.grayApproxSnow} stripColor={colors.pureBlackRussion}>
      {!hideToolbar && (
        <FixedRow style={styles.header}>
          <Pressable accessibilityLabel={t('common.goBack')} onPress={onClose} style={styles.back}>
            <Picture name="arrow-left" size={30} color={colors.grayApproxSnow} />
          </Pressable>
          <Text
            role="heading"
            size={(title?.length ?? 0) > 32 ? fonts.largFont : fonts.xlargFont}
            color={colors.grayApproxSnow}
            numberOfLines={2}
            style={styles.title}
          >
            {title}
          </Text>
          {hasDrawer && (
            <HamburgerButton
              color={colors.grayApproxSnow}
              onPress={() => dispatch(dashboard2Actions.setDrawerOpen(true))}
            />
          )}
        </FixedRow>
      )}
      <View style={{ flex: 1 }}>
        {tabOption ? (
          <>
            <Tabs
              tabs={tabOption.routes.map((route) => ({
                key: route.key,
                title: route.title,
                content: <Scene draw={() => body(tabOption.renderScene({ route }), 24)} />,
              }))}
              selected={tabOption.routes[shown].key}
              onSelect={(key) => setShown(tabOption.routes.findIndex((route) => route.key === key))}
              onPress={(index) => tabOption.onTabPress(tabOption.routes[index])}
            />
            {visibleFab && (
              <FloatIcon icon="plus" position="right" onPress={() => onFabClick?.(tabOption.routes[shown])} />
            )}
          </>
        ) : (
          body(children, full ? 0 : 24)
        )}
      </View>
      {hasDrawer && navigation && <DrawerMenu navigation={navigation} />}
    </PageFrame>
  );
}

/** Asks for a tab's content only once the tab is built. */
const Scene = ({ draw }: { draw: () => ReactNode }) => draw();

/**
 * `back` takes the width the title leaves, so the press area is far wider than the arrow; its
 * `minWidth` equals the arrow's 30, which a long title therefore cannot squeeze.
 */
const styles = StyleSheet.create({
  header: { height: 62, paddingHorizontal: 16, gap: 16, backgroundColor: colors.pureBlackRussion },
  // Two lines leave some air in the header.
  title: { flexShrink: 1, lineHeight: 26, textAlign: 'right' },
  back: { flex: 1, minWidth: 30, height: '100%', justifyContent: 'center', alignItems: 'flex-start' },
});
