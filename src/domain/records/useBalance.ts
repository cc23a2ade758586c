import { useState } from 'react';
import type { Id } from '../../api/rows';
import { useAppDispatch } from '../../state/hooks';
import { balances } from './balances';

/** Asks the bank for one balance and keeps it; says nothing of a failure. */
export function useBalance(kind: 'account' | 'card') {
  const dispatch = useAppDispatch();
  const [loading, setLoading] = useState(false);

  const update = async (id: Id) => {
    const { ask, keep } = balances[kind];
    setLoading(true);
    try {
      const { isSuccessful, balance } = (await ask(id)).data;
      // A refusal may carry a balance, too: 0.
      dispatch(keep(id, isSuccessful ? balance : null));
    } catch {
      // The balance known so far stays.
    }
    setLoading(false);
  };

  return { loading, update };
}
