/*
 * Tests the mobile number field with its two sources, the saved people and the phone's contacts.
 * The page of saved people is rendered next to the field with the route that the field asked for,
 * so a choice there travels back to `onChange` as it does in the app. Navigation and the contact
 * picker are mocked; the store is the shared one from the testing helpers.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { pickContact } from '@/platform/contacts';
import { toastService } from '@/platform/toastService';
import { hold, login, logout, settle, store } from '@/screen/testing';
import type { AppNavigation } from '@/state/navigation';
import { MobileNumberField } from './MobileNumberField';
import PeopleInfoList from './PeopleInfoList';

/**
 * The name has to begin with `mock`, or Jest refuses its use inside the hoisted `jest.mock`
 * factory below.
 */
const mockNavigation = { navigate: jest.fn(), goBack: jest.fn() };
jest.mock('@/state/navigation', () => ({
  ...jest.requireActual('@/state/navigation'),
  useAppNavigation: () => mockNavigation,
}));
jest.mock('@/platform/contacts', () => ({ pickContact: jest.fn() }));
jest.mock('@/api/channel', () => ({
  ...jest.requireActual('@/api/channel'),
  // Runs the callback at once, without any condition.
  conditionalCall: (callback: () => void) => callback(),
}));

const onChange = jest.fn();
// Clears the recorded calls but keeps implementations, so `calls[0]` below is the first call of
// the present test.
beforeEach(() => jest.clearAllMocks());

/** Presses the field's link, and shows the page that it opens. */
async function openPeople() {
  await login('direct');
  render(<MobileNumberField value="" onChange={onChange} />);
  fireEvent.press(screen.getByText('دفترچه اطلاعات اشخاص'));
  // Name and params come from the field's own call, so the test also covers what the field passes
  // on to the page.
  const [name, params] = mockNavigation.navigate.mock.calls[0];
  render(
    <Provider store={store}>
      <PeopleInfoList
        navigation={mockNavigation as unknown as AppNavigation}
        route={{ key: '', name, params }}
      />
    </Provider>,
  );
}

test('a saved person is found by a part of the number, and fills the field', async () => {
  await openPeople();
  await screen.findByText('مریم رضایی');
  const search = (text: string) => fireEvent.changeText(screen.getByLabelText('جست و جو'), text);
  search('nobody');
  screen.getByText('نتیجه ای یافت نشد');
  // Typed in Persian digits, this finds the number that ends in 0007 in Latin ones.
  search('۰۰۰۷');
  expect(screen.queryByText('مریم رضایی')).toBeNull();
  fireEvent.press(screen.getByText('حسین مرادی'));
  expect(onChange.mock.calls).toEqual([['09120000007']]);
  expect(mockNavigation.goBack).toHaveBeenCalledTimes(1);

  // Logging out must empty the list, lest the next customer find these people.
  act(() => void logout());
  expect(store.getState().peopleInfo.list).toEqual([]);
});

test('a failed load is no empty list, and can be repeated', async () => {
  // Held before the page opens, so that the first load is still pending when it is made to fail.
  const answer = hold('MobilePicker/GetMobileNumbers');
  await openPeople();
  await answer.lose();
  expect(screen.queryByText('آیتم فعالی وجود ندارد')).toBeNull();
  fireEvent.press(screen.getByText('بروزرسانی لیست'));
  await screen.findByText('مریم رضایی');
});

// Each row gives the contact, the expected calls of `onChange` and the number of toasts. A contact
// without a number empties the field and shows a toast, while no contact at all leaves the field
// alone.
test.each([
  [{ phone: '+98 (912) 000-0002' }, [['09120000002']], 0],
  [{ phone: '+۹۸۹۱۲۰۰۰۰۰۰۲' }, [['09120000002']], 0],
  [{ phone: '' }, [['']], 1],
  [undefined, [], 0],
])('the contact %j gives %j', async (contact, calls, toasts) => {
  const toast = jest.spyOn(toastService, 'show').mockImplementation(() => {});
  jest.mocked(pickContact).mockResolvedValue(contact);
  render(<MobileNumberField value="0912" onChange={onChange} />);
  fireEvent.press(screen.getByText('دفترچه مخاطبین'));
  await settle();
  expect(onChange.mock.calls).toEqual(calls);
  expect(toast).toHaveBeenCalledTimes(toasts);
});
