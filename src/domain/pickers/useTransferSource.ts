import { useMemo } from 'react';
import { useLatestRecord } from '@/domain/records/useLatestRecord';
import { useAppSelector } from '@/state/hooks';

/** The account or card that pays, as the bank lists it now. */
export function useTransferSource() {
  const chosen = useAppSelector(({ picker }) => picker.selectedTransferSource);
  const entity = useLatestRecord(chosen.entity);
  return useMemo(() => ({ ...chosen, entity }), [chosen, entity]);
}
