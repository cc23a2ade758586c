/*
 * Draws the status changes of the selected leaf as a time line. useHistory builds the question
 * from the leaf and the account in the store, and useLoadOrLeave asks it on opening and closes the
 * page on failure. Each change becomes one item, whose icon and colour are looked up by its status
 * text.
 */
import { StyleSheet, View } from 'react-native';
import type { ChequeHistory } from '@/api/answers/cheques';
import { toPersian } from '@/bank/digits';
import { isolate } from '@/commons/ui/isolate';
import { Picture } from '@/commons/ui/Picture';
import { FixedRow } from '@/commons/ui/Row';
import { Text } from '@/commons/ui/Text';
import { colors, fonts } from '@/commons/ui/theme';
import { useTranslation } from '@/i18n';
import { useAppSelector } from '@/state/hooks';
import { ChequePage, Step } from '../../pieces/ChequePage';
import type { HeadingProps } from '../../pieces/Heading';
import { BackButton, Waiting } from '../../pieces/Waiting';
import { getChequeHistory } from '../../reads';
import { useLoadOrLeave } from '../useLoadOrLeave';
import { LeafHeader } from './LeafHeader';

/**
 * The item reads this by position: the icon first, then its colour.
 */
type Mark = [icon: NonNullable<HeadingProps['icon']>, color: string];

/** The bank gives a change no code, only its Persian words. */
const marks: Partial<Record<string, Mark>> = {
  'پاس شده': ['TickIcon', colors.greenJade],
  'پردازش نشده': ['SandClockIcon', colors.grayDarkIcon],
  'برگشت خورده': ['RejectIcon', colors.redLabel],
  'مسدود قطعی': ['BlockedForEverIcon', colors.redLabel],
  'انسداد قطعی': ['BlockedForEverIcon', colors.redLabel],
  'انسداد دائمی': ['BlockedForEverIcon', colors.redLabel],
  'چک ثبت شده': ['ChequeConfirmIcon', colors.greenReceipt],
  'چک باطل شده': ['CancelChequeIcon', colors.redLabel],
  'انسداد موقت': ['BlockedTemporaryIcon', colors.orangeTheme],
  'مسدود موقت': ['BlockedTemporaryIcon', colors.orangeTheme],
  'عودت چک': ['ReturnChequeIcon', colors.orangeTheme],
};

/**
 * The bank is asked for a leaf by series, serial and account number, so both the leaf and the
 * account must have been selected.
 */
function useHistory() {
  const leaf = useAppSelector(({ digitalCheque }) => digitalCheque.selectedChakadChequeSerial);
  const account = useAppSelector(({ digitalCheque }) => digitalCheque.currentAccountInfo);
  // With either of them missing the question is undefined. Then nothing is asked, and the page
  // stays open with an empty list.
  const question =
    leaf && account ? { series: leaf.series, serial: leaf.serial, accountNumber: account.number } : undefined;
  // The empty default lets the page map over the history before the answer is there.
  const { answer: history = [], isLoading } = useLoadOrLeave(getChequeHistory, question);
  return { leaf, history, isLoading };
}

/** The chosen leaf's changes of status. */
export default function HistoryManagement() {
  const { t } = useTranslation();
  const { leaf, history, isLoading } = useHistory();
  return (
    <ChequePage title={t('dashboard.cheque.chequeHistory')}>
      <Step footer={<BackButton />}>
        {leaf && <LeafHeader number={leaf.series} sayyadId={leaf.sayyadId} />}
        {history.map((change, place) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a change has no id, and the list keeps its order
          <TimeLineItem key={place} {...change} last={place === history.length - 1} />
        ))}
      </Step>
      <Waiting isOpen={isLoading} />
    </ChequePage>
  );
}

/**
 * The last item has no next icon to lead to, so its line stays transparent. The border keeps its
 * width, and the text does not shift. The unit's name and code are joined by a dash only when both
 * are present.
 */
function TimeLineItem({ last, ...change }: ChequeHistory['history'][number] & { last: boolean }) {
  // The match is on the exact words. A status that is not in the table has no mark, but its empty
  // box keeps the icon's width, so the status texts stay in one column.
  const mark = marks[change.newChequeStatus];
  return (
    <>
      <FixedRow style={{ gap: 8 }}>
        <Text size={fonts.smallFont} color={colors.grayZambezi}>
          {isolate(toPersian(change.changeDateTime ?? ''))}
        </Text>
        <Text weight="Bold" style={{ flex: 1, textAlign: 'right' }}>
          {change.newChequeStatus}
        </Text>
        <View style={{ width: ICON }}>{mark && <Picture name={mark[0]} size={ICON} color={mark[1]} />}</View>
      </FixedRow>
      <View style={[styles.below, !last && { borderColor: colors.gray }]}>
        <Text size={fonts.smallFont} color={colors.grayZambezi} style={{ textAlign: 'right' }}>
          {[change.organizationUnitName, change.organizationUnitCode].filter(Boolean).join(' - ')}
        </Text>
      </View>
    </>
  );
}

/**
 * Shared by the icon and the line below it. With 24, the line's margin is 24 / 2 - 1 = 11 and its
 * width 2, so it covers 11 to 13 from the right, around the icon's middle at 12. The padding of 24
 * / 2 + 7 = 19 brings the text to 11 + 2 + 19 = 32, which is the icon and the row's gap of 8,
 * right under the status.
 */
const ICON = 24;

const styles = StyleSheet.create({
  // Its edge is the line that leads from the middle of one icon to the next.
  below: {
    marginVertical: 4,
    marginRight: ICON / 2 - 1,
    paddingRight: ICON / 2 + 7,
    paddingBottom: 20,
    borderRightWidth: 2,
    borderColor: 'transparent',
  },
});
