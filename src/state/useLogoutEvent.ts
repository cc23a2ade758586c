import { NavigationContainerRefContext } from '@react-navigation/native';
import { useCallback, useContext, useEffect } from 'react';
import { appSignal } from '../api/appSignal';
import { untold } from '../api/untold';
import { resourcesI18n } from '../i18n';
import { whenIdle } from '../platform/idle';
import { secureStorage, TokenManager } from '../storage';
import { useAppDispatch } from './hooks';
import { toLogin } from './navigation';
import { rootActions } from './root';
import { commonActions } from './slices/common';

/** Of an operation that the logout cuts short, lest it be paid twice. Anybody may read it, so it names nothing. */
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
 * The one way out for a customer who has logged in. Whoever took this last, mostly a drawer's menu, also
 * hears whoever raises "LOGOUT", even when its page has closed: so the whole tree is reset, not its own part.
 */
export function useLogoutEvent() {
  const dispatch = useAppDispatch();
  const tree = useContext(NavigationContainerRefContext);

  const logoutEvent = useCallback(() => {
    // A request of the login page itself may be refused: that must not open the page again, and again.
    appSignal.removeAll();
    dispatch(rootActions.resetFactory());
    // Both hold at once for all that is asked from here on, however long the phone takes.
    TokenManager.removeToken().catch(() => {});
    secureStorage.removeItem('guid').catch(() => {});
    tree?.reset(toLogin);
    // Pictures and exports of the customer's. If that fails, the next start does it.
    whenIdle(() =>
      import('../platform/files').then(({ clearDocuments }) => clearDocuments()).catch(() => {}),
    );
    const notice = takeNotice();
    if (notice) dispatch(commonActions.showNotice(notice));
  }, [dispatch, tree]);

  useEffect(() => {
    appSignal.removeAll();
    appSignal.add(logoutEvent);
  }, [logoutEvent]);

  return logoutEvent;
}
