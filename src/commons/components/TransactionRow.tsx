import { StyleSheet, View } from 'react-native';
import { toPersian } from '@/bank/digits';
import { isPersian } from '@/bank/validators';
import { isTextKey, useTranslation } from '@/i18n';
import { DashedSeprator } from '../ktv/DashedSeprator';
import { isolate } from '../ui/isolate';
import { Row } from '../ui/Row';
import { Text } from '../ui/Text';
import { colors } from '../ui/theme';

export type TransactionRowItem = {
  name?: string;
  /** The number 0 counts as none. */
  value?: string | number | null;
  /** Stands for the value, where there is one. */
  displayedValue?: string;
  /** A unit. */
  suffix?: string;
  valueStyles?: { fontWeight?: string };
};

type Props = {
  item: TransactionRowItem;
  type?: 'heading' | 'plain';
  /** The name is the key of a text. */
  translateName?: boolean;
  translateSuffix?: boolean;
};

/**
 * A label at the right and its value at the left, in Persian digits: the same in both languages. A value for which
 * there is no room beside its label goes under it.
 */
export function TransactionRow({ item, type, translateName = false, translateSuffix = false }: Props) {
  const { t } = useTranslation();
  const worded = (text: string, isKey: boolean) => (isKey && isTextKey(text) ? t(text) : text);
  const value = item.value ? String(item.displayedValue || item.value) : '';
  const isGrouped = value.includes('-') && !isPersian(value);

  return (
    <View style={[styles.row, type === 'heading' && styles.heading]}>
      <Text weight="Bold" color={colors.grayDarker} style={styles.name}>
        {worded(item.name ?? '', translateName)}
      </Text>
      <DashedSeprator color={colors.gray} style={styles.line} />
      <Row style={styles.value}>
        {!!value && (
          <Text weight={item.valueStyles?.fontWeight === 'bold' ? 'Bold' : 'Medium'} style={styles.valueText}>
            {isGrouped ? isolate(toPersian(value)) : toPersian(value)}
          </Text>
        )}
        {!!item.suffix && <Text color={colors.orangeTheme}>{worded(item.suffix, translateSuffix)}</Text>}
      </Row>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row-reverse',
    flexWrap: 'wrap',
    alignItems: 'center',
    alignContent: 'center',
    justifyContent: 'flex-end',
    minHeight: 40,
    paddingVertical: 6,
    paddingHorizontal: 8,
    columnGap: 6,
  },
  heading: { marginBottom: 8, borderRadius: 3, backgroundColor: colors.lightXNewOrange },
  value: { maxWidth: '100%', gap: 4 },
  valueText: { flexShrink: 1, textAlign: 'left' },
  line: { flex: 1, marginHorizontal: 0, marginBottom: 0 },
  name: { flexShrink: 1, textAlign: 'right' },
});
