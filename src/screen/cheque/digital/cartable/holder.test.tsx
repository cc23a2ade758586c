import { screen } from '@testing-library/react-native';
import { fill, goBack, openPage, pageInFront, press } from '@/app/testing';
import { resourcesI18n } from '@/i18n';
import { asked, fetchMock, login, settle } from '@/screen/testing';
import { bankAnswers, relayed } from '../../testing';
import { bodiesSentTo, enterPerson } from '../testing';

const { t } = resourcesI18n;
const sayadId = '9900000000210102';
const cheque = { sayadId, seriesNo: '2101', serialNo: '210102', amount: '5000', dueDate: '14060101' };
const operations = ['ConfirmCheque', 'ChakadTransfer', 'Unheard'].map((key) => ({ key, title: key }));
const listed = (chequeStatusDescription: string) =>
  relayed([{ ...cheque, chequeStatusDescription, operations }]);
const answers = {
  'Chakad/ChakadCartable': listed('waiting'),
  'Chakad/HolderInquiry': relayed(cheque),
  'TransferMoney/GetReasonCodes': { list: [{ code: 'RENT', name: 'rent' }] },
  'Pichak/GetNameInquiry': { name: 'Negar' },
  'Pichak/ConfirmCheque': {},
};

async function start(operation: string, own: Record<string, object> = answers) {
  await login('direct');
  bankAnswers(own);
  await openPage('digitalChequeCartable');
  await press(t('common.understood'));
  await press(t('common.viewInformation'));
  await press(t('dashboard.cheque.chequeOperation'));
  await press(operation);
}

test('a list that cannot be loaded closes its page', async () => {
  await login('direct');
  bankAnswers({});
  await openPage('digitalChequeCartable');
  expect(asked()).toContain('Chakad/ChakadCartable');
  expect(pageInFront()).not.toBe('digitalChequeCartable');
});

test.each([
  ['an unknown operation', 'Unheard', answers],
  ['a failed inquiry', 'ConfirmCheque', { 'Chakad/ChakadCartable': listed('waiting') }],
])('%s opens nothing', async (_, operation, own) => {
  await start(operation, own);
  expect(pageInFront()).toBe('digitalChequeCartable');
});

test('an inquiry that is refused once its page has been left stays silent', async () => {
  await login('direct');
  bankAnswers({ 'Chakad/ChakadCartable': listed('waiting') });
  await openPage('digitalChequeCartable');
  await press(t('common.understood'));
  await press(t('common.viewInformation'));
  await press(t('dashboard.cheque.chequeOperation'));
  let refuse = () => {};
  fetchMock.mockImplementationOnce(
    () =>
      new Promise((resolve) => {
        refuse = () => resolve(Response.json({ isSuccessful: false, message: 'Too late' }));
      }),
  );
  await press('ConfirmCheque');
  await goBack();
  refuse();
  await settle();
  expect(asked()).toContain('Chakad/HolderInquiry');
  expect(screen.queryByText('Too late')).toBeNull();
});

test.each([
  ['confirmChequeBook', 1],
  ['refuseCheque', 0],
] as const)(
  '%s is sent after a question, and the list then shows the new status',
  async (button, requestType) => {
    await start('ConfirmCheque');
    bankAnswers({ ...answers, 'Chakad/ChakadCartable': listed('answered') });
    await press(t(`dashboard.cheque.${button}`));
    await press(t('common.yes'));
    expect(bodiesSentTo('Pichak/ConfirmCheque')).toEqual([
      { ...cheque, sayadId: undefined, sayyadId: sayadId, amount: 5000, requestType },
    ]);
    await press(t('common.goBack'));
    expect(pageInFront()).toBe('digitalChequeCartable');
    screen.getByText('answered');
  },
);

test('a refusal because another phone was quicker shows how the cheque stands now', async () => {
  const standing = (chequeStatusDescription: string) => ({
    ...answers,
    'Chakad/HolderInquiry': relayed({ ...cheque, chequeStatusDescription }),
  });
  await start('ConfirmCheque', standing('still waits'));
  screen.getByText('still waits');
  bankAnswers({
    ...standing('accepted'),
    'Pichak/ConfirmCheque': { isSuccessful: false, message: 'Too late' },
  });
  await press(t('dashboard.cheque.refuseCheque'));
  await press(t('common.yes'));
  screen.getByText('Too late');
  await press(t('common.understood'));
  screen.getByText('accepted');
});

