/*
 * Tests steps 3 and 4 of opening an account against a simulated bank: the rules of the form by
 * themselves, then the form's page, the list of cities and the request for the Shahab code.
 * resumeAt puts the application at a step, hold keeps an answer back until it is released or lost,
 * and asked and bodiesOf tell what was sent. The overlapping requests depend on the order in which
 * answers are held, pages opened and answers let go.
 */
import { screen, waitFor } from '@testing-library/react-native';
import { fill, goBack, openPage, pageInFront, press } from '@/app/testing';
import { ID_PROMT_STATUS, STEP_STATUS } from '@/bank/statuses';
import { resourcesI18n } from '@/i18n';
import { asked, bank, bodiesOf, hold, settle, store } from '@/screen/testing';
import { resumeAt } from '../testing';
import { blankForm, faultsOf, formOf, statusOf } from './identityForm';

const { t } = resourcesI18n;
const CUSTOMER = 'NewOpenAccount/CreateEditCustomer';
const UPDATE = 'NewOpenAccount/UpdateTransaction';
const SHAHAB = 'NewOpenAccount/GetShahabCode';
const PROVINCES = 'ProvinceCity/GetProvincesCities';
/**
 * Steps count from 1 and the array from 0, so step 3 is read at index 2.
 */
const statusOfStep = (id: number) => store.getState().openAccount.steps[id - 1].status;

describe('the rules of the form', () => {
  // A date at the upper edge of what passes: the year 1399 is accepted where 1400 is a fault, and
  // day 31 is accepted even in month 12. The rows below change single fields, such as a postal
  // code of nine digits or an area code of two.
  const form = { ...blankForm, year: '1399', month: '12', day: '31' };

  it.each([
    [{}, []],
    [{ year: '1400', day: '0' }, ['year', 'day']],
    [{ month: '', postalCode: '123456789' }, ['month', 'postalCode']],
    [{ workCityCode: '02', workPhone: '1234567' }, ['workCityCode', 'workPhone']],
  ])('finds the faults of %j', (typed, fields) => {
    expect(faultsOf({ ...form, ...typed }).map(({ field }) => field)).toEqual(fields);
  });

  // 02188004001 starts with a zero and splits into 021 and 88004001, while 2188005001 has none and
  // leaves the work phone empty. The birth city is found by its code 1101; 9999 matches no city,
  // so the residence keeps just the province of code 11.
  it("takes over a customer's file, but no phone number without an area code", () => {
    const address = { address1: 'a', address2: '', cityCode: '11', postalCode: '1465873921' };
    const filled = formOf(
      {
        englishName: 'Negar',
        englishFamily: 'Ahmadi',
        birthCityGrptCode: '1101',
        cityGrptCode: '9999',
        idIssueDate: '1369/04/05',
        addressType: [{ ...address, phoneNumber1: '02188004001', phoneNumber2: '2188005001' }],
      },
      [{ id: 1, code: '11', name: 'province', cities: [{ id: 2, code: '1101', name: 'city' }] }],
    );
    expect(filled).toMatchObject({
      cityCode: '021',
      phone: '88004001',
      workPhone: '',
      month: '04',
      day: '05',
    });
    expect([filled.birthCity?.city?.name, filled.residenceCity?.name]).toEqual(['city', 'province']);
    expect(statusOf('residentialInfo', filled)).toBe(ID_PROMT_STATUS.COMPLETED);
    // A phone of one digit makes its section faulty, while the missing branch below only leaves
    // the other one unfinished.
    expect(statusOf('residentialInfo', { ...filled, phone: '1' })).toBe(ID_PROMT_STATUS.FAULTY);
    expect(statusOf('additionalInfo', { ...filled, docDeliveryBranch: {} })).toBe(
      ID_PROMT_STATUS.NOT_COMPLETED,
    );
  });
});

