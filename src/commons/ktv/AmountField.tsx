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
  return (
    <KTVTextInput
      keyboardType="numeric"
      placeholder={t('TransferScreen.mablagh')}
      rightText={t('main.rial')}
      textContentType="none"
      {...field}
      input={addAmountSeprator(value)}
      maxLength={maxDigits}
      onChangeText={onChange}
      reads={readAmount}
    />
  );
}
