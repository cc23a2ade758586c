import { useState } from 'react';
import type { Id } from '../../../api/rows';
import { balances } from '../../../domain/records/balances';
import { answerOf } from '../../../state/askBank';

type Asked = { id: Id; loading: boolean; balance: number | null };

/** A balance that is asked for on a press and stays with its widget. Another `id` hides it again. */
export function useRevealedBalance(kind: 'account' | 'card', id: Id | null | undefined) {
  const [asked, setAsked] = useState<Asked>();
  if (asked && asked.id !== id) setAsked(undefined);

  async function reveal() {
    if (id === null || id === undefined || asked?.loading) return;
    const question = { id, loading: true, balance: null };
    setAsked(question);
    const answer = await answerOf(balances[kind].ask(id));
    // A refusal may carry a balance, too: 0.
    const balance = answer?.isSuccessful ? (answer.balance ?? null) : null;
    setAsked((now) => (now === question ? { id, loading: false, balance } : now));
  }

  return {
    balance: asked?.balance ?? null,
    loading: asked?.loading ?? false,
    hasFailed: asked?.loading === false && asked.balance === null,
    reveal,
  };
}
