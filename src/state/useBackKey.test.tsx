/*
 * Checks that `useBackKey` stops both ways out of a page, the back key and the swipe, while at
 * least one component asks for it. The platform's key listener is replaced by a set of handlers
 * that the test can press itself. Two holders in a nested stack go through the combinations of
 * their flags, and each step looks at the handlers and at the gesture of both pages.
 */
import { NavigationContainer } from '@react-navigation/native';
import { render, screen } from '@testing-library/react-native';
import { ScreenStackItem } from 'react-native-screens';
import { createStackNavigator } from '@/platform/stack';
import { useBackKey } from './navigation';

const mockHandlers = new Set<() => boolean>();
jest.mock('@/platform/backKey', () => ({
  onBackKey: (handler: () => boolean) => {
    mockHandlers.add(handler);
    return () => mockHandlers.delete(handler);
  },
}));

const Stack = createStackNavigator();

function Holder({ isHeld }: { isHeld: boolean }) {
  useBackKey({ isHeld });
  return null;
}

/** Two parts of a page that is the first of its stack, so that a swipe would close the stack itself. */
const app = (first: boolean, second: boolean) => (
  <NavigationContainer>
    <Stack.Navigator>
      <Stack.Screen name="outer">
        {() => (
          <Stack.Navigator>
            <Stack.Screen name="inner">
              {() => (
                <>
                  <Holder isHeld={first} />
                  <Holder isHeld={second} />
                </>
              )}
            </Stack.Screen>
          </Stack.Navigator>
        )}
      </Stack.Screen>
    </Stack.Navigator>
  </NavigationContainer>
);

test('key and swipe are held for as long as any part of the page holds them', () => {
  render(app(false, false));
  for (const [first, second] of [
    [false, false],
    [true, false],
    [true, true],
    [false, true],
    [false, false],
  ]) {
    // The tree stays mounted, so a hold begins and ends by a prop alone. From `[true, true]` to
    // `[false, true]` one part lets go while the other still holds.
    screen.rerender(app(first, second));
    const isHeld = first || second;
    const pages = screen.UNSAFE_getAllByType(ScreenStackItem);
    expect([...mockHandlers].some((press) => press())).toBe(isHeld);
    // One entry for the outer page and one for the inner: both must refuse the swipe.
    expect(pages.map(({ props }) => props.gestureEnabled === false)).toEqual([isHeld, isHeld]);
  }
});
