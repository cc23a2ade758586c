import { Contact, requestPermissionsAsync } from 'expo-contacts';

/** Lets the customer choose one of the phone's contacts; nothing when the choice was refused or cancelled. */
export async function pickContact(): Promise<{ phone: string } | undefined> {
  if (!(await requestPermissionsAsync()).granted) return undefined;
  const contact = await Contact.presentPicker();
  if (!contact) return undefined;
  const [first] = await contact.getPhones();
  return { phone: first?.number ?? '' };
}
