/*
 * Draws one standing order as a card with its two ends, first date and amount. Its menu opens the
 * pages for details, history and cancellation, handing each the same parameters.
 */
import type { StandingOrder } from '@/api/answers/standingOrders';
import { inRials } from '@/bank/amounts';
import { toFaDigit } from '@/bank/digits';
import { dayText } from '@/bank/periods';
import { DropDown } from '@/commons/ktv/DropDown';
import { ListCard } from '@/commons/ktv/ListCard';
import { Text } from '@/commons/ui/Text';
import { colors, fonts } from '@/commons/ui/theme';
import { useTranslation } from '@/i18n';
import { useAppNavigation } from '@/state/navigation';
import { firstDateOf } from './filters';
import { paramsOf } from './orderRows';

/**
 * Pairs of a title's key and the page it opens. `as const` keeps them as literal types, which lets
 * the compiler check both the translation key and the route name.
 */
const menu = [
  ['StandingOrder.standingOrderDetails', 'detailsOfStandingOrder'],
  ['StandingOrder.standingOrderHistory', 'historyOfStandigOrder'],
  ['StandingOrder.cancelStandingOrder', 'cancelStandingOrder'],
] as const;

export function StandingOrderListItem({ item }: { item: StandingOrder }) {
  const { t, language } = useTranslation();
  const navigation = useAppNavigation();
  // Undefined or otherwise falsy when the bank's date cannot be read; the card then says so
  // instead of showing a day.
  const date = firstDateOf(item);
  const entries = menu.map(([title, route]) => ({
    title: t(title),
    // Passes the whole order besides its key, so the next page can use what the list already
    // knows, such as the amount.
    onPress: () => navigation.navigate(route, paramsOf(item)),
  }));

  // A missing source account is replaced by the error text, while the destination is shown as it
  // came.
  return (
    <ListCard
      side={<DropDown icon="more" size={30} data={entries} textStyle={{ fontSize: fonts.xSmallFont }} />}
      foot={
        <>
          <Text size={fonts.xSmallFont} color={colors.grayZambezi} style={{ flexShrink: 1 }}>
            {t('StandingOrder.firstStandingOrder')} :{' '}
            {date ? toFaDigit(dayText(date, language)) : t('StandingOrder.invalidDate')}
          </Text>
          <Text weight="Bold" size={fonts.smallFont} color={colors.blueDark}>
            {inRials(item.amount)}
          </Text>
        </>
      }
    >
      <End label={t('StandingOrder.source')} number={item.accountNumber || t('main.error')} />
      <End label={t('StandingOrder.dest')} number={item.destinationAccountNo} />
    </ListCard>
  );
}

/**
 * One end of the order, source or destination, with the number set larger than its label.
 */
const End = ({ label, number }: { label: string; number: string }) => (
  <Text size={fonts.smallFont} color={colors.grayZambezi}>
    {label} :{' '}
    <Text size={fonts.mediumFont} color={colors.blueDark}>
      {toFaDigit(number)}
    </Text>
  </Text>
);
