import type { Login, LoginToken } from '../answers/login';
import type { RegisteredDevice } from '../answers/registration';
import { digits, get, type Id, LANG, mark, post, type Session } from '../rows';

export const preLoginRows = {
  login: (username: string, password: string, deviceId: string) =>
    mark(
      post<Login>(
        'Login/MobileLogin2',
        { username: digits(username), password: digits(password), deviceId },
        LANG,
      ),
      { failOn401: true },
    ),
  loginToken: () => (session: Session) =>
    post<LoginToken & { IsSuccessful?: boolean }>('Login/LoginToken', {
      username: session.username,
      guid: session.guid,
    }),
  registerDevice: (phone: object) => post<RegisteredDevice>('registration/devices', phone),
  updateDeviceInfo: (phone: object) => post('registration/devices/update', phone),
  getGiftOrders_VC: (code: string) => (session: Session) =>
    mark(get('NewGiftCard/VC_GetOrders', ['code', code]), {
      sign: [session.activationTicket || undefined, code],
    }),
  getCvv2_VC: (id: Id) => get('NewGiftCard/VC_GetCvv2', ['Id', id]),
};
