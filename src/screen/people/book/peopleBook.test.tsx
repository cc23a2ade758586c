/*
 * Drives the people book through its pages against a mock bank whose records the tests can change
 * directly, which plays the part of another phone. Held requests let an answer get lost or arrive
 * late, so that the order of events is fixed. The tests then compare what the bank stores, what
 * the phone holds and what the screen shows. The last table calls the number check on its own,
 * without any page.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { fill, goBack, openPage, pageInFront, press } from '@/app/testing';
import { resourcesI18n } from '@/i18n';
import { destinationsOf } from '@/sandbox/books/destinations';
import { asked, bank, bodyOf, fetchMock, hold, login, store } from '@/screen/testing';
import { PROFILE_SWITCHED } from '@/state/lifetime';
import { findNumberFault } from './bookKinds';
import { addOrEditDestination, deleteDestination, getPeopleDesList } from './peopleBookActions';

const { t } = resourcesI18n;
/**
 * Gives the bank's own records, not a copy: pushing to or removing from them changes what the next
 * request finds.
 */
const atBank = () => destinationsOf({ bank, holder: 2 });
const onPhone = () => store.getState().peopleInformation.peopleList;
const IBAN = '820540102680020817909002';

async function openBook() {
  await login('direct');
  await openPage('peopleList');
}

/**
 * Works on the first row shown, so a search beforehand decides whom it hits.
 */
async function choose(action: 'edit' | 'delete') {
  fireEvent.press(screen.getAllByLabelText(t('common.options'))[0]);
  await press(t(`PeopleInfo.${action}`));
}

test('an edit of a person keeps what was added here and what another phone has changed', async () => {
  await openBook();
  await press('مریم رضایی');
  await press(t('PeopleInfo.iban'));
  await press('افزودن');
  // A doubled prefix and a blank after every four digits, as pasted text may have; the request
  // below must carry a single IR and bare digits.
  await fill(t('PeopleInfo.iban'), `IRIR${IBAN.replace(/.{4}/g, '$& ')}`);
  await fill('نام', 'پس‌انداز');
  await press(t('main.confirm'));
  // A new destination has no id yet, so the person's id is sent, with flag 1. IBANs have no loan
  // list, so IsLoan is absent.
  expect(bodyOf('Destination/EditDestinationIban')).toEqual({
    id: atBank()[0].id,
    Name: 'پس‌انداز',
    Number: `IR${IBAN}`,
    flag: 1,
  });
  screen.getByText('پس‌انداز');
  await goBack();

  // This comes before the form opens and the new first name below comes after, so the phone's copy
  // lacks both.
  atBank()[0].etcList.push({ id: 9001, number: '1000000000099', name: 'from another phone' });
  await choose('edit');
  atBank()[0].name = 'مریم‌السادات';
  const before = structuredClone(atBank()[0]);
  await fill('نام خانوادگی', 'رضوی');
  await press(t('addContactDestinationList.confirm'));
  // The first name in the form is outdated but untouched, so the bank's newer one stays and only
  // the family name differs.
  expect(atBank()[0]).toEqual({ ...before, family: 'رضوی' });
  screen.getByText('مریم‌السادات رضوی');
  expect(String(fetchMock.mock.lastCall?.[0])).toContain('Destination/GetDestinations');
});

test('a person is not sent while the book cannot be read', async () => {
  await openBook();
  await choose('edit');
  // This is the reading that goes before an edit. Without it the record could be outdated, so
  // nothing may be sent.
  const book = hold('Destination/GetDestinations');
  await press(t('addContactDestinationList.confirm'));
  await book.lose();
  screen.getByText(t('main.OPFailed'));
  expect(asked()).not.toContain('Destination/EditDestination');
});

