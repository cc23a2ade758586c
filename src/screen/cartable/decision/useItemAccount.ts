import { TOKEN_TYPE } from '@/bank/appConstants';
import { withOwnPin } from '@/domain/pin/useAccountPin';
import { getAccountList } from '@/domain/records/lists/accountsListActions';
import { useAppSelector } from '@/state/hooks';
import { soon } from '@/state/soon';
import { reportFault } from '@/state/workers';
import type { AppThunk, RootState } from '@/store';

const [ONE_TIME_CODE, ALWAYS_PIN] = [1, 3];

const findAccount = ({ account }: RootState, accountNumber: string) =>
  account.accounts.find(({ number }) => String(number) === String(accountNumber));

/** Asks for the accounts, if the one on which an item draws isn't among those loaded. */
export const loadItemAccount =
  (accountNumber: string): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    if (accountNumber && !findAccount(getState(), accountNumber))
      await soon(dispatch(getAccountList()).catch(reportFault));
  };

/**
 * The account on which an item draws. `asked` is for `useAccountPin`: whatever the amount it asks for a code or
 * the PIN. Of an account that the bank doesn't list, as a hidden one, nobody knows which: it takes either. Without
 * a number no code can be asked for.
 */
export function useItemAccount(accountNumber: string) {
  const account = useAppSelector((state) => findAccount(state, accountNumber));
  const passwordType = account?.passwordType ?? undefined;
  const isEither = accountNumber && !account;
  const type = passwordType === ONE_TIME_CODE ? ONE_TIME_CODE : ALWAYS_PIN;
  return {
    passwordType,
    asked: withOwnPin({
      ...(account ?? { tokenTypeId: TOKEN_TYPE.TMP }),
      number: accountNumber,
      passwordType: isEither ? undefined : type,
    }),
  };
}
