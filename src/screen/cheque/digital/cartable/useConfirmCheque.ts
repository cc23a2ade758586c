import { useState } from 'react';
import { handleConfirmCheque } from '../../operations';
import { useInquiry } from '../../pieces/useInquiry';
import { inquiryByHolder } from '../../reads';
import { useChequeOperation } from '../../useChequeOperation';

type Status = 'confirm' | 'refuse';

export function useConfirmCheque(handedOver?: string) {
  const inquiry = useInquiry(inquiryByHolder, (sayyadId) => ({ sayyadId }), handedOver);
  // The answer outlasts its question, whose dialog fades with the same words.
  const [status, setStatus] = useState<Status>('confirm');
  const [isAsking, setAsking] = useState(false);
  const operation = useChequeOperation({ onClose: close });

  /** The next cheque has to be inquired first, so the lock may open for it. */
  function close() {
    inquiry.back();
    if (!inquiry.isHandedOver) operation.reopen();
  }

  function send() {
    if (!inquiry.answer) return;
    const { sayadId: sayyadId, seriesNo, serialNo, dueDate, amount, description } = inquiry.answer;
    const cheque = { sayyadId, seriesNo, serialNo, dueDate, amount: Number(amount), description };
    void operation.send(handleConfirmCheque(cheque, status === 'refuse'));
  }

  return {
    inquiry,
    operation,
    status,
    question: { isOpen: isAsking, onOk: send, onDissmiss: () => setAsking(false) },
    ask(chosen: Status) {
      if (operation.isShut) return;
      setStatus(chosen);
      setAsking(true);
    },
    handleBackPress: () => !operation.isSending && close(),
  };
}
