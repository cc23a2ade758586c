import { sliceReducer } from '@/state/sliceReducer';
import { BALANCES_OUTDATED } from './balanceActions';

/** For a widget that keeps a balance of its own: one that it was told before `outdated` has changed is hidden. */
export const balanceAge = sliceReducer(
  { outdated: 0 },
  { [BALANCES_OUTDATED]: ({ outdated }) => ({ outdated: outdated + 1 }) },
  { lasts: 'profile' },
);
