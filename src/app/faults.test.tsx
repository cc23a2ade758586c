import { act, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Provider } from 'react-redux';
import { untold } from '@/api/untold';
import { Layer } from '@/commons/ui/Layer';
import { Pressable } from '@/commons/ui/Pressable';
import { Text } from '@/commons/ui/Text';
import { logFault } from '@/platform/faultLog';
import { login, store } from '@/screen/testing';
import { SET_RECEIPTE } from '@/state/actionTypes';
import { commonActions } from '@/state/slices/common';
import { lazyScreen } from './navigation/lazyScreen';
import { pages } from './navigation/pages';
import { Overlays } from './Overlays';
import { goBack, openPage, pageInFront, press } from './testing';

const UNSHOWN = 'این صفحه قابل نمایش نیست.';

jest.mock('@/platform/network', () => ({ isConnected: async () => true, onConnected: () => () => {} }));

const fault = new TypeError("Cannot read properties of null (reading 'length')");
const Broken = () => {
  throw fault;
};

let isMended = false;
function BrokenTab() {
  if (!isMended) throw fault;
  return <Text>چک‌ها</Text>;
}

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
  { of: 'a receipt', isError: false, text: /^بانک درخواست شما را پذیرفت/ },
  { of: 'the receipt of a refusal', isError: true, text: UNSHOWN },
  { of: 'an operation under way', stage: 'unanswered', text: /^پاسخ روشنی از بانک دریافت نشد/ } as const,
])('a page $of tells the truth, and leads past the form', async ({ isError, stage, text }) => {
  await openPage('mainScreen');
  await openPage('billPayment');
  if (stage) untold.set({ unknownText: 'common.outcomeUnknown' }, stage);
  else store.dispatch({ type: SET_RECEIPTE, payload: { receiptDetails: { isError } } });
  await openPage(stage ? 'about' : 'receiptScreen');
  untold.clear();
  expectFault();
  screen.getByText(text);
  expect(screen.queryByText('بازگشت')).toBeNull();
  await press('صفحه اصلی');
  expect(pageInFront()).toBe('accountList');
  await goBack();
  expect(pageInFront()).toBe('accountList');
});

test('a page that throws as it begins to send leads past the form once the order has left', async () => {
  await openPage('mainScreen');
  await openPage('billPayment');
  await openPage('about');
  expectFault();
  untold.set({ unknownText: 'common.outcomeUnknown' }, 'unanswered');
  await screen.findByText(/^پاسخ روشنی از بانک دریافت نشد/);
  untold.clear();
  await screen.findByText(UNSHOWN);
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
  await tell({ code: 1 });
  expect(jest.mocked(logFault).mock.calls.splice(0)).toHaveLength(1);
  await press('متوجه شدم');
  await tell('موجودی کافی نیست');
  screen.getByText('موجودی کافی نیست');
});
