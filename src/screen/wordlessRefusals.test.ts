/*
 * Checks that a refusal with empty message texts comes out as the general server error, whichever
 * way the call reports it: a returned failure, a rejection, a resolved value or the error text in
 * the store. Each row's function brings its way down to one text to compare.
 */
import { waitFor } from '@testing-library/react-native';
import { pickerActions } from '@/domain/pickers/pickerSlice';
import { harimActions } from '@/domain/pin/harimActions';
import { resourcesI18n } from '@/i18n';
import { getPublicServices } from '@/screen/dashboard/dashboardActions';
import { getAccountApplications } from '@/screen/setting/security/passwordRequirement';
import { bank, login, store } from '@/screen/testing';

const { dispatch } = store;

async function loadDestinations() {
  dispatch(pickerActions.setDestinations({ reload: true }, { sagas: true }));
  await waitFor(() => expect(store.getState().common.showError).toBe(true));
  return store.getState().common.errorText;
}

test.each([
  ["an account's password", async () => (await getAccountApplications(111)).failure],
  ['a PIN by SMS', () => dispatch(harimActions.harim({})).catch(({ message }) => message)],
  ['the services of the counter', () => dispatch(getPublicServices())],
  ['the saved destinations', loadDestinations],
])('%s, refused without a word, is not told as a lost connection', async (_, ask) => {
  await login('direct');
  // Queued after the login, so that the login's own requests can't use it up.
  bank.upsets.push({ kind: 'refusal', answer: { message: '', extendedMessage: '' } });
  expect(await ask()).toBe(resourcesI18n.t('common.serverError'));
});
