/*
 * Draws the drawer: the user's name on top, then a list of items, then the version of the app.
 * isVirtualCounter chooses between two fixed item lists, and between the customer's names and the
 * counter's own. The items hold no logic of this component; on a press they receive one menu
 * object with the actions and the password flag, and choose from it.
 */
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { AppVersion } from '@/commons/components/AppVersion';
import { useDrawer } from '@/commons/components/DrawerMenu';
import type { DrawerProps } from '@/commons/components/drawerContent';
import { Picture } from '@/commons/ui/Picture';
import { Pressable } from '@/commons/ui/Pressable';
import { Text } from '@/commons/ui/Text';
import { useTranslation } from '@/i18n';
import { useSafeAreaInsets } from '@/platform/safeArea';
import { settings } from '@/platform/settings';
import { shareText } from '@/platform/share';
import { useAppSelector } from '@/state/hooks';
import { type AppNavigation, toLogin } from '@/state/navigation';
import { useLogoutEvent } from '@/state/useLogoutEvent';
import { dashboardPasswordStore } from '@/storage/dashboardPasswordStore';
import { counterItems, type DrawerItem, loggedInItems } from './drawerItems';
import { UserSection } from './UserSection';
import { useProfileLoad } from './useProfileLoad';

/** The menu in the drawer, of the logged-in part or of the counter. */
export function DrawerMenuContent({ navigation, isVirtualCounter }: DrawerProps) {
  const { t } = useTranslation();
  const { top, bottom } = useSafeAreaInsets();
  const { closeMenu } = useDrawer();
  // A commercialCustomerId of null stands for a person; any other value makes UserSection show a
  // company.
  const { fullName, username, title, commercialCustomerId } = useAppSelector(
    ({ profile }) => profile.currentCustomer,
  );
  const [hasPassword, setHasPassword] = useState(false);
  const logoutEvent = useLogoutEvent();
  useProfileLoad(isVirtualCounter);

  useEffect(() => {
    // Read once per mount. A failed read leaves hasPassword false, just as if no password were
    // set.
    dashboardPasswordStore.isSet().then(setHasPassword, () => {});
  }, []);

  /** Whoever has logged in stays so. */
  const leaveCounter = () => {
    closeMenu();
    // Replaces the navigation state instead of adding a page, so the counter is not left
    // underneath the login.
    navigation.reset(toLogin);
  };
  const inviteFriends = () => {
    // A share that fails is ignored; without the catch it would be an unhandled rejection.
    shareText(t('common.shareMobileBankText') + settings.appPage).catch(() => {});
  };
  // Has the signature of navigate, so items can pass a page and its parameters with type checks.
  const open: AppNavigation['navigate'] = (name, params) => {
    navigation.navigate(name, params);
    // Not every navigation has closeDrawer, hence the optional call. closeMenu is needed besides
    // it: it clears drawerOpen in the store, and otherwise the drawer would be open again on the
    // way back.
    navigation.closeDrawer?.();
    closeMenu();
  };
  // Built on each render, so an item pressed after the password was found gets the current
  // hasPassword.
  const menu = { open, hasPassword, logoutEvent, leaveCounter, inviteFriends };

  return (
    <View style={{ flex: 1, marginTop: top, marginBottom: bottom }}>
      <ScrollView contentContainerStyle={{ paddingBottom: 48 }}>
        <UserSection
          fullName={(isVirtualCounter ? t('common.olvanaBank') : fullName) ?? ''}
          userName={(isVirtualCounter ? t('common.virtualCounter') : username) ?? ''}
          isCommercial={commercialCustomerId !== null}
          title={title ?? ''}
          isVirtualCounter={isVirtualCounter}
        />
        {(isVirtualCounter ? counterItems : loggedInItems).map(({ key, onItemPress, ...item }) => (
          <MenuItem key={key} {...item} onPress={() => onItemPress(menu)} />
        ))}
      </ScrollView>
      <View style={{ marginHorizontal: 16 }}>
        <AppVersion />
      </View>
    </View>
  );
}

/**
 * The label is a text key, not a text; MenuItem translates it, which keeps the item lists
 * independent of the language.
 */
type ItemProps = Pick<DrawerItem, 'label' | 'icon' | 'color'> & { onPress: () => void };

function MenuItem({ label, icon, color, onPress }: ItemProps) {
  const { t } = useTranslation();
  return (
    <Pressable onPress={onPress} style={styles.item}>
      <Text style={{ flexShrink: 1, textAlign: 'right' }}>{t(label)}</Text>
      <Picture name={icon} color={color} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  item: {
    minHeight: 48,
    paddingHorizontal: 16,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: 12,
  },
});
