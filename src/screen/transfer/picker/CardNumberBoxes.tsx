import { type ComponentRef, Fragment, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { digitsIn } from '@/bank/digits';
import { Text } from '@/commons/ui/Text';
import { TextInput } from '@/commons/ui/TextInput';
import { colors, fonts } from '@/commons/ui/theme';
import { useTranslation } from '@/i18n';
import { toastService } from '@/platform/toastService';

export const NO_GROUPS = ['', '', '', ''];
const PLACES = [0, 1, 2, 3];

/** The groups after a text was put into one of them. The first takes a whole card number too. */
export function enterGroup(groups: string[], place: number, text: string) {
  const digits = digitsIn(text);
  if (place === 0 && digits.length === 16) return PLACES.map((at) => digits.slice(at * 4, at * 4 + 4));
  // A phone moves the focus a moment late: what fast fingers have typed by then belongs to the next box.
  const surplus = digits.slice(4);
  const isNextFree = place < 3 && surplus.length <= 4 && surplus.startsWith(groups[place + 1]);
  if (surplus && isNextFree && digits.startsWith(groups[place]) && groups[place].length === 4)
    return groups.map((group, at) => (at === place + 1 ? surplus : group));
  return digits.length > 4 ? groups : groups.map((group, at) => (at === place ? digits : group));
}

type Props = { groups: string[]; onChange: (groups: string[]) => void };

/** A card number in four boxes, from the left in both languages; the focus follows the typing. */
export function CardNumberBoxes({ groups, onChange }: Props) {
  const { t } = useTranslation();
  const boxes = useRef<(ComponentRef<typeof TextInput> | null)[]>([]);

  const type = (place: number, text: string) => {
    const next = enterGroup(groups, place, text);
    if (next === groups) {
      // One digit too many was typed, and simply doesn't come.
      if (digitsIn(text).length > groups[place].length + 1)
        toastService.show(t('validations.isInvalid', { field: t('common.cardNumber') }), 2000, 'failure');
      return;
    }
    onChange(next);
    const isWhole = digitsIn(text).length === 16;
    if (next[place].length === 4 && !isWhole) boxes.current[place + 1]?.focus();
    else if (!next[place] && next[place - 1]?.length === 4) boxes.current[place - 1]?.focus();
  };

  return (
    <View style={styles.row}>
      {PLACES.map((place) => (
        <Fragment key={place}>
          {place > 0 && <Text aria-hidden>-</Text>}
          <View style={styles.box}>
            <TextInput
              ref={(box) => {
                boxes.current[place] = box;
              }}
              accessibilityLabel={`${t('common.cardNumber')} ${place + 1}`}
              align="center"
              autoComplete="off"
              keyboardType="numeric"
              onChangeText={(text) => type(place, text)}
              placeholder="····"
              selectTextOnFocus={place === 0}
              size={fonts.largFont}
              style={{ width: '100%', height: '100%' }}
              value={groups[place]}
            />
          </View>
        </Fragment>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  box: {
    flex: 1,
    height: 41,
    borderWidth: 1,
    borderColor: colors.grayDarkIcon,
    borderRadius: 3,
    backgroundColor: colors.white,
  },
});
