import { NavigationContainerRefContext } from '@react-navigation/native';
import { useCallback, useContext, useEffect } from 'react';
import { appSignal } from '@/api/appSignal';
import { untold } from '@/api/untold';
import { resourcesI18n } from '@/i18n';
import { whenIdle } from '@/platform/idle';
import { secureStorage, TokenManager } from '@/storage';
import { useAppDispatch } from './hooks';
import { toLogin } from './navigation';
import { rootActions } from './root';
import { commonActions } from './slices/common';

/**
 * What to tell of an operation that the logout cuts short, so that nobody pays it twice. Anybody may read it by
 * then, so it names no details.
 */
function takeNotice() {
  const orders = [...untold];
  untold.clear();
  if (orders.length === 0) return undefined;
  const { t } = resourcesI18n;
  const [unanswered] = orders.find(([, stage]) => stage === 'unanswered') ?? [];
  return unanswered
    ? { title: t('common.outcomeUnknownTitle'), text: t(unanswered.unknownText) }
    : { title: t('common.acceptedTitle'), text: t('common.acceptedBeforeLogout') };
}

/**
 * Gives the function that logs the customer out; there is no other way. The component that used this hook last,
 * mostly a drawer's menu, also logs out on the signal "LOGOUT". Its page may have closed by then, so the root
 * navigator is reset, not the page's own.
 */
export function useLogoutEvent() {
  const dispatch = useAppDispatch();
  const tree = useContext(NavigationContainerRefContext);

  const logoutEvent = useCallback(() => {
    // A 401 for a request of the login page itself must not open that page again and again.
    appSignal.removeAll();
    dispatch(rootActions.resetFactory());
    // No request from here on finds either of them, however long the phone takes to delete them.
    TokenManager.removeToken().catch(() => {});
    secureStorage.removeItem('guid').catch(() => {});
    tree?.reset(toLogin);
    // Deletes the customer's pictures and exports. If that fails, the next start does it.
    whenIdle(() => import('@/platform/files').then(({ clearDocuments }) => clearDocuments()).catch(() => {}));
    const notice = takeNotice();
    if (notice) dispatch(commonActions.showNotice(notice));
  }, [dispatch, tree]);

  useEffect(() => {
    appSignal.removeAll();
    appSignal.add(logoutEvent);
  }, [logoutEvent]);

  return logoutEvent;
}