describe('the form', () => {
  // Fills enough to send and leaves the workplace alone. Blanks, a dash and Persian digits are
  // typed on purpose, to show that input is cleaned: the first name goes out as Leila.
  async function fillIn(day = '5') {
    await resumeAt(3);
    await openPage('openAccountIDConfirmation');
    await press(t('OpenAccount.suplementaryInfo'));
    await fill(t('OpenAccount.nameEnglish'), 'Lei la-۱');
    await fill(t('OpenAccount.surnameEnglish'), 'Heidari');
    await press(t('OpenAccount.birthCertificateArea'));
    await press('ری، تهران');
    await fill(t('TransferScreen.year'), '۱۳۷۵');
    await fill(t('TransferScreen.month'), '4');
    await fill(t('TransferScreen.day'), day);
    await press(t('OpenAccount.docDeliveryBranch'));
    await press(/1001|۱۰۰۱/);
    await press(t('OpenAccount.residenceInfo'));
    await fill(t('OpenAccount.cityCode'), '021');
    await fill(t('OpenAccount.landLine'), '۸۸۰۰۴۰۰۱');
    await fill(t('OpenAccount.postalCode'), '1465873921');
    await fill(t('OpenAccount.address'), 'پلاک ۱');
  }
  const confirm = () => press(t('OpenAccount.confirm'));

  it('opens the closed section that keeps it from being sent', async () => {
    // The empty day lies in the additional section, which closed when fillIn opened the residence.
    // Its message can be found only if confirming opens that section again.
    await fillIn('');
    await confirm();
    expect(screen.getByLabelText(/خطا در درج تاریخ صدور/)).toBeTruthy();
    expect(asked()).not.toContain(CUSTOMER);
  });

  it('makes a newcomer a customer, and repeats only the update when that fails', async () => {
    await fillIn();
    // One refusal is queued, so the first update fails and the retry succeeds. That should leave
    // one body for the customer and two equal ones for the update.
    bank.upsets.push({ kind: 'refusal', path: UPDATE });
    await confirm();
    await press(t('main.retry'));

    // The date is sent as typed, without leading zeros, and the phone joins 021 and 88004001.
    expect(bodiesOf(CUSTOMER)).toEqual([
      expect.objectContaining({
        latinFName: 'Leila',
        iDissueDate: '1375/4/5',
        phoneNumber: '02188004001',
        birthPlace: null,
        issueCityCode: '',
        isOlvanaCustomer: false,
      }),
    ]);
    const [first, second] = bodiesOf(UPDATE);
    expect(second).toEqual(first);
    // The state sent is 4, the step that begins once step 3 is done.
    expect(first.additionalData).toMatchObject({
      processState: 4,
      customerCode: expect.stringMatching(/\d/),
    });
    expect([3, 4].map(statusOfStep)).toEqual([STEP_STATUS.DONE, STEP_STATUS.BEGIN]);
  });

  it('keeps what was typed when the answer is lost and the bank now has a file', async () => {
    await fillIn();
    // Losing the answer leaves the bank with a customer whom the application believes unsaved. The
    // second sending has to say that the customer exists, and to carry the address typed while the
    // first was under way.
    const answer = hold(CUSTOMER);
    await confirm();
    await fill(t('OpenAccount.address'), 'پلاک ۲');
    await answer.lose();
    await press(t('main.retry'));
    await confirm();
    expect(bodiesOf(CUSTOMER)[1]).toMatchObject({ address: 'پلاک ۲', isOlvanaCustomer: true });
  });
});

it('shows no city while the list reloads, and takes a blank as part of the name', async () => {
  await resumeAt(3);
  await openPage('provinceList');
  // The first visit leaves a list in the store; without it, the empty page below would prove
  // nothing about hiding old cities during a reload.
  await goBack();
  const answer = hold(PROVINCES);
  await openPage('provinceList');
  expect(screen.queryByLabelText('ری، تهران')).toBeNull();
  await answer.release();
  screen.getByLabelText('ری، تهران');

  // The blank at the end is the point: no city's name holds it, so the warning of an empty result
  // appears.
  await fill(t('main.search'), 'تهران ');
  await screen.findByText(t('ChequeScreen.emptyFilterWarning'));
});

describe('the Shahab code', () => {
  let clock: jest.SpyInstance | undefined;
  // Runs after a failed test too, so a frozen clock can't leak into the next one.
  afterEach(() => clock?.mockRestore());

  it('goes on once when a retry succeeds beside the first request', async () => {
    await resumeAt(4);
    await openPage('openAccountShahab');
    await press(t('main.ok'));
    await goBack();

    const first = hold(SHAHAB);
    await openPage('openAccountShahab');
    // One second more than the countdown's 60, so the retry button appears without a real wait.
    const later = Date.now() + 61_000;
    clock = jest.spyOn(Date, 'now').mockReturnValue(later);
    await waitFor(() => screen.getByText(t('OpenAccount.retry')));
    await press(t('OpenAccount.retry'));
    // The retry has succeeded while the first request was held, so this brings a second success. A
    // single update to state 5 shows that it was ignored.
    await first.release();
    expect(bodiesOf(UPDATE).map(({ additionalData }) => additionalData.processState)).toEqual([5]);
    expect(statusOfStep(5)).toBe(STEP_STATUS.BEGIN);
  });

  it('saves nothing and goes nowhere once its page has closed', async () => {
    await resumeAt(5);
    const answer = hold(SHAHAB);
    await openPage('openAccountShahab');
    await goBack();
    // Released only after the page has closed; settling then gives the late success time to do
    // harm before the checks.
    await answer.release();
    await settle();
    expect(asked()).not.toContain(UPDATE);
    expect(pageInFront()).toBe('openAccountStep');
  });
});
