/*
 * Shows one standing order: its two ends at once from the route, and the rest when the bank has
 * answered. A failed load offers another try in place, with the ends still in view. Where the
 * answer leaves out the first date or the amount, the order handed over by the list fills the gap.
 * A value that neither of them has is marked as an error in its row.
 */
import { ScrollView } from 'react-native';
import { toFaDigit } from '@/bank/digits';
import { BackHeader } from '@/commons/ktv/BackHeader';
import { LoadAgain } from '@/commons/ktv/EmptyComponent';
import { Screen } from '@/commons/ktv/Screen';
import { Spinner } from '@/commons/ui/Spinner';
import { Text } from '@/commons/ui/Text';
import { colors, fonts } from '@/commons/ui/theme';
import { Summary, type SummaryRow } from '@/domain/operation/Summary';
import { useTranslation } from '@/i18n';
import type { PageProps } from '@/state/navigation';
import { useLoad } from '@/state/useRead';
import { endRows, keyOf, type OrderParams } from './orderRows';
import { getStandingOrderDetails } from './standingOrderActions';

export default function StandingOrderDetails({
  navigation,
  route: { params },
}: PageProps<'detailsOfStandingOrder', OrderParams>) {
  const { t } = useTranslation();
  // Only the key goes to the bank; the `item` in the route stays on the device.
  const { answer, isLoading, failure, ask } = useLoad(getStandingOrderDetails, keyOf(params));
  // An empty object stands in before the answer, so that the rows can be built on every render.
  const details = answer ?? {};

  // `||` rather than `??`: an empty string or a zero from the bank also gives way to the value
  // from the list.
  const rows: SummaryRow[] = [
    // Despite its name, the bank tells the owner of the source in this field.
    { label: t('StandingOrder.aocSourceOwner'), value: details.destinationAccountOwner },
    { label: t('StandingOrder.aocDestinationOwner'), value: details.destinationName },
    {
      label: t('StandingOrder.firstPaymentDate'),
      value: details.fromDate || params?.item?.firstDateOfTransfer,
    },
    { label: t('StandingOrder.frequency'), value: details.frequency },
    { label: t('StandingOrder.amount'), value: details.amount || params?.item?.amount, type: 'Amount' },
    { label: t('StandingOrder.description'), value: details.description },
  ];
  // Takes the place of a value that is still empty after the fallbacks above.
  const missing = (
    <Text size={fonts.smallFont} color={colors.redLabel}>
      {t('main.error')}
    </Text>
  );

  // The second summary depends on `answer`, not on the lack of a failure, so the placeholder
  // object never appears as a table of errors. `Boolean` around the duration keeps a 0 or an empty
  // string from becoming a bare child of the scroll view, which React Native does not accept
  // outside a text.
  return (
    <Screen>
      <BackHeader title={t('StandingOrder.standingOrderDetails')} onBack={navigation.goBack} />
      <ScrollView contentContainerStyle={{ padding: 16, gap: 16 }}>
        <Summary rows={endRows(keyOf(params))} />
        {isLoading ? (
          <Spinner />
        ) : (
          <>
            {failure && <LoadAgain failure={failure} isLoading={isLoading} load={ask} />}
            {answer && <Summary rows={rows.map((row) => (row.value ? row : { ...row, view: missing }))} />}
          </>
        )}
        {Boolean(details.standingOrderDuration) && (
          <Text align="center" size={fonts.smallFont} color={colors.grayZambezi}>
            {toFaDigit(details.standingOrderDuration)} {t('StandingOrder.standingOrderHasBeenPaidUntilNow')}
          </Text>
        )}
      </ScrollView>
    </Screen>
  );
}
