import { useAppSelector } from '@/state/hooks';

const [ONE_TIME_CODE, ALWAYS_PIN] = [1, 3];

/**
 * The account on which an item draws. `asked` is for `useAccountPin`: whatever the amount it asks for a code or
 * the PIN, also where the account isn't among those loaded and has no `passwordType`.
 */
export function useItemAccount(accountNumber: string) {
  const account = useAppSelector(({ account }) =>
    account.accounts.find(({ number }) => String(number) === String(accountNumber)),
  );
  const passwordType = account?.passwordType ?? undefined;
  return {
    passwordType,
    asked: {
      ...account,
      number: accountNumber,
      passwordType: passwordType === ONE_TIME_CODE ? ONE_TIME_CODE : ALWAYS_PIN,
    },
  };
}
