/*
 * Shrinks the window while a dialog or sheet is open, and checks that its height limit follows.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Dimensions, StyleSheet } from 'react-native';
import { ActionSheet } from '../ktv/ActionSheet';
import { DialogCard } from './DialogCard';
import { Text } from './Text';

const text = <Text>Long</Text>;

/**
 * Climbs from the text to the nearest ancestor with a `maxHeight`; if there is none, the result is
 * undefined and the comparison fails.
 */
const greatestHeight = () => {
  let part = screen.getByText('Long').parent;
  while (part && !StyleSheet.flatten(part.props.style)?.maxHeight) part = part.parent;
  return StyleSheet.flatten(part?.props.style).maxHeight;
};

test.each([
  [
    'a dialog',
    <DialogCard key="dialog" isVisible>
      {text}
    </DialogCard>,
  ],
  ["a sheet's content", <ActionSheet key="sheet" visible content={text} />],
])('%s leaves room for the buttons when another app takes half of the screen', (_, drawn) => {
  const window = Dimensions.get('window');
  render(drawn);
  // The dialog card, at 0.9 of the height, should come to 360.
  act(() => Dimensions.set({ window: { ...window, height: 400 } }));
  expect(greatestHeight()).toBeLessThan(400);
  // Dimensions are global, so the next case needs the old window back.
  act(() => Dimensions.set({ window }));
});
