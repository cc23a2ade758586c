import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { Keyboard } from 'react-native';
import { choicesAt, type DayRange, dateOf, dayOf, isWithin, readDay } from '@/bank/calendar';
import type { Day } from '@/bank/jalali';
import { useTranslation } from '@/i18n';
import { DateWheels } from '../ui/DateWheels';
import { WheelPicker } from '../ui/WheelPicker';
import { jalaliPickerTheme } from './jalaliPickerTheme';

export type JalaliDatePickerRef = {
  showPicker: () => void;
  /** Calls neither `onConfirm` nor `onPickerCancel`. */
  hidePicker: () => void;
  isOpen: () => boolean;
  pickerIsOpen: boolean;
};

/** Red, green, blue, alpha. */
type Colour = [number, number, number, number];
const rgba = (colour: Colour) => `rgba(${colour.join()})`;

type Props = {
  ref?: Ref<JalaliDatePickerRef>;
  /** "Gregorian"; anything else is Jalali. All dates are texts of that calendar, such as "1402/3/5". */
  type?: string;
  /** Today unless given. */
  minDate?: string;
  maxDate?: string;
  /** Without `maxDate`: how many years after this one are offered, the last one whole. */
  yearCount?: number;
  selectedDate?: string;
  /** Takes the Jalali day at 12:00, the Gregorian one at 0:00, Tehran's time. */
  onConfirm?: (date: Date) => void;
  onPickerCancel?: () => void;
  pickerTitleText?: string;
  pickerConfirmBtnText?: string;
  pickerCancelBtnText?: string;
  pickerTitleColor?: Colour;
  pickerConfirmBtnColor?: Colour;
  pickerCancelBtnColor?: Colour;
  pickerToolBarBg?: Colour;
  pickerBg?: Colour;
  pickerFontSize?: number;
  pickerToolBarFontSize?: number;
  /** Taken for callers' sake: the app has one family. */
  pickerFontFamily?: string;
};

/** Takes no room on its page, which opens it through its `ref`. */
export function JalaliDatePicker({
  ref,
  type,
  minDate,
  maxDate,
  yearCount = 0,
  selectedDate,
  onConfirm,
  onPickerCancel,
  pickerTitleText,
  pickerConfirmBtnText,
  pickerCancelBtnText,
  pickerTitleColor = [0, 0, 0, 1],
  pickerConfirmBtnColor = [0, 0, 0, 1],
  pickerCancelBtnColor = [0, 0, 0, 1],
  pickerToolBarBg = [232, 232, 232, 1],
  pickerBg = [255, 255, 255, 1],
  pickerFontSize,
  pickerToolBarFontSize = jalaliPickerTheme.smallFont,
}: Props) {
  const { t } = useTranslation();
  const calendar = type === 'Gregorian' ? 'gregorian' : 'jalali';
  const today = dayOf(new Date(), calendar);
  const range: DayRange = {
    calendar,
    from: readDay(minDate) ?? today,
    to: readDay(maxDate) ?? { year: today.year + yearCount, month: 12, day: 31 },
  };
  const [isOpen, setOpen] = useState(false);
  const [wanted, setWanted] = useState(range.from);
  /** Where the wheels began last; they do so again when there is no selected day to begin at. */
  const start = useRef<Day>(undefined);

  const showPicker = () => {
    const selected = readDay(selectedDate);
    if (selected && isWithin(range, selected)) start.current = selected;
    const former = start.current;
    // After a change of the language it is of the other calendar.
    setWanted(former && isWithin(range, former) ? former : range.from);
    Keyboard.dismiss();
    setOpen(true);
  };
  const hidePicker = () => setOpen(false);
  useImperativeHandle(ref, () => ({ showPicker, hidePicker, isOpen: () => isOpen, pickerIsOpen: isOpen }));

  const confirm = () => {
    hidePicker();
    const day = choicesAt(range, wanted)?.day;
    if (day) onConfirm?.(dateOf(day, calendar, calendar === 'jalali' ? 12 : 0));
  };
  const cancel = () => {
    hidePicker();
    onPickerCancel?.();
  };
  return (
    <WheelPicker
      isVisible={isOpen}
      title={pickerTitleText ?? t('TransferScreen.pickerTitleText')}
      confirmText={pickerConfirmBtnText ?? t('TransferScreen.pickerConfirmBtnText')}
      cancelText={pickerCancelBtnText ?? t('TransferScreen.pickerCancelBtnText')}
      onConfirm={confirm}
      onCancel={cancel}
      onClose={hidePicker}
      titleColor={rgba(pickerTitleColor)}
      confirmColor={rgba(pickerConfirmBtnColor)}
      cancelColor={rgba(pickerCancelBtnColor)}
      barColor={rgba(pickerToolBarBg)}
      color={rgba(pickerBg)}
      barFontSize={pickerToolBarFontSize}
    >
      <DateWheels range={range} wanted={wanted} onChange={setWanted} size={pickerFontSize} />
    </WheelPicker>
  );
}
