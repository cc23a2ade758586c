/*
 * Tests how a Layer on iOS shares the screen with the keyboard and the phone's share sheet.
 * `shareText` marks the sheet as open, which makes the dialog invisible but leaves it mounted; the
 * end of sharing, or a later touch that reaches `takeTouch`, brings it back. The mocked
 * `Share.share` stays pending until `close` is called.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useLayoutEffect } from 'react';
import { Keyboard, Share, View } from 'react-native';
import { takeTouch } from '@/platform/phoneSheet';
import { shareText } from '@/platform/share';
import { Layer } from './Layer';
import { Text } from './Text';

// As on an iPhone, where dialogs lie over all else in the app's window, even over the phone's own sheets.

const dismiss = jest.spyOn(Keyboard, 'dismiss');

/**
 * Acts as a field that takes the focus on mounting. Layout effects of siblings run in their order,
 * so the layer's own `Keyboard.dismiss` has to come before this.
 */
function Field({ onFocus }: { onFocus: () => void }) {
  useLayoutEffect(onFocus, [onFocus]);
  return null;
}

test('the keyboard gives way to what can be closed, before a field in that takes it', () => {
  const { rerender } = render(<Layer isVisible>{null}</Layer>);
  expect(dismiss).not.toHaveBeenCalled();
  const onFocus = jest.fn(() => expect(dismiss).toHaveBeenCalledTimes(1));
  rerender(
    <Layer key="dialog" isVisible onClose={() => {}}>
      <Field onFocus={onFocus} />
    </Layer>,
  );
  // Without this, the check inside `onFocus` could go unnoticed by never running.
  expect(onFocus).toHaveBeenCalledTimes(1);
});

describe("while the phone's share sheet is open, a dialog makes way", () => {
  const dialog = () => screen.getByText('Options');
  let close = (_answer: { action: 'dismissedAction' }) => {};
  let sharing: Promise<void>;

  beforeEach(async () => {
    jest.spyOn(Share, 'share').mockReturnValue(new Promise((resolve) => (close = resolve)));
    render(
      <View testID="app" onStartShouldSetResponderCapture={takeTouch}>
        <Layer isVisible onClose={() => {}}>
          <Text>Options</Text>
        </Layer>
      </View>,
    );
    await act(async () => {
      sharing = shareText('Account 1');
    });
    expect(dialog()).not.toBeVisible();
  });

  test('until that has closed', async () => {
    await act(async () => close({ action: 'dismissedAction' }));
    await sharing;
    expect(dialog()).toBeVisible();
  });

  test('or until the app is touched, where the phone does not tell', async () => {
    const touch = () =>
      act(async () => fireEvent(screen.getByTestId('app'), 'startShouldSetResponderCapture'));
    // The second half of the tap that has opened it.
    expect(await touch()).toBe(true);
    expect(dialog()).not.toBeVisible();

    // Puts the clock past the time in which a touch still counts as part of the opening tap.
    jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 5000);
    expect(await touch()).toBe(true);
    // Ends by the touch alone: the promise of `Share.share` is still pending here.
    await sharing;
    expect(dialog()).toBeVisible();
    expect(await touch()).toBe(false);
  });
});
