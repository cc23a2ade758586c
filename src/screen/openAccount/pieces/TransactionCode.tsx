import { StyleSheet } from 'react-native';
import { toFaDigit } from '@/bank/digits';
import { Row } from '@/commons/ui/Row';
import { Text } from '@/commons/ui/Text';
import { colors, fonts } from '@/commons/ui/theme';
import { noticeBox } from '@/domain/steps/StepPage';
import { useTranslation } from '@/i18n';
import { useAppSelector } from '@/state/hooks';

/** The banner with the tracking code. */
export function TransactionCode() {
  const { t } = useTranslation();
  const id = useAppSelector(({ openAccount }) => openAccount.id);
  return (
    <Row style={styles.banner}>
      <Text size={fonts.smallFont}>{t('OpenAccount.transactionCode2')}</Text>
      <Text weight="Bold" selectable>
        {id ? toFaDigit(id) : '-'}
      </Text>
    </Row>
  );
}

const styles = StyleSheet.create({
  banner: {
    ...noticeBox,
    justifyContent: 'space-between',
    borderColor: colors.orangeScanCard,
    backgroundColor: colors.lightXNewOrange,
  },
});
