/*
 * Shows a bottom sheet with date wheels and hands the chosen Jalali day back as text. The outer
 * component settles which day the wheels start from and passes it to the inner one, which holds
 * the day being turned to in its own state. Each turn of the wheels goes through `choicesAt`
 * before it is stored, and submitting asks `choicesAt` once more, so the parent hears nothing of a
 * day until the submit button is pressed.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { choicesAt, type DayRange, readDay, writeDay } from '@/bank/calendar';
import { useTranslation } from '@/i18n';
import { os } from '@/platform/os';
import { DateWheels } from '../ui/DateWheels';
import { Picture } from '../ui/Picture';
import { Text } from '../ui/Text';
import { colors, fonts } from '../ui/theme';
import { ActionButton } from './ActionButton';
import { PickerBottomModal } from './PickerBottomModal';
import { useDate } from './useDate';

type Props = {
  isOpen?: boolean;
  title?: string;
  /** Where the wheels stand at first: Jalali, "1402/3/5" in any digits, with or without leading zeros. */
  selectedDate?: string;
  /** Without `selectedDate`, starts at today. */
  isToday?: boolean;
  startYear?: number;
  /** This year unless given. */
  endYear?: number;
  /** Takes the day as "1402/03/05". */
  onSubmit?: (date: string) => void;
  /** Closes the sheet. Called after a submit too. */
  onCancel?: () => void;
};

/** Asks for a Jalali day, with Persian names and digits in both languages. */
export function KTVDatePicker({ isOpen = false, title, selectedDate, isToday, onCancel, ...props }: Props) {
  const { getCurrentDate } = useDate();
  // `selectedDate` wins over `isToday`, and an empty string counts as no date. The result is also
  // the key of `Choice`: when the start changes, React mounts a new one and the day turned to so
  // far is dropped.
  const start = selectedDate || (isToday ? getCurrentDate : undefined);
  return (
    <PickerBottomModal isOpen={isOpen} onClose={onCancel} enableSwipe={false} accessibilityLabel={title}>
      <View style={styles.header}>
        <Text style={styles.title}>{title}</Text>
        <Picture name="CalendarIcon" size={20} color={colors.orageNew} />
      </View>
      <Choice key={start} {...props} start={start} onCancel={onCancel} />
    </PickerBottomModal>
  );
}

type ChoiceProps = Pick<Props, 'startYear' | 'endYear' | 'onSubmit' | 'onCancel'> & { start?: string };

/** Lives as long as the sheet is open, so that each opening starts anew. */
function Choice({ start, startYear, endYear, onSubmit, onCancel }: ChoiceProps) {
  const { t } = useTranslation();
  const { getCurrentYear } = useDate();
  // A year of 0 falls back like a missing one, because of `||`. The last Jalali month has 29 or 30
  // days, so day 31 as the upper bound takes in the whole end year, leap or not.
  const range: DayRange = {
    calendar: 'jalali',
    from: { year: startYear || 1330, month: 1, day: 1 },
    to: { year: endYear || Number(getCurrentYear), month: 12, day: 31 },
  };
  // Runs only when `Choice` mounts; a range that changes later doesn't move the day already held.
  const [wanted, setWanted] = useState(() => {
    const day = readDay(start) ?? range.from;
    const isOffered = range.from.year <= day.year && day.year <= range.to.year;
    // Only the year is compared, and a year outside the range on either side becomes the first
    // one. With years 1330 to 1404, both "1320/3/5" and "1410/3/5" start at 1330/3/5.
    return isOffered ? day : { ...day, year: range.from.year };
  });

  // When `choicesAt` yields no day, `onSubmit` is skipped but the sheet is still told to close.
  // The day goes out first, so the parent has it before `onCancel` runs.
  const submit = () => {
    const day = choicesAt(range, wanted)?.day;
    if (day) onSubmit?.(writeDay(day, 2));
    onCancel?.();
  };
  return (
    <>
      <DateWheels
        range={range}
        wanted={wanted}
        onChange={(turned) => setWanted(choicesAt(range, turned)?.day ?? turned)}
        height={os === 'android' ? 170 : 200}
        size={fonts.xlargFont}
        color={colors.grayDarker}
        restColor={colors.gray}
      />
      <View style={styles.buttons}>
        <ActionButton
          label={t('common.submit')}
          backgroundColor={colors.orageNew}
          onPress={submit}
          style={styles.button}
        />
        <ActionButton
          label={t('common.cancel')}
          backgroundColor={colors.orangeFaded}
          labelColor={colors.orageNew}
          onPress={() => onCancel?.()}
          style={styles.button}
        />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    padding: 16,
    borderBottomWidth: 1,
    borderColor: colors.grayLightBorder,
  },
  title: { flex: 1, textAlign: 'right' },
  button: { minHeight: 44 },
  buttons: { flexDirection: 'row', gap: 16, marginTop: 8, paddingHorizontal: 16 },
});
