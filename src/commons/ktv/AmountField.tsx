import type { ComponentProps } from 'react';
import { readAmount } from '@/bank/amounts';
import { addAmountSeprator } from '@/bank/digits';
import { useTranslation } from '@/i18n';
import { KTVTextInput } from './KTVTextInput';

type Props = Omit<ComponentProps<typeof KTVTextInput>, 'input' | 'onChangeText' | 'maxLength'> & {
  /** Rials: ASCII digits without leading zeros, or the empty text. */
  value: string;
  onChange: (amount: string) => void;
  maxDigits?: number;
};

/** A field for an amount, shown in groups of three digits. */
export function AmountField({ value, onChange, maxDigits = 12, ...field }: Props) {
  const { t } = useTranslation();
  const change = (text: string) => {
    const amount = readAmount(text);
    // Too long a text is refused whole: cut short, it would be another amount.
    if (amount !== value && amount.length <= maxDigits) onChange(amount);
  };
  return (
    <KTVTextInput
      keyboardType="numeric"
      placeholder={t('TransferScreen.mablagh')}
      rightText={t('main.rial')}
      textContentType="none"
      {...field}
      input={addAmountSeprator(value)}
      onChangeText={change}
    />
  );
}
