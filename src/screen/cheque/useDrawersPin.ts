import { type AccountPinOptions, useAccountPin } from '../../domain/pin/useAccountPin';

const ALWAYS_PIN = 3;

/** `useAccountPin` for the account on which cheques are drawn: also one without a password type is asked. */
export function useDrawersPin(options: AccountPinOptions) {
  const { account } = options;
  const pin = useAccountPin({
    ...options,
    account: account && { ...account, passwordType: account.passwordType || ALWAYS_PIN },
  });
  const passwordType = account?.passwordType ?? 0;
  return { ...pin, accountInfo: { ...pin.accountInfo, passwordType } };
}
