import { useState } from 'react';

/** What is chosen in a filter sheet counts once it is applied; closing the sheet keeps it. */
export function useFilter<Criteria extends object>(none: Criteria) {
  const [draft, setDraft] = useState(none);
  const [applied, setApplied] = useState<Criteria>();
  const [isVisible, setVisible] = useState(false);

  function apply(criteria?: Criteria) {
    if (!criteria) setDraft(none);
    setApplied(criteria);
    setVisible(false);
  }

  return {
    draft,
    applied,
    apply,
    change: (part: Partial<Criteria>) => setDraft((former) => ({ ...former, ...part })),
    open: () => setVisible(true),
    /** For `FilterList`. */
    sheet: {
      isVisible,
      applyFilterDisable: !Object.values(draft).some(Boolean),
      applyFilter: () => apply(draft),
      removeFilter: () => apply(),
      closeModal: () => setVisible(false),
    },
  };
}
