/*
 * Checks the whole sentences that the form shows, so it covers both the length limits and the
 * translations.
 */
import { resourcesI18n } from '@/i18n';
import { getErrorByType } from './secretErrors';

beforeAll(() => resourcesI18n.changeLanguage('en'));

// '12345' fails as accountPin (at least 6) but passes as accountOtp (at least 5); 17 characters
// pass as etc, since no maximum is checked.
test.each([
  ['', 'cvv2', 'Please fill the CVV2'],
  ['123', 'cvv2', ''],
  ['12345', 'accountPin', 'Account password should be more equal than 6 characters'],
  ['12345', 'accountOtp', ''],
  ['1234', 'cardPin', 'Card password should be more equal than 5 characters'],
  ['12345678901', 'etc', 'Etc serial should be more equal than 12 characters'],
  ['12345678901234567', 'etc', ''],
] as const)('"%s" as %s: "%s"', (value, kind, message) => expect(getErrorByType(value, kind)).toBe(message));
