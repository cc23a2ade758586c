/*
 * Keeps the typed details of a cheque beside the inquiry, and joins them with the cheque's number
 * when the question is built.
 */
import { useState } from 'react';
import { readDay, writeDay } from '@/bank/calendar';
import { useInquiry } from '../../pieces/useInquiry';
import { chakadDynamicInfoInquiry } from '../../reads';

const noItems = { amount: '', dueDate: '', idType: '', idCode: '' };

/**
 * Gives '' for a date that cannot be read.
 */
function eightDigits(date: string) {
  const day = readDay(date);
  return day ? writeDay(day, 2).replaceAll('/', '') : '';
}

export function useInquiryBasedOnChequeItems(sayadId?: string) {
  const [items, setItems] = useState(noItems);
  const inquiry = useInquiry(
    chakadDynamicInfoInquiry,
    (sayyadId) => ({ sayyadId, ...items, dueDate: eightDigits(items.dueDate) }),
    undefined,
    sayadId,
  );

  return {
    inquiry,
    items,
    isComplete: [inquiry.sayyadId, ...Object.values(items)].every(Boolean),
    // Curried per field. It updates from the former state, so two changes in a row both hold.
    change: (name: keyof typeof items) => (value: string) =>
      setItems((former) => ({ ...former, [name]: value })),
    // The items live in this hook, so backToForm alone would leave them filled.
    startOver() {
      setItems(noItems);
      inquiry.backToForm();
    },
  };
}
