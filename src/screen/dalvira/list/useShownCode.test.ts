/*
 * Checks useShownCode against a faked clock: the code holds through its minute and changes at the
 * next.
 */
import { act, renderHook } from '@testing-library/react-native';
import { useShownCode } from './useShownCode';

const token = { tokenSerial: '1234567890', activationCode: 'ABCD1234', type: 'account' as const };
/**
 * The asynchronous advance also lets the promise of codeOf settle, so even zero seconds brings the
 * first code.
 */
const pass = (seconds: number) => act(() => jest.advanceTimersByTimeAsync(seconds * 1000));

afterEach(() => jest.useRealTimers());

test('a code stands until the whole minute, where the ring fills again', async () => {
  jest.useFakeTimers({ now: new Date('2030-01-01T10:00:15.500Z') });
  const { result } = renderHook(() => useShownCode(token));
  await pass(0);
  const { otp } = result.current;
  expect(otp).toMatch(/^\d{8}$/);

  // From 15.5 s, 44 ticks lead to 59.5 s, where the half second left rounds down to 0 percent. One
  // more leads to 0.5 s, with 59 whole seconds or about 98.3 percent left.
  await pass(44);
  expect(result.current).toEqual({ otp, percent: 0 });
  await pass(1);
  expect(result.current.otp).not.toBe(otp);
  expect(result.current.percent).toBeGreaterThan(98);
});
