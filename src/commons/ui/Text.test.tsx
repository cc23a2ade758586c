/*
 * Checks the style that `Text` ends up with, by language and by nesting. `look` flattens the list
 * of styles into one object, so the assertions see the value that wins. Persian is put back after
 * each test, since the language outlasts the rendered tree.
 */
import { act, render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { resourcesI18n } from '@/i18n';
import { Text } from './Text';
import { fontMaker, fonts } from './theme';

afterEach(() => act(() => resourcesI18n.changeLanguage('fa')));

const look = (text: string) => StyleSheet.flatten(screen.getByText(text).props.style);

test('follows the language: side, and a cut with its digits', async () => {
  render(
    <>
      <Text>plain</Text>
      <Text style={fontMaker(fonts.primaryFontFamily, fonts.weightBold)}>bold</Text>
    </>,
  );
  expect(look('plain')).toMatchObject({ textAlign: 'right', fontFamily: 'Vazirmatn-FD-Medium' });
  expect(look('bold').fontFamily).toBe('Vazirmatn-FD-Bold');
  await act(() => resourcesI18n.changeLanguage('en'));
  expect(look('plain')).toMatchObject({ textAlign: 'left', fontFamily: 'Vazirmatn-Medium' });
  expect(look('bold').fontFamily).toBe('Vazirmatn-Bold');
});

test('a text within a text keeps the look around it', () => {
  render(
    <Text size={30} color="red">
      <Text weight="Bold">inner</Text>
    </Text>,
  );
  // `toEqual`, not `toMatchObject`: a size, colour or side set on the inner text would override
  // the outer one, so nothing but the font may be there.
  expect(look('inner')).toEqual({ fontFamily: 'Vazirmatn-FD-Bold' });
});
