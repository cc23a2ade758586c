import { NavigationContext } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentProps, PropsWithChildren } from 'react';
import { Button } from './Button';
import { FIRST_LOOK, lookAgain, outcomeFollows, useSendingPage } from './firstLook';

jest.unmock('./firstLook');
jest.useFakeTimers();

type Page = ComponentProps<typeof NavigationContext.Provider>['value'];
const comeToFront = new Set<() => void>();
const newPage = () =>
  ({
    addListener: (_: string, listener: () => void) => {
      comeToFront.add(listener);
      return () => comeToFront.delete(listener);
    },
  }) as unknown as Page;

function Sending({ children }: PropsWithChildren) {
  useSendingPage();
  return children;
}

const onPress = jest.fn();
const presses = () => {
  onPress.mockClear();
  fireEvent.press(screen.getByRole('button'));
  return onPress.mock.calls.length;
};
const wait = (time: number) => act(() => jest.advanceTimersByTime(time));
const draw = (button = <Button buttonText="pay" onPress={onPress} />) =>
  render(<NavigationContext.Provider value={newPage()}>{button}</NavigationContext.Provider>);

test('a button of a page that sends takes no press before it could be read, and never looks disabled', () => {
  draw(
    <Sending>
      <Button buttonText="pay" color="blue" onPress={onPress} />
    </Sending>,
  );
  wait(FIRST_LOOK - 1);
  expect(presses()).toBe(0);
  expect(screen.getByRole('button')).toBeDisabled();
  expect(screen.getByRole('button')).toHaveStyle({ backgroundColor: 'blue' });
  wait(1);
  expect(presses()).toBe(1);

  // The page has come back to the front, then a dialog has closed over it.
  for (const begin of [...comeToFront, lookAgain]) {
    act(begin);
    expect(presses()).toBe(0);
    wait(FIRST_LOOK);
    expect(presses()).toBe(1);
  }
});

test('no other button waits, but those that come with an outcome do', () => {
  draw();
  expect(presses()).toBe(1);
  screen.unmount();
  outcomeFollows();
  draw();
  expect(presses()).toBe(0);
});
