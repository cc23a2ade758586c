import { mobileIn } from '@/bank/digits';
import { resourcesI18n } from '@/i18n';
import { pickContact } from '@/platform/contacts';
import { toastService } from '@/platform/toastService';

/**
 * Lets the customer choose one of the phone's contacts, and hands on its number as it is dialled at home:
 * the empty text for a contact without one, nothing if none was chosen.
 */
export async function pickPhoneNumber(onPicked: (number: string) => void) {
  const contact = await pickContact().catch(() => undefined);
  if (!contact) return;
  if (!contact.phone)
    toastService.show(resourcesI18n.t('CardLessCash.noPhoneNumber'), 2000, 'failure', 'close');
  onPicked(mobileIn(contact.phone));
}
