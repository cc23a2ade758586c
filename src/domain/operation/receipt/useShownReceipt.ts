import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { useAppSelector } from '../../../state/hooks';

/** The stored receipt. One that is stored while another page covers this one is that page's, and never shows here. */
export function useShownReceipt() {
  const stored = useAppSelector(({ receipt }) => receipt.receiptDetails);
  const isFocused = useIsFocused();
  const [{ seen, shown }, setReceipts] = useState({ seen: stored, shown: stored });
  if (stored !== seen) setReceipts({ seen: stored, shown: isFocused ? stored : shown });
  return shown;
}
