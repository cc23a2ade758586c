import type { AccountApplications } from '../answers/accounts';
import type { Operation } from '../answers/transfers';
import { get, type Id, LANG, once, post } from '../rows';

type AccountToken = { accountNumber: string; tokenSerial: string };

/** Whom or what a token is for, and what becomes of its former one. */
type TokenRequest = {
  entityNumber: string;
  entityType: string;
  phoneNumber: string;
  tokenType: 'TMP' | 'SFT';
  cardOldTokenRemove: boolean;
  customerOldTokenRemove: boolean;
  checkCIF: boolean;
};

type Verification = Pick<TokenRequest, 'entityNumber' | 'entityType'> & {
  mobileNumber: string;
  /** The code from the SMS. */
  password: string;
  pnn: '2';
  nps: '0';
};

type PasswordCheckChange = {
  UserAccountId: Id;
  /** Enciphered with the key that `Ticket` and the mask make. */
  Pin: string;
  IsEncrypted: true;
  /** Whether the account shall ask for its password from now on. */
  UserAccountPasswordCheck: boolean;
  Ticket: string;
};

/** Tokens that the bank issues to somebody who has logged in, and what an account asks for. */
export const securityRows = {
  /** `phoneId` is the mobile number here. */
  assignToken: (phoneId: string) => post('Customer/AssignToken', { phoneId }, LANG),
  setUserAccountToken: (tie: AccountToken & { NewUserAccountPasswordType: 'SFT' | 'TMP' }) =>
    post('Customer/SetUserAccountToken', tie, LANG),
  removeUserAccountToken: (tie: AccountToken) => post('Customer/RemoveUserAccountToken', tie, LANG),
  sendOtpActivation: (request: TokenRequest) => post('Otp/SendOtpActivationCode', request, LANG),
  verifyOtpActivation: (code: Verification) => post('Otp/VerifyOtpActivationCode', code, LANG),
  registerOtp: once((request: TokenRequest) => post<Operation>('Otp/Register', request, LANG)),

  getAccountApplications: (userAccountId: Id) =>
    get<AccountApplications>(
      'AccountPassword/GetAccountApplications',
      ['userAccountId', userAccountId],
      LANG,
    ),
  changeAccountCheckPassword: once((change: PasswordCheckChange) =>
    post('AccountPassword/ChangeAccountCheckPassword', change),
  ),
};
