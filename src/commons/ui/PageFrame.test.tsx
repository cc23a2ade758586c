/*
 * Checks what pages and sheets leave free at the bottom, and the colour of the status bar's text.
 * Insets come in through the context and keyboard events through React Native's emitter; the
 * outcome is read from the flattened styles of the Views. The room for the phone's bar is known by
 * its height of 48 alone, so nothing else on these pages may be that high.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { DeviceEventEmitter, KeyboardAvoidingView, StatusBar, StyleSheet, View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { BottomSheet } from './BottomSheet';
import { AboveTabBar, PageFrame } from './PageFrame';

const insets = { top: 24, bottom: 48, left: 0, right: 0 };
const onPhone = (content: ReactElement) =>
  render(<SafeAreaInsetsContext value={insets}>{content}</SafeAreaInsetsContext>);

const stylesOnScreen = () =>
  screen.UNSAFE_queryAllByType(View).map(({ props }) => StyleSheet.flatten(props.style));
const leavesRoomForBar = () => stylesOnScreen().some((style) => style?.height === insets.bottom);

const keyboard = (event: 'keyboardWillShow' | 'keyboardWillHide') =>
  act(async () => DeviceEventEmitter.emit(event, { endCoordinates: { screenY: 500, height: 300 } }));

// #464a5e has a brightness of about 75, below 128, so the text is light; without a strip the
// page's own #fbfbfb counts, at 251.
test.each([
  ['#464a5e', 'light-content'],
  ['white', 'dark-content'],
  [undefined, 'dark-content'],
])('over a strip of %s the status bar has %s', (stripColor, barStyle) => {
  onPhone(<PageFrame color="#fbfbfb" stripColor={stripColor} />);
  expect(screen.UNSAFE_getByType(StatusBar).props.barStyle).toBe(barStyle);
});

test.each([
  ['a page', <PageFrame key="page" color="white" />],
  [
    'a sheet, over the tabs too,',
    <AboveTabBar key="sheet" value>
      <BottomSheet isVisible>{null}</BottomSheet>
    </AboveTabBar>,
  ],
])("%s ends above the phone's bar, or else above the keyboard", async (_, content) => {
  onPhone(content);
  // KeyboardAvoidingView reckons from its own layout: 800 high, with the keyboard's upper edge at
  // 500, makes the padding of 300.
  const layout = { x: 0, y: 0, width: 390, height: 800 };
  const area = screen.UNSAFE_getByType(KeyboardAvoidingView).findByType(View);
  await act(async () => fireEvent(area, 'layout', { persist() {}, nativeEvent: { layout } }));
  expect(leavesRoomForBar()).toBe(true);

  await keyboard('keyboardWillShow');
  expect(stylesOnScreen()).toContainEqual(expect.objectContaining({ paddingBottom: 300 }));
  // Were the 48 still there, the content would end 348 above the bottom.
  expect(leavesRoomForBar()).toBe(false);
  await keyboard('keyboardWillHide');
});

test("a tab's page leaves the phone's bar to the tab bar", () => {
  onPhone(
    <AboveTabBar value>
      <PageFrame color="white" />
    </AboveTabBar>,
  );
  expect(leavesRoomForBar()).toBe(false);
});
