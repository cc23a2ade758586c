/*
 * Plays the phone's contact picker: it asks with a list of made-up contacts and gives the number
 * of the chosen one.
 */
import { askOnPhone, inDialogLanguage } from './phoneDialog';

const contacts = [
  { persian: 'سارا احمدی', english: 'Sara Ahmadi', phone: '+98 912 000 0002' },
  { persian: 'رضا کریمی', english: 'Reza Karimi', phone: '09120000003' },
  { persian: 'بدون شماره', english: 'Without a number', phone: '' },
];

/** A sandbox build has a phone book of its own. */
export async function pickContact(): Promise<{ phone: string } | undefined> {
  const names = contacts.map(({ persian, english }) => inDialogLanguage(persian, english));
  // An answer outside the list finds undefined, which goes on as no choice.
  const chosen = contacts[await askOnPhone(inDialogLanguage('انتخاب مخاطب', 'Choose a contact'), names)];
  return chosen && { phone: chosen.phone };
}
