import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { isCounterGuarded } from '@/domain/gate/openPages';
import { type BiometryType, biometrics } from '@/platform/biometrics';
import { useAppNavigation } from '@/state/navigation';
import { plainStorage } from '@/storage';
import { dashboardPasswordStore } from '@/storage/dashboardPasswordStore';

/** A choice that the phone keeps. It is read whenever the page comes to the front: others write it too. */
function useStoredChoice(key: string) {
  const [value, setValue] = useState<unknown>();
  useFocusEffect(useCallback(() => void plainStorage.getItem(key).then(setValue, () => {}), [key]));
  /** What could not be stored is not shown either. */
  const store = (choice: 'true' | 'notWanted') =>
    plainStorage.setItem(key, choice).then(
      () => setValue(choice),
      () => {},
    );
  return [value, store] as const;
}

export function useSensor() {
  const [biometryType, setBiometryType] = useState<BiometryType | null>(null);
  useEffect(() => void biometrics.getSensor().then(setBiometryType, () => {}), []);
  return biometryType;
}

/** Logging in by finger or face. */
export function useBiometricSetting(biometryType: BiometryType | null) {
  const navigation = useAppNavigation();
  const [choice, storeChoice] = useStoredChoice('fingerPrintLogin');
  const [isFingerPrintModalVisible, setAsking] = useState(false);
  const isOn = Boolean(choice) && choice !== 'notWanted';

  return {
    isOn,
    isFingerPrintModalVisible,
    toggle() {
      if (isOn || !biometryType) setAsking(true);
      else navigation.replace('activeFingerprintScreen', { biometryType });
    },
    keep: () => setAsking(false),
    switchOff() {
      setAsking(false);
      storeChoice('notWanted');
    },
  };
}

/** The counter's own password, and the finger or face that may stand in for it. */
export function useCounterSettings() {
  const navigation = useAppNavigation();
  const [activeDashboardPassword, setGuarded] = useState(false);
  useFocusEffect(useCallback(() => void isCounterGuarded().then(setGuarded), []));
  const [choice, storeChoice] = useStoredChoice('dashboardFingerPrintLogin');
  const activeDashboardFingerPrint = choice === 'true';

  return {
    activeDashboardPassword,
    activeDashboardFingerPrint,
    async toggleFingerPrint() {
      const isOwner = await biometrics.ask().catch(() => false);
      if (isOwner) await storeChoice(activeDashboardFingerPrint ? 'notWanted' : 'true');
    },
    async togglePassword() {
      // A keychain that can't be read must not let anybody set a new password without the old one.
      if (await dashboardPasswordStore.isSet().catch(() => true))
        navigation.navigate('dashboardActiveCurrentPassword', { vcPasswordState: !activeDashboardPassword });
      else navigation.navigate('dashboardPassword');
    },
  };
}
