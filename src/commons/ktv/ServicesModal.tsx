import { ScrollView, StyleSheet, View } from 'react-native';
import type { Service } from '@/api/answers/accounts';
import { useDialogWidth } from '../ui/DialogCard';
import { Layer } from '../ui/Layer';
import { Pressable } from '../ui/Pressable';
import { Text } from '../ui/Text';
import { colors } from '../ui/theme';

type Props = {
  /** Any value counts, such as the record that the services belong to. */
  isModalVisible: unknown;
  services?: Service[];
  /** Takes the key of the chosen service, or an empty record when none was chosen. The owner hides the list. */
  onCloseModal: (result: string | Record<string, never>) => void;
};

/** The bank offers it for accounts, but cheque pages are where it is used. */
const HIDDEN = 'تایید مبلغ چک';

/** Lets the customer choose one of the services that the bank has enabled. */
export function ServicesModal({ isModalVisible, services, onCloseModal }: Props) {
  const width = useDialogWidth();
  return (
    <Layer isVisible={Boolean(isModalVisible)} onClose={() => onCloseModal({})}>
      <ScrollView showsVerticalScrollIndicator={false} style={[styles.box, { width }]}>
        {services ? (
          services.map(
            (service, index) =>
              service.isEnabled &&
              service.name !== HIDDEN && (
                <Pressable key={service.key} onPress={() => onCloseModal(service.key)}>
                  <View style={[styles.row, index < services.length - 1 && styles.line]}>
                    <Text color={colors.black}>{service.name}</Text>
                  </View>
                </Pressable>
              ),
          )
        ) : (
          <Text style={styles.row}>NO SERVICE</Text>
        )}
      </ScrollView>
    </Layer>
  );
}

const styles = StyleSheet.create({
  box: {
    maxHeight: 400,
    flexGrow: 0,
    borderRadius: 3,
    backgroundColor: colors.white,
  },
  row: { paddingVertical: 14, paddingHorizontal: 20 },
  line: { borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: colors.gray },
});