test('a new person goes out once; after a lost answer the book shows that they were saved', async () => {
  await openBook();
  await press('افزودن');
  await fill('نام', 'سارا');
  await fill('نام خانوادگی', 'نوری');
  await fill('شماره تلفن همراه', '۰۹۱۲۰۰۰۰۰۹۹');
  const answer = hold('Destination/AddDestination');
  await press(t('addContactDestinationList.confirm'));
  // The first request is still held, so this press must not send a second one.
  await press(t('addContactDestinationList.confirm'));
  // The bank has saved the person, but the phone can't know. The outcome is unknown, which makes
  // it read the book again.
  await answer.lose();
  screen.getByText(t('PeopleInfo.changeUnknown'));
  await press(t('main.ok'));
  await press(t('addContactDestinationList.confirm'));
  // The reread book already has this mobile number, so the third attempt stops in the form.
  screen.getByLabelText(t('addContactDestinationList.mobileNumberRepeated'));
  expect(atBank().map(({ name }) => name)).toEqual(['مریم', 'حسین', 'لیلا', 'سارا']);
});

test('a list that was asked for before a person was added, and comes after, changes nothing', async () => {
  await login('direct');
  const older = hold('Destination/GetDestinations');
  await openPage('peopleList');
  // Waits until the request has gone out, so that it is older than the addition below.
  await older.asked();
  await press('افزودن');
  await fill('نام', 'سارا');
  await fill('نام خانوادگی', 'نوری');
  await fill('شماره تلفن همراه', '۰۹۱۲۰۰۰۰۰۹۹');
  await press(t('addContactDestinationList.confirm'));
  screen.getByText('سارا نوری');
  // The late answer was asked for without the new person, and must not replace the newer list.
  await older.release();
  screen.getByText('سارا نوری');
});

test('a deleted person leaves the results of a search, also one who was deleted elsewhere', async () => {
  await openBook();
  // Narrows the list to one person, so that deleting them leaves the search empty although the
  // book still has others.
  await fill(t('main.search'), '۰۰۰۷');
  await choose('delete');
  await press(t('main.yes'));
  screen.getByText(t('PeopleInfo.thereIsNoRecordedPeople'));

  await fill(t('main.search'), 'لیلا');
  // Removes the last person at the bank only, so the phone asks to delete somebody who is already
  // gone.
  atBank().pop();
  await choose('delete');
  await press(t('main.yes'));
  screen.getByText('این مقصد در دفترچه شما نیست.');
  await press(t('main.ok'));
  expect(screen.queryByText('لیلا جعفری')).toBeNull();
  expect(pageInFront()).toBe('peopleList');
});

test('what another phone has deleted leaves the page of its person, and a deleted person closes it', async () => {
  await openBook();
  await press('مریم رضایی');
  // Empties the account list at the bank while the phone still shows the entry, so the edit is
  // refused.
  const [{ name }] = atBank()[0].accountList.splice(0);
  await choose('edit');
  await press(t('main.confirm'));
  screen.getByText('این مقصد در دفترچه شما نیست.');
  await press(t('main.ok'));
  await goBack();
  expect(screen.queryByText(name)).toBeNull();
  expect(pageInFront()).toBe('peopleInformationList');

  await press(t('PeopleInfo.card'));
  // Now the whole person is gone. The reload finds nobody selected, and the page of destinations
  // closes itself.
  atBank().shift();
  await choose('delete');
  await press(t('main.yes'));
  await press(t('main.ok'));
  expect(pageInFront()).toBe('peopleList');
  expect(screen.queryByText('مریم رضایی')).toBeNull();
});

test('a book that was asked for before a deletion, and comes after, brings nothing back', async () => {
  await openBook();
  await press('مریم رضایی');
  const [{ name }] = atBank()[0].accountList;
  const older = hold('Destination/GetDestinations');
  // The promise is dropped with void, because it can't settle while the answer is held, and
  // awaiting it would block the test.
  act(() => void store.dispatch(getPeopleDesList()));
  await older.asked();
  await choose('delete');
  await press(t('main.yes'));
  // This answer may still contain the account. The deletion saw a load under way and asked for the
  // book again, so the newer answer counts.
  await older.release();
  expect(screen.queryByText(name)).toBeNull();
});

