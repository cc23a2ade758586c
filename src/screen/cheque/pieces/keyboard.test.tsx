/*
 * Checks on three pages that the field in use is scrolled clear of the keyboard. The keyboard's
 * height, the field's place and the list's height are all faked, so the expected offset depends on
 * these numbers alone.
 */
import { fireEvent, screen } from '@testing-library/react-native';
// biome-ignore lint/style/noRestrictedImports: it knows which field is in use
import { ScrollView, TextInput } from 'react-native';
import { openPage } from '@/app/testing';
import { login } from '@/screen/testing';

jest.mock('@/platform/keyboard', () => ({ useKeyboard: () => ({ shown: true, height: 300 }) }));

// iOS does so by itself for fields of one line only.
test.each(['chequeAddReciever', 'transferDigitalCheque', 'giftCardChoosingPrice'] as const)(
  '%s scrolls the field in use clear of the keyboard',
  async (route) => {
    await login('direct');
    await openPage(route, { body: {} });
    // Reports left 0, top 350, width 300 and height 40, so the field's lower edge lies at 390 in
    // the content.
    const measureLayout = (_content: unknown, tell: CallableFunction) => tell(0, 350, 300, 40);
    jest.spyOn(TextInput.State, 'currentlyFocusedInput').mockReturnValue({ measureLayout } as never);
    const list = screen.UNSAFE_getAllByType(ScrollView).at(-1);
    const scrollTo = jest.spyOn(list?.instance, 'scrollTo').mockClear();
    fireEvent(list as never, 'layout', { nativeEvent: { layout: { height: 400 } } });
    expect(scrollTo).toHaveBeenCalledWith({ y: 90 });
  },
);
