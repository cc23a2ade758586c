import type { BrokenPasswordRules, Login, PasswordRules } from '../answers/login';
import type {
  AboutUs,
  BankNumbers,
  CompanyDetails,
  NotificationCount,
  PersonDetails,
  Profiles,
  Username,
} from '../answers/profile';
import type { BankBin, Configs } from '../answers/settings';
import {
  chackUserPasswordFilds,
  changeUserPasswordFiles,
  getPasswordErrorsFileds,
  loginFields,
  type PasswordChange,
} from '../requestFields';
import { get, LANG, mark, once, post } from '../rows';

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
    post('UserPassword/CheckUserPassword', chackUserPasswordFilds(password), LANG),
  getPasswordErrors: (username: string, password: string) =>
    post<BrokenPasswordRules>(
      'UserPassword/GetPasswordErrors',
      getPasswordErrorsFileds(username, password),
      LANG,
    ),
  getAllPasswordErrors: () => get<PasswordRules>('UserPassword/GetAllPasswordErrors', LANG),
  getPasswordRules: () => get<PasswordRules>('PasswordRecovery/GetAllPasswordErrors', LANG),
  changeUserPassword: once((change: PasswordChange & { username?: string }) =>
    mark(post('UserPassword/ChangePassword', changeUserPasswordFiles(change), LANG), { outlivesLogin: true }),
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
  /** The same, with an empty record as its body. */
  syncRecords: () => post('SyncUserInfo', {}, LANG),
  getMessageCount: () => get<NotificationCount>('Chat/GetNotificationCount', LANG),
  getWorkflowCount: () => get<NotificationCount>('Menu/GetNotificationCount', LANG),
  getLoginConfigs: () => get<Configs>('Config/GetConfigs', LANG),
  getBankBins: (isInVirtualCounter = false) => get<BankBin[]>(isInVirtualCounter ? 'VC_BankBin' : 'BankBin'),
  aboutUsSummary: () => get<AboutUs>('AboutUs', ['Id', 7], LANG),
  getBankNumbers: () => get<BankNumbers>('mobilesettings/numbers', LANG),
};
