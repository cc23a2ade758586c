/*
 * Draws a title bar whose chevron shows or hides the content above it. Whether it is open is known
 * only here, so a parent can neither set it nor hear of a change.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Picture } from '../ui/Picture';
import { Pressable } from '../ui/Pressable';
import { Text } from '../ui/Text';
import { colors } from '../ui/theme';

type Props = {
  title: string;
  /** Folds away above the bar, and loses its state then. */
  item?: ReactNode;
};

/** The bar between a form and the list under it. */
export function Header({ title, item }: Props) {
  // Starts open. Values of a form in `item` that must outlast folding belong in the parent,
  // because folding unmounts it.
  const [isExpanded, setExpanded] = useState(true);
  return (
    <>
      {isExpanded && item}
      <View style={styles.bar}>
        <Pressable
          accessibilityLabel={title}
          aria-expanded={isExpanded}
          hitSlop={15}
          onPress={() => setExpanded(!isExpanded)}
        >
          <Picture name={isExpanded ? 'chevron-up' : 'chevron-down'} color={colors.darkText} />
        </Pressable>
        <Text weight="Bold" style={styles.title}>
          {title}
        </Text>
      </View>
    </>
  );
}

/**
 * The title shrinks and wraps, so a long one does not push the chevron out of the bar.
 */
const styles = StyleSheet.create({
  bar: {
    width: '100%',
    paddingVertical: 10,
    paddingHorizontal: 16,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    backgroundColor: colors.grayLightReceipt,
  },
  title: { flexShrink: 1, textAlign: 'right' },
});
