import { useRef } from 'react';
import { type Receipted, unsent } from '../../domain/operation/perform';
import { useSending } from '../../domain/operation/useSending';
import { useAppDispatch } from '../../state/hooks';
import { useAppNavigation } from '../../state/navigation';
import type { ChequeOperation } from './operations';

type Options = {
  /**
   * The customer has closed the result modal, or read that the outcome is unknown. Nothing may stay that could be
   * sent once more.
   */
  onClose: () => void;
  /** The result lists the cheque's receivers. */
  hasReceivers?: boolean;
  /** In place of the result modal, for what has no receipt. */
  onReceipt?: (outcome: Receipted) => void;
};

/**
 * The lock of a page, from the press through the signing to the result modal. `send` takes the operation, so
 * that two buttons, such as accept and refuse, share one lock. The page draws `dialog`.
 */
export function useChequeOperation({ onClose, hasReceivers, onReceipt }: Options) {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const chosen = useRef<ChequeOperation>(undefined);
  const { confirm, ...lock } = useSending({
    send: async () => (chosen.current ? dispatch(chosen.current) : unsent()),
    onReceipt: onReceipt ?? (() => navigation.navigate('TransactionResultModal', { onClose, hasReceivers })),
    onUnknown: onClose,
  });

  function send(operation: ChequeOperation) {
    chosen.current = operation;
    const sending = confirm();
    // It may hold a PIN.
    chosen.current = undefined;
    return sending;
  }

  return { send, ...lock };
}
