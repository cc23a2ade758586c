import { useState } from 'react';
import type { Reason } from '@/domain/operation/transferMoney/transferMoneySlice';
import { OWN_REASON_CODE } from '@/domain/reasons/ownDestination';

/** The name is the bank's own spelling, with the Arabic yeh. */
const OWN_TRANSFER: Reason = { code: OWN_REASON_CODE, name: 'مديريت نقدينگي' };

/** The reason of a transfer: the customer's choice, but a fixed one for money that stays with them. */
export function useReason(isDestinationMine: boolean) {
  const [chosen, choose] = useState<Reason>();
  if (isDestinationMine && chosen) choose(undefined);
  return { reason: isDestinationMine ? OWN_TRANSFER : chosen, choose, isDestinationMine };
}
