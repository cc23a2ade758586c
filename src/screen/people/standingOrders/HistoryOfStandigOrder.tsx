/*
 * Shows the payments of one standing order, loaded by the key in the route, and filters them on
 * the device. The bank's answer feeds both the list and the choices of status in the filter sheet.
 * A draft filter changes nothing in the list until it is applied. The order itself travels along
 * in the route, because the amount filter needs it.
 */
import { View } from 'react-native';
import type { StandingOrderPayment } from '@/api/answers/standingOrders';
import { toFaDigit } from '@/bank/digits';
import { FilterList } from '@/commons/components/FilterList';
import { useFilter } from '@/commons/helpers/useFilter';
import { ListCard } from '@/commons/ktv/ListCard';
import { RefreshableList } from '@/commons/ktv/RefreshableList';
import { isolateNumbers } from '@/commons/ui/isolate';
import { Row } from '@/commons/ui/Row';
import { Text } from '@/commons/ui/Text';
import { colors, fonts } from '@/commons/ui/theme';
import { useTranslation } from '@/i18n';
import type { PageProps } from '@/state/navigation';
import { useLoad } from '@/state/useRead';
import { FilteredPage } from './FilteredPage';
import { noPaymentFilter, paymentPasses } from './filters';
import { keyOf, type OrderParams } from './orderRows';
import { getHistory } from './standingOrderActions';

/** The bank's word for it in both languages. */
const PAID = 'موفق';

/** The payments that an order has made, or has failed to make. */
export default function HistoryOfStandigOrder({ route }: PageProps<'historyOfStandigOrder', OrderParams>) {
  const { t } = useTranslation();
  // Starts with every criterion empty, which lets all payments pass.
  const filter = useFilter(noPaymentFilter);
  // Until an answer is there, `payments` is an empty array, so the filter and the status choices
  // below need no check. `ask` loads the same order again when the list is pulled.
  const { answer: payments = [], isLoading, failure, ask } = useLoad(getHistory, keyOf(route.params));

  // The statuses offered are those found in all loaded payments, not in the filtered ones, so
  // another can be chosen while a filter is applied. Missing statuses are dropped and repeated
  // ones joined: two paid payments and one without a status offer one choice. A list key starts
  // with the place, since tracking codes alone could be missing or equal. The sheet is copied with
  // `applyFilterDisable` off, leaving the hook's own object untouched.
  return (
    <FilteredPage
      title={t('StandingOrder.standingOrderHistoryList')}
      filter={{ ...filter, sheet: { ...filter.sheet, applyFilterDisable: false } }}
      canFilter={!isLoading}
      fields={
        <FilterList.FilterPicker
          input={filter.draft.filterStatus}
          placeholder={t('StandingOrder.status')}
          pickerTitleText={t('StandingOrder.status')}
          pickerConfirmBtnText={t('StandingOrder.choose')}
          pickerCancelBtnText={t('StandingOrder.cancel')}
          pickerList={[...new Set(payments.flatMap(({ status }) => status || []))]}
          onChangeText={(filterStatus) => filter.change({ filterStatus })}
        />
      }
      dateLabel={t('StandingOrder.paymentDate')}
      days={{ isToday: true }}
    >
      <RefreshableList
        data={payments.filter((one) => paymentPasses(one, filter.applied, route.params?.item))}
        keyOf={({ trackingCode }, place) => `${place} ${trackingCode}`}
        renderItem={(payment) => <HistoryOfStandigOrderListItem {...payment} />}
        isLoading={isLoading}
        failure={failure}
        onRefresh={ask}
        refreshText={t('TransferScreen.updateList').trim()}
        emptyText={t('StandingOrder.historyEmptyWarning')}
        contentStyle={{ paddingBottom: 80 }}
      />
    </FilteredPage>
  );
}

function HistoryOfStandigOrderListItem(payment: StandingOrderPayment) {
  const { t } = useTranslation();
  // Compared with the bank's exact word: any other status, a missing one too, is shown in red as
  // failed.
  const isPaid = payment.status === PAID;
  return (
    <ListCard
      foot={
        <>
          <Text size={fonts.smallFont} color={colors.grayZambezi} style={{ flexShrink: 1 }}>
            {t('StandingOrder.trackingId')} : {toFaDigit(payment.trackingCode)}
          </Text>
          <Text weight="Bold" size={fonts.smallFont} color={isPaid ? colors.green : colors.redLabel}>
            {t(isPaid ? 'StandingOrder.successful' : 'StandingOrder.failed')}
          </Text>
        </>
      }
    >
      <Row style={{ justifyContent: 'space-between', gap: 12 }}>
        <Day
          label={t('StandingOrder.specifiedPaymentDate')}
          text={payment.specifiedPaymentDate}
          align="start"
        />
        <Day label={t('StandingOrder.paymentDate')} text={payment.paymentDate} align="end" />
      </Row>
    </ListCard>
  );
}

/**
 * One date under its label. A missing date leaves the second line empty rather than failing in the
 * conversion of digits.
 */
const Day = ({ label, text, align }: { label: string; text: string; align: 'start' | 'end' }) => (
  <View style={{ flexShrink: 1, gap: 2 }}>
    <Text align={align} size={fonts.smallFont} color={colors.grayZambezi}>
      {label.trim()}
    </Text>
    <Text align={align} color={colors.blueDark}>
      {isolateNumbers(toFaDigit(text ?? ''))}
    </Text>
  </View>
);
