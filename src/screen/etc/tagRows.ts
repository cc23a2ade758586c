/*
 * Builds the labelled rows that the toll tag pages show for a serial and for a transfer of charge,
 * with labels taken from resourcesI18n, so no hook is needed to call it.
 */
import type { ReceiptRow } from '@/api/answers/transfers';
import type { ChargeTransfer } from '@/api/rows/cardServices';
import { resourcesI18n } from '@/i18n';

export const serialRow = (etcSerial: string): ReceiptRow => ({
  label: resourcesI18n.t('ETC.serialNumber'),
  value: etcSerial,
});

/**
 * The national codes that ConfirmTransferETC puts into the transfer get no row.
 */
export function transferRows(transfer: ChargeTransfer): ReceiptRow[] {
  const { t } = resourcesI18n;
  return [
    { label: t('ETC.operationType'), value: t('ETC.transferCharge') },
    { label: t('ETC.sourceEtcSerial'), value: transfer.sourceEtcSerial },
    { label: t('ETC.destEtcSerial'), value: transfer.destinationEtcSerial },
    { label: t('ETC.chargeAmount'), value: transfer.amount, type: 'Amount' },
    { label: t('ETC.tagOwner'), value: transfer.destinationOwner },
  ];
}
