/*
 * Dispatches the orders of the shared cases whose path isn't listed as having no receipt, with the
 * bank answering only up to the order's own request. The receipt in the store must then hold an
 * operation type first, followed by filled rows that show no full card number. The digits that the
 * request body sent are looked up in those rows, unless the case gets its rows from a page.
 */
import type { ReceiptRow } from '@/api/answers/transfers';
import { digitsIn } from '@/bank/digits';
import { resourcesI18n } from '@/i18n';
import { ofCounter, ofCustomer, ofSigners, withoutReceipt } from '@/screen/operations.testing';
import { asked, bodiesOf, fetchMock, login, store } from '@/screen/testing';

// The test certificate's signature is the text itself.
jest.mock('@/domain/cheques/signInDastine', () => ({
  *signInDastine(signature: string): Generator {
    return yield Promise.resolve({ signature });
  },
}));

const receipted = [...ofCustomer, ...ofSigners, ...ofCounter].filter(
  ([, path]) => !withoutReceipt.test(path),
);

/** Their pages hand the confirmed rows over, which this table doesn't. */
const byPage = /transfer to|Paya|Satna|instant payment|repeat|instalment by/;

/** The fields of a request that tell what is to happen, to what and for whom. */
const telling =
  /^((cashing|voucher)?amount|dest.*(number|serial|pan|iban)|holderIban|say+adId|(bill|pay)Id|etcSerial|traceNumber|standingOrderCode|period(Count)?|accountNumberList|(old|new)AccountNumber|letterNumber|pageCount)$/i;

/**
 * Walks the body in depth. Items of an array go by the array's own name, so a list under a telling
 * name yields its members one by one; empty, zero and null values are skipped.
 */
function* orderedIn(body: unknown, name = ''): Generator<string> {
  if (body && typeof body === 'object')
    for (const [key, value] of Object.entries(body))
      yield* orderedIn(value, Array.isArray(body) ? name : key);
  else if (telling.test(name) && body) yield digitsIn(String(body));
}

/** A Sayad id is as long. */
const isCard = (digits: string) => /^9900(?!0000)\d{12}$/.test(digits);

test.each(receipted)(
  "the phone's own receipt tells of %s what was ordered",
  async (name, path, _, prepare) => {
    await login('demo');
    const order = await prepare();
    // Forgets the calls of login and preparation, but keeps the implementation that is wrapped
    // below.
    fetchMock.mockClear();
    const askBank = fetchMock.getMockImplementation() as typeof fetch;
    // The mock records a call before it runs, so slice(0, -1) leaves the earlier ones: the order
    // itself goes through, and what follows it fails as offline.
    fetchMock.mockImplementation((...request) =>
      asked().slice(0, -1).includes(path) ? Promise.reject(new TypeError('Offline')) : askBank(...request),
    );
    expect(await store.dispatch(order)).toMatchObject({ end: 'done' });

    const { receipt, transferMoney } = store.getState();
    const [first, ...rows]: ReceiptRow[] =
      transferMoney.transactionReceipt.keyValues ?? receipt.receiptDetails.receipt;
    expect(first).toEqual({
      label: resourcesI18n.t('transferMoney.operationType'),
      value: expect.stringMatching(/\S/),
    });
    expect(rows.filter(({ value }) => !value || value === first.value)).toEqual([]);
    expect(rows.filter(({ value }) => isCard(digitsIn(String(value))))).toEqual([]);
    if (byPage.test(name)) return;
    const told = rows.map(({ value }) => digitsIn(String(value)));
    // A card is told by its last four digits, as the full number is ruled out above; other digits
    // must match whole.
    const missing = [...orderedIn(bodiesOf(path))].filter(
      (digits) => !told.some((one) => (isCard(digits) ? one.endsWith(digits.slice(-4)) : one === digits)),
    );
    expect(missing).toEqual([]);
  },
);
