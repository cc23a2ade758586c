/*
 * Turns the facts of a card into labelled rows, and rows into the message that both hand-over
 * pages share.
 */
import { toFaDigit } from '@/bank/digits';
import { buildReceiptShareMessage } from '@/domain/operation/shareUtils';
import { resourcesI18n } from '@/i18n';
import { expiryLabel } from '../card/Card';

/**
 * Any fact may be missing. An unknown amount becomes an empty text, whereas 0 is still written
 * out.
 */
type Facts = { pan?: string; amount?: number; cvv2?: string; expDate?: string };

/** What the recipient needs to pay with the card. */
export const shareRows = ({ pan, amount, cvv2, expDate }: Facts) => [
  { label: resourcesI18n.t('GiftCard.cardNumber'), value: pan },
  {
    label: resourcesI18n.t('GiftCard.giftAmount'),
    value: amount === undefined ? '' : toFaDigit(amount, true),
  },
  { label: 'CVV2', value: cvv2 },
  { label: expiryLabel(resourcesI18n.t('GiftCard.exdate')), value: expDate },
];

/**
 * Rows without a value go, so no label stands alone.
 */
export const shareMessage = (rows: ReturnType<typeof shareRows>, description?: string) =>
  buildReceiptShareMessage(
    rows.filter(({ value }) => value),
    { description, footer: resourcesI18n.t('main.olvanaBank') },
  );
