import type { Receipted } from '@/domain/operation/perform';
import { useSending } from '@/domain/operation/useSending';
import { useAppDispatch } from '@/state/hooks';
import { useAppNavigation } from '@/state/navigation';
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
  const { confirm: send, ...lock } = useSending({
    send: (operation: ChequeOperation) => dispatch(operation),
    onReceipt: onReceipt ?? (() => navigation.navigate('TransactionResultModal', { onClose, hasReceivers })),
    onUnknown: onClose,
  });
  return { send, ...lock };
}