test.each(['transferDigitalCheque', 'digitalChequeInquiryService'] as const)(
  'in %s a refusal takes the buttons of a cheque that is no longer told, until it is',
  async (route) => {
    const [path, accept] = ['Chakad/HolderInquiry', t('dashboard.cheque.acceptTransferCheque')];
    const coming = { [path]: relayed({ ...cheque, canDoAction: true }) };
    const all = { ...coming, 'Chakad/ChakadTransferInquiry': coming[path] };
    await login('direct');
    bankAnswers(all);
    await openPage(route, { service: 1 });
    await fill(t('dashboard.cheque.sayyadId'), sayadId);
    await press(t('common.inquiry'));
    const refused = { isSuccessful: false, message: 'Not yours' };
    bankAnswers({
      ...Object.fromEntries(Object.keys(all).map((one) => [one, refused])),
      'Chakad/ChakadTransfer': refused,
    });
    await press(accept);
    await press(t('main.ok'));
    expect(screen.queryByText(accept)).toBeNull();
    screen.getByText(/Not yours/);
  },
);

test('a transfer whose cheque had to be inquired anew begins with reading it, and keeps its entries', async () => {
  await start('ChakadTransfer');
  await press(t('common.confirmAndContinue'));
  await enterPerson('1234567891');
  await fill(t('common.description'), 'March');
  await press(t('dashboard.cheque.for'));
  await press('rent');
  await press(t('common.confirmAndContinue'));
  bankAnswers({ 'Chakad/ChakadTransfer': { isSuccessful: false, message: 'Not now' } });
  await press(t('common.transfer'));
  await press(t('main.ok'));
  bankAnswers(answers);
  await press(t('common.inquiry'));
  expect(screen.queryByText(t('common.transfer'))).toBeNull();
  await press(t('common.confirmAndContinue'));
  screen.getByDisplayValue('March');
  screen.getByText('Negar');
});

test('a corrected code loses the name that the bank told before a step back', async () => {
  const name = () => screen.getByLabelText(t('dashboard.cheque.fullName')).props.value;
  await login('direct');
  bankAnswers(answers);
  await openPage('transferDigitalCheque');
  await fill(t('dashboard.cheque.sayyadId'), sayadId);
  await press(t('common.inquiry'));
  await press(t('common.confirmAndContinue'));
  await enterPerson('1234567891');
  expect(name()).toBe('Negar');
  await press(t('common.cancel'));
  bankAnswers({});
  await press(t('common.confirmAndContinue'));
  await press(t('common.understood'));
  expect(name()).toBe('Negar');
  await fill('کد ملی', '0078145627');
  await press(t('common.understood'));
  expect(name()).toBe('');
});

test('where the list cannot load again after an operation, it says so in its own place', async () => {
  await start('ConfirmCheque');
  bankAnswers({ 'Pichak/ConfirmCheque': {} });
  await press(t('dashboard.cheque.confirmChequeBook'));
  await press(t('common.yes'));
  await press(t('common.goBack'));
  expect(pageInFront()).toBe('digitalChequeCartable');
  screen.getByText(t('common.listNotLoaded'));
  screen.getByText(t('common.noInternet'));
  expect(screen.queryByText(t('common.failedProcess'))).toBeNull();
});

test('a transfer keeps its entries through "Edit", sends ASCII digits, and goes out once if unanswered', async () => {
  // The bank offers it in the list: `canDoAction` doesn't take that back.
  await start('ChakadTransfer', {
    ...answers,
    'Chakad/HolderInquiry': relayed({ ...cheque, canDoAction: true }),
  });
  await press(t('common.confirmAndContinue'));
  await enterPerson('۱۲۳۴۵۶۷۸۹۱');
  await press(t('dashboard.cheque.registerNewRecipient'));
  screen.getByText('Negar');
  await fill(t('common.description'), 'March');
  await press(t('dashboard.cheque.for'));
  await press('rent');
  await fill(t('common.ibanNumber'), '480990000000001234567890');
  await press(t('common.confirmAndContinue'));
  screen.getByText(t('validations.isInvalid', { field: t('common.iban') }));
  await fill(t('common.ibanNumber'), '۴۷0990000000001234567890');
  await press(t('common.confirmAndContinue'));
  await press(t('common.edit'));
  await press(t('common.confirmAndContinue'));
  await press(t('common.transfer'));
  await press(t('common.transfer'));
  expect(bodiesSentTo('Chakad/ChakadTransfer')).toEqual([
    {
      sayyadId: sayadId,
      acceptTransfer: true,
      description: 'March',
      reason: 'RENT',
      receivers: [{ idType: '1', idCode: '1234567891', name: 'Negar' }],
      toIban: 'IR470990000000001234567890',
    },
  ]);
});
