import type { ReceiptRow } from '@/api/answers/transfers';
import { resourcesI18n } from '@/i18n';

/** What the bank calls a toll tag among the things that can be charged. */
const TAG_VOUCHER_ID = 4;

/** What a dynamic PIN for the charge of a toll tag is asked with. */
export const tagPin = (etcSerial: string, amount: string) =>
  ({ service: 'Etc', amount, destination: { SerialNumber: etcSerial, VoucherId: TAG_VOUCHER_ID } }) as const;

type TagCharge = { cardNumber?: string; etcSerial: string; amount: string };

export const tagChargeRows = ({ cardNumber, etcSerial, amount }: TagCharge): ReceiptRow[] => [
  { label: resourcesI18n.t('ETC.operationType'), value: resourcesI18n.t('ETC.etcTagCharge') },
  { label: resourcesI18n.t('ETC.cardSource'), value: cardNumber, type: 'CardPan' },
  { label: resourcesI18n.t('ETC.etcSerial'), value: etcSerial },
  { label: resourcesI18n.t('ETC.chargeAmount'), value: amount, type: 'Amount' },
];
