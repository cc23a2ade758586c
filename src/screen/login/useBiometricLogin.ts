import { useEffect, useEffectEvent, useState } from 'react';
import { useTranslation } from '@/i18n';
import { type BiometryType, biometrics } from '@/platform/biometrics';
import { toastService } from '@/platform/toastService';
import { plainStorage, secureStorage } from '@/storage';
import type { Credentials } from './storedLogin';

/** The stored password is wrong, or the bank takes no other one for now. */
const blocking = [521, 659, 660];

type Props = {
  /** Whoever logged in last. */
  user: string | undefined;
  forgetUser: () => void;
  isLoading: boolean;
  enter: (credentials: Credentials, onRefused: (errorCode: number) => Promise<void>) => Promise<void>;
};

/**
 * The login by finger or face, for whoever has agreed to it. Without a `biometryType` there is none. The
 * phone asks for it by itself when the login page first shows.
 */
export function useBiometricLogin({ user, forgetUser, isLoading, enter }: Props) {
  const { t } = useTranslation();
  const [biometryType, setBiometryType] = useState<BiometryType | null>(null);

  async function withdrawIfBlocked(errorCode: number) {
    if (!blocking.includes(errorCode)) return;
    await Promise.allSettled([
      secureStorage.setItem('username', ''),
      plainStorage.setItem('fingerPrintLogin', ''),
    ]);
    forgetUser();
  }

  async function logIn() {
    const isFace = biometryType === 'FaceID';
    toastService.show(
      t(`changePasswordScreen.${isFace ? 'activeFaceIdSuccess' : 'activeFingerPrintSuccess'}`),
      2000,
      'success',
      'tick',
    );
    const username = await secureStorage.getItem('username');
    const password = await secureStorage.getItem('password');
    await enter({ username, password }, withdrawIfBlocked);
  }

  useEffect(() => {
    if (!user) return setBiometryType(null);
    const findSensor = async () => {
      const sensor = await biometrics.getSensor();
      // After a change of unknown outcome the phone doesn't know the password until the next login.
      const canLogIn = sensor && (await secureStorage.getItem('password'));
      const choice = canLogIn && (await plainStorage.getItem('fingerPrintLogin'));
      if (choice && choice !== 'notWanted') setBiometryType(sensor);
    };
    findSensor().catch(() => {});
  }, [user]);

  const askAtStart = useEffectEvent(async () => {
    if (!isLoading && (await biometrics.ask().catch(() => false))) logIn();
  });
  useEffect(() => {
    if (biometryType) askAtStart();
  }, [biometryType]);

  return { biometryType, logIn };
}
