import { useRef } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { toFaDigit } from '@/bank/digits';
import { dayText, endOfDay, monthsBack, startOfDay } from '@/bank/periods';
import { useTranslation } from '@/i18n';
import { Row } from '../ui/Row';
import { ChoiceField } from './ChoiceField';
import { JalaliDatePicker, type JalaliDatePickerRef } from './JalaliDatePicker';

export type DateRange = { from?: Date; to?: Date };

type Props = DateRange & {
  /** Takes both ends. A picked first day begins at midnight, a picked last day ends with its last millisecond. */
  onChange: (range: DateRange) => void;
  /** The first day that counts while its field is empty; the wheels begin there. */
  presetFrom?: Date;
  placeholders?: [from: string, to: string];
  disabled?: boolean;
  /** One above the other, where a narrow sheet would cut the dates. */
  isStacked?: boolean;
  style?: StyleProp<ViewStyle>;
};

const STACKED: ViewStyle = { flexDirection: 'column', alignItems: 'stretch', gap: 20 };

/** "From" and "to" side by side, in the language's calendar. Neither can pass the other, or today. */
export function DateRangeFields({
  from,
  to,
  onChange,
  presetFrom,
  placeholders,
  disabled,
  isStacked,
  style,
}: Props) {
  const { t } = useTranslation();
  const [fromName, toName] = placeholders ?? [t('Statement.dateFrom'), t('Statement.dateTo')];
  const [first, today] = [monthsBack(5 * 12), new Date()];
  return (
    <Row style={[isStacked ? STACKED : { gap: 8 }, style]}>
      <DayField
        placeholder={fromName}
        date={from}
        start={presetFrom}
        min={first}
        max={to ?? today}
        disabled={disabled}
        onPick={(date) => onChange({ from: startOfDay(date), to })}
      />
      <DayField
        placeholder={toName}
        date={to}
        min={from ?? presetFrom ?? first}
        max={today}
        disabled={disabled}
        onPick={(date) => onChange({ from, to: endOfDay(date) })}
      />
    </Row>
  );
}

type DayProps = {
  placeholder: string;
  date?: Date;
  start?: Date;
  min: Date;
  max: Date;
  disabled?: boolean;
  onPick: (date: Date) => void;
};

function DayField({ placeholder, date, start, min, max, disabled, onPick }: DayProps) {
  const { language, byLanguage } = useTranslation();
  const picker = useRef<JalaliDatePickerRef>(null);
  return (
    <>
      <ChoiceField
        placeholder={placeholder}
        value={date && toFaDigit(dayText(date, language))}
        disabled={disabled}
        onPress={() => picker.current?.showPicker()}
        style={{ flex: 1 }}
      />
      <JalaliDatePicker
        ref={picker}
        type={byLanguage('Jalali', 'Gregorian')}
        minDate={dayText(min, language)}
        maxDate={dayText(max, language)}
        selectedDate={dayText(date ?? start ?? max, language)}
        onConfirm={onPick}
      />
    </>
  );
}
