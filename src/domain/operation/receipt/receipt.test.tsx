/*
 * Drives both result pages through the whole app: it puts a receipt into the store, opens the
 * page, presses its buttons and reads what is on the screen. The receipt page is fed by raw
 * actions to the `receipt` slice, the modal by the actions of `transferMoney`. What leaves the
 * phone (picture, permission, gallery, share) is mocked, so that a test can make one step fail and
 * look at the message. The order matters: the receipt page holds on to the receipt it was opened
 * with, while the modal also takes one that arrives later.
 */
import { act, screen, waitFor } from '@testing-library/react-native';
import { goBack, openPage, pageInFront, press } from '@/app/testing';
import { captureView } from '@/platform/captureView';
import { saveToGallery } from '@/platform/gallery';
import { askPermissions } from '@/platform/permissions';
import { shareFile, shareText } from '@/platform/share';
import { asked, login, logout, settle, store } from '@/screen/testing';
import { PAY_LOAN_SUCCESS, SET_RECEIPTE } from '@/state/actionTypes';
import type { ReceiptDetails } from '../perform';
import { transferMoneyActions } from '../transferMoney/transferMoneySlice';
import type { Result } from './ResultPanel';
import { noReceipt } from './receiptSlice';

jest.mock('@/platform/captureView', () => ({ captureView: jest.fn() }));
jest.mock('@/platform/permissions', () => ({ askPermissions: jest.fn() }));
jest.mock('@/platform/share', () => ({ shareText: jest.fn(), shareFile: jest.fn() }));
// Android is the platform under test because sharing a picture on iOS goes past the turn-taking
// and reports no outcome. The rest of the module stays real.
jest.mock('@/platform/os', () => ({ ...jest.requireActual('@/platform/os'), os: 'android' }));

const rows: ReceiptDetails['receipt'] = [
  { label: 'مبلغ', value: 50000, type: 'Amount' },
  { label: 'کارت', value: '603799******7890', type: 'CardPan' },
];

beforeEach(async () => {
  // The reset also drops the failures set by the test before, so a mishap lasts for one test.
  jest.mocked(captureView).mockReset().mockResolvedValue('file://receipt.jpg');
  jest.mocked(askPermissions).mockReset().mockResolvedValue(true);
  for (const send of [saveToGallery, shareFile, shareText]) jest.mocked(send).mockReset();
  await login('direct');
});

/**
 * `queryAllByText` accepts a text that stands on the page more than once, where `queryByText`
 * would throw.
 */
const shows = (text: string | RegExp) => screen.queryAllByText(text).length > 0;

/**
 * Each entry breaks another step of `save`. Without permission it ends as 'denied' before a
 * picture is taken; the last two reject inside its `try` and end as 'failed'.
 */
const mishaps = {
  none: () => {},
  'no permission': () => jest.mocked(askPermissions).mockResolvedValue(false),
  'no picture': () => jest.mocked(captureView).mockRejectedValue(new Error()),
  'a full gallery': () => jest.mocked(saveToGallery).mockRejectedValue(new Error()),
};

