import type { PersonDetails } from '@/api/answers/profile';
import { bankApi } from '@/api/bankApi';
import { asText } from '@/bank/digits';
import { tokenPassword } from '@/domain/pin/token/tokenPassword';
import { readTokens } from '@/domain/pin/token/tokenStore';
import type { DalviraTokenRecord } from '@/domain/pin/token/tokenTypes';
import { askBank } from '@/state/askBank';
import { isPhoneOf } from '@/state/phoneOwner';
import { secureStorage } from '@/storage';
import type { AppThunk } from '@/store';

// The phone's owner is whoever has registered it; the phone forgets all tokens when that changes. Others may log in on
// it too, and add tokens of their own: those name them as `guest`.

const KEY = 'ownerUsername';

/** Whether the phone's owner has logged in. The bank is asked once; from then on it needs no connection. */
const isOwnersLogin: AppThunk<Promise<boolean>> = async (_, getState) => {
  const { username } = getState().profile.currentCustomer;
  if (username && username === (await secureStorage.getItem(KEY))) return true;

  const { said } = await askBank(() => bankApi.getProfileDetails('user'));
  if (!said) return false;
  const { nationalCode, customerCode } = said as PersonDetails;
  const isOwner = await isPhoneOf({
    // As a number it has lost its leading zeros.
    nationalCode: asText(nationalCode).padStart(10, '0'),
    customerCode: asText(customerCode),
  });
  if (isOwner && username) secureStorage.setItem(KEY, username).catch(() => {});
  return isOwner === true;
};

/** For a new token: who has logged in, unless it is the phone's owner. */
export const findGuest: AppThunk<Promise<string | undefined>> = async (dispatch, getState) => {
  const { username } = getState().profile.currentCustomer;
  return (await dispatch(isOwnersLogin)) ? undefined : username;
};

export type IsShown = (token: DalviraTokenRecord) => boolean;

/**
 * Tells the tokens that the login opens without their password: all if none is set, else the customer's own. False if
 * these are none, or, for what concerns `every` token, not all.
 */
export const findOpenTokens =
  (wanted: 'some' | 'every'): AppThunk<Promise<IsShown | false>> =>
  async (dispatch, getState) => {
    if (!(await tokenPassword.isSet())) return () => true;
    const { username } = getState().profile.currentCustomer;
    const isOwner = await dispatch(isOwnersLogin);
    const isOwn: IsShown = ({ guest }) => (guest ? guest === username : isOwner);
    const tokens = await readTokens();
    return (tokens.length > 0 ? tokens[wanted](isOwn) : isOwner) && isOwn;
  };
