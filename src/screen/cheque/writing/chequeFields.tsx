/*
 * Draws the inputs of a cheque: amount, due date, reason and source IBAN. Each gets its value and
 * error text from the caller and holds no form values itself, so `useChequeForm` stays the one
 * place where they live. Typed text, a picked date or a picked reason goes out through `onChange`
 * as a plain string. The source IBAN is only shown and so has no way out.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { readAmount } from '@/bank/amounts';
import { addAmountSeprator } from '@/bank/digits';
import { DatePicker } from '@/commons/components/DatePicker';
import { InputWithFloatingLable } from '@/commons/components/InputWithFloatingLable';
import { Text } from '@/commons/ui/Text';
import { colors } from '@/commons/ui/theme';
import { useReasons } from '@/domain/reasons/useReasons';
import { useTranslation } from '@/i18n';
import { PickedField } from '../pieces/PickedField';
import { ReasonField } from '../pieces/purposeFields';

// The fields of `useChequeForm`. They keep the same distance as `SayadIdField` and `IbanField`.

type Props = { value: string; onChange: (value: string) => void; errorText?: string };

const AMOUNT_DIGITS = 12;

const Spaced = ({ children }: { children: ReactNode }) => (
  <View style={{ marginVertical: 8 }}>{children}</View>
);

/**
 * The separators are there for display: they are added to `value` on each render, and `readAmount`
 * is handed to the input for reading what was typed.
 */
export function ChequeAmountField({ value, onChange, errorText }: Props) {
  const { t } = useTranslation();
  return (
    <Spaced>
      <InputWithFloatingLable
        placeholder={t('common.amount')}
        value={addAmountSeprator(value)}
        onChangeText={onChange}
        reads={readAmount}
        errorText={errorText}
        keyboardType="number-pad"
        maxLength={AMOUNT_DIGITS}
        suffix={<Text color={colors.grayDarkIcon}>{t('common.rial')}</Text>}
      />
    </Spaced>
  );
}

/**
 * `onSubmit` hands the chosen date straight to `onChange`, while `close` is passed for cancelling
 * alone. A caller's `label` renames the field but not the title of the sheet.
 */
export function DueDateField({ value, onChange, errorText, label }: Props & { label?: string }) {
  const { t } = useTranslation();
  return (
    <PickedField
      label={label ?? t('dashboard.cheque.chequeDueDate')}
      value={value}
      errorText={errorText}
      sheet={(isOpen, close) => (
        <DatePicker
          isOpen={isOpen}
          title={t('dashboard.cheque.dueDate')}
          selectedDate={value}
          isToday
          startYear={1390}
          endYear={1500}
          onSubmit={onChange}
          onCancel={close}
        />
      )}
    />
  );
}

/** The value is the reason's code; the field shows its name. */
export function ReasonCodeField({ value, onChange, errorText, label }: Props & { label?: string }) {
  const { t } = useTranslation();
  const { nameOf } = useReasons();
  return (
    <ReasonField
      label={label ?? t('common.reason')}
      name={nameOf(value)}
      errorText={errorText}
      onChange={({ code }) => onChange(code)}
    />
  );
}

/**
 * Takes no `onChange` because the input is not editable. The letters IR are drawn beside the
 * value, so `value` should hold the digits alone, as `srcIban` of `useChequeForm` does.
 */
export function SourceIbanField({ value, errorText }: Omit<Props, 'onChange'>) {
  const { t } = useTranslation();
  return (
    <Spaced>
      <InputWithFloatingLable
        placeholder={t('dashboard.cheque.sourceIban')}
        value={value}
        errorText={errorText}
        editable={false}
        style={{ color: colors.grayDarkIcon }}
        suffix={
          <Text weight="Bold" color={colors.grayDarkIcon}>
            IR
          </Text>
        }
      />
    </Spaced>
  );
}
