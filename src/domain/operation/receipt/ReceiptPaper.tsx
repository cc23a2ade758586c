import type { ComponentRef, ReactNode, Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors } from '@/commons/ui/theme';

type Props = {
  /** What is saved and shared as a picture. */
  ref?: Ref<ComponentRef<typeof View>>;
  /** The bank's logo. */
  head: ReactNode;
  children: ReactNode;
};

/** The sheet that every receipt is printed on. */
export const ReceiptPaper = ({ ref, head, children }: Props) => (
  // Android draws no picture of a view that it has flattened, and black for what is transparent.
  <View ref={ref} collapsable={false} style={styles.ground}>
    <View style={styles.sheet}>
      <View style={styles.band} />
      <View style={styles.head}>{head}</View>
      <Perforation />
      <View style={styles.body}>{children}</View>
    </View>
  </View>
);

const holes = Array.from({ length: 32 }, (_, index) => index);

/** Of plain views: a dashed border or a gradient comes out differently on each platform's picture. */
const Perforation = () => (
  <View style={styles.perforation}>
    {holes.map((hole) => (
      <View key={hole} style={styles.hole} />
    ))}
  </View>
);

const styles = StyleSheet.create({
  ground: { width: '100%', padding: 12, backgroundColor: colors.white },
  sheet: { borderWidth: 1, borderColor: colors.grayBorder, borderRadius: 10, overflow: 'hidden' },
  band: { height: 6, backgroundColor: colors.orangeTheme },
  head: { paddingTop: 18, paddingBottom: 14, alignItems: 'center' },
  perforation: { paddingHorizontal: 6, flexDirection: 'row', justifyContent: 'space-between' },
  hole: { width: 5, height: 2, borderRadius: 1, backgroundColor: colors.gray },
  body: { padding: 15 },
});
