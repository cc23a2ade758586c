import { useEffect, useEffectEvent, useState } from 'react';
import { whenIdle } from '../../platform/idle';
import { askPermissions } from '../../platform/permissions';
import { useAppDispatch, useAppSelector } from '../../state/hooks';
import type { AppNavigation } from '../../state/navigation';
import { profileMenu } from '../../state/slices/profile';
import { plainStorage, secureStorage } from '../../storage';
import { getConfig } from './loginActions';

/** Whoever logged in last on this phone, maybe nobody (''). Undefined when the phone isn't registered. */
async function readUser(): Promise<string | undefined> {
  const [activation, ticket, username] = await Promise.all([
    plainStorage.getItem('activation').catch(() => null),
    secureStorage.getItem('activationTicket'),
    secureStorage.getItem('username'),
  ]);
  return activation && ticket ? username : undefined;
}

let userAhead: string | undefined;

/** For the page that the app opens with: it is drawn once, with its form. */
export async function readUserAhead() {
  userAhead = await readUser();
}

/** What happens once when the login page shows. `user` is undefined until the form may be drawn. */
export function useLoginStart(navigation: AppNavigation) {
  const dispatch = useAppDispatch();
  const [user, setUser] = useState(userAhead);
  const [storedCommand, setStoredCommand] = useState('');
  // At the very first start the bank's settings come after the phone was read.
  const ttsCommand = useAppSelector((state) => state.user.configs.voiceAssistantMessage ?? storedCommand);

  const refresh = () => {
    import('./otpChannels').then(({ refreshOtpChannels }) => refreshOtpChannels()).catch(() => {});
    secureStorage.getItem('voiceAssistantMessage').then(setStoredCommand);
    askPermissions(['phoneState']);
  };

  const start = useEffectEvent(async () => {
    profileMenu.isThisFirstTimeShowProfile = true;
    userAhead = undefined;
    const username = await readUser();
    if (username === undefined) navigation.replace('register');
    else setUser(username);
    // All else can wait until the customer sees something.
    whenIdle(() => {
      dispatch(getConfig());
      if (username !== undefined) refresh();
    });
  });
  useEffect(() => {
    start();
  }, []);

  return { user, forgetUser: () => setUser(''), ttsCommand };
}
