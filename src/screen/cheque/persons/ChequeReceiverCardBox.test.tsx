/*
 * Renders the receiver card against the real store with a mocked fetch, and checks when it asks
 * the bank for a name and which answers reach the form. The card is controlled, so draw plays the
 * parent: it renders once and hands back change, which renders again with other props. Callbacks
 * are mocks that feed nothing back, so a test has to pass in the new idType or code itself.
 */
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { Provider } from 'react-redux';
import { fetchMock, login, received, settle, store } from '@/screen/testing';
import { GET_CUSTOMER_TYPES_SUCCESSFUL } from '@/state/actionTypes';
import { dashboardChequeActions } from '../digitalChequeSlice';
import { ChequeReceiverCardBox } from './ChequeReceiverCardBox';

type Props = Partial<ComponentProps<typeof ChequeReceiverCardBox>>;

const types = [
  { value: '1', title: 'حقیقی', placeHolder: 'کد ملی' },
  { value: '2', title: 'حقوقی', placeHolder: 'شناسه ملی' },
];
/**
 * Shared by the tests, so their recorded calls are cleared before each one; otherwise the exact
 * list of calls expected below would include those of an earlier test.
 */
const onNameChange = jest.fn();
const onCustomerChange = jest.fn();
beforeEach(() => jest.clearAllMocks());
// Restores the real clock even when the test that faked it fails halfway.
afterEach(() => jest.useRealTimers());

function draw(first: Props) {
  // The sheet lists the types from the store, while idTypeOptions merely enables the line that
  // opens it, so both need filling.
  store.dispatch({ type: GET_CUSTOMER_TYPES_SUCCESSFUL, payload: types });
  // The card reads this sayyadId from the store and sends it along with the inquiry.
  store.dispatch(dashboardChequeActions.setRegistrationChequeInfo({ sayyadId: '9001' }));
  const card = (props: Props) => (
    <Provider store={store}>
      <ChequeReceiverCardBox
        receiverNumber={2}
        idTypeOptions={types}
        mappedCustomerTypes={{ 1: types[0], 2: types[1] }}
        // A new table at each drawing must start no new inquiry.
        mappedNameAndCodeMaxLength={{
          1: { name: 'dashboard.cheque.fullName', maxLength: 10 },
          2: { name: 'dashboard.cheque.companyName', maxLength: 11 },
        }}
        onCustomerChange={onCustomerChange}
        onNameChange={onNameChange}
        {...props}
      />
    </Provider>
  );
  render(card(first));
  return { change: (props: Props) => screen.rerender(card(props)) };
}

test('asks for the name of each full identifier, and takes no answer for another one', async () => {
  await login('direct');
  // Holds the resolver of each request in the order sent, so the test decides when and in what
  // order the bank answers.
  const answers: ((answer: Response) => void)[] = [];
  fetchMock.mockImplementation(() => new Promise((resolve) => answers.push(resolve)));
  // Nine characters against a maxLength of 10: no request yet. The next change reaches ten and
  // sends the first; the one after alters the name alone and sends none.
  const { change } = draw({ idType: '1', code: '001234567' });
  change({ idType: '1', code: '0012345678' });
  change({ idType: '1', code: '0012345678', name: 'm' });
  await settle();
  expect(answers).toHaveLength(1);
  expect(received().body).toEqual({ idCode: '0012345678', idType: '1', sayyadId: '9001' });

  change({ idType: '1', code: '0099999999' });
  await settle();
  // The newer request is answered first and the older one after it, so a late answer for the
  // former identifier would show up as a second call.
  answers[1](Response.json({ isSuccessful: true, name: 'رضا' }));
  answers[0](Response.json({ isSuccessful: true, name: 'مریم' }));
  await waitFor(() => expect(onNameChange).toHaveBeenCalled());

  // Ten characters were full for type 1 but fall short of the 11 for type 2, so the count of
  // requests stays at two.
  change({ idType: '2', code: '0099999999' });
  change({ idType: '2', code: '' });
  await settle();
  expect(answers).toHaveLength(2);
  expect(onNameChange.mock.calls).toEqual([['رضا']]);
});

test('can be filled in once a type is chosen', () => {
  // The sheet moves.
  jest.useFakeTimers();
  const { change } = draw({});
  expect(screen.queryByLabelText('کد ملی')).toBeNull();
  fireEvent.press(screen.getByText('نوع مشتری'));
  fireEvent.press(screen.getByText('حقیقی'));
  expect(onCustomerChange).toHaveBeenCalledWith('1');

  // The mocked onCustomerChange stored nothing, so the chosen type is set by hand.
  change({ idType: '1', receiverNumber: 1 });
  expect(screen.getByText('گیرنده اول')).toBeVisible();
  expect(screen.getByLabelText('کد ملی')).toBeVisible();
  fireEvent.changeText(screen.getByLabelText('نام و نام خانوادگی'), 'مریم احمدی\n');
  expect(onNameChange).toHaveBeenCalledWith('مریم احمدی');
});
