/*
 * Drives the filter hooks with no sheet or list on screen. Most tests go through a helper that
 * renders useFilter and opens it; the last one joins it with useFound in a single hook, so that a
 * rerender can change the rows. Draft and applied criteria are checked apart, as they may differ
 * at any time.
 */
import { act, renderHook } from '@testing-library/react-native';
import { useFilter, useFound } from './useFilter';

type Criteria = { name: string; kind?: number };

function openFilter() {
  const { result } = renderHook(() => useFilter<Criteria>({ name: '' }));
  // Looks up the handler at each press: applyFilter copies the draft of the render it belongs to,
  // so one kept from earlier would apply old criteria.
  const press = (button: 'applyFilter' | 'removeFilter' | 'closeModal') =>
    act(() => result.current.sheet[button]());
  act(() => result.current.open());
  return { result, press, choose: (part: Partial<Criteria>) => act(() => result.current.change(part)) };
}

test('what is chosen counts once it is applied, and stays in the sheet until it is removed', () => {
  const { result, press, choose } = openFilter();
  choose({ name: 'a' });
  press('closeModal');
  expect(result.current).toMatchObject({ draft: { name: 'a' }, applied: { name: '' }, isApplied: false });
  press('applyFilter');
  choose({ name: 'ab' });
  press('closeModal');
  expect(result.current).toMatchObject({ draft: { name: 'ab' }, applied: { name: 'a' }, isApplied: true });
  press('removeFilter');
  expect(result.current).toMatchObject({ draft: { name: '' }, applied: { name: '' }, isApplied: false });
});

test('there is nothing to apply until something is chosen, and 0 can be a choice', () => {
  const { result, choose } = openFilter();
  expect(result.current.sheet.applyFilterDisable).toBe(true);
  // One chosen field is enough to enable the button, though the name is still empty.
  choose({ kind: 0 });
  expect(result.current.sheet.applyFilterDisable).toBe(false);
});

test('what was found stays until the filter is applied again, whatever the list does', () => {
  const { result, rerender } = renderHook(
    ({ rows }: { rows: string[] }) => {
      const filter = useFilter({ letter: '' });
      return { filter, found: useFound(rows, filter, (row, { letter }) => row.includes(letter)) };
    },
    { initialProps: { rows: ['ab', 'b'] } },
  );
  act(() => result.current.filter.change({ letter: 'a' }));
  expect(result.current.found).toEqual(['ab', 'b']);
  act(() => result.current.filter.sheet.applyFilter());
  rerender({ rows: ['ab', 'b', 'ac'] });
  expect(result.current.found).toEqual(['ab']);
  // The criteria haven't changed, but applyFilter stores a fresh copy, and its new identity makes
  // useFound go through the current rows, now with 'ac'.
  act(() => result.current.filter.sheet.applyFilter());
  expect(result.current.found).toEqual(['ab', 'ac']);
  act(() => result.current.filter.sheet.removeFilter());
  expect(result.current.found).toEqual(['ab', 'b', 'ac']);
});
