/*
 * Describes the entries of two drawers as data: one for a logged-in customer, one for the counter.
 * An entry does nothing by itself; whoever handles the press passes a `Menu`, and the entry picks
 * what to call on it. Most entries only open a page, through the helper `opens`, while logging
 * out, inviting and the counter's password have handlers of their own.
 */
import type { PictureName } from '@/commons/ui/Picture';
import { colors } from '@/commons/ui/theme';
import type { TextKey } from '@/i18n';
import type { AppNavigation, RouteParams } from '@/state/navigation';
import type { RouteName } from '@/state/routes';
import { untold } from '@/state/untold';

/** What an item may do beside opening a page. */
type Menu = {
  /** Opens a page and closes the drawer, which would otherwise still be open on the way back. */
  open: AppNavigation['navigate'];
  /** Whether the counter has a password of its own. */
  hasPassword: boolean;
  logoutEvent: () => void;
  leaveCounter: () => void;
  inviteFriends: () => void;
};

export type DrawerItem = {
  key: string;
  label: TextKey;
  icon: PictureName;
  /**
   * Set for the accounts and cards entries only.
   */
  color?: string;
  onItemPress: (menu: Menu) => void;
};

/**
 * Page and params are fixed when the list is built; the menu arrives with the press. `Name` ties
 * the two together, so params that belong to another page fail to compile.
 */
const opens =
  <Name extends RouteName>(name: Name, params?: RouteParams<Name>) =>
  (menu: Menu) =>
    menu.open(name, params);

export const loggedInItems: DrawerItem[] = [
  { key: 'PROFILE', label: 'common.profile', icon: 'ProfileIcon', onItemPress: opens('profilePage') },
  { key: 'REPORTS', label: 'common.reports', icon: 'ReportsIcon', onItemPress: opens('reports') },
  {
    key: 'CHANGE_PASSWORD',
    label: 'common.changePasswordManagement',
    icon: 'PasswordIcon',
    onItemPress: opens('changePassword'),
  },
  {
    key: 'GIFT_CARD',
    label: 'common.giftCard',
    icon: 'GiftCardIcon',
    onItemPress: opens('giftCardList', { type: 'login' }),
  },
  { key: 'SETTINGS', label: 'common.settings', icon: 'SettingIcon', onItemPress: opens('settings') },
  { key: 'OTHERS', label: 'common.others', icon: 'OthersIcon', onItemPress: opens('otherServices') },
  {
    key: 'account',
    label: 'common.showAccounts',
    icon: 'DashboardAccountIcon',
    color: colors.orangeTheme,
    onItemPress: opens('AccountsListScreen'),
  },
  {
    key: 'Card',
    label: 'common.showCards',
    icon: 'DashboardCardIcon',
    color: colors.orangeTheme,
    onItemPress: opens('CardListScreen'),
  },
  {
    key: 'LOG_OUT',
    label: 'common.logOut',
    icon: 'ExitIcon',
    // The order matters: the outcome has to count as told before the logout, so that the logout
    // does not bring up a notice about it.
    onItemPress({ logoutEvent }) {
      // Whoever has come from a receipt to this menu has had it in front, however short.
      untold.told();
      logoutEvent();
    },
  },
];

/**
 * CHANGE_PASSWORD, SETTINGS and LOG_OUT occur in both lists, so a key identifies an entry only
 * within its own list.
 */
export const counterItems: DrawerItem[] = [
  {
    key: 'CONTACTS',
    label: 'common.contacts',
    icon: 'ReportsIcon',
    onItemPress: opens('dashboardPeopleList'),
  },
  {
    key: 'TRANSACTION_HISTORY',
    label: 'common.transactionHistory',
    icon: 'PasswordIcon',
    onItemPress: opens('dashboardReprint'),
  },
  {
    key: 'CHANGE_PASSWORD',
    label: 'common.changePassword',
    icon: 'PasswordIcon',
    // The two page names are spelled differently: `dashBoardChangePassword` where a password
    // exists, `dashboardPassword` where there is none yet.
    onItemPress: ({ open, hasPassword }) =>
      open(hasPassword ? 'dashBoardChangePassword' : 'dashboardPassword'),
  },
  {
    key: 'SETTINGS',
    label: 'common.settings',
    icon: 'SettingIcon',
    onItemPress: opens('settings', { isDashboardSetting: true }),
  },
  {
    key: 'INVITE_FRIENDS',
    label: 'common.inviteFriends',
    icon: 'OthersIcon',
    onItemPress: ({ inviteFriends }) => inviteFriends(),
  },
  {
    key: 'LOG_OUT',
    label: 'common.logOut',
    icon: 'ExitIcon',
    // Calls `leaveCounter` and not `logoutEvent`, and does not touch `untold`.
    onItemPress: ({ leaveCounter }) => leaveCounter(),
  },
];
