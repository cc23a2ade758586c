import { useState } from 'react';
import { TOKEN_TYPE } from '@/bank/appConstants';
import { asText, getNumber } from '@/bank/digits';
import { getErrorByType } from '@/bank/secretErrors';
import { useHandler } from '@/commons/helpers/useHandler';
import { useAppSelector } from '@/state/hooks';
import { getTransferTypeHarimAcc, requestHarimAcc } from './dynamicPin';
import { harimActions } from './harimActions';
import { inAppOTPMaker } from './token/tokenCodes';
import { type PinHooks, useSecretCode } from './useSecretCode';

const ONE_TIME_CODE = 1;
const ABOVE_LIMIT_ONLY = 2;
const ALWAYS_PIN = 3;

type Given = string | number | null | undefined;

type PayingAccount = {
  number?: string | null;
  /** 1 a one-time code, 2 a PIN above a limit only, 3 a PIN always. */
  passwordType?: number | null;
  /** A `TOKEN_TYPE`: where a code comes from. */
  tokenTypeId?: number | null;
  tokenSerial?: string | null;
};

/** Whether the page shows the field, and whether that may stay empty. */
type Need = 'hidden' | 'optional' | 'required';

export type AccountPinOptions = PinHooks & {
  account: PayingAccount | null | undefined;
  /** What the bank calls the operation; `dataByService` has the names. */
  service: string;
  /** "0" for an operation without one. */
  amount: Given;
  /** An account, a card or an IBAN. Where the key is given, no SMS is asked for until it is filled. */
  destination?: string | null;
  /** In place of the service's own. */
  transferType?: number | null;
  bill?: { billId: Given; paymentId: Given };
  /** Further fields of the request for an SMS, as they are. */
  extra?: object;
  /**
   * Above this amount an account of password type 2 is asked for its PIN; without a limit it never is, and with an
   * "unknown" one the PIN may stay empty. Where the key is given, nothing is complete while it is undefined.
   */
  noPinUpTo?: number | 'unknown' | null;
  /** Of an account without a password type. Unless given, its PIN is required. */
  withoutType?: Need;
  /** Hears why no SMS comes, in place of the field's dialog. */
  onFailure?: (failure: { message?: string }) => void;
};

const rials = (amount: Given) => BigInt(getNumber(amount));

function needOf({ account, amount, noPinUpTo, withoutType = 'required' }: AccountPinOptions): Need {
  switch (account?.passwordType) {
    case ONE_TIME_CODE:
    case ALWAYS_PIN:
      return 'required';
    case ABOVE_LIMIT_ONLY:
      if (noPinUpTo === 'unknown') return 'optional';
      return rials(noPinUpTo) > 0 && rials(amount) > rials(noPinUpTo) ? 'required' : 'hidden';
    default:
      return account?.number ? withoutType : 'hidden';
  }
}

/** For pages on which an account with a PIN of its own takes no code in its place. */
export const withOwnPin = <Account extends PayingAccount>(account: Account): Account =>
  [ABOVE_LIMIT_ONLY, ALWAYS_PIN].includes(account.passwordType ?? 0)
    ? { ...account, tokenTypeId: undefined }
    : account;

/**
 * An account's PIN or one-time code, for one operation:
 *
 *     const pin = useAccountPin({ account, service: 'TransferMoney', amount, destination });
 *     <AccountPinField {...pin.fields} />
 *     <KTVButton disable={!pin.isComplete} onPress={() => pay({ sourceAccountInfo: pin.accountInfo })} />
 */
export function useAccountPin(options: AccountPinOptions) {
  const { account, service, amount, destination, bill, check, onFetched, lackText } = options;
  const { transferType = getTransferTypeHarimAcc(service) } = options;
  const accountNumber = asText(account?.number);
  const passwordType = account?.passwordType ?? 0;
  const isCode = passwordType === ONE_TIME_CODE;
  const need = needOf(options);
  const isAsked = need !== 'hidden';
  const lacksLimit =
    passwordType === ABOVE_LIMIT_ONLY && 'noPinUpTo' in options && options.noPinUpTo === undefined;

  const status = useAppSelector((state) => state.harim.status_acc);
  const code = useSecretCode({
    kind: 'account',
    // A PIN that was typed is no code, nor the other way round, if the bank has changed what it asks for.
    source: isCode ? `${accountNumber} by code` : accountNumber,
    purpose: [service, String(amount), destination, transferType, bill],
    request: harimActions.harim_acc,
    makeReady: harimActions.makeHarimReady_acc,
    onFetched,
    lackText,
  });
  const [isMarked, setMarked] = useState(false);
  const error = need === 'required' ? getErrorByType(code.text, isCode ? 'accountOtp' : 'accountPin') : '';

  async function request() {
    if (check && !check()) return;
    const hasToken = account?.tokenTypeId === TOKEN_TYPE.SFT;
    const lacksDestination = 'destination' in options && !destination;
    const isLacking = !accountNumber || lacksDestination || !Object.values(bill ?? {}).every(Boolean);
    if ((!hasToken || lackText) && isLacking) return code.tellLack();
    if (hasToken) return code.askToken(() => inAppOTPMaker(account.tokenSerial ?? ''));
    const extra = { transferType, ...bill, ...options.extra };
    await requestHarimAcc(
      amount,
      accountNumber,
      service,
      destination ? asText(destination) : null,
      code.askBank,
      options.onFailure ?? code.fail,
      extra,
    );
  }

  return {
    accountInfo: { accountNumber, accountPin: isAsked ? code.text : '', passwordType },
    isAsked,
    /** Nobody knows yet whether the PIN is needed. */
    lacksLimit,
    isComplete: !error && !lacksLimit,
    /** Marks the field if it is wrong, and tells whether it is right. */
    validate() {
      setMarked(Boolean(error));
      return !error;
    },
    request,
    clear() {
      code.clear();
      setMarked(false);
    },
    fields: {
      isAsked,
      isCode,
      tokenType: account?.tokenTypeId,
      value: code.text,
      // A PIN of the account's own needs no request, though the bank may send a code in its place.
      isCodeSent: code.isSent || !isCode,
      error: isMarked ? error : '',
      onType: code.type,
      status: code.isPageWaiting ? status : 'init',
      onRequest: useHandler(request),
      onWaitOver: code.endWait,
      dialog: code.dialog,
    },
  };
}

export type AccountPin = ReturnType<typeof useAccountPin>;
