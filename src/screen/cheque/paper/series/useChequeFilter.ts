/*
 * Keeps the filter of a cheque list in two stages: terms being typed, and terms applied. Only the
 * applied ones decide what is shown, so typing in the sheet leaves the list alone until the
 * customer applies it.
 */
import { useMemo, useState } from 'react';
import type { Cheque } from '../../../../api/answers/cheques';
import { ALL, typeChoices } from '../../../../domain/records/lists/listActions';

type Terms = { serial: string; status: string };

const noTerms: Terms = { serial: '', status: '' };

function filterChequeList(cheques: Cheque[], terms: Terms) {
  // Every text includes '', so an `ALL` choice lets each status through. Serial '12' keeps 4120
  // and drops 4350.
  const wanted = Object.values(ALL).includes(terms.status) ? '' : terms.status;
  return cheques.filter(({ serial, status }) => status.includes(wanted) && serial.includes(terms.serial));
}

/** The filter of a series. What was applied last holds for every list that comes after it. */
export function useChequeFilter(cheques: Cheque[] | undefined) {
  const [isFilterVisible, setFilterVisible] = useState(false);
  const [typed, setTyped] = useState(noTerms);
  const [applied, setApplied] = useState<Terms>();
  const shown = useMemo(() => filterChequeList(cheques ?? [], applied ?? noTerms), [cheques, applied]);
  const closeModal = () => setFilterVisible(false);

  return {
    shown,
    haveFilter: applied !== undefined,
    open: () => setFilterVisible(true),
    sheet: {
      isVisible: isFilterVisible,
      itemNumberTerm: typed.serial,
      itemTypeTerm: typed.status,
      itemTypeList: typeChoices((cheques ?? []).map(({ status }) => ({ type: status }))),
      // Built on the latest terms, so changing one keeps the other.
      changeItemNumberTerm: (serial: string) => setTyped((terms) => ({ ...terms, serial })),
      changeItemTypeTerm: (status: string) => setTyped((terms) => ({ ...terms, status })),
      applyFilter() {
        closeModal();
        // Applying untouched terms still counts as having a filter.
        setApplied(typed);
      },
      removeFilter() {
        closeModal();
        setTyped(noTerms);
        // Undefined, not `noTerms`, since `haveFilter` tests for exactly that.
        setApplied(undefined);
      },
      closeModal,
    },
  };
}
