/*
 * Drives the scanner page through the app's own navigation, with the camera replaced by an empty
 * component whose props the tests call as the device would.
 */
import { act, screen } from '@testing-library/react-native';
import { openPage, pageInFront, press } from '@/app/testing';
import { BarcodeScanner as Camera } from '@/platform/BarcodeScanner';

jest.mock('@/platform/BarcodeScanner', () => ({ BarcodeScanner: () => null }));

/**
 * Looked up at each call, since a render brings new props.
 */
const camera = () => screen.UNSAFE_getByType(Camera).props;

async function open() {
  const onSelect = jest.fn();
  // Gives the scanner a page to go back to.
  await openPage('receiptScreen');
  await openPage('barcodeScanner', { onSelect });
  return onSelect;
}

test('hands on the first code that has a text, whole, and goes back once', async () => {
  const onSelect = await open();
  // All three codes reach the same handler, before a render could replace it.
  await act(async () => ['', 'one\ntwo', 'three'].forEach(camera().onRead));
  expect(onSelect.mock.calls).toEqual([['one\ntwo']]);
  expect(pageInFront()).toBe('receiptScreen');
});

test('hands on nothing once the customer has left', async () => {
  const onSelect = await open();
  // Taken while the camera is still mounted, to be called after it has gone.
  const { onRead } = camera();
  await press('بازگشت');
  await act(async () => onRead('late'));
  expect(onSelect).not.toHaveBeenCalled();
  expect(pageInFront()).toBe('receiptScreen');
});

test('the torch goes on and off', async () => {
  await open();
  await press('چراغ‌قوه');
  expect(camera().isTorchOn).toBe(true);
  await press('چراغ‌قوه');
  expect(camera().isTorchOn).toBe(false);
});
