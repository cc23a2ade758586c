import { book } from './book';

/** The bank can't hear: the back office tells it what the next recordings say. */
export const queuedSentences = book<string[]>('queuedSentences', () => []);

/** What it last read aloud. */
export const lastPrompt = book('lastPrompt', () => ({ text: '' }));

export type Wish = { topic?: 'charge' | 'bill'; values: Record<string, string> };

/** What each unfinished conversation has said so far, by its user id. */
export const wishes = book<Record<string, Wish>>('wishes', () => ({}));
