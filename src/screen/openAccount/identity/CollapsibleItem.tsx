/*
 * Draws a titled header that opens and shuts the fields below it. The parent holds the open state
 * and the status; the item reports presses and turns the status into the colour of its stripe. The
 * children are mounted only while the section is open, so state of their own is lost on closing,
 * and typed values have to live further up.
 */
import type { ReactNode } from 'react';
import { LayoutAnimation, StyleSheet, View } from 'react-native';
import { ID_PROMT_STATUS } from '@/bank/statuses';
import { Picture } from '@/commons/ui/Picture';
import { Pressable } from '@/commons/ui/Pressable';
import { Row } from '@/commons/ui/Row';
import { sectionSpring } from '@/commons/ui/sectionSpring';
import { Text } from '@/commons/ui/Text';
import { colors } from '@/commons/ui/theme';

type Props = { title: string; status: number; isOpen: boolean; onPress: () => void; children: ReactNode };

/**
 * Only the completed and the faulty status have a colour of their own; any other, such as
 * NOT_COMPLETED, falls back to orange.
 */
const stripes: Record<number, string | undefined> = {
  [ID_PROMT_STATUS.COMPLETED]: colors.green,
  [ID_PROMT_STATUS.FAULTY]: colors.red,
};
const statusToColor = (status: number) => stripes[status] ?? colors.orangeTheme;

/** A section of a form. Its stripe tells how far it is filled, also while it is closed. */
export const CollapsibleItem = ({ title, status, isOpen, onPress, children }: Props) => (
  <View style={styles.section}>
    <Pressable
      aria-expanded={isOpen}
      accessibilityLabel={title}
      onPress={() => {
        // Has to come before onPress: it animates the next change of layout, which is the one that
        // onPress causes.
        LayoutAnimation.configureNext(sectionSpring);
        onPress();
      }}
    >
      <Row style={styles.header}>
        <View style={[styles.stripe, { backgroundColor: statusToColor(status) }]} />
        <Text weight="Bold" color={colors.grayText} align="center" style={{ flex: 1 }}>
          {title}
        </Text>
        <Picture
          name={isOpen ? 'chevron-up' : 'chevron-down'}
          color={colors.orangeTheme}
          style={styles.arrow}
        />
      </Row>
    </Pressable>
    {isOpen && <View style={styles.fields}>{children}</View>}
  </View>
);

/**
 * The hidden overflow clips the stripe to the rounded corners of the section.
 */
const styles = StyleSheet.create({
  section: {
    overflow: 'hidden',
    borderRadius: 8,
    borderWidth: 1,
    borderColor: colors.grayLightBorder,
    backgroundColor: colors.white,
  },
  header: { minHeight: 48 },
  stripe: { width: '2%', alignSelf: 'stretch' },
  arrow: { marginHorizontal: 10 },
  fields: { padding: 12, gap: 12, borderTopWidth: 1, borderTopColor: colors.grayLightBorder },
});
