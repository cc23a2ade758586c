import { View } from 'react-native';
import { calendars, choicesAt, type DayRange } from '@/bank/calendar';
import { toPersian } from '@/bank/digits';
import type { Day } from '@/bank/jalali';
import { useTranslation } from '@/i18n';
import { Wheel, type WheelLook } from './Wheel';

type Props = {
  range: DayRange;
  /**
   * The day as it was turned to. Where the range or the month has no such day, the nearest one is shown and
   * counts: `choicesAt(range, wanted)?.day`.
   */
  wanted: Day;
  onChange: (wanted: Day) => void;
} & WheelLook;

/** Year, month and day side by side, from left to right in both languages. */
export function DateWheels({ range, wanted, onChange, ...look }: Props) {
  const { t } = useTranslation();
  const choices = choicesAt(range, wanted);
  if (!choices) return null;

  const { years, months, days, day } = choices;
  const writeNumber = (value: number) =>
    range.calendar === 'jalali' ? toPersian(String(value)) : String(value);
  const nameMonth = (month: number) => calendars[range.calendar].months[month - 1] ?? '';
  const columns = [
    { part: 'year', values: years, write: writeNumber },
    { part: 'month', values: months, write: nameMonth },
    { part: 'day', values: days, write: writeNumber },
  ] as const;
  return (
    <View style={{ flexDirection: 'row' }}>
      {columns.map(({ part, values, write }) => (
        <Wheel
          {...look}
          // A wheel that offers something else is another wheel, which starts at the day that counts.
          key={`${part} ${values[0]} ${values.length}`}
          items={values.map(write)}
          label={t(`TransferScreen.${part}`)}
          onChange={(index) => onChange({ ...wanted, [part]: values[index] })}
          start={values.indexOf(day[part])}
        />
      ))}
    </View>
  );
}
