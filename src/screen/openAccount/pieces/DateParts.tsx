import { type ComponentRef, type RefObject, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { digitsIn } from '@/bank/digits';
import { digitsField } from '@/commons/ktv/digitsField';
import { KTVTextInput } from '@/commons/ktv/KTVTextInput';
import { Text } from '@/commons/ui/Text';
import type { TextInput } from '@/commons/ui/TextInput';

export type TypedDate = { year: string; month: string; day: string };
type DatePart = keyof TypedDate;
export type FieldHandle = ComponentRef<typeof TextInput> | null;

const parts = ['year', 'month', 'day'] as const;

/** Jalali; any month may have 31 days. */
const ranges = { year: [1290, 1399], month: [1, 12], day: [1, 31] };

/** On a narrow phone the digits still need room beside the word "Month", or beside the mark of an error. */
const widths = { year: 9, month: 10, day: 8 };

export const wrongPartsOf = (date: TypedDate) =>
  parts.filter((part) => !(Number(date[part]) >= ranges[part][0] && Number(date[part]) <= ranges[part][1]));

type Props = {
  label: string;
  placeholders: TypedDate;
  value: TypedDate;
  /** Hears ASCII digits. */
  onChange: (part: DatePart, digits: string) => void;
  errors: Partial<TypedDate>;
  editable?: boolean;
  /** For a field before it that hands the focus on. */
  yearRef?: RefObject<FieldHandle>;
};

/** Year, month and day, from the left in both languages. */
export function DateParts({ label, placeholders, value, onChange, errors, editable, yearRef }: Props) {
  const month = useRef<FieldHandle>(null);
  const day = useRef<FieldHandle>(null);
  const fields = [yearRef, month, day];
  return (
    <View style={styles.whole}>
      <Text weight="Bold">{label}</Text>
      <View style={styles.row}>
        {parts.map((part, place) => {
          const length = part === 'year' ? 4 : 2;
          return (
            <KTVTextInput
              key={part}
              {...digitsField()}
              editable={editable}
              Ref={fields[place]}
              accessibilityLabel={placeholders[part]}
              // A wrong part shows its digits and the mark: its name would leave them no room.
              placeholder={errors[part] && value[part] ? '' : placeholders[part]}
              input={value[part]}
              maxLength={length}
              errorMessage={errors[part]}
              onChangeText={(text) => onChange(part, digitsIn(text))}
              next={fields[place + 1]}
              style={{ flex: widths[part] }}
            />
          );
        })}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ whole: { gap: 6 }, row: { flexDirection: 'row', gap: 6 } });
