import { useState } from 'react';
import type { Reason } from '../../../domain/operation/transferMoney/transferMoneySlice';
import { OWN_REASON_CODE } from '../../../domain/reasons/ownDestination';
import { type Language, useTranslation } from '../../../i18n';

/** The Persian name is the bank's own spelling, with the Arabic yeh. */
const OWN_TRANSFER: Record<Language, Reason> = {
  fa: { code: OWN_REASON_CODE, name: 'مديريت نقدينگي' },
  en: { code: OWN_REASON_CODE, name: 'Liquidity Management' },
};

/** The reason of a transfer: the customer's choice, but a fixed one for money that stays with them. */
export function useReason(isDestinationMine: boolean) {
  const { language } = useTranslation();
  const [chosen, choose] = useState<Reason>();
  if (isDestinationMine && chosen) choose(undefined);
  return { reason: isDestinationMine ? OWN_TRANSFER[language] : chosen, choose, isDestinationMine };
}
