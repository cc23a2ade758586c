/*
 * Checks the fallbacks: an operator outside the table goes by its voucherType, else by 0, and gets
 * the picture "Mci".
 */
import { operatorCode, operatorPicture } from './operators';

test.each([
  [{ key: 'RighTel' }, 5, 'RighTel'],
  [{ key: 'Shatel', voucherType: 8 }, 8, 'Mci'],
  [{ key: '' }, 0, 'Mci'],
])('%j has the code %i and the picture %s', (operator, code, picture) => {
  expect(operatorCode({ name: '', ...operator })).toBe(code);
  expect(operatorPicture({ name: '', ...operator })).toBe(picture);
});
