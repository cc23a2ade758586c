/*
 * A masked input for the receipt password, used by the form and by the confirmation of a repeat.
 * Typed text passes through `digitsIn` before it reaches the caller.
 */
import type { ComponentProps } from 'react';
import { digitsIn } from '@/bank/digits';
import { digitsField } from '@/commons/ktv/digitsField';
import { KTVTextInput } from '@/commons/ktv/KTVTextInput';
import { useTranslation } from '@/i18n';

/**
 * The two omitted props are set by the field itself, from `value` and `onChange`.
 */
type Props = Omit<ComponentProps<typeof KTVTextInput>, 'input' | 'onChangeText'> & {
  value: string;
  onChange: (password: string) => void;
};

/**
 * Equals the default maximum; the minimum is left to `receiptPasswordFault`.
 */
const MAX_LENGTH = 12;

/** What whoever takes the cash will type at the machine. */
export function ReceiptPasswordField({ value, onChange, ...field }: Props) {
  const { t } = useTranslation();
  return (
    <KTVTextInput
      {...digitsField()}
      {...field}
      placeholder={t('CardLessCash.receiptPassword').trim()}
      input={value}
      maxLength={MAX_LENGTH}
      onChangeText={(text) => onChange(digitsIn(text))}
      secureTextEntry
    />
  );
}
