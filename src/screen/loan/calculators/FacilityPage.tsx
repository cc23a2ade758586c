/*
 * Gives the loan calculation pages their common look. `FacilityPage` is the scrolling frame with
 * the hint on top, and the pages fill it with `Card`s that hold fields, `ResultRow`s and a
 * `MainButton`. Nothing in here keeps state; what is shown comes in through the props.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { ActionButton } from '@/commons/components/ActionButton';
import { EmptyState } from '@/commons/components/EmptyState';
import { StandalonePage } from '@/commons/components/StandalonePage';
import { Row } from '@/commons/ui/Row';
import { Text } from '@/commons/ui/Text';
import { cardShadowStyle, colors, fonts } from '@/commons/ui/theme';
import { useAppNavigation } from '@/state/navigation';

/** The frame of the pages that work out a loan: a hint, and cards below it. */
export function FacilityPage({
  title,
  hint,
  children,
}: {
  title: string;
  hint: string;
  children: ReactNode;
}) {
  // Taken from the hook, so pages need not pass their own navigation. In the scroll view below,
  // "handled" lets a button receive a tap while the keyboard is open; otherwise the first tap
  // would merely close the keyboard.
  const navigation = useAppNavigation();
  return (
    <StandalonePage title={title} navigation={navigation} onBack={() => navigation.goBack()}>
      <ScrollView
        keyboardShouldPersistTaps="handled"
        style={styles.page}
        contentContainerStyle={styles.cards}
      >
        <EmptyState type="info" description={hint} />
        {children}
      </ScrollView>
    </StandalonePage>
  );
}

/**
 * The title may be left out. `!!` turns an empty one into false, as React Native does not allow a
 * bare string directly inside a `View`.
 */
export const Card = ({ title, children }: { title?: string; children: ReactNode }) => (
  <View style={styles.card}>
    {!!title && (
      <Text role="heading" size={fonts.largFont} weight="Bold">
        {title}
      </Text>
    )}
    {children}
  </View>
);

/**
 * `accessible` joins the row into one element, so a screen reader tells the label, the value and
 * the unit together. The label takes the free width and pushes the other two to the end of the
 * row.
 */
export const ResultRow = ({ label, value, unit }: { label: string; value: string; unit?: string }) => (
  <Row accessible style={{ gap: 6 }}>
    <Text color={colors.grayDarker} style={{ flex: 1 }}>
      {label}
    </Text>
    <Text weight="Bold" color={colors.orangeTheme}>
      {value}
    </Text>
    {!!unit && (
      <Text size={fonts.smallFont} color={colors.grayDarker}>
        {unit}
      </Text>
    )}
  </Row>
);

type ButtonProps = { label: string; onPress: () => void; disabled: boolean; loading?: boolean };

/**
 * The colour follows `disabled` alone; `loading` is passed on to `ActionButton` without changing
 * it.
 */
export const MainButton = (props: ButtonProps) => (
  <Row>
    <ActionButton {...props} backgroundColor={props.disabled ? colors.orangeDisabled : colors.orageNew} />
  </Row>
);

/**
 * The negative margins of `page` come back as the padding of `cards`, so 14 and 16 must be changed
 * in both places.
 */
const styles = StyleSheet.create({
  // Scrolls up to the edges of the page.
  page: { alignSelf: 'stretch', marginVertical: -14, marginHorizontal: -16 },
  cards: { paddingVertical: 14, paddingHorizontal: 16, gap: 12 },
  card: { ...cardShadowStyle, padding: 14, gap: 12, borderRadius: 4, backgroundColor: colors.white },
});
