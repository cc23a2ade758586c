import type { BrokenPasswordRules, Login, PasswordRules } from '../answers/login';
import type {
  AboutUs,
  BankNumbers,
  CompanyDetails,
  PersonDetails,
  Profiles,
  Username,
} from '../answers/profile';
import { digits, get, LANG, mark, post } from '../rows';

const loginFields = (username: string, password: string) => ({
  username: digits(username),
  password: digits(password),
});

export const profileRows = {
  /** The second step of a login; the code travels as the password. */
  loginByOtp: (username: string, code: string, deviceId: string | null, ticket?: string) =>
    mark(
      post<Login>('MobileTwoFactorLogin/Login', { ...loginFields(username, code), deviceId, ticket }, LANG),
      { failOn401: true },
    ),
  resendOtpCode: (username: string, password: string, deviceId: string | null, ticket?: string) =>
    mark(
      post<Login>(
        'MobileTwoFactorLogin/Retry',
        { ...loginFields(username, password), ticket, deviceId },
        LANG,
      ),
      { failOn401: true },
    ),

  chackUserPasswrod: (password: string) =>
    post('UserPassword/CheckUserPassword', { password: digits(password) }, LANG),
  getPasswordErrors: (username: string, password: string) =>
    post<BrokenPasswordRules>('UserPassword/GetPasswordErrors', loginFields(username, password), LANG),
  getAllPasswordErrors: () => get<PasswordRules>('UserPassword/GetAllPasswordErrors', LANG),
  changeUserPassword: (change: {
    username?: string;
    isPassExpired: boolean;
    oldPassword: string;
    newPassword: string;
  }) =>
    post(
      'UserPassword/ChangePassword',
      {
        oldPassword: digits(change.oldPassword),
        newPassword: digits(change.newPassword),
        isPassExpired: change.isPassExpired,
      },
      LANG,
    ),

  getUserProfiles: () => get<Profiles>('Profile/GetUserProfiles', LANG),
  getProfileDetails: (kind: 'user' | 'company') =>
    get<PersonDetails | CompanyDetails>(
      kind === 'user' ? 'Profile/GetUserDetails' : 'Profile/GetCompanyDetails',
      LANG,
    ),
  getUsername: () => get<Username>('Profile/GetUsername', LANG),
  getLoginDuration: () => get('LoginDuration/GetLoginDuration', LANG),
  /** Has the bank read the customer's accounts and cards anew. */
  syncUserInfo: () => post('SyncUserInfo', undefined, LANG),
  aboutUsSummary: () => get<AboutUs>('AboutUs', ['Id', 7], LANG),
  getBankNumbers: () => get<BankNumbers>('mobilesettings/numbers', LANG),
};
