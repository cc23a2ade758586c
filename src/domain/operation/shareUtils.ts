/*
 * Builds a receipt's plain text and hands a message on to the platform's share call unless it is
 * empty or absent.
 */
import { shareText } from '@/platform/share';

type Row = { label?: string | null; key?: string; value?: string | number | null };

/**
 * Zero has to pass, so truthiness won't do here: `['Fee', 0]` becomes "Fee: 0".
 */
const isGiven = (part?: string | number | null) => part !== undefined && part !== null && part !== '';

/** A receipt as plain text, a line for each row. */
export const buildReceiptShareMessage = (
  rows: Row[] = [],
  { description, footer }: { description?: string; footer?: string } = {},
) =>
  [
    description,
    ...rows.map(({ key, label, value }) => [label ?? key, value].filter(isGiven).join(': ')),
    footer,
  ]
    .filter(Boolean)
    .join('\n');

export async function shareTextMessage(message?: string) {
  if (message) await shareText(message);
}
