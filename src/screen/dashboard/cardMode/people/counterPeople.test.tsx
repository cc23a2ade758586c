/*
 * Tests the counter's people book through the real pages and the shared store: filing and editing
 * cards, deleting, picking a person, and how long the book lasts. Most tests put Leila in the
 * store directly, walk the pages by their visible texts, then compare the stored people. The
 * tables at the end check the number rules without any page.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { fill, goBack, openPage, pageInFront, press } from '@/app/testing';
import { resourcesI18n } from '@/i18n';
import { logout, store } from '@/screen/testing';
import { PHONE_CHANGED_HANDS } from '@/state/lifetime';
import { addContactDestination, selectCounterPeople } from './dashboardPeopleSlice';
import { findNumberFault, isInLoanRange } from './dashboardPeopleUtils';

const { t } = resourcesI18n;
const people = () => selectCounterPeople(store.getState());
const card = { number: '6104337812045597', name: 'Leila' };
const leila = { name: 'Leila', family: 'Jafari', cardList: [card] };

// The store is shared by all tests, so the book is emptied before each one. That also makes ids
// start from 1 again, which the expectations rely on.
beforeEach(() => void store.dispatch({ type: PHONE_CHANGED_HANDS }));

/**
 * Opens a row's options and presses one of them, on whichever page is in front.
 */
async function choose(action: 'edit' | 'delete') {
  await press(t('common.options'));
  await press(t(`PeopleInfo.${action}`));
}

test('a loan card is filed by its number, stays in its list when edited, and outlives an edit of the person', async () => {
  store.dispatch(addContactDestination(leila));
  await openPage('dashboardPeopleList');
  await press('Leila Jafari');
  await press('افزودن');
  // Typed with Persian digits and dashes, this is 9900117012345678, which lies in the loan range
  // and so goes to the loan list.
  await fill('کارت', '۹۹۰۰-۱۱۷۰-۱۲۳۴-۵۶۷۸');
  await fill('نام', 'Loan');
  await press(t('main.confirm'));
  await choose('edit');
  // The new number is outside the loan range, yet the card must stay in the loan list, since an
  // edit keeps the entry's own isLoan.
  await fill('کارت', '6219861234567898');
  await press(t('main.confirm'));
  await goBack();

  await choose('edit');
  await fill('ایمیل', 'leila@ example.com');
  await press(t('addContactDestinationList.confirm'));
  const loanCardList = [{ number: '6219861234567898', name: 'Loan' }];
  // The form writes an empty mobile number and drops the space from the email, while both card
  // lists survive because the edit is laid over the stored person.
  expect(people()).toEqual([
    { ...leila, id: 1, mobileNumber: '', email: 'leila@example.com', loanCardList, etcList: [] },
  ]);
});

test('a mobile number takes no twelfth digit', async () => {
  await openPage('dashboardAddPeopleToDestinationList');
  await fill('شماره تلفن همراه', '۰۹۱۲۰۰۰۰۰۹۹');
  // The twelfth digit must leave the first eleven as they were, shown in Latin digits.
  await fill('شماره تلفن همراه', '۰۹۱۲۰۰۰۰۰۹۹۱');
  expect(screen.getByDisplayValue('09120000099')).toBeTruthy();
});

test('a deletion takes the entries with that number and name, from their list only', async () => {
  const renamed = { ...card, name: 'Work' };
  // The same number and name stand twice in the loan list and once in the card list, beside an
  // entry that differs only in name.
  store.dispatch(
    addContactDestination({ ...leila, cardList: [card, renamed], loanCardList: [renamed, card, card] }),
  );
  await openPage('dashboardPeopleList');
  await press('Leila Jafari');
  await choose('delete');
  await press(t('main.yes'));
  // Both copies are gone from the loan list. The renamed entry and the equal one in the card list
  // remain.
  expect(people()[0]).toMatchObject({ cardList: [card, renamed], loanCardList: [renamed] });
});

test('the picker hands back a new person with their id, and closes with the form', async () => {
  store.dispatch(addContactDestination(leila));
  const onSelect = jest.fn();
  await openPage('dashboardPeopleList');
  await openPage('dashboardPeopleDestList', { onSelect });
  await press('افزودن');
  await fill('نام', 'Sara');
  await fill('نام خانوادگی', 'Nouri');
  await fill('شماره تلفن همراه', '08120000000');
  await press(t('addContactDestinationList.confirm'));
  // The query throws when the label is absent, so it serves as the assertion that the number was
  // refused and the form stayed open. An empty number is accepted below.
  screen.getByLabelText(t('addContactDestinationList.notValidMobileNumber'));
  await fill('شماره تلفن همراه', '');
  await press(t('addContactDestinationList.confirm'));
  // Leila has id 1, so the new person gets 2, and the one handed back must equal the one stored.
  expect(onSelect.mock.calls).toEqual([[people()[1]]]);
  expect(people()[1].id).toBe(2);
  // The form goes back once and the picker once more, which leaves the page beneath both.
  expect(pageInFront()).toBe('dashboardPeopleList');
});

test('a double tap in the picker chooses once, and closes the picker only', async () => {
  store.dispatch(addContactDestination(leila));
  const onSelect = jest.fn();
  await openPage('dashboardPeopleList');
  await openPage('dashboardPeopleDestList', { onSelect });
  const row = screen.getByText('Leila Jafari');
  // Both presses fall in one act on the same row. The first takes the picker out of focus, so the
  // second is ignored and can't close the page below.
  await act(async () => {
    fireEvent.press(row);
    fireEvent.press(row);
  });
  expect(onSelect).toHaveBeenCalledTimes(1);
  expect(pageInFront()).toBe('dashboardPeopleList');
});

test('the book outlives a logout, but not the owner of the phone', () => {
  store.dispatch(addContactDestination(leila));
  logout();
  expect(people()).toHaveLength(1);
  // A logout keeps the book because its slice lasts as long as the owner; this action marks the
  // end of that.
  act(() => void store.dispatch({ type: PHONE_CHANGED_HANDS }));
  expect(people()).toEqual([]);
});

// The cases sit on both edges of the range. The last one begins like a loan card but has 19
// digits, so as a number it is far above the upper edge.
test.each([
  ['9900117000000000', false],
  ['9900117000000001', true],
  ['9900117199999999', true],
  ['9900117200000000', false],
  ['9900117012345678000', false],
])('%s is a loan card: %s', (number, isLoan) => expect(isInLoanRange(number)).toBe(isLoan));

// Undefined means no fault, as for the six-digit card number. For a card, the loan flag decides
// which message a bad number gets.
test.each([
  ['card', '610433', false, undefined],
  ['card', '1111222233334444', false, 'PeopleInfo.cardNumberInvalid'],
  ['card', '99001170', true, 'PeopleInfo.loanCardNumberInvalid'],
  ['etc', '100000000006', false, 'PeopleInfo.etcInvalid'],
] as const)('the %s %s (loan: %s) gives %s', (kind, number, isLoan, fault) =>
  expect(findNumberFault(kind, number, isLoan)).toBe(fault),
);
