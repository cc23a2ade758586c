import { useEffect, useRef, useState } from 'react';
import { clearForm, doubtCheque, transferInquiry } from '@/domain/cheques/sayadChequeActions';
import { useSending } from '@/domain/operation/useSending';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { useReloadInDoubt } from '@/state/inDoubt';
import { useAppNavigation, useBackKey } from '@/state/navigation';
import { ACCEPT, confirmCheque } from './sayadOperations';

/** The cheque that was just asked about, and the customer's yes or no to it. */
export function useChequeDetails(sayyadId: string) {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const { cheque: inquired, inquiryLoading, doubted } = useAppSelector((state) => state.chequeInquiry);
  const cheque = inquired?.sayyadId === sayyadId ? inquired : null;
  const [explanation, setExplanation] = useState('');
  const requestType = useRef(ACCEPT);

  const sending = useSending({
    send() {
      const { seriNo: seriesNo = '', serialNo = '', dueDate = '', amount = '' } = cheque ?? {};
      const decision = { sayyadId, requestType: requestType.current, description: explanation };
      return dispatch(confirmCheque({ ...decision, seriesNo, serialNo, dueDate, amount }));
    },
    onReceipt: ({ batchDetails }) => navigation.replace('receiptCheque', { batchDetails }),
    onUnknown: () => dispatch(doubtCheque(sayyadId)),
  });

  useBackKey({ isHeld: inquiryLoading });
  useEffect(() => () => void dispatch(clearForm()), [dispatch]);

  /** The registry's fresh word also settles a decision whose outcome was unknown. */
  async function refresh(options?: { quiet: boolean }) {
    if (await dispatch(transferInquiry(sayyadId, options))) sending.reopen();
  }
  // Also when the page that transfers the cheque has closed without an answer.
  useReloadInDoubt(() => refresh({ quiet: true }));

  return {
    cheque,
    isInDoubt: doubted !== '' && doubted === sayyadId,
    inquiryLoading,
    explanation,
    setExplanation,
    sending,
    decide(answer: number) {
      requestType.current = answer;
      sending.confirm();
    },
    refresh: () => refresh(),
  };
}
