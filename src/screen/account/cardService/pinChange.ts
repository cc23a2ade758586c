/*
 * Checks the three fields of a PIN change before it is sent and gives a text key for each field at
 * fault; an empty object means that nothing was found.
 */
import type { TextKey } from '@/i18n';

export type Pins = { currentPassword: string; newPassword: string; confirmNewPassword: string };
export type PinFaults = Partial<Record<keyof Pins, TextKey>>;

/** What is wrong at each field. Of two faults at one field the later is told. */
export function findPinFaults({ currentPassword, newPassword, confirmNewPassword }: Pins) {
  const faults: PinFaults = {};
  if (!currentPassword) faults.currentPassword = 'AccountsListScreen.enterAccountPin';
  if (!newPassword) faults.newPassword = 'AccountsListScreen.enterNewAccountPin';
  if (newPassword === currentPassword)
    faults.newPassword = 'AccountsListScreen.newPasswordCantBeCurrentPassword';
  if (confirmNewPassword !== newPassword)
    faults.confirmNewPassword = 'AccountsListScreen.confirmPasswordError';
  // Lengths 6 and 12 still pass. With '1234' and '12345' the fields differ as well, yet the length
  // is told.
  if (newPassword.length < 6 || newPassword.length > 12)
    faults.confirmNewPassword = 'AccountsListScreen.accountPinLimit';
  return faults;
}
