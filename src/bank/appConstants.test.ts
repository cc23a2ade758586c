/*
 * Checks that the names of the PIN methods are read anew after a change of language.
 */
import { resourcesI18n } from '@/i18n';
import { GET_DYNAMIC_PIN_METHODS } from './appConstants';

test('the ways to a dynamic PIN follow the language', async () => {
  const names = () => GET_DYNAMIC_PIN_METHODS.map(({ name }) => name);
  expect(names()).toEqual(['پیامک', 'دالویرا']);
  await resourcesI18n.changeLanguage('en');
  expect(names()).toEqual(['SMS', 'Dalvira']);
});
