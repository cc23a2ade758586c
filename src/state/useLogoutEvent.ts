import { NavigationContainerRefContext } from '@react-navigation/native';
import { useCallback, useContext, useEffect } from 'react';
import { appSignal } from '../api/appSignal';
import { secureStorage, TokenManager } from '../storage';
import { useAppDispatch } from './hooks';
import { toLogin } from './navigation';
import { rootActions } from './root';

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
  }, [dispatch, tree]);

  useEffect(() => {
    appSignal.removeAll();
    appSignal.add(logoutEvent);
  }, [logoutEvent]);

  return logoutEvent;
}
