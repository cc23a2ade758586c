import { screen } from '@testing-library/react-native';
import { fill, openPage, pageInFront, press } from '@/app/testing';
import { resourcesI18n } from '@/i18n';
import { asked, hold, login } from '@/screen/testing';
import { bankAnswers, bodiesOf, relayed } from '../../testing';

const { t } = resourcesI18n;
const ROUTE = 'digitalChequeGuaranteeService';
const sayadId = '9900000000210106';

beforeEach(() => login('direct'));

describe('a guarantor', () => {
  const guarantee = () => screen.getAllByRole('button', { name: t('dashboard.cheque.guarantee') }).at(-1);

  beforeEach(async () => {
    bankAnswers({ 'Chakad/GuarantorInquiry': relayed({ sayadId }) });
    await openPage(ROUTE, { service: 1 });
    await fill(t('dashboard.cheque.sayyadId'), sayadId);
    await press(t('common.inquiry'));
  });

  test('can try again after a signing that failed, and nothing was sent', async () => {
    await press(t('dashboard.cheque.guarantee'));
    await press(t('common.understood'));
    expect(asked()).toContain('Chakad/GetCmsData');
    expect(asked()).not.toContain('Chakad/GuarantorSign');
    expect(screen.getByText(t('main.OPFailed'))).toBeTruthy();
    await press(t('main.ok'));
    expect(guarantee()).toBeEnabled();
  });

  test('refuses without a signature, and a lost answer is no failure', async () => {
    await press(t('dashboard.cheque.guaranteeRefuse'));
    await press(t('common.yes'));
    expect(bodiesOf('Chakad/GuarantorSign')).toEqual([{ sayyadId: sayadId, acceptGuarantee: 0 }]);
    expect(screen.getByText(t('common.outcomeUnknownTitle'))).toBeTruthy();
  });
});

test('stopping names the handed-over cheque, and closing the result closes the page', async () => {
  await openPage(ROUTE, { service: 4, sayadId });
  await press(t('dashboard.cheque.stopGuaranteeCheque'));
  expect(bodiesOf('Chakad/StopGuarantorSigning')).toEqual([{ sayyadId: sayadId }]);
  await press(t('common.mainPage'));
  expect(pageInFront()).not.toBe(ROUTE);
});

test.each([
  [2, 'GuaranteeInquiry', 0],
  [3, 'HolderInquiry', 9],
  [4, 'HolderInquiry', 4],
])('service %i is covered during its %s, and marks %i missing values', async (service, path, dashes) => {
  await openPage(ROUTE, { service });
  await fill(t('dashboard.cheque.sayyadId'), sayadId);
  const answer = hold(`Chakad/${path}`);
  await press(t('common.inquiry'));
  expect(screen.getByText(t('common.checkingYourRequestPleaseWait'))).toBeTruthy();
  await answer.lose();

  bankAnswers({ [`Chakad/${path}`]: relayed({ sayadId }) });
  await press(t('common.inquiry'));
  expect(screen.queryAllByText(/^\u2066?-\u2069?$/)).toHaveLength(dashes);
});

test('a handed-over cheque that the bank does not tell offers no request', async () => {
  bankAnswers({});
  await openPage(ROUTE, { service: 3, sayadId });
  expect(screen.queryByRole('button', { name: t('dashboard.cheque.WarrantyRequest') })).toBeNull();
  expect(screen.getByText(t('main.retry'))).toBeTruthy();
});
