import { useMemo } from 'react';
import { latestRecord } from '@/domain/records/latestRecord';
import { useAppSelector } from '@/state/hooks';

/** The account or card that pays, as the bank lists it now. */
export function useTransferSource() {
  const chosen = useAppSelector(({ picker }) => picker.selectedTransferSource);
  const entity = useAppSelector((state) => latestRecord(state, chosen.type ?? 'account', chosen.entity));
  return useMemo(() => ({ ...chosen, entity }), [chosen, entity]);
}
