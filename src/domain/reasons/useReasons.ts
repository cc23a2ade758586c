import { useState } from 'react';
import { paymentReasons } from '@/bank/paymentReasons';
import { transferMoneyActions } from '@/domain/operation/transferMoney/transferMoneySlice';
import { useTranslation } from '@/i18n';
import { useAppSelector } from '@/state/hooks';

export const loadReasons = () => transferMoneyActions.setReasonCodeList(null, { sagas: true });

/**
 * What a payment can be for: the bank's list or, until that is there, the codes that the app has. The rows of a sheet
 * that `isOpen` stay as they are, lest a tap choose another one.
 */
export function useReasons(isOpen = false) {
  const { byLanguage } = useTranslation();
  const listed = useAppSelector(({ transferMoney }) => transferMoney.reasonCodesList);
  const [shown, show] = useState(listed);
  if (!isOpen && shown !== listed) show(listed);
  const known = paymentReasons.map(({ value, name, en }) => ({ code: value, name: byLanguage(name, en) }));
  return {
    reasons: shown.length ? shown : known,
    /** Also of a reason that was chosen before the bank's list came. */
    nameOf: (chosen: string) => [...listed, ...known].find(({ code }) => code === chosen)?.name,
  };
}
