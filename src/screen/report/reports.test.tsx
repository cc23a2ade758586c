/*
 * Runs the report screens against a sandbox bank, from a press to the store, the requests and the
 * screen. Each test logs in, puts receipts into the bank's books and opens a page. `hold` keeps an
 * answer back until released, which lets a test act while a request is under way, and
 * `bank.upsets` makes a request fail.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { fill, goBack, openPage, pageInFront, press } from '@/app/testing';
import { resourcesI18n } from '@/i18n';
import { saveToDownloads } from '@/platform/files';
import { receipts } from '@/sandbox/books/receipts';
import { asked, bank, fetchMock, hold, login, settle, store } from '@/screen/testing';
import { plainStorage } from '@/storage';
import { EVENT_REPORT_SEEN_TOTAL_COUNT_KEY as SEEN } from './events/seenCount';
import { SAGAS_CREATE_RECEIPT_PDF } from './pdf/receiptPdfTypes';

// Stands in for the phone's files. As `isSaved` is true, the saga shows its toast and doesn't turn
// to `viewFile`.
jest.mock('@/platform/files', () => ({
  saveToDownloads: jest.fn(async () => ({ address: '', isSaved: true })),
  viewFile: async () => true,
}));
// The PDF library doesn't load among the phone's modules.
jest.mock('@/sandbox/files', () => ({ pdfOf: () => ({ make: async () => Buffer.from('%PDF-1.3') }) }));

const { t } = resourcesI18n;
const DIRECT = 2;

/** Receipts with the ids 1, 2 …, the first the newest; every fifth is of a bill. */
function pay(count: number) {
  // Id 5 is a bill of type 57, its neighbours are transfers of type 20. Each receipt is a minute
  // older than the one before, so the order by time is also the order by id.
  for (let id = 1; id <= count; id++) {
    const [type, fa] = id % 5 ? [20, 'انتقال'] : [57, 'قبض'];
    const at = new Date(Date.now() - id * 60_000).toISOString();
    const title = { fa, en: fa };
    receipts(bank).push({ id, holder: DIRECT, service: 'Pay', type, at, title, rows: [], isWaiting: false });
  }
}
/**
 * For an unknown id this gives a new object, so an `Object.assign` onto it changes nothing in the
 * bank.
 */
const kept = (id: number) => receipts(bank).find((receipt) => receipt.id === id) ?? {};
const listed = () => store.getState().reprint.list.map(({ id }) => id);
const marked = () => screen.queryAllByText(t('Reports.newItem')).length;

async function scrollToEnd() {
  fireEvent(screen.getByTestId('reportList'), 'endReached');
  await settle();
}

async function getReceipt(reference: string) {
  // The space before and the end after the reference keep 1 from also matching 11.
  await press(new RegExp(` ${reference}$`));
  await press(t('Reprint.getReceipt'));
}

beforeEach(() => login('direct'));

describe('events', () => {
  // Six receipts make seven events, since one is there without any payment. With 4 seen, 7 - 4 = 3
  // are marked; leaving stores 7, and the menu's badge goes.
  test('those not seen yet are counted and marked, until the list is left', async () => {
    pay(6);
    await plainStorage.setItem(SEEN, 4);
    await openPage('reports');
    screen.getByText('۳');
    await press(t('Reports.eventsReport'));
    expect(marked()).toBe(3);
    await goBack();
    expect(await plainStorage.getItem(SEEN)).toBe(7);
    expect(screen.queryByText('۳')).toBeNull();
  });

  // The filter finds only the bill with id 5, a total of 1. Were that stored on leaving, six known
  // events would count as new next time.
  test('a filter marks nothing, and its total is never stored as seen', async () => {
    pay(6);
    await openPage('eventReportList');
    await press('فیلتر');
    await fill(t('Reports.description'), 'قبض');
    await press(t('FilterModal.applyFilter'));
    expect(store.getState().report.list.map(({ id }) => id)).toEqual([5]);
    expect(marked()).toBe(0);
    await goBack();
    expect(await plainStorage.getItem(SEEN)).toBe(7);
  });

  // The refusal strikes the first request only. The second brings the one event that exists
  // without payments, and as nothing was stored as seen, it is marked.
  test('a list that failed is neither empty nor seen, and can be asked for again', async () => {
    bank.upsets.push({ kind: 'refusal', path: 'Event' });
    await openPage('eventReportList');
    screen.getByText('این درخواست اکنون انجام نمی‌شود.');
    expect(screen.queryByText(t('Reports.emptyWarning'))).toBeNull();
    await press(t('TransferScreen.updateList'));
    expect(marked()).toBe(1);
  });
});

