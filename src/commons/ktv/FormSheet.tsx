import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '../ui/Text';
import { fonts } from '../ui/theme';
import { ModalSheet } from './ModalSheet';

type Props = { isOpen: boolean; title: string; onClose: () => void; children: ReactNode };

/** A sheet with a title and a few fields, such as a code from an SMS. */
export const FormSheet = ({ isOpen, title, onClose, children }: Props) => (
  <ModalSheet
    isVisible={isOpen}
    closeModal={onClose}
    renderRight={() => (
      <Text weight="Bold" size={fonts.smallFont}>
        {title}
      </Text>
    )}
  >
    <View style={styles.form}>{children}</View>
  </ModalSheet>
);

const styles = StyleSheet.create({ form: { alignSelf: 'stretch', padding: 16, gap: 16 } });
