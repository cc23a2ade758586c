import { useEffect, useRef, useState } from 'react';
import type { CardInfo } from '@/api/requests';
import { asText } from '@/bank/digits';
import { accountCheckSummery, cardCheckSummery } from '@/domain/pickers/inquiries';
import { useAppNavigation } from '@/state/navigation';
import { accountRepeat, cardRepeat, type PreparedTransfer } from './prepared';
import type { RepeatEntry, RepeatKind } from './RepetitiveStateSlice';

/** The way from an entry to its confirmation: a card's secrets, then the bank's word on the owner. */
export function useRepeat() {
  const navigation = useAppNavigation();
  const [cardEntry, setCardEntry] = useState<RepeatEntry>();
  const [isInquiring, setInquiring] = useState(false);
  const [failure, setFailure] = useState('');

  // Only the last inquiry leads on, and none once the profile's tabs are gone.
  const wanted = useRef<object>(undefined);
  useEffect(
    () => () => {
      wanted.current = undefined;
    },
    [],
  );

  async function confirm(preparing: Promise<PreparedTransfer | undefined>) {
    wanted.current = preparing;
    setInquiring(true);
    const transfer = await preparing;
    if (wanted.current !== preparing) return;
    setInquiring(false);
    if (transfer) navigation.navigate('confirmTransfer', transfer);
  }

  function onSelect(entry: RepeatEntry, kind: RepeatKind) {
    if (kind === 'c2c') return setCardEntry(entry);
    confirm(
      accountCheckSummery(asText(entry.destination), entry.type).then(
        (owner) => accountRepeat(entry, owner),
        () => undefined,
      ),
    );
  }

  function onCardData(sourceInfo?: CardInfo) {
    setCardEntry(undefined);
    if (!sourceInfo || !cardEntry?.source) return;
    confirm(
      cardCheckSummery(sourceInfo, asText(cardEntry.destination)).then(
        (owner) => cardRepeat(cardEntry, owner, sourceInfo),
        (reason) => void setFailure(reason),
      ),
    );
  }

  return { onSelect, cardEntry, onCardData, isInquiring, failure, hideFailure: () => setFailure('') };
}
