import { useState } from 'react';
import { useOnOpen } from '@/commons/helpers/useOnOpen';
import { whenIdle } from '@/platform/idle';
import { askPermissions } from '@/platform/permissions';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import type { AppNavigation } from '@/state/navigation';
import { profileMenu } from '@/state/slices/profile';
import { plainStorage, secureStorage } from '@/storage';
import { getConfig } from './loginActions';

const readActivation = () => plainStorage.getItem('activation').catch(() => null);

/** Whoever logged in last on this phone, maybe nobody (''). Undefined when the phone isn't registered. */
async function readUser(): Promise<string | undefined> {
  const [activation, ticket, username] = await Promise.all([
    readActivation(),
    secureStorage.getItem('activationTicket'),
    secureStorage.getItem('username'),
  ]);
  return activation && ticket ? username : undefined;
}

let userAhead: string | undefined;

/** For the page that the app opens with: it is drawn with its form, which needn't wait for the slow keychain. */
export async function readUserAhead() {
  userAhead = (await readActivation()) ? '' : undefined;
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

  useOnOpen(async () => {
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

  return { user, forgetUser: () => setUser(''), ttsCommand };
}
