/*
 * Presses the microphone of an account's PIN field three times against a faked speech service: two
 * failures with different reasons, then a success. The code may be requested only by the third
 * press, as `announce` must have its sound first.
 */
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { TOKEN_TYPE } from '@/bank/appConstants';
import { resourcesI18n } from '@/i18n';
import { PinVoice } from './PinVoice';
import { convertTextToVoice } from './speech';

jest.mock('./speech', () => ({ convertTextToVoice: jest.fn() }));
jest.mock('./audio', () => ({ checkPermissions: async () => true, play: async () => {} }));

test('has an account’s code sent once that can be said, and tells why it can’t', async () => {
  const onRequest = jest.fn();
  render(<PinVoice tokenType={TOKEN_TYPE.TMP} onRequest={onRequest} setInput={() => {}} />);
  const microphone = screen.getByRole('button');

  // The rejection serves one press only, so each press below sets up its own outcome.
  jest.mocked(convertTextToVoice).mockRejectedValueOnce('no voice today');
  fireEvent.press(microphone);
  await screen.findByText('no voice today');
  expect(onRequest).not.toHaveBeenCalled();

  // In a browser its code may not load.
  jest.mocked(convertTextToVoice).mockRejectedValueOnce(new Error('Loading module failed.'));
  fireEvent.press(microphone);
  await screen.findByText(resourcesI18n.t('common.noInternet'));
  expect(onRequest).not.toHaveBeenCalled();

  // The faked `play` ignores the sound, so its content does not matter here.
  jest.mocked(convertTextToVoice).mockResolvedValueOnce('AAAA');
  fireEvent.press(microphone);
  await waitFor(() => expect(onRequest).toHaveBeenCalledTimes(1));
  expect(convertTextToVoice).toHaveBeenLastCalledWith(false, 'رمز پیامکی ارسال شد');
});
