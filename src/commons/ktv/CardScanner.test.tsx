import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { askPermissions } from '../../platform/permissions';
import { CardScanner } from './CardScanner';

const mockCamera = { opened: 0, read: (_text: string) => {} };
jest.mock('../../platform/cardReader', () => ({
  canScanCard: () => true,
  // Only the latest caller gets the result.
  scanCard: (onScanned: (text: string) => void) => {
    mockCamera.opened += 1;
    mockCamera.read = onScanned;
    return () => {
      if (mockCamera.read === onScanned) mockCamera.read = () => {};
    };
  },
}));
jest.mock('../../platform/permissions', () => ({ askPermissions: jest.fn(async () => true) }));

jest.useFakeTimers();
beforeEach(() => {
  mockCamera.opened = 0;
});

const button = () => screen.getByRole('button');
const press = () => act(async () => fireEvent.press(button()));

test('hands the number on, also when the camera takes longer than the spinner', async () => {
  const onScanned = jest.fn();
  render(<CardScanner onScanned={onScanned} />);
  await press();
  expect(button()).toBeDisabled();
  act(() => jest.advanceTimersByTime(3000));
  expect(button()).toBeEnabled();

  const laterHandler = jest.fn();
  screen.rerender(<CardScanner onScanned={laterHandler} />);
  act(() => mockCamera.read('۶۰۳۷-۹۹۱۱'));
  expect(laterHandler).toHaveBeenCalledWith('۶۰۳۷-۹۹۱۱');
  expect(onScanned).not.toHaveBeenCalled();
});

test('ends the spinner at a result, and hears no more once its page is gone', async () => {
  const onScanned = jest.fn();
  render(<CardScanner onScanned={onScanned} />);
  await press();
  act(() => mockCamera.read('6037'));
  expect(button()).toBeEnabled();

  await press();
  screen.unmount();
  mockCamera.read('5022');
  expect(onScanned).toHaveBeenCalledTimes(1);
});

test('does nothing without the permission, and asks again at the next press', async () => {
  jest.mocked(askPermissions).mockResolvedValueOnce(false);
  render(<CardScanner onScanned={() => {}} />);
  await press();
  expect(mockCamera.opened).toBe(0);
  expect(button()).toBeEnabled();
  await press();
  expect(mockCamera.opened).toBe(1);
});
