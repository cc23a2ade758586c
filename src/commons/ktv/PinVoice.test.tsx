/*
 * Presses the microphone of an account twice, first with speech that fails and then with speech
 * that works. It checks that the failure is shown and requests nothing, and that the success makes
 * exactly one request.
 */
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { TOKEN_TYPE } from '../../bank/appConstants';
import { convertTextToVoice } from '../helpers/speech';
import PinVoice from './PinVoice';

// Only this mock changes its answer between the presses; writing and playing the sound succeed
// each time.
jest.mock('../helpers/speech', () => ({ convertTextToVoice: jest.fn() }));
jest.mock('../../platform/files', () => ({ writeDocument: async () => 'file:///sound.aac' }));
jest.mock('../../platform/sound', () => ({ playSound: async () => true }));

test('has an account’s code sent once that can be said, and tells why it can’t', async () => {
  const onDynPinPress = jest.fn();
  render(<PinVoice tokenType={TOKEN_TYPE.TMP} onDynPinPress={onDynPinPress} />);
  const microphone = screen.getByRole('button');

  // Rejects with a bare string, since `PinVoice` shows what it catches as the message itself.
  jest.mocked(convertTextToVoice).mockRejectedValueOnce('no voice today');
  fireEvent.press(microphone);
  await screen.findByText('no voice today');
  expect(onDynPinPress).not.toHaveBeenCalled();

  jest.mocked(convertTextToVoice).mockResolvedValueOnce('AAAA');
  fireEvent.press(microphone);
  await waitFor(() => expect(onDynPinPress).toHaveBeenCalledTimes(1));
  expect(convertTextToVoice).toHaveBeenLastCalledWith('رمز پیامکی ارسال شد');
});
