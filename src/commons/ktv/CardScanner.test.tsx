/*
 * Drives the scanner button against a fake native camera: a press asks for the permission and
 * opens the camera, and `read` then plays a result to whoever is subscribed at that moment. All
 * tests share one set of listeners, which shrinks only when a subscriber calls the function it got
 * back. Timers are fake, so the spinner's time passes only when a test advances it.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { askPermissions } from '@/platform/permissions';
import { CardScanner } from './CardScanner';

/**
 * Jest hoists `jest.mock` above the imports and lets its factories refer only to outer variables
 * whose names begin with `mock`.
 */
const mockOpenCamera = jest.fn();
const mockListeners = new Set<(text: string) => void>();
jest.mock('@/platform/nativeModule', () => ({
  nativeModule: () => ({ initCameraOcr: mockOpenCamera }),
  onNativeEvent: (_module: unknown, _event: 'ocrResult', listener: (text: string) => void) => {
    mockListeners.add(listener);
    return () => mockListeners.delete(listener);
  },
}));
jest.mock('@/platform/permissions', () => ({ askPermissions: jest.fn(async () => true) }));

jest.useFakeTimers();
beforeEach(() => mockOpenCamera.mockClear());

const button = (place = 0) => screen.getAllByRole('button')[place];
/**
 * The async `act` lets the awaited permission answer settle, so the camera is already open when
 * the press returns.
 */
const press = (place = 0) => act(async () => fireEvent.press(button(place)));
const read = (text: string) =>
  act(() => {
    for (const listener of mockListeners) listener(text);
  });

test('hands the number on, also when the camera takes longer than the spinner', async () => {
  const onScanned = jest.fn();
  render(<CardScanner onScanned={onScanned} />);
  await press();
  expect(button()).toBeDisabled();
  act(() => jest.advanceTimersByTime(3000));
  expect(button()).toBeEnabled();

  // The handler is swapped after the camera was opened, so the result must reach the one from the
  // latest render.
  const laterHandler = jest.fn();
  screen.rerender(<CardScanner onScanned={laterHandler} />);
  read('۶۰۳۷-۹۹۱۱');
  expect(laterHandler).toHaveBeenCalledWith('۶۰۳۷-۹۹۱۱');
  expect(onScanned).not.toHaveBeenCalled();
});

test('of all scanners only the one that opened the camera last gets the number', async () => {
  const [below, above] = [jest.fn(), jest.fn()];
  render(
    <>
      <CardScanner onScanned={below} />
      <CardScanner onScanned={above} />
    </>,
  );
  await press(0);
  await press(1);
  read('6037');
  expect(above).toHaveBeenCalledTimes(1);
  expect(below).not.toHaveBeenCalled();
});

test('ends the spinner at a result, and hears no more once its page is gone', async () => {
  const onScanned = jest.fn();
  render(<CardScanner onScanned={onScanned} />);
  await press();
  read('6037');
  expect(button()).toBeEnabled();

  await press();
  screen.unmount();
  read('5022');
  expect(onScanned).toHaveBeenCalledTimes(1);
});

test('does nothing without the permission, and asks again at the next press', async () => {
  // Refuses once only; the second press falls back to the mock's usual `true`.
  jest.mocked(askPermissions).mockResolvedValueOnce(false);
  render(<CardScanner onScanned={() => {}} />);
  await press();
  expect(mockOpenCamera).not.toHaveBeenCalled();
  expect(button()).toBeEnabled();
  await press();
  expect(mockOpenCamera).toHaveBeenCalledTimes(1);
});
