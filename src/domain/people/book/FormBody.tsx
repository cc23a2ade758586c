/*
 * Puts the fields in a scrolling area and keeps the confirm button below it, always in view; all
 * props but `children` go to that button. A tap that a child handles works while the keyboard is
 * open.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { KTVButton } from '../../../commons/ktv/KTVButton';
import type { ButtonProps } from '../../../commons/ui/Button';

/** Fields that scroll, over the button that saves them. */
export const FormBody = ({ children, ...button }: ButtonProps & { children: ReactNode }) => (
  <>
    <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.fields}>
      {children}
    </ScrollView>
    <View style={styles.foot}>
      <KTVButton {...button} />
    </View>
  </>
);

const styles = StyleSheet.create({
  fields: { padding: 16, gap: 12 },
  foot: { padding: 16 },
});
