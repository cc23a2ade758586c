/*
 * Runs the inquiry pages as a user would, by filling fields and pressing buttons, and checks the
 * requests that go out as well as what is on screen. `bankAnswers` sets the replies, `hold` keeps
 * one back so that a test can act in the meantime, and `bodiesOf` gives what was sent to a path.
 * Names of fields and buttons come from the app's own texts, so a changed wording doesn't break
 * the tests.
 */
import { screen } from '@testing-library/react-native';
import { fill, openPage, pageInFront, press } from '@/app/testing';
import { resourcesI18n } from '@/i18n';
import { hold, login } from '@/screen/testing';
import { bankAnswers, bodiesOf, relayed } from '../../testing';

const { t } = resourcesI18n;
const ROUTE = 'digitalChequeInquiryService';
/**
 * The accept and reject tests use the second cheque, whose transfer waits for an answer; the
 * others use the first.
 */
const [HELD, COMING] = ['9900000000210102', '9900000000210105'];
const TRANSFER = 'Chakad/ChakadTransfer';
const CONTINUE = t('common.confirmAndContinue');
const [ID, INQUIRE] = [t('dashboard.cheque.sayyadId'), t('common.inquiry')];
const [ACCEPT, REJECT] = [
  t('dashboard.cheque.acceptTransferCheque'),
  t('dashboard.cheque.rejectTransferCheque'),
];

/**
 * Takes the last match, and gives undefined when there is none, so it serves for checking absence
 * too.
 */
const button = (name: string) => screen.queryAllByRole('button', { name }).at(-1);

// Each test logs in afresh.
beforeEach(() => login('direct'));

// The third row runs the same steps on the transfer page, which has to treat an incoming cheque
// alike.
test.each([
  [ACCEPT, true, REJECT, ROUTE],
  [REJECT, false, ACCEPT, ROUTE],
  [ACCEPT, true, REJECT, 'transferDigitalCheque'],
] as const)('"%s" sends acceptTransfer %s, once', async (name, acceptTransfer, other, route) => {
  await openPage(route, { service: 1 });
  await fill(ID, COMING);
  await press(INQUIRE);
  // The same request passes a cheque on: it would be taken for the answer.
  expect(button(CONTINUE)).toBeUndefined();
  // Holding the reply keeps the first request under way while the other button is pressed.
  const answer = hold(TRANSFER);
  await press(name);
  // Waits until the request has really gone out; a press before that would not test the overlap.
  await answer.asked();
  await press(other);
  await answer.release();
  // The list must match in length too, so a second request from the other button would fail here,
  // whatever it held.
  expect(bodiesOf(TRANSFER)).toMatchObject([
    { sayyadId: COMING, acceptTransfer, reason: '', toIban: 'IR470990000000001234567890' },
  ]);
  await press(t('common.mainPage'));
  expect(pageInFront()).not.toBe(route);
});

// The first inquiry succeeds on purpose: only with an earlier answer can it be seen that the
// failed one doesn't bring it back.
test('a holder inquiry without an answer keeps the form, and shows no earlier cheque', async () => {
  await openPage(ROUTE, { service: 2 });
  await fill(ID, HELD);
  await press(INQUIRE);
  await press(t('common.goBack'));
  // From here on the bank has no answer for the inquiry.
  bankAnswers({});
  await fill(ID, HELD);
  await press(INQUIRE);
  expect(screen.queryByText(t('dashboard.cheque.management.chequeInfo'))).toBeNull();
  // The typed id must survive the failure, so that the user can ask again.
  expect(screen.getByDisplayValue(HELD)).toBeTruthy();
});

test.each([
  [2, 'Chakad/HolderInquiry'],
  [6, 'Chakad/ChakadOwnerChequeStatus'],
])('service %s holds its form while the bank is asked', async (service, path) => {
  // A function, so that the screen is searched anew both during the request and after it.
  const waiting = () => screen.queryByText(t('common.checkingYourRequestPleaseWait'));
  await openPage(ROUTE, { service });
  await fill(ID, HELD);
  const answer = hold(path);
  await press(INQUIRE);
  await answer.asked();
  expect(waiting()).toBeTruthy();
  // Only now can the answer arrive; the way back shows that the form has given way to it.
  await answer.release();
  expect(await screen.findByText(t('common.goBack'))).toBeTruthy();
  expect(waiting()).toBeNull();
});

test('the items inquiry begins with the handed-over id, waits for all items and sends ASCII digits', async () => {
  bankAnswers({
    'Chakad/ChakadDynamicInfo': relayed({ holders: [{ idType: 1, idCode: '1', name: 'Sara' }] }),
  });
  await openPage(ROUTE, { service: 3, sayadId: HELD });
  // Persian digits and separators go in, and '5000000' is expected in the request.
  await fill(t('common.amount'), '۵,۰۰۰,۰۰۰');
  await fill(new RegExp(t('dashboard.cheque.holder').trim()), '۰۴۵۲۱۹۸۷۳۹');
  // The date is confirmed as the picker offers it, so the request is checked for its shape alone:
  // eight digits that begin with 14.
  await press(t('dashboard.cheque.dueDate'));
  await press(t('common.confirm'));
  // All items but the person type are filled in, so the button must still be off.
  expect(button(INQUIRE)).toBeDisabled();
  await press(t('dashboard.cheque.personType'));
  await press(/^(مشتری )?حقیقی$/);
  await press(INQUIRE);
  // Exact equality allows one request with these fields and no others.
  expect(bodiesOf('Chakad/ChakadDynamicInfo')).toEqual([
    {
      sayyadId: HELD,
      amount: '5000000',
      dueDate: expect.stringMatching(/^14\d{6}$/),
      idType: '1',
      idCode: '0452198739',
    },
  ]);
  expect(screen.getByText('Sara')).toBeTruthy();
});

// Checks the button with nothing, then with an id alone, before picking a type.
test('the chain is asked only with an id and a type', async () => {
  await openPage(ROUTE, { service: 5 });
  expect(button(INQUIRE)).toBeDisabled();
  await fill(ID, HELD);
  expect(button(INQUIRE)).toBeDisabled();
  await press(new RegExp(t('dashboard.cheque.inquiryResultKeys.chequeType')));
  await press('رمزدار');
  await press(INQUIRE);
  // The picked name has to arrive as its code, here the string '3'.
  expect(bodiesOf('Chakad/ChakadTransfersChainInquiry')).toEqual([{ sayyadId: HELD, chequeType: '3' }]);
  expect(screen.getByText('گیرندگان نخست')).toBeTruthy();
  // Going back clears the chosen type, so the button is off again and the error names the type as
  // missing, without a new id being typed.
  await press(t('common.goBack'));
  expect(button(INQUIRE)).toBeDisabled();
  const field = t('dashboard.cheque.inquiryResultKeys.chequeType');
  expect(screen.getByText(t('validations.isRequired', { field }))).toBeTruthy();
});

// Service 4 has no component in the table, so the page falls back to its message.
test('a service that the bank lacks says so', async () => {
  await openPage(ROUTE, { service: 4 });
  expect(screen.getByText(t('dashboard.cheque.inquiryDigitalCheque'))).toBeTruthy();
});
