import { isKept } from '@/domain/gate/isKept';
import { plainStorage } from '@/storage';
import { dashboardPasswordStore } from '@/storage/dashboardPasswordStore';

// Each tells whether the phone has kept it. The gate is never on without a password: it would not open again.

const storeGate = (isOn: boolean) => plainStorage.commitItem('haveDashboardPassword', isOn);

export const switchGate = (isOn: boolean) => isKept(storeGate(isOn));

export const choosePassword = (password: string) =>
  isKept(dashboardPasswordStore.set(password).then(() => storeGate(true)));

export const changePassword = (password: string) => isKept(dashboardPasswordStore.set(password));

export const removePassword = () =>
  isKept(
    storeGate(false).then(() =>
      Promise.all([
        dashboardPasswordStore.remove(),
        plainStorage.setItem('dashboardFingerPrintLogin', 'notWanted'),
      ]),
    ),
  );
