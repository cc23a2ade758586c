import { fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { Provider } from 'react-redux';
import { combineReducers, legacy_createStore as createStore } from 'redux';
import {
  dashboardChequeActions,
  dashboardChequeTypes,
  digitalChequeReducer,
  type NameInquiry,
} from '../digitalChequeSlice';
import { ChequeReceiverCardBox } from './ChequeReceiverCardBox';

type Props = Partial<ComponentProps<typeof ChequeReceiverCardBox>>;

const types = [
  { value: '1', title: 'حقیقی', placeHolder: 'کد ملی' },
  { value: '2', title: 'حقوقی', placeHolder: 'شناسه ملی' },
];
const onNameChange = jest.fn();
const onCustomerChange = jest.fn();
beforeEach(() => jest.clearAllMocks());
// The sheet moves.
jest.useFakeTimers();

function draw(first: Props) {
  const inquiries: NameInquiry[] = [];
  const slices = combineReducers({ digitalCheque: digitalChequeReducer });
  const store = createStore(
    (state: ReturnType<typeof slices> | undefined, action: { type: string; payload?: unknown }) => {
      if (action.type === dashboardChequeTypes.SAGAS_GET_NAME_BY_NATIONAL_CODE)
        inquiries.push(action.payload as NameInquiry);
      return slices(state, action);
    },
  );
  store.dispatch(dashboardChequeActions.handleCustomerTypes(types));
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
  return { inquiries, change: (props: Props) => screen.rerender(card(props)) };
}

test('asks for the name of each full identifier, and takes no answer for another one', () => {
  const { inquiries, change } = draw({ idType: '1', code: '001234567' });
  expect(inquiries).toEqual([]);
  change({ idType: '1', code: '0012345678' });
  change({ idType: '1', code: '0012345678', name: 'm' });
  expect(inquiries).toEqual([
    { idCode: '0012345678', idType: '1', sayyadId: '9001', callback: expect.any(Function) },
  ]);

  change({ idType: '1', code: '0099999999' });
  inquiries[0].callback('مریم');
  expect(onNameChange).not.toHaveBeenCalled();
  inquiries[1].callback('رضا');
  expect(onNameChange).toHaveBeenCalledWith('رضا');

  change({ idType: '2', code: '0099999999' });
  change({ idType: '2', code: '' });
  expect(inquiries).toHaveLength(2);
});

test('can be filled in once a type is chosen', () => {
  const { change } = draw({});
  expect(screen.queryByLabelText('کد ملی')).toBeNull();
  fireEvent.press(screen.getByText('نوع مشتری'));
  fireEvent.press(screen.getByText('حقیقی'));
  expect(onCustomerChange).toHaveBeenCalledWith('1');

  change({ idType: '1', receiverNumber: 1 });
  expect(screen.getByText('گیرنده اول')).toBeVisible();
  expect(screen.getByLabelText('کد ملی')).toBeVisible();
  fireEvent.changeText(screen.getByLabelText('نام و نام خانوادگی'), 'مریم احمدی\n');
  expect(onNameChange).toHaveBeenCalledWith('مریم احمدی');
});
