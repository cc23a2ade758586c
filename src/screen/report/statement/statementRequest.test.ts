/*
 * Checks the body made from a filled form, and which forms are complete, against a fixed clock.
 */
import { emptyForm, type Form, isComplete, statementRequest } from './statementRequest';

// The tenth of Farvardin.
const now = new Date('2024-03-29T14:05:09.123+03:30');
/**
 * A quarter of an hour before now, which tells what is fixed when the form opens from what is
 * fixed when it is sent.
 */
const opening = new Date('2024-03-29T13:50+03:30');
/**
 * The wall clock of Tehran with a Z behind it, not converted to UTC.
 */
const endDate = '2024-03-29T14:05:09.123Z';
const kind = (serviceKey: string) => ({ selectedServiceType: { key: '1', serviceKey, serviceName: 'name' } });
const form = (fields: Partial<Form>): Form => ({
  ...emptyForm(opening),
  ...kind('AccountTotalStatement'),
  ...fields,
});
const outgoing = { value: 2, name: 'Issued', transactionStatuses: [] };

// The month goes back ten days from the tenth, to the last second of 19 March, the day before
// Farvardin began.
test.each<[Partial<Form>, object]>([
  [{ quickType: 1 }, { count: 3, startDate: null, endDate: null, isAccountInvoice: true, pageCount: 8 }],
  [{ quickType: 2 }, { count: null, startDate: '2024-03-28T23:59:59.123Z', endDate }],
  [{ quickType: 3 }, { count: null, startDate: '2024-03-19T23:59:59.123Z', endDate }],
  [{ type: 'timeRange' }, { count: null, startDate: '2024-03-22T00:00:00.000Z', endDate }],
  [
    { type: 'recentTransections', count: 30 },
    { count: 30, startDate: null, endDate: null },
  ],
  [
    { type: 'InstantPaymentStatement', requestNumber: '۱2 ' },
    { count: 1, IPMessageId: '۱2 ' },
  ],
  [
    { quickType: 1, ...kind('SatnaReport'), selectedHavaleType: outgoing },
    { orderType: 2, bankId: null, stateId: null },
  ],
])('%j asks for %j', (fields, body) => {
  expect(isComplete(form(fields))).toBe(true);
  expect(statementRequest(form(fields), '1234567890', now).serverParams).toMatchObject(body);
});

// Each form lacks one thing: a quick choice, a service, an order type, a count or a request
// number.
test.each<Partial<Form>>([
  {},
  { quickType: 1, selectedServiceType: undefined },
  { quickType: 1, ...kind('PayaReport') },
  { type: 'recentTransections' },
  { type: 'InstantPaymentStatement' },
])('%j is not complete', (fields) => expect(isComplete(form(fields))).toBe(false));
