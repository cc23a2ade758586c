import { StyleSheet, View } from 'react-native';
import type { ChakadCartableItem } from '@/api/answers/chakad';
import { toPersian } from '@/bank/digits';
import { ChequeInfoBox, ChequeInfoItem } from '@/commons/chequeKit';
import { ActionButton } from '@/commons/components/ActionButton';
import { Picture } from '@/commons/ui/Picture';
import { Pressable } from '@/commons/ui/Pressable';
import { FixedRow } from '@/commons/ui/Row';
import { Text } from '@/commons/ui/Text';
import { colors, fonts } from '@/commons/ui/theme';
import { useTranslation } from '@/i18n';
import { normalizeDueDate } from '../../chakadFormHelpers';
import { chequeRows } from '../../pieces/chequeRows';

type Props = { cheque: ChakadCartableItem; openOperation: () => void; openInformation: () => void };

/** One cheque of the list. */
export function CartableItem({ cheque, openOperation, openInformation }: Props) {
  const { t } = useTranslation();
  const isDigital = (cheque.chequeMedia ?? 1) % 2 === 0;
  const dueDate = toPersian(normalizeDueDate(cheque.dueDate));

  return (
    <View style={styles.card}>
      <ChequeInfoItem
        title={`${t('dashboard.pageTitles.cheque')} ${t(`dashboard.cheque.${isDigital ? 'digital' : 'paper'}`)}`}
        icon={
          <Picture
            name={isDigital ? 'DegitalChequeBookIcon' : 'DashboardChequeIcon'}
            color={colors.orangeTheme}
          />
        }
        option={dueDate && `${t('dashboard.cheque.dueDate')} ${dueDate}`}
        optionColor={colors.grayDarker}
      />
      <ChequeInfoBox items={chequeRows(cheque, ['sayadId', ['amount', 'common.amount']], t)} />
      <FixedRow style={{ gap: 12 }}>
        <ActionButton
          label={t('dashboard.cheque.chequeOperation')}
          backgroundColor={colors.orageNew}
          onPress={openOperation}
        />
        <Pressable onPress={openInformation} style={styles.link}>
          <Text size={fonts.smallFont} color={colors.orageNew}>
            {t('common.viewInformation')}
          </Text>
          <Picture name="SearchIcon" size={18} color={colors.orageNew} />
        </Pressable>
      </FixedRow>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    paddingHorizontal: 12,
    paddingBottom: 12,
    borderWidth: 1,
    borderColor: colors.grayLightBorder,
    borderRadius: 8,
    backgroundColor: colors.white,
  },
  link: { minHeight: 41, flexDirection: 'row', alignItems: 'center', gap: 4 },
});