describe('reprint', () => {
  // The 23 rows left need pages of 10, 10 and 3, and a fourth request finds no more. The two
  // scrolls during the held second page add a single request, and the last scroll adds none.
  test('pages come one at a time until one is empty; what waits for a signature is not listed', async () => {
    pay(24);
    Object.assign(kept(24), { isWaiting: true });
    await openPage('reprint');
    const second = hold('Receipt');
    await scrollToEnd();
    await scrollToEnd();
    await second.release();
    for (let more = 0; more < 3; more++) await scrollToEnd();
    expect(listed()).toEqual(Array.from({ length: 23 }, (_, index) => index + 1));
    expect(asked().filter((path) => path === 'Receipt')).toHaveLength(4);
  });

  // The second page is still on its way when the filter is removed. Had it been taken in, there
  // would be 20 rows instead of the 10 of the new first page.
  test('a page of the former filter is dropped', async () => {
    pay(24);
    await openPage('reprint');
    const late = hold('Receipt');
    await scrollToEnd();
    await press('فیلتر');
    await press(t('FilterModal.removeFilters'));
    await late.release();
    expect(listed()).toHaveLength(10);
  });

  test('a refresh shows what has happened since', async () => {
    pay(2);
    await openPage('reprint');
    // Makes the older receipt the newest, so only a list that was really fetched again can show 2
    // before 1.
    Object.assign(kept(2), { at: new Date().toISOString() });
    await press(t('TransferScreen.updateList'));
    expect(listed()).toEqual([2, 1]);
  });

  test('the list begins empty at each visit', async () => {
    pay(2);
    await openPage('reprint');
    await goBack();
    // With the second visit's request failing, any row on show would have to be left from the
    // first.
    bank.upsets.push({ kind: '500', path: 'Receipt' });
    await openPage('reprint');
    expect(listed()).toEqual([]);
  });

  // The first try is refused, so the list stays in front with a dialog that must be dismissed. The
  // second gets the receipt, whose recorded failure turns into `isError`.
  test('a receipt that does not come says so; that of a failed operation is red', async () => {
    pay(1);
    Object.assign(kept(1), { failure: { fa: 'نشد', en: 'No' } });
    await openPage('reprint');
    bank.upsets.push({ kind: 'refusal', path: 'Pay/GetReceiptDetails' });
    await getReceipt('۱');
    expect(pageInFront()).toBe('reprint');
    await press(t('main.ok'));
    await getReceipt('۱');
    expect(pageInFront()).toBe('receiptScreen');
    expect(store.getState().receipt.receiptDetails).toMatchObject({ type: 'custom', isError: true });
  });

  // The answer arrives once the list is gone, and the page that going back led to must stay in
  // front.
  test('a receipt that comes after leaving opens nothing', async () => {
    pay(1);
    await openPage('reprint');
    const answer = hold('Pay/GetReceiptDetails');
    await getReceipt('۱');
    await goBack();
    await answer.release();
    expect(pageInFront()).toBe('login');
  });
});

test('a receipt is saved as a PDF; a refusal is not', async () => {
  pay(1);
  await openPage('reports');
  const save = (txId: number) =>
    act(async () =>
      store.dispatch({ type: SAGAS_CREATE_RECEIPT_PDF, payload: { receiptTypeString: 'Pay', txId } }),
    );
  // No receipt has the id 2, so the bank's own message appears and nothing is saved. This relies
  // on no earlier test in the file having saved one.
  await save(2);
  await screen.findByText('رسیدی با این مشخصات یافت نشد.');
  expect(saveToDownloads).not.toHaveBeenCalled();

  await save(1);
  await screen.findByText('رسید در قسمت دانلودها قابل مشاهده است');
  const [address, request] = fetchMock.mock.calls.at(-1) ?? [];
  // `receiptTypeString` ends up in the path as the service, and only the remaining key fields make
  // up the body.
  expect([address, request?.body]).toEqual([
    'http://bank.test/api/Pay/CreateReceiptPdf?lang=fa',
    '{"txId":1}',
  ]);
  // The file's content is handed over in base64, hence `atob` before looking for the PDF header.
  expect(atob(jest.mocked(saveToDownloads).mock.calls[0][1])).toMatch(/^%PDF/);
});
