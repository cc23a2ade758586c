// The library's newer half looks the chosen one up, which iOS refuses if the customer shares only some contacts.
import { presentContactPickerAsync, requestPermissionsAsync } from 'expo-contacts/legacy';
import { os } from './os';
import { openPhoneSheet } from './phoneSheet';

/** Lets the customer choose one of the phone's contacts; nothing when the choice was refused or cancelled. */
export async function pickContact(): Promise<{ phone: string } | undefined> {
  if (os === 'android' && !(await requestPermissionsAsync()).granted) return undefined;
  const contact = await openPhoneSheet(presentContactPickerAsync);
  return contact ? { phone: contact.phoneNumbers?.[0]?.number ?? '' } : undefined;
}