describe('the receipt page', () => {
  const keep = (changes: Partial<ReceiptDetails>, type = SET_RECEIPTE) => {
    const receiptDetails = {
      type: 'transfer',
      hasWorkflow: false,
      isError: false,
      receipt: rows,
      description: 'نتیجه',
      workflowDescription: 'منتظر امضا',
      ...changes,
    };
    return act(async () => store.dispatch({ type, payload: { receiptDetails } }));
  };
  // The receipt has to be stored before the page opens, since `useShownReceipt` takes what it
  // finds at that moment.
  const open = async (changes: Partial<ReceiptDetails> = {}) => {
    await keep(changes);
    await openPage('receiptScreen');
  };

  // Waiting outranks failure: the third receipt has `isError` too, yet it shows the workflow
  // sentence and neither stamp.
  test.each([
    { changes: {}, sentence: 'نتیجه', stamps: ['موفق'] },
    { changes: { isError: true }, sentence: 'نتیجه', stamps: ['ناموفق'] },
    { changes: { isError: true, hasWorkflow: true }, sentence: 'منتظر امضا', stamps: [] },
  ])('$changes says "$sentence", stamped $stamps', async ({ changes, sentence, stamps }) => {
    await open(changes);
    const isWaiting = 'hasWorkflow' in changes;
    // Filtering for the missing texts makes a failure name them. The stored 50000 must read ۵۰,۰۰۰
    // with its currency beside it.
    expect([sentence, '۵۰,۰۰۰', 'ریال'].filter((text) => !shows(text))).toEqual([]);
    expect(['موفق', 'ناموفق'].filter(shows)).toEqual(stamps);
    expect(screen.queryAllByLabelText('اشتراک‌گذاری')).toHaveLength(isWaiting ? 0 : 1);
    expect(shows('مشاهده کارپوشه')).toBe(isWaiting);
    expect(asked().filter((path) => /count/i.test(path))).toHaveLength(isWaiting ? 1 : 0);
  });

  test('keeps its receipt until it is opened for another one', async () => {
    await open({ hasWorkflow: true });
    await press('مشاهده کارپوشه');
    expect(pageInFront()).toBe('cartableScreen');
    await goBack();
    // Another writer of the slice replaces the stored receipt while the page is open, as a later
    // operation would.
    await keep({ description: 'رسید دیگر' }, PAY_LOAN_SUCCESS);
    expect(['منتظر امضا', 'رسید دیگر'].filter(shows)).toEqual(['منتظر امضا']);

    await openPage('cartableScreen');
    await openPage('receiptScreen');
    expect(['منتظر امضا', 'رسید دیگر'].filter(shows)).toEqual(['رسید دیگر']);
  });

  test('a logout takes the receipt away, and asks the bank nothing', async () => {
    await open();
    await act(async () => logout());
    await settle();
    // `toBe` asks for the initial object itself. Its `hasWorkflow` is true, so a page that took it
    // up during a login would ask for the cartable count.
    expect(store.getState().receipt.receiptDetails).toBe(noReceipt);
    expect(asked()).toEqual([]);
  });

  test('leads nobody to a cartable without a login', async () => {
    logout();
    await open({ hasWorkflow: true });
    expect([shows('منتظر امضا'), shows('مشاهده کارپوشه')]).toEqual([true, false]);
    expect(asked()).toEqual([]);
  });

  // This page has one message for a denial and a failure; the modal below tells them apart.
  test.each([
    ['none', 'رسید در گالری ذخیره شد'],
    ['no permission', 'رسید ذخیره نشد'],
    ['no picture', 'رسید ذخیره نشد'],
    ['a full gallery', 'رسید ذخیره نشد'],
  ] as const)('saving with mishap "%s" says "%s"', async (mishap, toast) => {
    mishaps[mishap]();
    await open();
    await press('دریافت تصویر');
    expect(shows(toast)).toBe(true);
  });

  test('shares the stored values as text, with no card whole, and nothing more until that share has ended', async () => {
    let failShare = () => {};
    jest.mocked(shareText).mockReturnValue(
      new Promise((_, reject) => {
        // The promise runs its executor at once, so `failShare` is the real `reject` as soon as
        // the mock is set up. Until it is called the first share stays open and blocks the second.
        failShare = reject;
      }),
    );
    const share = async (how: string) => {
      await press('اشتراک‌گذاری');
      await press(how);
    };
    await open({ receipt: [...rows, { label: 'مقصد', value: '6037991234567890', type: 'CardPan' }] });
    await share('ارسال متن');
    // The amount goes out as stored, without commas. The card that has stars already is left
    // alone, and the whole one is masked on the way.
    expect(shareText).toHaveBeenCalledWith(
      'نتیجه\nمبلغ: 50000\nکارت: 603799******7890\nمقصد: 6037-99**-****-7890\nبانک اولوانا',
    );
    await share('ارسال تصویر');
    expect(shareFile).not.toHaveBeenCalled();

    failShare();
    // A failed share still starts the pause of 500 ms, so the presses are repeated until one gets
    // through.
    await waitFor(async () => {
      await share('ارسال تصویر');
      expect(shareFile).toHaveBeenCalledWith('file://receipt.jpg');
    });
    expect(askPermissions).not.toHaveBeenCalled();
  });
});

