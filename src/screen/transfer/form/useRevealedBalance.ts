/*
 * Keeps one question for a balance together with the `id` and the `outdated` count it was asked
 * under, and drops it during rendering as soon as either differs.
 */
import { useState } from 'react';
import type { Id } from '@/api/rows';
import { balances } from '@/domain/records/balances';
import { askBank } from '@/state/askBank';
import { useAppSelector } from '@/state/hooks';

type Asked = { id: Id; outdated: number; loading: boolean; balance: number | null };

/** A balance that is asked for on a press and stays with its widget. Another `id` hides it, and any operation. */
export function useRevealedBalance(kind: 'account' | 'card', id: Id | null | undefined) {
  const [asked, setAsked] = useState<Asked>();
  const outdated = useAppSelector(({ balanceAge }) => balanceAge.outdated);
  if (asked && (asked.id !== id || asked.outdated !== outdated)) setAsked(undefined);

  async function reveal() {
    // Checked against null and undefined, so an id of 0 is still asked for. A second press while
    // loading does nothing.
    if (id === null || id === undefined || asked?.loading) return;
    const question = { id, outdated, loading: true, balance: null };
    setAsked(question);
    const { said } = await askBank(() => balances[kind].ask(id));
    // Compared by identity: if the question was dropped or replaced meanwhile, its late answer is
    // ignored and can't show under another id.
    setAsked((now) =>
      now === question ? { ...question, loading: false, balance: said?.balance ?? null } : now,
    );
  }

  return {
    balance: asked?.balance ?? null,
    loading: asked?.loading ?? false,
    hasFailed: asked?.loading === false && asked.balance === null,
    reveal,
  };
}
