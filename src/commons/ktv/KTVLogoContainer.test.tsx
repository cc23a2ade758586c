/*
 * Presses the biometric button and counts the logins after a yes, a no and a failure.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { biometrics } from '@/platform/biometrics';
import { KTVLogoContainer } from './KTVLogoContainer';

// `ask` is all the page calls of this module at run time.
jest.mock('@/platform/biometrics', () => ({ biometrics: { ask: jest.fn() } }));

test.each<[string, () => Promise<boolean>, number]>([
  ['the owner', async () => true, 1],
  ['nobody', async () => false, 0],
  ['a broken sensor', async () => Promise.reject(new Error('no sensor')), 0],
])('after %s was recognised the login runs as often as it should', async (_, answer, times) => {
  jest.mocked(biometrics.ask).mockImplementation(answer);
  const logIn = jest.fn();
  render(<KTVLogoContainer fingerPrintLogin={logIn} biometryType="FaceID" />);
  // Waiting inside `act` lets the answer arrive before the logins are counted.
  await act(async () => fireEvent.press(screen.getByRole('button', { name: /تشخیص چهره/ })));
  expect(logIn).toHaveBeenCalledTimes(times);
});
