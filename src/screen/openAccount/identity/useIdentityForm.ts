/*
 * Holds the state of the identity page: the applicant as the bank knows them, the form, its errors
 * and the section that is open. On opening, the applicant is fetched and a customer's form is
 * filled from the file. Sending checks the form, saves the customer, has the next step noted and
 * then moves on. Both the fetch and the sending run through `insist`, whose dialog the page must
 * show.
 */
import { useRef, useState } from 'react';
import type { Applicant } from '@/api/answers/openAccount';
import { useOnOpen } from '@/commons/helpers/useOnOpen';
import { useTranslation } from '@/i18n';
import { toastService } from '@/platform/toastService';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { reportFault } from '@/state/workers';
import { getPersonalInfo, getProvince } from '../openAccountActions';
import { useRetry } from '../pieces/useRetry';
import { useSteps } from '../pieces/useSteps';
import { reachStep, saveCustomer } from './identityActions';
import {
  blankForm,
  type Errors,
  faultsOf,
  formOf,
  type IdentityForm,
  isCustomer,
  type Section,
} from './identityForm';

const PAUSE = 2000;

export function useIdentityForm() {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const { nationalCode, mobileNumber, birthDate } = useAppSelector(({ openAccount }) => openAccount);
  const steps = useSteps();
  const { insist, dialog } = useRetry({ onDismiss: steps.toOverview });
  const [person, setPerson] = useState<Applicant>();
  const [form, setForm] = useState<IdentityForm>(blankForm);
  const [errors, setErrors] = useState<Errors>({});
  const [openSection, setOpenSection] = useState<Section | undefined>('identityInfo');
  // True from the start, so the first drawing already counts as loading.
  const [isLoading, setLoading] = useState(true);
  const [isSending, setSending] = useState(false);
  // Two presses can come before the page is drawn again.
  const isTaken = useRef(false);

  const getPersonalInformation = ({ fillsForm }: { fillsForm: boolean }) =>
    insist(async () => {
      setLoading(true);
      try {
        // This also sets the store's customerCode, which is '' for an applicant who has none.
        const found = await dispatch(getPersonalInfo(nationalCode, mobileNumber, birthDate));
        if (!found) throw t('common.serverError');
        setPerson(found);
        // A newcomer's form stays blank. The `finally` below still ends the loading.
        if (!fillsForm || !isCustomer(found) || !found.finalResult) return;
        // Without the names of the places the customer fills in the form by hand.
        const provinces = await dispatch(getProvince()).catch(reportFault);
        if (provinces) setForm(formOf(found.finalResult, provinces));
      } finally {
        setLoading(false);
      }
    });
  useOnOpen(() => getPersonalInformation({ fillsForm: true }));

  // Replaces all former errors and opens the section of the first fault. With a short home phone
  // and a short work phone, the residential section opens.
  function isValid() {
    const faults = faultsOf(form);
    setErrors(Object.fromEntries(faults.map(({ field, text }) => [field, text])));
    if (faults.length) setOpenSection(faults[0].section);
    return !faults.length;
  }

  // The ref takes effect at once and stops a second press; the state redraws the page.
  const hold = (isHeld: boolean) => {
    isTaken.current = isHeld;
    setSending(isHeld);
  };

  const goOn = (hasShahab: boolean) =>
    insist(async () => {
      // With a Shahab code the next step is 5, so reachStep also closes step 4, and its page is
      // passed over.
      await dispatch(reachStep(hasShahab ? 5 : 4));
      toastService.show(t('OpenAccount.idConfirmationSuccess'), 1000, 'success');
      steps.goOn(hasShahab ? 'openAccountUserAccount' : 'openAccountShahab', PAUSE);
    });

  async function send() {
    // isValid comes last because it sets state, which a press during sending must not do.
    if (!person || isTaken.current || !isValid()) return;
    hold(true);
    await insist(
      async () => {
        await dispatch(saveCustomer(form, person));
        // The answer may come after the page was left, and then it must not navigate.
        if (steps.isOpen()) await goOn(Boolean(person.shahabCode));
      },
      // The bank may have made the customer after all. What was typed stays.
      () => {
        hold(false);
        getPersonalInformation({ fillsForm: false });
      },
    );
  }

  function change(fields: Partial<IdentityForm>) {
    // Built on the former state, so two changes before a redraw are both kept.
    setForm((before) => ({ ...before, ...fields }));
    // Only the errors of the changed fields go: editing the month leaves the year's message
    // standing.
    setErrors((before) => Object.fromEntries(Object.entries(before).filter(([field]) => !(field in fields))));
  }

  return {
    person,
    fields: { form, errors, change },
    openSection,
    setOpenSection,
    isLoading,
    isSending,
    send,
    toOverview: steps.toOverview,
    dialog,
  };
}

export type Fields = ReturnType<typeof useIdentityForm>['fields'];
