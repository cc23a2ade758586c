/*
 * Draws a bar of buttons, each with an icon and a label, and marks the one that is current.
 * `FootBar` does this for any list of items, and `SectionBar` gives it the fixed `sections`.
 * Neither keeps a selection or navigates: the caller names the current route and is told of each
 * press, on the current one too.
 */
import { StyleSheet, View } from 'react-native';
import { type TextKey, useTranslation } from '@/i18n';
import { Picture, type PictureName } from './Picture';
import { Pressable } from './Pressable';
import { Text } from './Text';
import { colors, fonts } from './theme';

/**
 * `as const` keeps the routes as literal types, from which `Section` is derived: an entry added
 * here widens that type for those who handle `onPress`.
 */
export const sections = [
  { route: 'accountList', label: 'dashboard.pageTitles.account', icon: 'DashboardAccountIcon' },
  { route: 'cardListScreen', label: 'dashboard.pageTitles.card', icon: 'DashboardCardIcon' },
  { route: 'transferScreen', label: 'dashboard.pageTitles.moneyTransfer', icon: 'DashboardTransferIcon' },
  { route: 'Screen', label: 'dashboard.pageTitles.facilities', icon: 'DashboardFacilitiesIcon' },
  { route: 'chequeScreen', label: 'dashboard.pageTitles.cheque', icon: 'DashboardChequeIcon' },
] as const;

export type Section = (typeof sections)[number]['route'];

/**
 * `current` is any string, not a `Route`: on a page outside the items no button is marked.
 */
type Props<Route> = { current: string; onPress: (route: Route) => void; bottomInset?: number };

type Item<Route> = { route: Route; label: TextKey; icon: PictureName };

/**
 * The inset is added to this and taken up again by the bottom padding, so the buttons keep their
 * 60: with a `bottomInset` of 34 the bar is 94 high.
 */
const HEIGHT = 60;

/** The app's five sections, at the foot of a page. */
export const SectionBar = (props: Props<Section>) => <FootBar items={sections} {...props} />;

export function FootBar<Route extends string>({
  items,
  current,
  onPress,
  bottomInset = 0,
}: Props<Route> & { items: readonly Item<Route>[] }) {
  const { t } = useTranslation();
  return (
    <View style={[styles.tabBarStyle, { height: HEIGHT + bottomInset, paddingBottom: bottomInset }]}>
      {items.map(({ route, label, icon }) => (
        <Pressable
          key={route}
          style={styles.tab}
          onPress={() => onPress(route)}
          accessibilityState={{ selected: route === current }}
          aria-current={route === current}
        >
          <Picture name={icon} color={route === current ? colors.orangeTheme : colors.white} />
          <Text align="center" size={fonts.smallFont} color={colors.white}>
            {t(label)}
          </Text>
        </Pressable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  // The first section stands at the right edge in both languages.
  tabBarStyle: { width: '100%', flexDirection: 'row-reverse', backgroundColor: colors.grayHeader },
  tab: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
