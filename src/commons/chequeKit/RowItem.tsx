/*
 * Draws one line of a receipt or cheque, in one of three ways: plain, copyable, or folded when the
 * value is long. The value stays raw text while it is measured, cut and copied, and gets Persian
 * digits and isolation marks only when drawn.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { asText, toPersian } from '@/bank/digits';
import { CopyToClipboardText } from '../components/CopyToClipboardText';
import { isolateNumbers } from '../ui/isolate';
import { Picture } from '../ui/Picture';
import { Pressable } from '../ui/Pressable';
import { FixedRow } from '../ui/Row';
import { Text } from '../ui/Text';
import { colors, fonts } from '../ui/theme';

type Props = {
  label?: string;
  value: string | number;
  /** A folded value can't be copied. */
  copy?: boolean;
  keyColor?: string;
  valueColor?: string;
  backgroundColor?: string;
};

/** From this many characters on, a value is folded. */
const FOLD_AT = 28;

/** A label at the right and its value at the left, with Persian digits: so in both languages. */
export function RowItem({
  label,
  value,
  copy = false,
  keyColor = colors.darkText,
  valueColor = colors.extraLight,
  backgroundColor = 'transparent',
}: Props) {
  // Kept per mounted row. ChequeInfoBox keys its rows by index, so an unfolded place stays
  // unfolded when other items arrive.
  const [isUnfolded, setUnfolded] = useState(false);
  // This raw text is what goes to the clipboard, so a copied number is free of the marks that
  // `shown` adds.
  const text = asText(value);
  // 27 characters stay on the line and 28 fold. Length is checked before `copy`, so a long value
  // loses its copy button.
  const isLong = text.length >= FOLD_AT;

  return (
    <View style={[styles.box, { backgroundColor }]}>
      <FixedRow style={styles.line}>
        <View style={styles.value}>
          {isLong ? (
            <Pressable
              accessibilityLabel={isUnfolded ? label : undefined}
              aria-expanded={isUnfolded}
              hitSlop={10}
              onPress={() => setUnfolded(!isUnfolded)}
              style={styles.fold}
            >
              <Picture name={isUnfolded ? 'chevron-up' : 'chevron-down'} size={20} color={valueColor} />
              {!isUnfolded && <Value text={`${text.slice(0, FOLD_AT)}...`} color={valueColor} />}
            </Pressable>
          ) : copy ? (
            <CopyToClipboardText text={text} title="">
              <Value text={text} color={valueColor} />
            </CopyToClipboardText>
          ) : (
            <Value text={text} color={valueColor} />
          )}
        </View>
        <Text size={fonts.smallFont} weight="Bold" color={keyColor} style={styles.label}>
          {label}
        </Text>
      </FixedRow>
      {isLong && isUnfolded && (
        <Text size={fonts.smallFont} color={valueColor} style={styles.whole}>
          {shown(text)}
        </Text>
      )}
    </View>
  );
}

/**
 * Digits are turned first and isolated after. Since cutting happens before this call, a fold can't
 * split a pair of isolation marks.
 */
const shown = (text: string) => isolateNumbers(toPersian(text));

/**
 * Shrinking lets a long text wrap beside the chevron instead of pushing it out of the row.
 */
const Value = ({ text, color }: { text: string; color: string }) => (
  <Text size={fonts.smallFont} color={color} style={{ flexShrink: 1, textAlign: 'left' }}>
    {shown(text)}
  </Text>
);

const styles = StyleSheet.create({
  box: { width: '100%', paddingHorizontal: 10 },
  line: { minHeight: 40, paddingVertical: 8, gap: 10 },
  // The label gives way, so that a number stays on one line.
  value: { maxWidth: '72%' },
  label: { flex: 1, textAlign: 'right' },
  fold: { flexDirection: 'row', alignItems: 'center', gap: 2 },
  whole: { paddingBottom: 10 },
});
