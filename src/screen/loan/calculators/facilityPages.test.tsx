/*
 * Drives the loan calculation pages as a user would, by their labels, and checks what is sent and
 * shown. The credit calculation runs against the test bank. For the score form the test itself
 * dispatches what the bank would tell, and spies on the action creators to see what the form
 * wishes for. The last test compares how the two plan calculators report a deposit that is too
 * small.
 */
import { act, screen } from '@testing-library/react-native';
import { fill, openPage, press } from '@/app/testing';
import { resourcesI18n } from '@/i18n';
import { asked, hold, keep, login, received, store } from '@/screen/testing';
import { readAccountInfo } from './creditRequests';
import { facilitiesActions } from './facilitiesSlice';

const { t } = resourcesI18n;
const accountNumber = '1204418530';
/**
 * Finds a field by the start of its name, so it still matches when more text follows the label.
 * Parentheses are escaped, as "(a)" would otherwise be a group in the pattern; other special
 * characters are not.
 */
const named = (label: string) => new RegExp(`^${label.replace(/[()]/g, '\\$&')}`);

beforeEach(() => login('direct'));

describe('the credit calculation', () => {
  // Chooses a profit and, if `months` is given, a duration too. Leaving out the months shows what
  // a change of profit alone does to the duration.
  const choose = async (profit: string, months?: string) => {
    await press(named(t('loan.loanProfitRateLabel')));
    await press(t('loan.loanProfitRateFormat', { rate: profit }));
    if (!months) return;
    await press(named(t('loan.loanDurationLabel')));
    await press(t('loan.loanDurationMonthsFormat', { duration: months }));
  };

  test('takes a profit of 0, and forgets the duration of another profit', async () => {
    // The route gives `number` here and `accountNumber` in the next test, which covers both names.
    await openPage('loanCreditCalculate', { number: accountNumber });
    // Just the end day is confirmed. The start day isn't touched, yet it is in the request below,
    // so the form fills it in itself.
    await press(t('loan.endDate'));
    await press(t('common.submit'));
    // The duration of 24 is chosen under a profit of 4. Going to 0 and back to 4 must not bring it
    // back, so the calculation can't be sent.
    await choose('۴', '۲۴');
    await choose('۰');
    await choose('۴');
    await press(t('loan.calculate'));
    expect(asked()).not.toContain('Facility/CreditCalculate');

    // 0 is a full choice: with 12 months it leads to the offer with the id 1, which the request
    // must carry.
    await choose('۰', '۱۲');
    await press(t('loan.calculate'));
    // The days depend on the day of the run, so their form alone is checked: a year from 1300 to
    // 1499, with two digits each for month and day.
    const day = expect.stringMatching(/^1[34]\d\d\/\d\d\/\d\d$/);
    expect(received().body).toEqual({
      ...{ RequestType: '', StartDate: day, EndDate: day },
      ...{ AccountNumber: accountNumber, RequestedLoanTypeId: 1 },
    });
    expect(screen.getByText(/^[۰-۹,]+ ریال$/)).toBeTruthy();
  });

  test("says so when the account's offers don't come, and asks again", async () => {
    // Holds the answer back before the page opens, so that the test decides when the request is
    // lost.
    const answer = hold('Account/GetInfo');
    await openPage('loanCreditCalculate', { accountNumber });
    await answer.lose();
    screen.getByText(t('common.listNotLoaded'));
    // The loading must have ended with the failure, or it would cover the retry.
    expect(screen.queryByText(t('main.pleaseWait'))).toBeNull();
    await press(t('main.retry'));
    // Works only if the second request has brought the offers.
    await choose('۰', '۱۲');
  });

  test("reads the bank's other spelling, and drops broken offers", () => {
    // The first offer is complete, with a profit of 0 and numbers as text. The second has a null
    // profit, which must not pass for 0, and the last entry is no object at all.
    const Types = [{ Id: '7', Duration: '12', Profit: 0 }, { Id: 8, Duration: 12, Profit: null }, null];
    expect(readAccountInfo({ result: { OpeningDate: ' 1398-01-15 ', Types } })).toEqual({
      openingDate: '1398/01/15',
      loanTypes: [{ mcdsLoanTypeId: 7, duration: 12, profit: 0 }],
    });
  });
});

