import type { PersonDetails } from '@/api/answers/profile';
import { bankApi } from '@/api/bankApi';
import { asText } from '@/bank/digits';
import { tokenPassword } from '@/domain/pin/token/tokenPassword';
import { readTokens } from '@/domain/pin/token/tokenStore';
import type { DalviraTokenRecord } from '@/domain/pin/token/tokenTypes';
import { askBank } from '@/state/askBank';
import { isPhoneOf } from '@/state/phoneOwner';
import { selectUsername } from '@/state/selectors';
import { secureStorage } from '@/storage';
import type { AppThunk } from '@/store';

// The phone's owner is whoever has registered it; the phone forgets all tokens when that changes. Others may log in on
// it too, and add tokens of their own: those name them as `guest`.

const KEY = 'ownerUsername';

/**
 * The username of whoever has logged in, unless it is the phone's owner. The bank is asked until it has known the owner
 * once; from then on that needs no connection.
 */
export const findGuest: AppThunk<Promise<string | undefined>> = async (_, getState) => {
  const username = selectUsername(getState());
  if (username && username === (await secureStorage.getItem(KEY))) return undefined;

  const { said } = await askBank(() => bankApi.getProfileDetails('user'));
  if (!said) return username;
  const { nationalCode, customerCode } = said as PersonDetails;
  const isOwner = await isPhoneOf({
    // As a number it has lost its leading zeros.
    nationalCode: asText(nationalCode).padStart(10, '0'),
    customerCode: asText(customerCode),
  });
  if (!isOwner) return username;
  secureStorage.setItem(KEY, username).catch(() => {});
  return undefined;
};

export type IsShown = (token: DalviraTokenRecord) => boolean;

/**
 * Tells the tokens that the login opens without their password: all if none is set, else the customer's own. False
 * where it is to be asked for: of a guest without any, and for what concerns `every` token if there are others'.
 */
export const findOpenTokens =
  (wanted: 'own' | 'every'): AppThunk<Promise<IsShown | false>> =>
  async (dispatch, getState) => {
    if (!(await tokenPassword.isSet())) return () => true;
    const username = selectUsername(getState());
    const guest = await dispatch(findGuest);
    // Without the bank's answer the owner too has been a guest.
    const isOwn: IsShown = (token) => token.guest === guest || token.guest === username;
    const tokens = await readTokens();
    if (guest !== undefined && !tokens.some(isOwn)) return false;
    return (wanted === 'own' || tokens.every(isOwn)) && isOwn;
  };
