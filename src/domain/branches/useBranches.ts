import { useState } from 'react';
import type { BankBranch } from '@/api/answers/branches';
import { useOnOpen } from '@/commons/helpers/useOnOpen';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { soon } from '@/state/soon';
import type { RootState } from '@/store';
import { branchesDataToBeSaved } from './branchesDataToBeSaved';
import { getBranches } from './getBranches';

/**
 * The branches to choose from: the bank's or, if those don't come soon, the app's own. There are none until then, and
 * the first ones stay until the picker closes: rows that changed under the finger would send an order to another branch.
 */
export function useBranches(select: (state: RootState) => BankBranch[], isAsking = true) {
  const dispatch = useAppDispatch();
  const listed = useAppSelector(select);
  const [isLoading, setLoading] = useState(isAsking);
  useOnOpen(() => {
    if (isAsking) void soon(dispatch(getBranches())).then(() => setLoading(false));
  });
  const [shown, show] = useState<BankBranch[]>();
  if (!shown && (listed.length || !isLoading)) show(listed.length ? listed : branchesDataToBeSaved);
  return { isWaiting: !shown, branches: shown ?? [] };
}
