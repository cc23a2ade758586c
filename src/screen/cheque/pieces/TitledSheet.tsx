/*
 * Draws a bottom sheet with a heading block, a border under it and the caller's content below. The
 * props that belong to the heading are gathered by the rest pattern and passed on whole, and the
 * heading's title doubles as the sheet's accessibility label.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { BottomSheet } from '@/commons/ui/BottomSheet';
import { colors } from '@/commons/ui/theme';
import { Heading, type HeadingProps } from './Heading';

type Props = HeadingProps & { isOpen: boolean; onClose: () => void; children: ReactNode };

/** A sheet as high as what it holds, under a heading and a rule. */
export const TitledSheet = ({ isOpen, onClose, children, ...heading }: Props) => (
  <BottomSheet
    isVisible={isOpen}
    onClose={() => onClose()}
    accessibilityLabel={heading.title}
    style={styles.sheet}
  >
    <View style={styles.header}>
      <Heading {...heading} />
    </View>
    <View style={styles.body}>{children}</View>
  </BottomSheet>
);

const styles = StyleSheet.create({
  sheet: { borderTopLeftRadius: 25, borderTopRightRadius: 25 },
  header: { paddingHorizontal: 20, paddingTop: 6, borderBottomWidth: 1, borderColor: colors.grayLightBorder },
  body: { padding: 16, gap: 8 },
});
