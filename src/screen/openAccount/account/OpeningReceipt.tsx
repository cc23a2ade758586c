/*
 * Turns the rows of an opening, and its card if there is one, into the details that the general
 * receipt page draws. The callers differ in title, banner, rows and button; the way back is the
 * same for them and comes from `useSteps`.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import type { ReceiptRow } from '@/api/answers/transfers';
import { ReceiptPage } from '@/domain/operation/receipt/ReceiptPage';
import { useTranslation } from '@/i18n';
import { CardItem, type IssuedCard } from '../card/CardItem';
import { useSteps } from '../pieces/useSteps';

type Props = {
  title: string;
  caption?: string;
  sharedFileName?: string;
  banner?: string;
  isError?: boolean;
  /** Drawn and shared only if it has a number. */
  card?: IssuedCard;
  rows: ReceiptRow[];
  /** Above the way back. */
  button?: ReactNode;
};

/** The page of all three receipts of an opening. Each leads back to the overview. */
export function OpeningReceipt({ banner = '', isError = false, card, rows, button, ...page }: Props) {
  const { t } = useTranslation();
  const { toOverview } = useSteps();
  // A card whose number is empty counts as no card at all: neither its picture nor its rows
  // appear.
  const issued = card?.cardNumber ? card : undefined;
  // Rows without a value are filtered out below. A card with a number and an expiry but no CVV2
  // thus gives two rows, and no card gives none.
  const cardRows = [
    { label: t('OpenAccount.cart'), value: issued?.cardNumber ?? '' },
    { label: t('Dashboard.exDate'), value: issued?.expDate ?? '' },
    { label: 'CVV2', value: issued?.cvv2 ?? '' },
  ];
  return (
    <ReceiptPage
      {...page}
      details={{
        type: 'openAccount',
        hasWorkflow: false,
        isError,
        receipt: rows,
        description: banner,
        workflowDescription: '',
      }}
      lead={issued && <CardItem {...issued} />}
      leadRows={cardRows.filter(({ value }) => value)}
      below={button ? <View style={{ marginHorizontal: 12, marginBottom: 3 }}>{button}</View> : null}
      onBack={toOverview}
    />
  );
}
