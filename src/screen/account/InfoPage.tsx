/*
 * Provides the frame and the rows for a page of labelled facts. InfoPage sets the header, the
 * scrolling and the white box, and its children fill the box; Fact draws one such row. A Fact
 * without a value draws nothing, so a page can list its facts without testing each one first.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { toFaDigit } from '@/bank/digits';
import { BackHeader } from '@/commons/ktv/BackHeader';
import { DashedSeprator } from '@/commons/ktv/DashedSeprator';
import { KTVIcon } from '@/commons/ktv/KTVIcon';
import { Screen } from '@/commons/ktv/Screen';
import { PairRow } from '@/commons/ui/PairRow';
import { FixedRow } from '@/commons/ui/Row';
import { Text } from '@/commons/ui/Text';
import { cardShadowStyle, colors } from '@/commons/ui/theme';

type Props = { title: string; onBack: () => void; children: ReactNode };

/** A box of facts about an account or a card. */
export const InfoPage = ({ title, onBack, children }: Props) => (
  <Screen>
    <BackHeader title={title} onBack={onBack} />
    <ScrollView contentContainerStyle={{ padding: 16 }}>
      <View style={styles.box}>{children}</View>
    </ScrollView>
  </Screen>
);

type FactProps = {
  label: string;
  /** Without it the fact is left out. */
  value?: string;
  /**
   * The pencil appears just when this is given.
   */
  onEdit?: () => void;
  /** Puts the drawn value into something of the page's own. */
  wrap?: (value: ReactNode) => ReactNode;
};

/**
 * The default `wrap` hands the value back untouched. The digits are converted before `wrap` runs,
 * so it receives a finished element and not the string.
 */
export function Fact({ label, value, onEdit, wrap = (drawn) => drawn }: FactProps) {
  // An empty string is left out just like undefined, whereas the string '0' is truthy and gets its
  // row.
  if (!value) return null;
  return (
    <PairRow
      style={styles.fact}
      label={
        <>
          <Text color={colors.grayDarker}>{label}</Text>
          <DashedSeprator color={colors.gray} style={styles.dashes} />
        </>
      }
    >
      {/* The pencil stands where the icon for copying does. */}
      <FixedRow style={[styles.shrinking, { gap: 8 }]}>
        {wrap(
          <Text weight="Bold" style={styles.shrinking}>
            {toFaDigit(value)}
          </Text>,
        )}
        {onEdit && <KTVIcon name="edit" style={{ margin: 0 }} onPress={onEdit} />}
      </FixedRow>
    </PairRow>
  );
}

/**
 * `shrinking` sits on both the row and the text, because a long value can narrow only if its
 * parent may narrow too.
 */
const styles = StyleSheet.create({
  box: {
    ...cardShadowStyle,
    minHeight: 56,
    paddingHorizontal: 16,
    borderRadius: 3,
    backgroundColor: colors.white,
  },
  fact: { minHeight: 56, paddingVertical: 8 },
  dashes: { flex: 1, marginHorizontal: 0, marginBottom: 0 },
  shrinking: { flexShrink: 1, minWidth: 0 },
});
