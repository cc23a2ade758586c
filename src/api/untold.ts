import type { TextKey } from '@/i18n';

/** What tells the customer of an operation that no answer came. */
type Telling = { unknownText: TextKey };

/**
 * The operations that have gone out and whose end the customer hasn't been told: the answer is awaited, or the
 * bank has accepted and the receipt is being read. A logout closes their pages, so it has to tell in their place.
 */
export const untold = new Map<Telling, 'unanswered' | 'accepted'>();
