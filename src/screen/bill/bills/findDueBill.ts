import { findMobileBill } from '@/domain/payees/bills/findMobileBill';
import { checkBillRedundant } from '@/domain/pickers/inquiries';

/** A mobile number's bill, and whether the customer has saved it. Fails with a text. */
export async function findDueBill(mobile: string) {
  const bill = await findMobileBill(mobile);
  return { ...bill, isShown: await checkBillRedundant(bill.billId) };
}
