/*
 * Checks which single message an inquiry shows for each mix of props, then how the bank hook names
 * a card's bank. The second part runs the hook over a real store, before and after the bank list
 * arrives and in both languages.
 */
import { act, render, renderHook, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { Provider } from 'react-redux';
import { combineReducers, legacy_createStore as createStore } from 'redux';
import { resourcesI18n } from '@/i18n';
import { commonActions, commonReducer } from '@/state/slices/common';
import { InquiryView } from './InquiryView';
import { useBankBins } from './useBankBins';

const LOADING = 'درحال دریافت اطلاعات';
const NO_INQUIRY = 'غیرقابل استعلام';

// The rows fix the order of precedence: loading beats an error, and an error together with
// `isWithoutInquiry` shows nothing. A bank without a name shows nothing either.
test.each<[shown: string | null, props: ComponentProps<typeof InquiryView>]>([
  [LOADING, { loading: true, errorMessage: 'خطا', name: 'مریم' }],
  [NO_INQUIRY, { isWithoutInquiry: true, name: 'مریم' }],
  [null, { isWithoutInquiry: true, errorMessage: 'خطا', name: 'مریم' }],
  ['خطا', { errorMessage: 'خطا', name: 'مریم' }],
  ['مریم - ملی', { number: '6037991112345678', name: 'مریم', bankName: 'ملی' }],
  ['مریم', { name: 'مریم' }],
  [null, { number: '6037991112345678', bankName: 'ملی' }],
])('shows %p for %p', (shown, props) => {
  render(<InquiryView {...props} />);
  const texts = [LOADING, NO_INQUIRY, 'خطا', 'مریم - ملی', 'مریم'];
  // Looks by label too, because the spinner has no text. A text must match whole, so the bare name
  // is not found within the name and bank.
  const visible = texts.filter((text) => screen.queryByText(text) ?? screen.queryByLabelText(text));
  expect(visible).toEqual(shown ? [shown] : []);
});

test('tells the bank of a card in the language of the app', async () => {
  const store = createStore(combineReducers({ common: commonReducer }));
  const wrapper = ({ children }: { children: React.ReactNode }) => (
    <Provider store={store}>{children}</Provider>
  );
  const { result } = renderHook(useBankBins, { wrapper });
  const names = () => {
    const { getBankItemByBankBin, getBankNameByLang } = result.current;
    return [getBankNameByLang('6037991112345678'), getBankNameByLang('999999'), getBankItemByBankBin('')];
  };
  const none = { key: '', farsiName: '', englishName: '' };
  // Before the list arrives, an unknown bank has no name, but its item is an empty record and not
  // undefined.
  expect(names()).toEqual([undefined, undefined, none]);

  const melli = { key: 'melli', farsiName: 'ملی', englishName: 'Melli' };
  // The list is keyed by a card's first six digits, here 603799.
  act(() => void store.dispatch(commonActions.setBankBins({ 603799: melli })));
  expect(names()).toEqual(['ملی', undefined, none]);
  // The language belongs to the shared i18n object and outlasts this test, so tests that expect
  // Persian texts come before it.
  await act(() => resourcesI18n.changeLanguage('en'));
  expect(names()).toEqual(['Melli', undefined, none]);
});
