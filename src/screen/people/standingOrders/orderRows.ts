/*
 * Carries an order from the list to its own pages and turns it into rows for display. `paramsOf`
 * makes the route's parameters, `keyOf` reduces them to what identifies the order, and the row
 * builders work from that key.
 */
import type { StandingOrder } from '@/api/answers/standingOrders';
import type { ReceiptRow } from '@/api/answers/transfers';
import type { StandingOrderKey } from '@/api/rows/reports';
import { isCard } from '@/bank/bankDirectory';
import { resourcesI18n } from '@/i18n';

/** What the list hands to the pages of one order. */
export type OrderParams = StandingOrderKey & { item: StandingOrder };

/**
 * The key's names differ from those of the list's answer, so they are mapped here. `item` is kept
 * whole for pages that show or filter by more than the key.
 */
export const paramsOf = (item: StandingOrder): OrderParams => ({
  sourceAccountNumber: item.accountNumber,
  standingOrderCode: item.standingOrderCode,
  destinationAccountNumber: item.destinationAccountNo,
  item,
});

/** What the bank is told of them. */
export const keyOf = ({
  sourceAccountNumber = '',
  destinationAccountNumber = '',
  standingOrderCode = '',
}: Partial<OrderParams> = {}): StandingOrderKey => ({
  sourceAccountNumber,
  destinationAccountNumber,
  standingOrderCode,
});

/**
 * An empty value becomes the error text, so no row is left blank.
 */
const orError = (value: string) => value || resourcesI18n.t('main.error');

/**
 * The card check takes the raw number, not the text shown, which may be the error text. Labels are
 * looked up at each call, not once when the module loads.
 */
export const endRows = (order: StandingOrderKey): ReceiptRow[] => [
  { label: resourcesI18n.t('StandingOrder.sourceAccount'), value: orError(order.sourceAccountNumber) },
  {
    label: resourcesI18n.t('StandingOrder.aocDestination'),
    value: orError(order.destinationAccountNumber),
    type: isCard(order.destinationAccountNumber) ? 'CardPan' : undefined,
  },
];

/**
 * The order's code is shown to the customer under the label of a tracking number.
 */
export const cancellationRows = (order: StandingOrderKey): ReceiptRow[] => [
  ...endRows(order),
  { label: resourcesI18n.t('StandingOrder.trackingId'), value: orError(order.standingOrderCode) },
];
