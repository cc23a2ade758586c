/*
 * Checks that either button settles the promise of `showSmsDialog` and takes the dialog away.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { SmsDialog, showSmsDialog } from './SmsDialog';

// On 'ios' the question would resolve to undefined without a dialog.
jest.mock('@/platform/os', () => ({ os: 'android' }));

test.each([
  ['بله', true],
  ['خیر', false],
])('"%s" answers %s and closes the question', async (name, answer) => {
  // Mounted before asking, since without the dialog the answer is false at once.
  render(<SmsDialog />);
  let asked: Promise<unknown> | undefined;
  await act(async () => {
    asked = showSmsDialog();
  });
  fireEvent.press(screen.getByRole('button', { name }));
  expect(await asked).toBe(answer);
  expect(screen.queryByRole('button')).toBeNull();
});
