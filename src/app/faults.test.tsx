/*
 * Puts throwing components in place of real pages and follows what the customer then sees and
 * where the buttons lead. The broken pages are entered in the shared `pages` table before any test
 * opens one. A test that provokes a fault also takes it out of the `logFault` mock, through
 * `expectFault` or a splice of its own.
 */
import { act, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Provider } from 'react-redux';
import { Layer } from '@/commons/ui/Layer';
import { Pressable } from '@/commons/ui/Pressable';
import { Text } from '@/commons/ui/Text';
import { logFault } from '@/platform/faultLog';
import { login, store } from '@/screen/testing';
import { commonActions } from '@/state/slices/common';
import { untold } from '@/state/untold';
import { lazyScreen } from './navigation/lazyScreen';
import { pages } from './navigation/pages';
import { Overlays } from './Overlays';
import { goBack, openPage, pageInFront, press } from './testing';

/**
 * The text of a failed page when no operation is waiting to be told.
 */
const UNSHOWN = 'این صفحه قابل نمایش نیست.';

jest.mock('@/platform/network', () => ({ isConnected: async () => true, onConnected: () => () => {} }));

const fault = new TypeError("Cannot read properties of null (reading 'length')");
const Broken = () => {
  throw fault;
};

/**
 * Kept outside the component, so that a test can mend the tab without drawing it. Once true it
 * stays true for the tests that follow.
 */
let isMended = false;
function BrokenTab() {
  if (!isMended) throw fault;
  return <Text>چک‌ها</Text>;
}

/**
 * Draws well at first and throws only when the layer opens, so the fault strikes a page that is
 * already on screen.
 */
function BrokenSheet() {
  const [isOpen, setOpen] = useState(false);
  return (
    <>
      <Pressable onPress={() => setOpen(true)}>
        <Text>فیلتر</Text>
      </Pressable>
      <Layer isVisible={isOpen}>
        <Broken />
      </Layer>
    </>
  );
}

Object.assign(pages, {
  about: lazyScreen(async () => ({ default: Broken })),
  reports: lazyScreen(async () => ({ default: BrokenSheet })),
  chequeScreen: lazyScreen(async () => ({ default: BrokenTab })),
  receiptScreen: lazyScreen(async () => ({ default: Broken })),
});

/** Each fault is handed on, and would fail the test in which it happens. */
const expectFault = () => expect(jest.mocked(logFault).mock.calls.splice(0)).toEqual([[fault]]);

// React reports errors caught by a boundary to `console.error`. That output is silenced, since the
// tests look at `logFault` instead.
beforeEach(() => {
  jest.spyOn(console, 'error').mockImplementation();
  return login('demo');
});

test('a page that throws leaves the way back', async () => {
  await openPage('settings');
  await openPage('about');
  expectFault();
  screen.getByText(UNSHOWN);
  await press('بازگشت');
  expect(pageInFront()).toBe('settings');
});

test('a tab that has thrown is drawn anew when the customer comes back to it', async () => {
  await openPage('mainScreen');
  await openPage('chequeScreen');
  expectFault();
  screen.getByText(UNSHOWN);
  await openPage('accountList');
  // Mended while another tab is in front, so the new drawing can only come from returning to the
  // tab, not from a press on the failed page.
  isMended = true;
  await openPage('chequeScreen');
  screen.getByText('چک‌ها');
});

test('a sheet that throws costs its page', async () => {
  await openPage('reports');
  await press('فیلتر');
  expectFault();
  screen.getByText(UNSHOWN);
});

test.each([
  { of: 'a receipt', end: 'accepted', text: /^بانک آخرین درخواست شما را پذیرفت/ },
  { of: 'the receipt of a refusal', end: 'refused', text: 'آخرین درخواست شما انجام نشد.' },
  { of: 'an operation under way', end: 'unknown', text: /^پاسخ روشنی از بانک دریافت نشد/ },
] as const)('a page of $of that throws tells the truth, and leads past the form', async ({ end, text }) => {
  await openPage('mainScreen');
  // The form is opened first so that it lies beneath the receipt, as it would after sending an
  // order.
  await openPage('billPayment');
  // Settled before the receipt opens: the failing page finds the end already known and must choose
  // its text by it.
  untold.settle({ unknownText: 'common.outcomeUnknown' }, end);
  await openPage('receiptScreen');
  // The checks below come after this call, so the text and the missing way back have to outlast
  // it.
  untold.told();
  expectFault();
  screen.getByText(text);
  // Back would lead to the form, where the same order could be sent a second time.
  expect(screen.queryByText('بازگشت')).toBeNull();
  await press('صفحه اصلی');
  expect(pageInFront()).toBe('accountList');
  // A step back from the account list must stay there, which shows that the form is no longer
  // beneath it.
  await goBack();
  expect(pageInFront()).toBe('accountList');
});

test('a page that throws as it begins to send leads past the form once the order has left', async () => {
  await openPage('mainScreen');
  await openPage('billPayment');
  await openPage('about');
  expectFault();
  // Here the page has failed before the operation is entered, the reverse of the test above. It
  // passes only if a failed page follows later changes of `untold` rather than reading it once.
  untold.settle({ unknownText: 'common.outcomeUnknown' }, 'unknown');
  await screen.findByText(/^پاسخ روشنی از بانک دریافت نشد/);
  untold.told();
  expect(screen.queryByText('بازگشت')).toBeNull();
});

test('what lies over the pages can be closed though it throws, and shows the next message', async () => {
  render(
    <Provider store={store}>
      <Overlays persistor={{ persist: () => {} } as never} />
    </Provider>,
  );
  const tell = (message: unknown) =>
    act(async () => {
      store.dispatch(commonActions.setErrorText(message as string));
      store.dispatch(commonActions.setShowError(true));
    });
  // An object where a text belongs is what makes the overlay throw, as React can't draw it as a
  // child.
  await tell({ code: 1 });
  // Only the number is checked, because this error comes from React and not from the shared
  // `fault`.
  expect(jest.mocked(logFault).mock.calls.splice(0)).toHaveLength(1);
  await press('متوجه شدم');
  // The overlays are mounted once for both messages, so this one appears only if the boundary has
  // been reset.
  await tell('موجودی کافی نیست');
  screen.getByText('موجودی کافی نیست');
});