test('the score form leads from the score over the inquiries to the confirmed validation', async () => {
  // Plays the part of the bank. `act` lets the page render the new state before the next step.
  const bankTells = (...actions: { type: string }[]) =>
    act(() => actions.forEach((one) => void store.dispatch(one)));
  const selectedLoanType = { loanTypeId: '5', loanTypeDescription: 'twelve', duration: 12 };
  // The spies still call the real creators. `bankTells` uses `setCreditCalculationResult` too, so
  // the wish for a score has to be checked before the score is told.
  const wishes = {
    score: jest.spyOn(facilitiesActions, 'setCreditCalculationResult'),
    inquiry: jest.spyOn(facilitiesActions, 'requestOthersInquiry'),
    validation: jest.spyOn(facilitiesActions, 'setApplicantValidationReport'),
  };
  // The national code must be stored before the page needs it, as it becomes part of the
  // application.
  await keep({ nationalCode: '0012345679' });
  await openPage('nonPresentFacilities', { account: { number: accountNumber, organizationCode: 1001 } });
  bankTells(
    facilitiesActions.setLoanTypes([selectedLoanType]),
    facilitiesActions.setMajors([{ i: 0, d: 'a car' }]),
    facilitiesActions.setLoanTypesDatesRange({ startDate: '1402/01/01', endDate: '1403/01/01' }),
  );
  await press(t('loan.installmentCount'));
  await press('twelve');
  await press(t('loan.facilityUsagePurpose'));
  await press('a car');
  await press(t('loan.calculateScore'));
  // The form has turned the loan type '5' into the number 5 and has taken the account number from
  // `number`.
  expect(wishes.score.mock.lastCall).toEqual([
    {
      accountNumber,
      loanRequestBranchCode: 1001,
      startDate: '1402/01/01',
      endDate: '1403/01/01',
      requestedLoanTypeId: 5,
    },
    { sagas: true },
  ]);

  // An actual credit of 0 must still show its row, unlike a missing one.
  bankTells(facilitiesActions.setCreditCalculationResult({ receivableLoans: 5000, actualCredit: 0 }));
  expect(screen.getByText(t('loan.actualCreditScore'))).toBeTruthy();
  // The score allows 5000. One more than that keeps the inquiry button from sending, while exactly
  // 5000 is accepted.
  await fill(t('loan.desiredFacilityAmount'), '۵۰۰۱');
  await press(t('loan.othersInquiryBtn'));
  expect(wishes.inquiry).not.toHaveBeenCalled();
  await fill(t('loan.desiredFacilityAmount'), '۵۰۰۰');
  await press(t('loan.othersInquiryBtn'));
  // Shared by both checks; `toMatchObject` lets the account in the payload go unchecked.
  const application = { major: 0, nationalCode: '0012345679', amount: 5000 };
  expect(wishes.inquiry.mock.lastCall?.[0]).toMatchObject(application);

  // The status leaves 'idle', which removes the inquiry button, and the completed flag brings up
  // the one for the validation. One failed inquiry doesn't hold that back.
  bankTells(
    facilitiesActions.setInquiryStatus('running'),
    facilitiesActions.setInquiryItems([
      { tip: 'cheques', status: 'failed', errorMessage: 'one has bounced' },
    ]),
    facilitiesActions.setOthersInquiryCompleted(true),
  );
  expect(screen.getByText('one has bounced')).toBeTruthy();
  expect(screen.queryByText(t('loan.othersInquiryBtn'))).toBeNull();
  await press(t('loan.creditValidationRequest'));
  // The press has just opened the question about the fee; the yes sends the request.
  expect(wishes.validation).not.toHaveBeenCalled();
  await press(t('main.yes'));
  expect(wishes.validation.mock.lastCall?.[0]).toMatchObject({ ...application, selectedLoanType });
});

test('Morvak tells too small a deposit in a box, Pelisa at the field', async () => {
  const amount = '۱۰۰,۰۰۰,۰۰۰';
  await openPage('morvakCalculator');
  // One below the least deposit of 100,000,000, which itself is accepted next. The digits go in as
  // Latin ones and are shown as Persian ones.
  await fill(t('loan.morvakDepositPlaceholder'), '99999999');
  expect(screen.getByText(t('loan.morvakMinDepositAlert', { amount }))).toBeTruthy();
  await fill(t('loan.morvakDepositPlaceholder'), '100000000');
  expect(screen.getByText('۵,۲۳۶,۵۵۸')).toBeTruthy();

  await openPage('pelisaCalculator');
  // The page shows a loan from the start, before anything has been typed.
  expect(screen.getByText('۴۵۰,۰۰۰,۰۰۰')).toBeTruthy();
  await fill(t('loan.pelisaAmountPlaceholder'), '99999999');
  // Here the message is found as a label and not as a text of its own, which tells it from the box
  // of Morvak.
  expect(screen.getByLabelText(t('loan.pelisaMinDepositAlert', { amount }))).toBeTruthy();
  expect(screen.queryByText(t('loan.pelisaMinDepositAlert', { amount }))).toBeNull();
});
