/*
 * Tests the form for the customer's data as it is used: texts go into the fields, the submit
 * button is pressed, and the result is read from the store or from the faults on the screen. Form
 * joins the page to useRegistration, so cleaning of input, validation and the move to the next
 * step are tested together.
 */
import { fireEvent, render, screen, userEvent, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { resourcesI18n } from '@/i18n';
import { keep, store } from '@/screen/testing';
import { UserInformation } from './UserInformation';
import { useRegistration } from './useRegistration';

jest.mock('@/platform/os', () => ({
  ...jest.requireActual('@/platform/os'),
  usesAndroidRoad: true,
}));

const Form = () => <UserInformation {...useRegistration()} />;

const show = () =>
  render(
    <Provider store={store}>
      <Form />
    </Provider>,
  );
const field = (name: string) => screen.getByLabelText(name);
const submit = () => userEvent.press(screen.getByRole('button', { name: 'Submit' }));
/**
 * The event carries no value, so the switch has to turn to the other kind by itself; a second call
 * turns it back.
 */
const switchKind = () => fireEvent(screen.getByRole('switch'), 'valueChange');

beforeEach(() => resourcesI18n.changeLanguage('en'));

test('keeps ASCII digits of the codes, and an e-mail address without blanks', async () => {
  show();
  // The mark, the hyphens and the blank go and the Persian digits become ASCII: 1234567891. The
  // two texts after it hold a letter and a dot, so they are refused and leave that code standing.
  // The number with +98 becomes 09120000001.
  fireEvent.changeText(field('National code'), '\u200e۱۲۳-۴۵۶۷۸۹-۱ ');
  for (const text of ['123456789a', '1234567.']) fireEvent.changeText(field('National code'), text);
  fireEvent.changeText(field('Mobile number'), '+98 912 000 0001 ');
  fireEvent.changeText(field('Email'), ' negar @olvana.example ');
  await submit();
  expect(store.getState().registration).toMatchObject({
    step: 'SELECT_METHOD',
    customerData: {
      nationalCode: '1234567891',
      customerCode: '',
      mobileNumber: '09120000001',
      email: 'negar@olvana.example',
    },
  });
});

const required = 'Please fill the';
// "1234567890" has the right length but a wrong last digit; with a 1 at the end it passes in the
// test above. The customer code has 11 digits where 12 are due. An empty e-mail address is no
// fault, but "a@b" is.
test.each([
  { texts: {}, faults: [`${required} National code`, `${required} Mobile number`] },
  { isForeign: true, texts: {}, faults: [`${required} Customer code`, `${required} Mobile number`] },
  {
    texts: { 'National code': '1234567890', 'Mobile number': '9120000001', Email: 'a@b' },
    faults: ['National code is invalid', 'Mobile number is invalid', 'Email is invalid'],
  },
  {
    isForeign: true,
    texts: { 'Customer code': '70000000000', 'Mobile number': '09120000005' },
    faults: ['Customer code should be equal to 12'],
  },
])('$texts is refused with $faults', async ({ isForeign, texts, faults }) => {
  show();
  if (isForeign) switchKind();
  for (const [name, text] of Object.entries(texts)) fireEvent.changeText(field(name), text);
  const shown = () => faults.filter((fault) => screen.queryByRole('button', { name: fault }));
  // Nothing is found fault with before the first submit, not even the texts just typed.
  expect(shown()).toEqual([]);
  await submit();
  expect(shown()).toEqual(faults);
  // Counting all the buttons that sound like a fault shows that there are no others besides those
  // expected.
  expect(screen.queryAllByRole('button', { name: /is invalid|fill the|should be/ })).toHaveLength(
    faults.length,
  );
  expect(store.getState().registration.step).toBe('GET_USER_INFORMATION');
});

test('fills in who the phone was activated for last, and no other kind of customer', async () => {
  await keep({ customerCode: '700000000005', mobileNumber: '۰۹۱۲۰۰۰۰۰۰۵' });
  show();
  // The form opens for Iranians, for whom nothing is stored, so only this switch lets the customer
  // code in.
  switchKind();
  await waitFor(() => expect(field('Customer code').props.value).toBe('700000000005'));
  expect(field('Mobile number').props.value).toBe('09120000005');
  switchKind();
  fireEvent.changeText(field('National code'), '1234567891');
  // Submitting as an Iranian has to drop the customer code filled in before, while the mobile
  // number, common to both kinds, stays.
  await submit();
  expect(store.getState().registration.customerData).toMatchObject({
    nationalCode: '1234567891',
    customerCode: '',
    mobileNumber: '09120000005',
  });
});
