import { useState } from 'react';
import type { Id } from '@/api/rows';
import { askBank } from '@/state/askBank';
import { useAppDispatch } from '@/state/hooks';
import type { AppThunk } from '@/store';
import { balances } from './balances';

const loadBalance =
  (kind: 'account' | 'card', id: Id): AppThunk<Promise<boolean>> =>
  async (dispatch) => {
    const { ask, keep } = balances[kind];
    const { said, refusal } = await askBank(() => ask(id));
    // A refusal may carry a balance, too: 0. Without an answer the one known so far stays.
    if (said || refusal) dispatch(keep(id, said?.balance ?? null));
    return typeof said?.balance === 'number';
  };

/** Asks the bank for one balance and keeps it; says nothing of a failure, but answers whether it has come. */
export function useBalance(kind: 'account' | 'card') {
  const dispatch = useAppDispatch();
  const [loading, setLoading] = useState(false);

  const update = async (id: Id) => {
    setLoading(true);
    const hasCome = await dispatch(loadBalance(kind, id));
    setLoading(false);
    return hasCome;
  };

  return { loading, update };
}
