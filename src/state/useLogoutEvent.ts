import { NavigationContainerRefContext } from '@react-navigation/native';
import { useCallback, useContext, useEffect } from 'react';
import { appSignal } from '@/api/appSignal';
import { whenIdle } from '@/platform/idle';
import { secureStorage, TokenManager } from '@/storage';
import type { AppThunk } from '@/store';
import { useAppDispatch } from './hooks';
import { toLogin } from './navigation';
import { rootActions } from './root';
import { tellUntold } from './slices/common';
import { untold } from './untold';

/** A logout takes the page and the text of a message that is still on its way to the bank, so it tells that too. */
const noteMessage = (): AppThunk<void> => (_, getState) => {
  if (getState().chatPage.sendMsgLoading && !untold.notice())
    untold.settle({ unknownText: 'Conversations.notSent' }, 'unknown');
};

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
    dispatch(noteMessage());
    dispatch(rootActions.resetFactory());
    // No request from here on finds either of them, however long the phone takes to delete them.
    TokenManager.removeToken().catch(() => {});
    secureStorage.removeItem('guid').catch(() => {});
    tree?.reset(toLogin);
    // Deletes the customer's pictures and exports. If that fails, the next start does it.
    whenIdle(() => import('@/platform/files').then(({ clearDocuments }) => clearDocuments()).catch(() => {}));
    dispatch(tellUntold());
  }, [dispatch, tree]);

  useEffect(() => {
    appSignal.removeAll();
    appSignal.add(logoutEvent);
  }, [logoutEvent]);

  return logoutEvent;
}
