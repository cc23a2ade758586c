import { getBillIdFromPhone } from '@/domain/pickers/inquiries';
import { resourcesI18n } from '@/i18n';

/** The bill that is due for a mobile number. Fails with a text for the customer, also when it is paid. */
export async function findMobileBill(mobile: string, fromCounter = false) {
  const { billId, payId, isPaid } = await getBillIdFromPhone(mobile, fromCounter);
  if (isPaid) throw resourcesI18n.t('Bill.isPaidError');
  // Without them there is nothing to pay, whatever the answer calls itself.
  if (!billId || !payId) throw resourcesI18n.t('common.serverError');
  return { billId, paymentId: payId, mobile };
}