test('a menu closes when its row gets another person, and the question names whom it would delete', async () => {
  await openBook();
  fireEvent.press(screen.getAllByLabelText(t('common.options'))[0]);
  await screen.findByText(t('PeopleInfo.delete'));
  await act(() => store.dispatch(getPeopleDesList()));
  // A reload that leaves the same person in the row keeps the menu open.
  screen.getByText(t('PeopleInfo.delete'));

  atBank().shift();
  await act(() => store.dispatch(getPeopleDesList()));
  expect(screen.queryByText(t('PeopleInfo.delete'))).toBeNull();
  const [{ name, family }] = atBank();
  // Once is the row alone; after choosing delete the name appears twice, in the row and in the
  // question.
  expect(screen.getAllByText(`${name} ${family}`)).toHaveLength(1);
  await choose('delete');
  expect(screen.getAllByText(`${name} ${family}`)).toHaveLength(2);
});

test('a search that finds no destination shows the empty text of its tab', async () => {
  await openBook();
  await press('مریم رضایی');
  await fill(t('main.search'), 'nobody');
  screen.getByText(t('PeopleInfo.thereIsNoAccount'));
});

test('the phone files, moves and deletes entries as the bank does', async () => {
  await login('direct');
  const [maryam] = atBank();
  const [account] = maryam.accountList;
  // A second card, with an id of its own, to delete below.
  maryam.cardList.push({ ...maryam.cardList[0], id: 9002 });
  await openPage('peopleList');
  const peopleId = maryam.id;
  await act(async () => {
    // isLoan is false here, yet the card is filed as a loan card, because its number decides.
    await store.dispatch(
      addOrEditDestination('card', { peopleId, number: '9900117012345678', name: 'وام', isLoan: false }),
    );
    await store.dispatch(addOrEditDestination('account', { peopleId, ...account, isLoan: true }));
    await store.dispatch(deleteDestination('card', 9002, peopleId));
  });
  // The phone's person also carries a uuid, so this checks the bank's fields and allows more.
  expect(onPhone()[0]).toMatchObject(maryam);
  const { cardList, loanCardList, accountList, loanAccountList } = maryam;
  // Cards go from 1 to 2 and back to 1, loan cards from 1 to 2 with the new one. The only account
  // moves over, which gives 0 and 2.
  expect([cardList, loanCardList, accountList, loanAccountList].map((list) => list.length)).toEqual([
    1, 2, 0, 2,
  ]);

  act(() => void store.dispatch({ type: PROFILE_SWITCHED }));
  expect(onPhone()).toEqual([]);
});

test('a failed load is no empty book', async () => {
  // Held before the page opens, since opening it already asks for the book.
  const answer = hold('Destination/GetDestinations');
  await openBook();
  await answer.lose();
  expect(screen.queryByText(t('PeopleInfo.thereIsNoRecordedPeople'))).toBeNull();
  await press(t('PeopleInfo.updateList'));
  screen.getByText('مریم رضایی');
});

/**
 * The second number has leading zeros, to be matched by the shorter one in the table.
 */
const saved = [`IR${IBAN}`, '001300662108'].map((number, id) => ({ id, number, name: '' }));

// A former number excuses only itself, so 610 fails although a valid card stood there before. The
// IBAN that differs in its last digit must not count as repeated, which a comparison as
// floating-point numbers would get wrong.
test.each([
  ['account', '123456789', {}, 'accountNumberInvalid'],
  ['account', '123456789', { isLoan: true }, 'loanAccountNumberInvalid'],
  ['account', '1300662108', { saved }, 'repeatitiveAcountNumber'],
  ['card', '1111222233334444', {}, 'cardNumberInvalid'],
  ['card', '610', { former: '6104337812045597' }, 'cardNumberInvalid'],
  ['card', '1111222233334444', { former: '1111222233334444' }, undefined],
  ['iban', IBAN, { saved }, 'repeatitiveIbanNumber'],
  ['iban', `${IBAN.slice(0, -1)}3`, { saved }, undefined],
  ['iban', '820', { former: `IR${IBAN}` }, 'ibanInvalid'],
  ['etc', '12345678901', { former: '12345678901' }, 'etcInvalid'],
] as const)('the %s %s with %j gives %s', (kind, number, more, fault) => {
  // The row's own fields come last, so they can override isLoan.
  expect(findNumberFault({ kind, number, isLoan: false, ...more })).toBe(fault && `PeopleInfo.${fault}`);
});
