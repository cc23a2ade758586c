/*
 * Checks the body builders by the JSON text of what they return, so a field that moves fails a
 * test just as a wrong value does. The operating system and the device are mocked, which fixes the
 * phone's version and model for the activation case. One typed destination feeds the account, card
 * and IBAN cases, and each row of the table holds a title, a builder and the expected body.
 */
import * as fields from './requestFields';

jest.mock('@/platform/os', () => ({ os: 'android' }));
jest.mock('@/platform/device', () => ({
  getDeviceRecord: async () => ({ systemVersion: '14' }),
  deviceModel: () => 'A55',
}));

/**
 * `number` mixes a Persian, an Arabic and an ASCII digit, and all three must come out as "123".
 * `id` and `flag` keep their Persian digits, as the builders pass them on untouched.
 */
const typed = { flag: '۱', nameFamily: undefined, number: '۱٢3', name: 'خانه ۲', id: '۷' };
const sent = { name: 'خانه 2', number: '123', nameFamily: '' };

// The builders that rows use are held by the tests of those rows.
test.each<[string, () => unknown, object]>([
  ['a new account', () => fields.addDestinationAccountFields(typed), sent],
  ['a new card', () => fields.addDestinationCardFields(typed), sent],
  ['an edited account', () => fields.editDestinationAccountFields(typed), { id: '۷', ...sent, flag: '۱' }],
  ['an edited IBAN', () => fields.editDestinationIbanFields(typed), { id: '۷', ...sent, flag: '۱' }],
  ['an edited card', () => fields.editDestinationCardFields(typed), { ...sent, flag: '۱' }],
  [
    'the wish for an activation code',
    () => fields.sendSMSFields('a۱@b.ir', '۰۹۱۲', '۰۰۱'),
    {
      mobileNumber: '0912',
      nationalCode: '001',
      customerCode: '',
      email: 'a1@b.ir',
      androidVersion: '14',
      iosVersion: null,
      serialNumber: 'unknown',
      macAddress: '02:00:00:00:00:00',
      modelNumber: 'A55',
    },
  ],
  [
    'the check of that code',
    () => fields.validateSMSFields('۰۹۱۲', '٤٥', '', '۷۷'),
    { mobileNumber: '0912', activationCode: '45', nationalCode: '', customerCode: '77' },
  ],
])('the body of %s has its fields in order, typed digits in ASCII', async (_, build, body) => {
  // Comparing text catches a changed order, which `toEqual` would let pass. `await` leaves a plain
  // object as it is, so builders with and without a promise share the table.
  expect(JSON.stringify(await build())).toBe(JSON.stringify(body));
});
