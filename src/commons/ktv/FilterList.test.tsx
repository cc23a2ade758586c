/*
 * Tests the list filter through a small page that owns its two terms, as a real parent would.
 * Typing or picking changes the page's state, and the next render reports it, so the last call of
 * `report` shows what the parent holds. The final test goes straight to the underlying picker.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { type ComponentProps, useState } from 'react';
import { toastService } from '@/platform/toastService';
import { FilterList as Newer } from '../components/FilterList';
import { FilterList } from './FilterList';

const apply = jest.fn();
const report = jest.fn();

function Page({ type }: Pick<ComponentProps<typeof FilterList>, 'type'>) {
  const [number, setNumber] = useState('');
  const [kind, setKind] = useState('');
  // Runs in the render itself, so each render adds a call; only the last one is of interest.
  report(number, kind);
  return (
    <FilterList
      isVisible
      type={type}
      itemNumberTerm={number}
      itemTypeTerm={kind}
      itemTypeList={['همه', 'طلایی']}
      changeItemNumberTerm={setNumber}
      changeItemTypeTerm={setKind}
      applyFilter={apply}
      removeFilter={() => {}}
      closeModal={() => {}}
    />
  );
}

test('keeps the digits of a card number as ASCII and shows them in groups', () => {
  render(<Page type="card" />);
  // Looked up anew at each use, because the shown value changes with the render.
  const field = () => screen.getByLabelText('کارت');
  // Persian digits and a hyphen go in; the term becomes 603799, and the field shows it regrouped
  // as 6037-99.
  fireEvent.changeText(field(), '۶۰۳۷-۹۹');
  expect(report).toHaveBeenLastCalledWith('603799', '');
  expect(field().props.value).toBe('6037-99');
});

test('can be applied when a number or a type is there', () => {
  render(<Page type="account" />);
  const tryToApply = () => {
    // Cleared before each press, so the count returned is 0 or 1 for that press alone.
    apply.mockClear();
    fireEvent.press(screen.getByText('اعمال فیلتر'));
    return apply.mock.calls.length;
  };
  expect(tryToApply()).toBe(0);

  fireEvent.press(screen.getByRole('button', { name: /نوع/ }));
  // Scrolling the wheel to 41 lands on the second entry, طلایی; the button pressed next confirms
  // it.
  fireEvent.scroll(screen.getByRole('slider'), { nativeEvent: { contentOffset: { x: 0, y: 41 } } });
  fireEvent.press(screen.getByText('انتخاب'));
  expect(report).toHaveBeenLastCalledWith('', 'طلایی');
  expect(tryToApply()).toBe(1);
});

test('warns that there is nothing to choose from', () => {
  const show = jest.spyOn(toastService, 'show');
  render(<Newer.FilterPicker pickerList={[]} placeholder="state" onChangeText={report} />);
  fireEvent.press(screen.getByRole('button'));
  expect(show).toHaveBeenCalledWith('لیست خالی است', 2000, 'warning');
  expect(screen.queryByRole('slider')).toBeNull();
});
