import { useMemo } from 'react';
import { useAppSelector } from '../../state/hooks';
import { latestRecord } from '../records/latestRecord';

/** The account or card that pays, as the bank lists it now. */
export function useTransferSource() {
  const chosen = useAppSelector(({ picker }) => picker.selectedTransferSource);
  const entity = useAppSelector((state) => latestRecord(state, chosen.type ?? 'account', chosen.entity));
  return useMemo(() => ({ ...chosen, entity }), [chosen, entity]);
}
