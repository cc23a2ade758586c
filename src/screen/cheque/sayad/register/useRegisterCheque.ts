import { useState } from 'react';
import type { Drawer } from './useChequeInformation';

type Place =
  | { currentPage: 'chequeInformation' }
  | { currentPage: 'receiverInformation' | 'chequeConfirmation'; account: Drawer };

/** The page in view, with the account that the first one has chosen. No way leads back to the first. */
export function useRegisterCheque() {
  const [place, setPlace] = useState<Place>({ currentPage: 'chequeInformation' });
  const turnTo = (currentPage: Place['currentPage']) => {
    if ('account' in place) setPlace({ currentPage, account: place.account });
  };
  return {
    place,
    handleChequeInfoSubmit: (account: Drawer) => setPlace({ currentPage: 'receiverInformation', account }),
    handleChequeConfirmation: () => turnTo('chequeConfirmation'),
    handleEditConfirmation: () => turnTo('receiverInformation'),
  };
}
