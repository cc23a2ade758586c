import { useState } from 'react';
import type { Outcome } from '@/domain/operation/perform';
import { useSending } from '@/domain/operation/useSending';
import { DeleteQuestion } from '@/domain/people/book/rowActions';
import type { TextKey } from '@/i18n';
import { useAppDispatch } from '@/state/hooks';
import { useAppNavigation } from '@/state/navigation';
import type { AppThunk } from '@/store';

type Change = AppThunk<Promise<Outcome>>;

/** An editor closes once the bank has saved; else it stays as it is, for another try. */
export function useSaving(save: () => Change) {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const { confirm, isSending, reopen, dialog } = useSending({
    send: () => dispatch(save()),
    onReceipt: () => navigation.goBack(),
    onUnknown: (): void => reopen(),
  });
  return { confirm, isSending, dialog };
}

/** `ask` opens the question, which stays until the customer has said no or the bank has answered. */
export function useDeletion(message?: TextKey) {
  const dispatch = useAppDispatch();
  const [pending, setPending] = useState<{ deletion: Change; name: string }>();
  const close = () => setPending(undefined);
  const { confirm, isSending, reopen, dialog } = useSending({
    send: () => dispatch(pending?.deletion as Change).finally(close),
    onReceipt: (): void => reopen(),
    onUnknown: (): void => reopen(),
  });

  return {
    ask: (name: string, deletion: Change) => setPending({ name, deletion }),
    dialogs: (
      <>
        <DeleteQuestion
          name={pending?.name}
          message={message}
          isBusy={isSending}
          onYes={() => pending && confirm()}
          onNo={close}
        />
        {dialog}
      </>
    ),
  };
}
