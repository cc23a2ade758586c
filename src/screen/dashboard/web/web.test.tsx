import type { WebViewProps } from 'react-native-webview';
import { openPage } from '@/app/testing';

/**
 * Jest lifts `jest.mock` above the imports and lets its factory use outer variables only if their
 * names begin with `mock`.
 */
let mockView: WebViewProps;
jest.mock('react-native-webview', () => ({
  WebView: (props: WebViewProps) => {
    mockView = props;
    return null;
  },
}));

/**
 * If the page sets no handler this is undefined, which fails both `toBe(true)` and `toBe(false)`.
 */
const leadsTo = (url: string) =>
  mockView.onShouldStartLoadWithRequest?.({ url } as Parameters<
    NonNullable<WebViewProps['onShouldStartLoadWithRequest']>
  >[0]);

test("the e-counter shows the bank's own site only", async () => {
  await openPage('eCounter', { path: 'password-manager' });
  expect(mockView.source).toEqual({ uri: 'http://bank.test/ecounter/password-manager' });
  expect(leadsTo('http://bank.test/ecounter/')).toBe(true);
  // This host merely begins like the bank's, so comparing the start of the name would not be
  // enough.
  expect(leadsTo('https://bank.test.elsewhere.test/')).toBe(false);
});

test('a service may lead to a payment page elsewhere, but to no unsafe one', async () => {
  await openPage('webViewScreen', { link: 'https://service.test/iban', title: 'IBAN' });
  expect(mockView.source).toEqual({ uri: 'https://service.test/iban' });
  expect(leadsTo('https://gateway.test/pay')).toBe(true);
  expect(leadsTo('http://gateway.test/pay')).toBe(false);
  expect(leadsTo('file:///sdcard/x')).toBe(false);
});