describe('the result modal', () => {
  // The status goes in first, so the receipt never stands in the store with the status of the one
  // before.
  const keep = (data: Result['receipt'], isSuccessful = true) =>
    act(async () => {
      store.dispatch(transferMoneyActions.setTransactionReceiptStatus(isSuccessful));
      store.dispatch(transferMoneyActions.transactionReceipt({ data }));
    });
  const open = (params = {}) => openPage('TransactionResultModal', { onClose: () => {}, ...params });
  const WAITS = 'در حال یافتن نتیجه تراکنش';

  test('waits for the receipt, and shows even one without rows', async () => {
    await open();
    expect(shows(WAITS)).toBe(true);
    // An empty list of rows counts as a receipt. The `{}` that closing leaves behind does not, and
    // brings the waiting text back.
    await keep({ keyValues: [], description: 'نتیجه' });
    expect([WAITS, 'نتیجه'].filter(shows)).toEqual(['نتیجه']);
  });

  test.each(['صفحه اصلی', 'بازگشت'])(
    '"%s" closes it, and leaves nothing for the next operation',
    async (button) => {
      const onClose = jest.fn();
      await keep({ keyValues: rows, description: 'نتیجه' });
      await open({ onClose });
      await press(button);
      // The callback leads nowhere here, so the modal still has the focus and goes back by itself.
      expect(onClose).toHaveBeenCalledTimes(1);
      expect(pageInFront()).toBe('login');

      await open();
      expect([WAITS, 'نتیجه'].filter(shows)).toEqual([WAITS]);
      expect(store.getState().transferMoney.transactionReceiptStatus).toBe(false);
    },
  );

  // The receivers are in the receipt both times. With false it is the missing `hasReceivers` that
  // keeps them off the page.
  test.each([true, false])('warns of Paya and lists receivers only when told to: %s', async (isTold) => {
    const batchDetails = {
      headers: [{ header: 'نام', type: '' }],
      rows: ['سارا', 'امیر'].map((name) => ({ values: [name], isSuccessful: true })),
      transactions: [],
    };
    await keep({ keyValues: rows, batchDetails, payaOrSatnaWatermark: isTold });
    await open({ hasReceivers: isTold });
    expect([/واریز قطعی/, 'گیرنده دوم', 'امیر'].map(shows)).toEqual([isTold, isTold, isTold]);
  });

  // The status is true and a description of success is stored, yet the workflow sentence is what
  // goes out. Unlike the receipt page, the modal shares its amount with commas and its card with
  // spaces.
  test('the text of an operation that waits for signatures claims no success', async () => {
    await keep({ keyValues: rows, description: 'انجام شد', workflowDescription: 'منتظر امضا' });
    await open();
    for (const button of ['گزینه‌ها', 'اشتراک‌گذاری', 'ارسال متن']) await press(button);
    expect(shareText).toHaveBeenCalledWith(
      'منتظر امضا\nمبلغ: 50,000\nکارت: 6037 99** **** 7890\nبانک اولوانا',
    );
    expect(shows('رسید ارسال شد')).toBe(true);
  });

  test.each([
    ['none', 'رسید در گالری ذخیره شد'],
    ['no permission', /دسترسی به حافظه/],
    ['a full gallery', 'خطا در ذخیره رسید در گالری'],
  ] as const)('saving with mishap "%s" says "%s"', async (mishap, toast) => {
    mishaps[mishap]();
    await keep({ keyValues: rows });
    await open();
    await press('گزینه‌ها');
    await press('دریافت تصویر');
    expect(shows(toast)).toBe(true);
  });
});
