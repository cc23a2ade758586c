import type { Owned } from '../../state/selectors';
import { sliceReducer } from '../../state/sliceReducer';

/** The destinations that a customer has saved: accounts and IBANs. */
type SavedDestinations = Owned & { acc: object[]; shaba: object[] };

const initialState = {
  accountSourceList: [] as (Owned & { number: string })[],
  accountDistList: [{ uuid: '', acc: [], shaba: [] }] as SavedDestinations[],
};

export const HesabiTransfer = sliceReducer(
  initialState,
  {},
  { lasts: 'profile', keeps: ['accountSourceList', 'accountDistList'] },
);
