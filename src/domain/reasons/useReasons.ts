import { paymentReasons } from '@/bank/paymentReasons';
import { transferMoneyActions } from '@/domain/operation/transferMoney/transferMoneySlice';
import { useTranslation } from '@/i18n';
import { useAppSelector } from '@/state/hooks';

export const loadReasons = () => transferMoneyActions.setReasonCodeList(null, { sagas: true });

/** What a payment can be for: the bank's list or, until that is there, the codes that the app has. */
export function useReasons() {
  const { byLanguage } = useTranslation();
  const listed = useAppSelector(({ transferMoney }) => transferMoney.reasonCodesList);
  const known = paymentReasons.map(({ value, name, en }) => ({ code: value, name: byLanguage(name, en) }));
  return {
    reasons: listed.length ? listed : known,
    /** Also of a reason that was chosen before the bank's list came. */
    nameOf: (chosen: string) => [...listed, ...known].find(({ code }) => code === chosen)?.name,
  };
}
