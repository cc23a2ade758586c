import type { Bank } from './bank';

const kinds = ['refusal', 'slow', '401', '500', 'lost'] as const;

/** What shall go wrong once: with the next request, or with the next one to `path`. */
export type Upset = {
  /** What follows "/api/", without the query. */
  path?: string;
  kind: (typeof kinds)[number];
  /** Milliseconds until the bank begins; 3000 for "slow". */
  delay?: number;
  /** More fields for a refusal. */
  answer?: Record<string, unknown>;
};

export const isUpset = (value: unknown): value is Upset =>
  kinds.includes((value as Upset | null)?.kind as Upset['kind']);

export async function nextUpset({ upsets }: Bank, path: string): Promise<Partial<Upset>> {
  const place = upsets.findIndex((upset) => !upset.path || upset.path === path);
  if (place < 0) return {};
  const [upset] = upsets.splice(place, 1);
  const { delay = upset.kind === 'slow' ? 3000 : 0 } = upset;
  if (delay) await new Promise((resolve) => setTimeout(resolve, delay));
  return upset;
}
