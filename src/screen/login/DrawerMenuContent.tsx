import { useEffect } from 'react';
import { appSignal } from '../../api/appSignal';
import { Pressable } from '../../commons/ui/Pressable';
import { Text } from '../../commons/ui/Text';
import { useTranslation } from '../../i18n';
import { useAppDispatch } from '../../state/hooks';
import { type AppNavigation, toLogin } from '../../state/navigation';
import { RESET_FACTORY } from '../../state/sliceReducer';
import { secureStorage, TokenManager } from '../../storage';

type Props = { navigation: AppNavigation; isVirtualCounter: boolean };

/** Stands in for the drawer's menu: it holds the logout only. */
export default function DrawerMenuContent({ navigation }: Props) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();

  const logoutEvent = () => {
    dispatch({ type: RESET_FACTORY });
    TokenManager.removeToken().catch(() => {});
    secureStorage.removeItem('guid').catch(() => {});
    navigation.reset(toLogin);
  };

  // biome-ignore lint/correctness/useExhaustiveDependencies: the listener is set once, when the drawer appears
  useEffect(() => {
    appSignal.removeAll();
    appSignal.add(logoutEvent);
  }, []);

  return (
    <Pressable onPress={logoutEvent} style={{ padding: 20 }}>
      <Text>{t('common.logOut')}</Text>
    </Pressable>
  );
}
