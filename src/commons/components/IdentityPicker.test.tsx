/*
 * Checks that pressing the number opens the picker either way, and that a disabled clear button is
 * still found but calls nothing.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { IdentityPicker } from './IdentityPicker';

/**
 * The type contains "Card", so the number is shown in groups of four.
 */
const card = { identityType: 'source', type: 'loanCard', key: '9900111234567896' } as const;

test.each([false, true])('opens the picker, and clears the card unless disabled (%s)', (disabled) => {
  const [onPress, onClearPressed] = [jest.fn(), jest.fn()];
  render(<IdentityPicker selectedIdentity={card} showClear {...{ onPress, onClearPressed, disabled }} />);
  fireEvent.press(screen.getByText(/۹۹۰۰-۱۱۱۲-۳۴۵۶-۷۸۹۶/));
  fireEvent.press(screen.getByLabelText('حذف مبدا'));
  expect(onPress).toHaveBeenCalledTimes(1);
  expect(onClearPressed).toHaveBeenCalledTimes(disabled ? 0 : 1);
});
