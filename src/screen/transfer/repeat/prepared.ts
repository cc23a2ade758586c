import type { CardInfo } from '@/api/requests';
import type { Id } from '@/api/rows';
import { asText, type Told } from '@/bank/digits';
import type { DestinationOwner } from '@/domain/pickers/inquiries';
import type { RepeatEntry } from './RepetitiveStateSlice';

// A transfer as it is handed to its confirmation, and how a repeat entry becomes one.

type Body = {
  amount: string;
  paymentId?: string;
  dist: string;
  distOwner: string;
  distName?: string;
  distFamily?: string;
  /** A PIN that has been given already. */
  sourcePass?: string;
  /** In repeat mode this reason is chosen in advance. */
  reasonCode?: string;
};

export type AccountBody = Body & {
  source: string;
  passwordType: number;
  tokenType?: number;
  tokenSerial?: string;
  /** None within the bank. */
  typeCode?: 'satna' | 'paya' | 'pol';
  description?: string;
  destBank?: string;
  /** Outside repeat mode the opener has asked for it. */
  reason?: { name: string; value: string };
};

export type CardBody = Body & {
  source: { number: string };
  userCardId: Id;
  sourcePassType?: number;
  TransferInfo?: string;
  InquiryTransactionId?: string;
};

type Opening = {
  /** Repeat mode asks for the reason; otherwise the transfer may be kept for repeating. */
  fromRepetetive?: boolean;
  /** Of the source. */
  entityId?: Id;
  /** Called however the transfer ends. */
  onComplete?: () => void;
};

export type AccountTransfer = Opening & { transferType: 'hesabi'; body: AccountBody };
export type CardTransfer = Opening & { transferType: 'card2card'; body: CardBody; sourceInfo: CardInfo };
export type PreparedTransfer = AccountTransfer | CardTransfer;

export const operationNames = {
  card: 'TransferScreen.cardToCardTransfer',
  internal: 'TransferScreen.accountToAccountTransfer',
  paya: 'TransferScreen.payaTransfer',
  satna: 'TransferScreen.satanaTransfer',
  pol: 'transferMoney.polTransfer',
} as const;

export const withoutCountry = (number: Told) => asText(number).replace(/^IR/i, '');

const IBAN_DIGITS = 24;

const bodyOf = ({ amount, paymentId }: RepeatEntry, owner: DestinationOwner) => ({
  amount: asText(amount),
  paymentId,
  dist: asText(owner.accountNumber),
  distOwner: String(owner.accountOwners ?? ''),
  distName: owner.accountFirstNames,
  distFamily: owner.accountLastNames,
});

export function accountRepeat(entry: RepeatEntry, owner: DestinationOwner): AccountTransfer {
  const ibanKind = entry.type ? 'satna' : 'paya';
  const typeCode = asText(entry.destination).length < IBAN_DIGITS ? undefined : ibanKind;
  return {
    transferType: 'hesabi',
    fromRepetetive: true,
    entityId: entry.panId,
    body: {
      ...bodyOf(entry, owner),
      typeCode,
      source: asText(entry.source),
      passwordType: entry.panType,
      tokenType: entry.tokenTypeId,
      tokenSerial: entry.tokenSerial,
      description: '',
    },
  };
}

export const cardRepeat = (
  entry: RepeatEntry,
  owner: DestinationOwner,
  sourceInfo: CardInfo,
): CardTransfer => ({
  transferType: 'card2card',
  fromRepetetive: true,
  entityId: entry.panId,
  sourceInfo,
  body: {
    ...bodyOf(entry, owner),
    source: { number: asText(entry.source) },
    userCardId: entry.id,
    sourcePassType: entry.panType,
    sourcePass: sourceInfo.pin2,
    TransferInfo: owner.TransferInfo,
    InquiryTransactionId: owner.InquiryTransactionId,
  },
});
