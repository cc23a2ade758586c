/*
 * Compares the joined text of a whole row: the string '0' is drawn, the number 0 drops even its
 * displayedValue, and a hyphenated value gets isolating marks.
 */
import { render, screen } from '@testing-library/react-native';
import { TransactionRow } from './TransactionRow';

test.each([
  [{ value: '20,000', suffix: 'common.rial' }, 'مبدا۲۰,۰۰۰ریال'],
  [{ value: '0' }, 'مبدا۰'],
  [{ value: 0, displayedValue: 'none', suffix: 'common.rial' }, 'مبداریال'],
  [{ value: 5, displayedValue: '12-34' }, 'مبدا\u2066۱۲-۳۴\u2069'],
])('draws %j', (item, text) => {
  render(<TransactionRow item={{ name: 'common.source', ...item }} translateName translateSuffix />);
  expect(screen.root).toHaveTextContent(text);
});
