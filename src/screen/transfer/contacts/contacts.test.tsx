/*
 * Tries the list of saved people and the form for new ones against the sandbox bank. `openList`
 * passes `onSelect` through the route, as a page that wants a person does, and `add` fills in
 * `person` with only the fields changed that a test names. Entries in `bank.upsets` make the bank
 * refuse or fail at one path.
 */
import { screen } from '@testing-library/react-native';
import { fill, openPage, pageInFront, press } from '@/app/testing';
import { resourcesI18n } from '@/i18n';
import { asked, bank, login, logout, store } from '@/screen/testing';
import { getContactDestinationsList } from './contactActions';

const { t } = resourcesI18n;
const ADD = 'Destination/AddDestination';
const onSelect = jest.fn();
const person = { firstName: 'علی', lastName: 'نوری', mobileNumber: '09121112233', email: 'a@b.ir' };

const openList = () => openPage('contactDestinationsList', { onSelect });

/**
 * Needs the list in front, since it starts with that page's add button. The keys of `person` are
 * also the ends of the labels' translation keys.
 */
async function add(typed: Partial<typeof person> = {}) {
  await press('افزودن');
  for (const [field, text] of Object.entries({ ...person, ...typed }))
    await fill(t(`addContactDestinationList.${field as keyof typeof person}`), text);
  await press(t('addContactDestinationList.confirm'));
}

beforeEach(async () => {
  // The tests share this mock, so calls from the one before would be counted.
  onSelect.mockClear();
  await login('direct');
});

test('a person is found by a number in Persian digits, and handed over', async () => {
  await openList();
  await fill(t('ContactDestinationsListScreen.contact'), '۰۰۰۷');
  expect(screen.queryByText('مریم رضایی')).toBeNull();
  // The link for loading again goes away while a term is typed.
  expect(screen.queryByText(t('TransferScreen.updateList'))).toBeNull();
  await press('حسین مرادی');
  expect(onSelect).toHaveBeenCalledWith(expect.objectContaining({ mobileNumber: '09120000007' }));
});

test('a list that could not be loaded is not called empty', async () => {
  bank.upsets.push({ kind: '500', path: 'Destination/GetDestinations' });
  await openList();
  expect(screen.getByText(t('main.connectionError'))).toBeTruthy();
});

test('the next customer sees none of the contacts', async () => {
  await store.dispatch(getContactDestinationsList());
  logout();
  expect(store.getState().contactDestinationsList.data).toEqual([]);
});

test('a new person is saved and handed to the opener of the list', async () => {
  await openList();
  // The number has Persian digits and a hyphen, the email a space. Both must be handed over as
  // they stand in `person`, and just once.
  await add({ mobileNumber: '۰۹۱۲-۱۱۱۲۲۳۳', email: 'a @b.ir' });
  expect(onSelect.mock.calls).toEqual([[person]]);
  expect(pageInFront()).not.toMatch(/contactDestination/i);
  expect(store.getState().contactDestinationsList.data.at(-1)).toMatchObject({ family: 'نوری' });
});

// A number of ten digits instead of eleven, an email without a dot after the @, and a name that is
// only a space.
test.each([
  [{ mobileNumber: '0912111223' }, 'notValidMobileNumber'],
  [{ email: 'a@b' }, 'notValidEmail'],
  [{ firstName: ' ' }, 'pleasEnterFirstName'],
] as const)('%o is not sent', async (typed, fault) => {
  await openList();
  await add(typed);
  expect(screen.getByLabelText(t(`addContactDestinationList.${fault}`))).toBeTruthy();
  expect(asked()).not.toContain(ADD);
});

test('a refused person stays in the form, and a failed reload does not undo a saved one', async () => {
  await openList();
  // Queued after the list has opened, or its own load would meet the 500. The first confirmation
  // is refused; the second is saved, but the reload after it fails, so only the form closes and
  // the opener hears nothing.
  bank.upsets.push({ kind: 'refusal', path: ADD }, { kind: '500', path: 'Destination/GetDestinations' });
  await add();
  await press(t('main.ok'));
  await press(t('addContactDestinationList.confirm'));
  expect(pageInFront()).toBe('contactDestinationsList');
  expect(onSelect).not.toHaveBeenCalled();
});
