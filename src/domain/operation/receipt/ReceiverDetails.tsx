import { StyleSheet, View } from 'react-native';
import type { Receipt } from '../../../api/answers/transfers';
import { ordinalInWords } from '../../../bank/persianWords';
import { ChequeInfoItem } from '../../../commons/chequeKit';
import { ChequeReceiverRow } from '../../../commons/components/ChequeReceiverRow';
import { Picture } from '../../../commons/ui/Picture';
import { Text } from '../../../commons/ui/Text';
import { colors, fonts } from '../../../commons/ui/theme';
import { useTranslation } from '../../../i18n';

type Props = { data: Pick<NonNullable<Receipt['batchDetails']>, 'headers' | 'rows'> };

/** A card for each receiver of a cheque. */
export function ReceiverDetails({ data: { headers, rows } }: Props) {
  const { t, isRtl } = useTranslation();
  return (
    <View>
      <ChequeInfoItem
        title={t('dashboard.cheque.receiversDetail')}
        icon={<Picture name="PeopleInfoIcon" color={colors.orangeTheme} />}
      />
      {rows.map(({ values }, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a receiver is known by the place in the list
        <View key={index} style={styles.card}>
          {headers.map(({ header }, column) => (
            <ChequeReceiverRow key={header} label={header} value={values[column]} centered={column === 0} />
          ))}
          <View style={styles.badge}>
            <Text size={fonts.smallFont}>
              {t('dashboard.cheque.receiverNumber', {
                number: isRtl ? ordinalInWords(index + 1) : index + 1,
              })}
            </Text>
          </View>
        </View>
      ))}
    </View>
  );
}

const frame = {
  borderWidth: 1,
  borderColor: colors.grayDark,
  borderRadius: 8,
  backgroundColor: colors.white,
};

const styles = StyleSheet.create({
  card: { ...frame, marginTop: 16, marginBottom: 4, paddingTop: 8, paddingHorizontal: 12, paddingBottom: 12 },
  badge: { ...frame, position: 'absolute', top: -13, right: 12, paddingVertical: 2, paddingHorizontal: 10 },
});
