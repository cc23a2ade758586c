import { useState } from 'react';
import type { Answered } from '@/bank/digits';

export type FilterState<Criteria extends object> = ReturnType<typeof useFilter<Criteria>>;

/** Whether a row meets what is wanted. Its fields come as `Told`: `holds` and `asText` read them. */
export type Passes<Row, Criteria> = (row: Answered<Row>, criteria: Criteria) => boolean;

/**
 * The filter of a list. What is chosen in its sheet counts once it is applied; closing the sheet keeps it for
 * the next opening.
 */
export function useFilter<Criteria extends object>(none: Criteria) {
  const [draft, setDraft] = useState(none);
  const [applied, setApplied] = useState<Criteria>();
  const [isFilterModalVisible, setVisible] = useState(false);
  const closeModal = () => setVisible(false);

  return {
    draft,
    change: (part: Partial<Criteria>) => setDraft((former) => ({ ...former, ...part })),
    /** What the rows have to meet now: `none` unless the filter `isApplied`. */
    applied: applied ?? none,
    isApplied: applied !== undefined,
    open: () => setVisible(true),
    /** For `FilterList`. */
    sheet: {
      isVisible: isFilterModalVisible,
      // 0 can be a choice.
      applyFilterDisable: Object.values(draft).every((value) => (value ?? '') === ''),
      applyFilter() {
        closeModal();
        // Anew each time, so that `useFound` looks again.
        setApplied({ ...draft });
      },
      removeFilter() {
        closeModal();
        setDraft(none);
        setApplied(undefined);
      },
      closeModal,
    },
  };
}

/** The rows that passed when the filter was applied. They don't follow the list until it is applied again. */
export function useFound<Row, Criteria extends object>(
  rows: Row[],
  { applied, isApplied }: Pick<FilterState<Criteria>, 'applied' | 'isApplied'>,
  passes: Passes<Row, Criteria>,
) {
  const [found, setFound] = useState({ by: applied, rows });
  if (!isApplied) return rows;
  if (found.by === applied) return found.rows;
  const hits = rows.filter((row) => passes(row as Answered<Row>, applied));
  setFound({ by: applied, rows: hits });
  return hits;
}
