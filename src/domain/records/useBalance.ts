import { useState } from 'react';
import type { Id } from '../../api/rows';
import { useAppDispatch } from '../../state/hooks';
import type { AppThunk } from '../../store';
import { balances } from './balances';

const loadBalance =
  (kind: 'account' | 'card', id: Id): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const { ask, keep } = balances[kind];
    const { isSuccessful, balance } = (await ask(id)).data;
    // A refusal may carry a balance, too: 0.
    dispatch(keep(id, isSuccessful ? balance : null));
  };

/** Asks the bank for one balance and keeps it; says nothing of a failure. */
export function useBalance(kind: 'account' | 'card') {
  const dispatch = useAppDispatch();
  const [loading, setLoading] = useState(false);

  const update = async (id: Id) => {
    setLoading(true);
    // Without an answer the balance known so far stays.
    await dispatch(loadBalance(kind, id)).catch(() => {});
    setLoading(false);
  };

  return { loading, update };
}
