/*
 * Draws the header bar: services, a back button or nothing on the left, then the title and, if
 * asked for, a menu button on the right. The theme decides both what stands on the left and which
 * drawer the menu button works. Whether the list of profiles is open is kept in the store, so the
 * profile button here and the popover below the bar share it, and it is closed when the page loses
 * the focus.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import type { AppNavigation } from '@/state/navigation';
import { dashboard2Actions } from '@/state/slices/dashboard2';
import { profileActions } from '@/state/slices/profile';
import { Picture } from '../ui/Picture';
import { Pressable } from '../ui/Pressable';
import { FixedRow } from '../ui/Row';
import { Text } from '../ui/Text';
import { colors, fonts } from '../ui/theme';
import { HamburgerButton } from './HamburgerButton';
import { ToolbarServices } from './ToolbarServices';
import { UserProfilesPopOver } from './UserProfilesPopOver';

export type ToolbarProps = {
  title?: string;
  /**
   * "main" has the bank's services in place of the way back, and its menu button works the drawer of the
   * main page; "noBack" has the title alone. Any other has a way back, and a drawer over the own page.
   */
  theme?: 'main' | 'noBack' | 'login';
  hasDrawer?: boolean;
  /**
   * Without it there is no popover and no closing on blur, and the menu button does nothing in the
   * theme "main".
   */
  navigation?: AppNavigation;
  onBack?: () => void;
};

/** The bar at the top of the newer pages. */
export function Toolbar({ title, theme, hasDrawer = false, navigation, onBack }: ToolbarProps) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const showProfiles = useAppSelector(({ profile }) => profile.showProfiles);

  // The arrow function returns what `addListener` returns, and React calls that as the cleanup, so
  // the listener goes when the toolbar unmounts or `navigation` changes. Without `navigation`
  // there is nothing to clean up.
  useEffect(
    () => navigation?.addListener('blur', () => dispatch(profileActions.changeShowProfile(false))),
    [navigation, dispatch],
  );

  // "main" toggles the navigator's drawer, so a second press closes it again. The other themes
  // only ever set the store's flag to true; closing that drawer is not done here.
  const openMenu = () => {
    if (theme === 'main') navigation?.toggleDrawer?.();
    else dispatch(dashboard2Actions.setDrawerOpen(true));
  };

  // The left box is drawn even when "noBack" leaves it empty: it grows to fill the free width and
  // so keeps the title at the right.
  return (
    <>
      <FixedRow style={styles.bar}>
        <View style={[styles.left, theme === 'main' && styles.services]}>
          {theme === 'main' ? (
            <ToolbarServices
              navigation={navigation}
              onProfilePress={() => dispatch(profileActions.changeShowProfile(!showProfiles))}
            />
          ) : (
            theme !== 'noBack' && (
              <Pressable accessibilityLabel={t('common.goBack')} onPress={onBack} repeats style={styles.back}>
                <Picture name="arrow-left" size={30} color={colors.orangeTheme} />
              </Pressable>
            )
          )}
        </View>
        <Text
          role="heading"
          size={fonts.largFont}
          color={colors.white}
          numberOfLines={2}
          style={{ flexShrink: 1, minWidth: 0, marginRight: hasDrawer ? 16 : 0, textAlign: 'right' }}
        >
          {title}
        </Text>
        {hasDrawer && <HamburgerButton color={colors.white} onPress={openMenu} />}
      </FixedRow>
      {navigation && <UserProfilesPopOver navigation={navigation} />}
    </>
  );
}

/**
 * The bar's height of 63 includes its bottom border of 1, which leaves 62 for the back button to
 * fill. `services` keeps at least 160 for the icons, so a long title has to shrink or wrap
 * instead.
 */
const styles = StyleSheet.create({
  bar: {
    height: 63,
    paddingRight: 16,
    borderBottomWidth: 1,
    borderBottomColor: colors.grayDarker,
    backgroundColor: colors.grayHeader,
  },
  left: { flexGrow: 1, alignItems: 'flex-start' },
  services: { minWidth: 160 },
  back: { height: 62, justifyContent: 'center', paddingHorizontal: 16 },
});
