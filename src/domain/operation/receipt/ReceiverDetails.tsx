/*
 * Draws a heading and then one numbered card for each row of a receipt's batch, with the column
 * headers as labels. `ResultPanel` mounts it only when that batch has at least one row, so an
 * empty list isn't handled here.
 */
import { View } from 'react-native';
import type { Receipt } from '@/api/answers/transfers';
import { ChequeInfoItem } from '@/commons/chequeKit';
import { ChequeReceiverRow } from '@/commons/components/ChequeReceiverRow';
import { ReceiverCard } from '@/commons/components/ReceiverCard';
import { Picture } from '@/commons/ui/Picture';
import { colors } from '@/commons/ui/theme';
import { useTranslation } from '@/i18n';

/**
 * Headers and values are matched by position alone: with three headers and two values, the third
 * line shows an empty string. Without headers the cards get no lines.
 */
type Props = { data: Pick<NonNullable<Receipt['batchDetails']>, 'headers' | 'rows'> };

/** A card for each receiver of a cheque. */
export function ReceiverDetails({ data: { headers, rows } }: Props) {
  const { t } = useTranslation();
  return (
    <View>
      <ChequeInfoItem
        title={t('dashboard.cheque.receiversDetail')}
        icon={<Picture name="PeopleInfoIcon" color={colors.orangeTheme} />}
      />
      {rows.map(({ values }, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a receiver is known by the place in the list
        <ReceiverCard key={index} number={index + 1}>
          {headers?.map(({ header }, column) => (
            <ChequeReceiverRow
              key={header}
              label={header}
              value={values?.[column] ?? ''}
              centered={column === 0}
            />
          ))}
        </ReceiverCard>
      ))}
    </View>
  );
}
