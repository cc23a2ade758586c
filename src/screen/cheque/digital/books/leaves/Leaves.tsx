import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { Cheque } from '@/api/answers/cheques';
import { asText } from '@/bank/digits';
import { Text } from '@/commons/ui/Text';
import { colors, fonts } from '@/commons/ui/theme';
import { useTranslation } from '@/i18n';
import { useAppDispatch } from '@/state/hooks';
import { useAppNavigation } from '@/state/navigation';
import { dashboardChequeActions } from '../../../digitalChequeSlice';
import { ChequeBookBox } from '../ChequeBookBox';

type Naming = {
  /** The menu is headed by the serial with its leading zeros. */
  keepsZeros?: boolean;
};

/** Opens the leaf's menu. */
export function LeafTile({
  leaf,
  keepsZeros,
  style,
}: Naming & { leaf: Cheque; style?: StyleProp<ViewStyle> }) {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const serial = asText(leaf.serial);

  function gotoManagement() {
    dispatch(dashboardChequeActions.setChakadSelectedChequeSerial(leaf));
    navigation.navigate('chequeManagement', {
      cheque: keepsZeros ? serial : serial.replace(/^0+(?=\d)/, ''),
    });
  }
  return <ChequeBookBox serie={leaf.serial} onPress={gotoManagement} style={style} />;
}

export function NoLeaves() {
  const { t } = useTranslation();
  return (
    <Text align="center" size={fonts.smallFont} color={colors.grayZambezi} style={{ padding: 16 }}>
      {t('dashboard.cheque.notProccessedIsEmpty')}
    </Text>
  );
}

/** Two tiles to a row; an only one stands in the middle. A book has a hundred leaves at most. */
export const LeafGrid = ({ leaves, keepsZeros }: Naming & { leaves: Cheque[] }) => (
  <View style={[styles.grid, { justifyContent: leaves.length === 1 ? 'center' : 'space-between' }]}>
    {leaves.map((leaf, place) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: a leaf may lack its serial, and a tile keeps nothing
      <LeafTile key={place} leaf={leaf} keepsZeros={keepsZeros} style={styles.half} />
    ))}
  </View>
);

const styles = StyleSheet.create({
  grid: { width: '100%', paddingVertical: 10, rowGap: 10, flexDirection: 'row-reverse', flexWrap: 'wrap' },
  half: { width: '48.5%' },
});
