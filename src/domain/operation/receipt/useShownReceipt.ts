import { useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { useAppSelector } from '@/state/hooks';

/** The receipt that was stored when the page was opened. What is stored after that is for another page. */
export function useShownReceipt() {
  const stored = useAppSelector(({ receipt }) => receipt.receiptDetails);
  // New with each opening, also with one that returns to a page that is open already.
  const { params } = useRoute();
  const [shown, setShown] = useState({ params, details: stored });
  if (params !== shown.params) setShown({ params, details: stored });
  return shown.details;
}
