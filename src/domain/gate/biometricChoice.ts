import { useEffect, useState } from 'react';
import { type BiometryType, biometrics } from '@/platform/biometrics';
import { os } from '@/platform/os';
import { plainStorage } from '@/storage';

/** Where a gate keeps whether finger or face opens it. No gate's choice counts for another. */
export type BiometricKey = 'dalviraFingerPrintLogin' | 'dashboardFingerPrintLogin';

export const isFaceSensor = (type: BiometryType | null) => os !== 'android' && type !== 'TouchID';

export const hasSensor = () => biometrics.getSensor().then(Boolean, () => false);

/** The kind of sensor, and whether the customer chose it for this gate. A sensor that can't be asked is off. */
export function useBiometricChoice(key: BiometricKey) {
  const [choice, setChoice] = useState({ sensor: null as BiometryType | null, isOn: false });
  useEffect(() => {
    Promise.all([biometrics.getSensor(), plainStorage.getItem(key)]).then(
      ([sensor, stored]) => setChoice({ sensor, isOn: stored === 'true' }),
      () => {},
    );
  }, [key]);
  return choice;
}
