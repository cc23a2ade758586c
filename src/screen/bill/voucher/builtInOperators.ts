import type { VoucherOperator } from '@/api/answers/vouchers';
import { addCommas } from '@/bank/digits';
import { getOperatorName, mapOperatorForHarim, type OperatorKey } from '@/bank/operators';
import { resourcesI18n } from '@/i18n';

const values = ['20000', '50000', '100000', '200000'];

/** In English an operator's name and the word on its vouchers differ. */
const offers = {
  Mci: { name: 'MCI', word: 'Mci', amounts: values },
  Irancell: { name: 'Irancell', word: 'Irancell', amounts: ['10000', ...values] },
  Talya: { name: 'Talya', word: 'Taliya', amounts: values },
  RighTel: { name: 'RighTel', word: 'RighTel', amounts: [...values, '500000'] },
};

const lists: Record<'voucher' | 'topUp', Record<'fa' | 'en', OperatorKey[]>> = {
  voucher: { fa: ['Irancell', 'RighTel'], en: ['Mci', 'Irancell', 'Talya', 'RighTel'] },
  topUp: { fa: ['Mci', 'Irancell'], en: ['Mci', 'Irancell'] },
};

/** What is offered when the bank doesn't send its own list. */
export function builtInOperators(kind: keyof typeof lists): VoucherOperator[] {
  const { language, byLanguage } = resourcesI18n;
  return lists[kind][language].map((key) => {
    const { name, word, amounts } = offers[key];
    const voucherType = mapOperatorForHarim({ key }) ?? 0;
    const operatorName = byLanguage(getOperatorName(voucherType), name);
    const vouchers = amounts.map((amount) => ({
      amount,
      description: byLanguage(
        `کارت شارژ ${operatorName} ${addCommas(amount)} ریال`,
        `${word} voucher ${addCommas(amount)} Rls`,
      ),
    }));
    return { operatorKey: key, operatorName, voucherType, vouchers };
  });
}
