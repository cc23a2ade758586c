/*
 * Wraps a list and a date picker as fields for the loan forms. Both are controlled: the value
 * comes from the caller and a choice goes back through `onChange`; only whether the picker is open
 * is kept here.
 */
import { useState } from 'react';
import { toPersian } from '@/bank/digits';
import { KTVDatePicker } from '@/commons/components/KTVDatePicker';
import { ChoiceField } from '@/commons/ktv/ChoiceField';
import { ListField } from '@/commons/ktv/ListField';

type OptionProps<Key> = {
  label: string;
  options: { key: Key; label: string }[];
  /**
   * A key that matches no option, like undefined, leaves the field without a chosen item.
   */
  value?: Key;
  onChange: (key: Key) => void;
  disabled?: boolean;
};

/** The loan forms keep the key of what was chosen. */
export const OptionField = <Key,>({ label, options, value, onChange, disabled }: OptionProps<Key>) => (
  <ListField
    placeholder={label}
    header={label}
    items={options}
    chosen={options.find(({ key }) => key === value)}
    nameOf={(option) => option.label}
    disabled={disabled}
    onChoose={({ key }) => onChange(key)}
  />
);

type DayProps = {
  label: string;
  /** A Jalali day, "1402/03/05" or "1402/3/5", or the empty text. */
  value: string;
  onChange: (day: string) => void;
  years: { startYear: number; endYear: number };
};

export function DayField({ label, value, onChange, years }: DayProps) {
  const [isOpen, setOpen] = useState(false);
  // The pattern pads digits that stand alone, so "1402/3/5" is shown as 1402/03/05 while "12"
  // stays as it is. This is for display only: the picker receives the value unpadded.
  return (
    <>
      <ChoiceField
        placeholder={label}
        value={toPersian(value.replace(/\b\d\b/g, '0$&'))}
        icon="calendar"
        onPress={() => setOpen(true)}
      />
      <KTVDatePicker
        {...years}
        isOpen={isOpen}
        title={label}
        selectedDate={value}
        isToday
        onSubmit={onChange}
        onCancel={() => setOpen(false)}
      />
    </>
  );
}
