import { act, screen, waitFor } from '@testing-library/react-native';
import { goBack, openPage, pageInFront, press } from '../../../app/testing';
import { captureView } from '../../../platform/captureView';
import { saveToGallery } from '../../../platform/gallery';
import { askPermissions } from '../../../platform/permissions';
import { shareFile, shareText } from '../../../platform/share';
import { asked, login, logout, settle, store } from '../../../screen/testing';
import { PAY_LOAN_SUCCESS, SET_RECEIPTE } from '../../../state/actionTypes';
import type { ReceiptDetails } from '../perform';
import { noReceipt } from './receiptSlice';

jest.mock('../../../platform/captureView', () => ({ captureView: jest.fn() }));
jest.mock('../../../platform/gallery', () => ({ saveToGallery: jest.fn() }));
jest.mock('../../../platform/permissions', () => ({ askPermissions: jest.fn() }));
jest.mock('../../../platform/share', () => ({ shareText: jest.fn(), shareFile: jest.fn() }));
jest.mock('../../../platform/os', () => ({ ...jest.requireActual('../../../platform/os'), os: 'android' }));

const rows: ReceiptDetails['receipt'] = [
  { label: 'مبلغ', value: 50000, type: 'Amount' },
  { label: 'کارت', value: '603799******7890', type: 'CardPan' },
];

beforeEach(async () => {
  jest.mocked(captureView).mockReset().mockResolvedValue('file://receipt.jpg');
  jest.mocked(askPermissions).mockReset().mockResolvedValue(true);
  for (const send of [saveToGallery, shareFile, shareText]) jest.mocked(send).mockReset();
  await login('direct');
});

const shows = (text: string | RegExp) => screen.queryAllByText(text).length > 0;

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
  const open = async (changes: Partial<ReceiptDetails> = {}) => {
    await keep(changes);
    await openPage('receiptScreen');
  };

  test.each([
    { changes: {}, sentence: 'نتیجه', stamps: ['موفق'] },
    { changes: { isError: true }, sentence: 'نتیجه', stamps: ['ناموفق'] },
    { changes: { isError: true, hasWorkflow: true }, sentence: 'منتظر امضا', stamps: [] },
  ])('$changes says "$sentence", stamped $stamps', async ({ changes, sentence, stamps }) => {
    await open(changes);
    const isWaiting = 'hasWorkflow' in changes;
    expect([sentence, '۵۰,۰۰۰', 'ریال'].filter((text) => !shows(text))).toEqual([]);
    expect(['موفق', 'ناموفق'].filter(shows)).toEqual(stamps);
    expect(screen.queryAllByLabelText('اشتراک‌گذاری')).toHaveLength(isWaiting ? 0 : 1);
    expect(shows('مشاهده کارپوشه')).toBe(isWaiting);
    expect(asked().filter((path) => /count/i.test(path))).toHaveLength(isWaiting ? 1 : 0);
  });

  test('follows the stored receipt, but not while another page covers it', async () => {
    await open();
    await keep({ hasWorkflow: true }, PAY_LOAN_SUCCESS);
    await press('مشاهده کارپوشه');
    expect(pageInFront()).toBe('cartableScreen');

    await keep({ description: 'رسید دیگر' });
    await goBack();
    expect(shows('منتظر امضا')).toBe(true);
    expect(shows('موفق')).toBe(false);
  });

  test('a logout takes the receipt away, and asks the bank nothing', async () => {
    await open();
    await act(async () => logout());
    await settle();
    expect(store.getState().receipt.receiptDetails).toBe(noReceipt);
    expect(asked()).toEqual([]);
  });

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

  test('shares the stored values as text, and nothing more until that share has ended', async () => {
    let failShare = () => {};
    jest.mocked(shareText).mockReturnValue(new Promise((_, reject) => { failShare = reject; }));
    const share = async (how: string) => {
      await press('اشتراک‌گذاری');
      await press(how);
    };
    await open();
    await share('ارسال متن');
    expect(shareText).toHaveBeenCalledWith('نتیجه\nمبلغ: 50000\nکارت: 603799******7890\nبانک اولوانا');
    await share('ارسال تصویر');
    expect(shareFile).not.toHaveBeenCalled();

    failShare();
    await waitFor(async () => {
      await share('ارسال تصویر');
      expect(shareFile).toHaveBeenCalledWith('file://receipt.jpg');
    });
    expect(askPermissions).not.toHaveBeenCalled();
  });
});
