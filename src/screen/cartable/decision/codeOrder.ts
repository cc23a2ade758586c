import { asText } from '@/bank/digits';
import { convertServiceKeyToHarimServiceName, getTransferTypeHarimAcc } from '@/domain/pin/dynamicPin';
import type { CartableItemDetail } from '../helpers';

const DESTINATION_KEYS = [
  '{DESTINATIONPAN}',
  'DestinationAccountNumber',
  'DestinationCardPan',
  'DestinationIBan',
];

/** What an item's one-time code is asked for, as `useAccountPin` takes it. "0" stands for none. */
export function codeOrderOf({ serviceKey, keyValues }: Pick<CartableItemDetail, 'serviceKey' | 'keyValues'>) {
  const service = convertServiceKeyToHarimServiceName(serviceKey);
  const rowOf = (...keys: string[]) => keyValues.findLast(({ key }) => keys.includes(key));
  // The bank's labels are Persian only in Persian.
  const amount =
    keyValues.findLast(({ label }) => /مبلغ|مبالغ/.test(label)) ??
    keyValues.find(({ type }) => type === 'Amount');
  const destinations = keyValues.filter(({ key }) => DESTINATION_KEYS.includes(key));
  const destination = destinations.length ? destinations.findLast(({ value }) => value)?.value : '0';
  return {
    service,
    amount: amount?.value || '0',
    // Left out where all rows are empty: most services do without.
    ...(destination && { destination: asText(destination) }),
    transferType: getTransferTypeHarimAcc(
      service,
      serviceKey.includes('Paya'),
      service === 'RegisterStandingOrder' && Boolean(rowOf('DestinationAccountNumber')),
      serviceKey.includes('Satna'),
      serviceKey.includes('Installment'),
    ),
    extra: { BillId: rowOf('BillId')?.value ?? '', PaymentId: rowOf('PaymentId')?.value ?? '' },
  };
}
