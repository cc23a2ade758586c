/*
 * Holds what is entered for passing a cheque on and builds the request from it. `submit` has to
 * succeed before `request` is used, because `request` checks nothing itself.
 */
import { useState } from 'react';
import type { ChakadTransferRequest } from '@/api/rows/chakad';
import { useReasons } from '@/domain/reasons/useReasons';
import { getIbanError } from '../../chakadFormHelpers';
import type { ListedPerson } from '../../digitalChequeSlice';
import { bare } from '../../operations';
import { usePersonForm } from '../../persons/usePersonForm';

type Details = { ibanNumber: string; description: string; reason: string };

/** To whom a cheque is passed on, and what for. */
export function useTransferForm(isIbanRequired: boolean) {
  const { nameOf } = useReasons();
  const personForm = usePersonForm();
  const [receivers, setReceivers] = useState<ListedPerson[]>([]);
  const [chequeDetails, setDetails] = useState<Details>({ ibanNumber: '', description: '', reason: '' });
  const [isChecked, setChecked] = useState(false);
  const { ibanNumber, description, reason } = chequeDetails;
  // An empty IBAN yields an empty string and so counts as no error; `isComplete` is what demands
  // one where it is required.
  const ibanError = ibanNumber && getIbanError(ibanNumber);
  // The field holds the IBAN without its letters, so '47...' becomes 'IR47...'. An empty field
  // gives undefined, not a bare 'IR'.
  const toIban = ibanNumber ? `IR${ibanNumber}` : undefined;

  // The updater adds to the newest list, so a call from an older render loses nobody.
  const add = (person: ListedPerson) => setReceivers((listed) => [...listed, person]);

  return {
    personForm,
    receivers,
    chequeDetails,
    toIban,
    reasonName: nameOf(reason),
    ibanError: isChecked ? ibanError : '',
    isComplete:
      Boolean(reason && description.trim() && (ibanNumber || !isIbanRequired)) &&
      (receivers.length > 0 || personForm.isComplete),
    add,
    remove: ({ idCode }: ListedPerson) => setReceivers(receivers.filter((one) => one.idCode !== idCode)),
    change: (details: Partial<Details>) => setDetails((former) => ({ ...former, ...details })),

    /** Lists the person who is still in the form, and tells whether all is right. */
    submit() {
      // From the first submit on, IBAN errors show. `finish` runs before the IBAN counts, so the
      // person may be listed even though the step stays.
      setChecked(true);
      return personForm.finish(add) && !ibanError;
    },

    request: (sayyadId: string): ChakadTransferRequest => ({
      sayyadId,
      acceptTransfer: true,
      description,
      reason,
      receivers: receivers.map(bare),
      toIban,
    }),
  };
}
