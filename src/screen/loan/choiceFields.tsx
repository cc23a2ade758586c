import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { toPersian } from '../../bank/digits';
import { KTVDatePicker } from '../../commons/components/KTVDatePicker';
import { SheetModalNew } from '../../commons/components/SheetModalNew';
import { ChoiceField } from '../../commons/ktv/ChoiceField';
import { Picture } from '../../commons/ui/Picture';
import { Pressable } from '../../commons/ui/Pressable';
import { Row } from '../../commons/ui/Row';
import { Text } from '../../commons/ui/Text';
import { colors } from '../../commons/ui/theme';
import { useTranslation } from '../../i18n';

type OptionProps<Key> = {
  label: string;
  options: { key: Key; label: string }[];
  value?: Key;
  onChange: (key: Key) => void;
  disabled?: boolean;
};

/** A field whose value is chosen in a sheet. */
export function OptionField<Key>({ label, options, value, onChange, disabled }: OptionProps<Key>) {
  const { isRtl } = useTranslation();
  const [isOpen, setOpen] = useState(false);
  const choose = (key: Key) => {
    setOpen(false);
    onChange(key);
  };
  return (
    <>
      <ChoiceField
        placeholder={label}
        value={options.find(({ key }) => key === value)?.label}
        icon="chevron-down"
        disabled={disabled}
        onPress={() => setOpen(true)}
      />
      <SheetModalNew isOpen={isOpen} onClose={() => setOpen(false)}>
        <ScrollView style={styles.list}>
          {options.map((option, index) => (
            <Pressable key={String(option.key)} onPress={() => choose(option.key)}>
              <Row style={[styles.option, index > 0 && styles.line]}>
                <Text style={{ flex: 1 }}>{option.label}</Text>
                <Picture name={isRtl ? 'chevron-left' : 'chevron-right'} size={18} />
              </Row>
            </Pressable>
          ))}
        </ScrollView>
      </SheetModalNew>
    </>
  );
}

type DayProps = {
  label: string;
  /** A Jalali day, "1402/03/05", or the empty text. */
  value: string;
  onChange: (day: string) => void;
  years: { startYear: number; endYear: number };
};

export function DayField({ label, value, onChange, years }: DayProps) {
  const [isOpen, setOpen] = useState(false);
  return (
    <>
      <ChoiceField
        placeholder={label}
        value={toPersian(value)}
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

const styles = StyleSheet.create({
  list: { maxHeight: 420, marginVertical: 8, paddingHorizontal: 16 },
  option: { minHeight: 52, gap: 8 },
  line: { borderTopWidth: 1, borderColor: colors.grayLightBorder },
});
