/*
 * Checks in which minute the code of an activated card token pays, and which repeated activations
 * are accepted. Each case gets a fresh bank whose clock stands still, so the age of the code is
 * exact.
 */
import { createBank } from '../bank';
import { takeDynamicPin } from '../books/codes';
import { tokens } from '../books/tokens';
import { visitor } from '../visitor';

const pan = '9900111234567896';
const pair = { tokenSerial: '1234567890', activationCode: 'ABCD1234', cardInfo: { pan }, phoneId: 'first' };
/** What that pair gives in the step that begins at this time. */
const [CODE, STEP_START] = ['32189035', 1_699_999_980_000];

function bankAt(time: number) {
  const bank = createBank({ now: () => new Date(time) });
  // The first token of a new bank takes over the known serial and activation code, so that its
  // codes can be predicted. It has to be the token of `pan`, or the activation would be refused.
  Object.assign(tokens(bank)[0], { serial: pair.tokenSerial, activationCode: pair.activationCode });
  const activate = (change = {}) =>
    visitor(bank)('TokenCardActivation/VC_Activation', { ...pair, ...change });
  return { activate, pays: (number = pan) => takeDynamicPin(bank, number, CODE, { service: 'Any' }) };
}

test.each([
  [-1, false],
  [0, true],
  [59_999, true],
  [60_000, false],
])("%i ms into its step, an activated token's code pays: %s", async (age, isGood) => {
  const { activate, pays } = bankAt(STEP_START + age);
  // Even the right code fails before the activation, which shows that the later success is due to
  // it.
  expect(pays()).toBe(false);
  await activate();
  expect(pays()).toBe(isGood);
  expect(pays('9900112045188336')).toBe(false);
});

test.each([
  [{}, true],
  [{ phoneId: 'second' }, false],
  [{ activationCode: 'ABCD1235' }, false],
  [{ cardInfo: { pan: '9900112045188336' } }, false],
])('a second activation with %j is accepted: %s', async (change, isSuccessful) => {
  const { activate } = bankAt(STEP_START);
  await activate();
  // The same phone may repeat its activation; another phone, a wrong code or another card may not.
  expect(await activate(change)).toMatchObject({ isSuccessful });
});
