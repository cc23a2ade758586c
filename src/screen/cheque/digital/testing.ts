/*
 * Helpers for tests of the digital cheque pages: one reads back the JSON bodies sent to a path,
 * the other enters a person.
 */
import { fill, press } from '@/app/testing';
import { resourcesI18n } from '@/i18n';
import { fetchMock } from '@/screen/testing';

export const bodiesSentTo = (path: string) =>
  fetchMock.mock.calls
    .filter(([url]) => new URL(String(url)).pathname.endsWith(path))
    .map(([, request]) => JSON.parse(String(request?.body)));

/** Fills the person form; the bank tells the name. */
export async function enterPerson(nationalCode: string) {
  await press(resourcesI18n.t('dashboard.cheque.personType'));
  await press('مشتری حقیقی');
  await fill('کد ملی', nationalCode);
}
