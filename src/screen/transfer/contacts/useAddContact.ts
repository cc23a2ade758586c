/*
 * Saves the typed person, loads the book again and leaves the form. `send` does both requests and
 * notes whether the reload worked; `onReceipt` then decides how far to go back. A refusal skips
 * the reload.
 */
import { useRef } from 'react';
import { hasReceipt } from '@/domain/operation/perform';
import { useSending } from '@/domain/operation/useSending';
import { usePersonFields } from '@/domain/people/book/usePersonFields';
import { useTranslation } from '@/i18n';
import { toastService } from '@/platform/toastService';
import { useAppDispatch } from '@/state/hooks';
import { useAppNavigation } from '@/state/navigation';
import type { ContactChoice } from './ContactDestinationsListScreen';
import { addContactDestination, getContactDestinationsList } from './contactActions';

export function useAddContact(onSelect: ContactChoice['onSelect'] | undefined) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const fields = usePersonFields();
  const { contact } = fields;
  // A ref, because `onReceipt` must read what `send` wrote without waiting for a render.
  const isListed = useRef(false);

  const { confirm, isSending, isShut, reopen, dialog } = useSending({
    async send() {
      const outcome = await addContactDestination(contact);
      if (!hasReceipt(outcome)) return outcome;
      toastService.show(t('addContactDestinationList.addSuccessful'), 2000, 'success', 'tick');
      // The action gives the text of a failure, so no text means that the list is fresh.
      isListed.current = !(await dispatch(getContactDestinationsList()));
      return outcome;
    },
    onReceipt() {
      // After a failed reload only the form closes. Otherwise form and list both close before the
      // person is handed over.
      if (!onSelect || !isListed.current) return navigation.goBack();
      navigation.pop(2);
      onSelect(contact);
    },
    onUnknown: (): void => reopen(),
  });

  return { fields, isReady: !isShut, isBusy: isSending, onSave: confirm, dialog };
}
