import { Pressable } from '../../commons/ui/Pressable';
import { Text } from '../../commons/ui/Text';
import { useTranslation } from '../../i18n';
import type { AppNavigation } from '../../state/navigation';
import { useLogoutEvent } from './useLogoutEvent';
import { useProfileLoad } from './useProfileLoad';

type Props = { navigation: AppNavigation; isVirtualCounter?: boolean };

/** Stands in for the drawer's menu: it holds the logout only. */
export function DrawerMenuContent({ isVirtualCounter }: Props) {
  const { t } = useTranslation();
  const logoutEvent = useLogoutEvent();
  useProfileLoad(isVirtualCounter);

  return (
    <Pressable onPress={logoutEvent} style={{ padding: 20 }}>
      <Text>{t('common.logOut')}</Text>
    </Pressable>
  );
}
