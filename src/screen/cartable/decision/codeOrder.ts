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
  const destination = rowOf(...DESTINATION_KEYS);
  return {
    service,
    amount: amount ? amount.value : '0',
    destination: destination ? String(destination.value ?? '') : '0',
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
