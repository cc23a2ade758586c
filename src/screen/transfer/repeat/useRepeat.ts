/*
 * Keeps a chosen card entry in state until `onCardData` brings the card's data, while an account
 * entry goes from `onSelect` straight to the inquiry, and both end at `confirmTransfer`.
 */
import { useState } from 'react';
import type { CardInfo } from '@/api/requests';
import { asText } from '@/bank/digits';
import { useLookUp } from '@/domain/asking/useLookUp';
import { accountCheckSummery, cardCheckSummery } from '@/domain/pickers/inquiries';
import { useAppNavigation } from '@/state/navigation';
import { accountRepeat, cardRepeat } from './prepared';
import type { RepeatEntry, RepeatKind } from './RepetitiveStateSlice';

/** The way from an entry to its confirmation: a card's secrets, then the bank's word on the owner. */
export function useRepeat() {
  const navigation = useAppNavigation();
  const { run, dialog } = useLookUp();
  const [cardEntry, setCardEntry] = useState<RepeatEntry>();

  function onSelect(entry: RepeatEntry, kind: RepeatKind) {
    // No inquiry can start yet, since `cardCheckSummery` needs the card's data.
    if (kind === 'c2c') return setCardEntry(entry);
    run(
      () => accountCheckSummery(asText(entry.destination), entry.type),
      (owner) => navigation.navigate('confirmTransfer', accountRepeat(entry, owner)),
    );
  }

  function onCardData(sourceInfo?: CardInfo) {
    // Clearing takes effect with the next render, so `cardEntry` still holds the chosen entry for
    // the rest of this call. Being called without data thus also drops the entry, and nothing is
    // asked.
    setCardEntry(undefined);
    if (!sourceInfo || !cardEntry?.source) return;
    run(
      () => cardCheckSummery(sourceInfo, asText(cardEntry.destination)),
      (owner) => navigation.navigate('confirmTransfer', cardRepeat(cardEntry, owner, sourceInfo)),
    );
  }

  return { onSelect, cardEntry, onCardData, dialog };
}
