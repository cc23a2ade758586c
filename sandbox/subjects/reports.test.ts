/*
 * Books a payment directly and reads it back through the customers' lists of events and receipts.
 * The service and type are new ones, so the test shows that the lists take whatever the books
 * hold.
 */
import { createBank } from '../bank';
import { payment } from '../books/deeds';
import { done } from '../books/receipts';
import { fields } from '../fields';
import { customer, visitor } from '../visitor';

test("a payment heads its holder's events and receipts, once, and nobody else's", async () => {
  const bank = createBank();
  const [service, title] = ['AnyNewService', { fa: 'پرداخت', en: 'Payment' }];
  const deed = payment({ from: '1234567890', to: '1204418530', amount: '1000', service, title });
  // Both log in before the payment, so it is newer than their login events and must come first.
  const [demo, other] = [await customer(bank, 'demo'), await customer(bank, 'direct')];
  // Built by hand, as done is called here without a request; holder 1 is the demo customer.
  const question = { bank, holder: 1, lang: 'en' as const, sent: fields({}), header: () => '', origin: '' };
  const { transactionId: id } = done(question, { service, type: 99, title, rows: [], deed });
  // Leaves a failed login with the other customer, who must see it above the earlier login and see
  // no trace of the payment.
  await visitor(bank)('Login/MobileLogin2', { username: 'direct', password: 'wrong' });

  const { receipts } = await demo('Receipt?count=99');
  expect(receipts.length).toBeGreaterThan(20);
  expect(receipts[0]).toMatchObject({ id, transactionTypeString: service });
  expect((await demo('Receipt?count=99&transactionType=99')).receipts).toHaveLength(1);
  expect((await demo('Event?count=1')).eventList).toMatchObject([
    { id, description: 'Payment was successful.' },
  ]);
  expect((await other('Receipt?count=99')).receipts).toEqual([]);
  expect((await other('Event?count=99')).eventList).toMatchObject([
    { transactionType: 'Failed login' },
    { transactionType: 'Login' },
  ]);
});
