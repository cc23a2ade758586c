/*
 * Builds the calls for logging in, registering the device, checking for updates, tokens, gift
 * cards and opening an account. An entry yields a request, or a function of the session where the
 * request needs the user's name, `guid` or activation ticket. The steps of opening an account come
 * mostly from `opening`, which ties a path to the fields to be signed; the caller carries values
 * such as the ticket from one step to the next. Paying and issuing are wrapped in `once`.
 */
import { apiLevel, os, osVersion } from '@/platform/os';
import type { BankBranches } from '../answers/branches';
import type { TokenTabs } from '../answers/cartable';
import type { BinServices } from '../answers/counter';
import type {
  GiftCardCvv2,
  GiftCardFee,
  GiftCardOrders,
  GiftCardResult,
  GiftCardSpecification,
} from '../answers/giftCards';
import type { Login, LoginToken } from '../answers/login';
import type {
  AccountProfile,
  Applicant,
  NewAccount,
  NewCard,
  OpeningResult,
  OpeningStep,
  Provinces,
} from '../answers/openAccount';
import type { FaceRegistration, RegisteredDevice } from '../answers/registration';
import type { ChannelsInfo, CulturedDate, VersionInfo } from '../answers/settings';
import { getVersion } from '../baseUrl';
import { loginFields } from '../requestFields';
import type { GiftCardHandOver, GiftCardOrderRequest, GiftCardPin } from '../requests';
import { get, type Id, LANG, type Marks, mark, once, post, type Session } from '../rows';
import { type OfCard, type TokenActivation, type TokenRemoval, tokenChange } from './cartable';

/** A missing ticket is signed as a missing value, not as an empty one. */
const ticketOf = (session: Session) => session.activationTicket || undefined;

/** A step of opening an account, signed over the fields of it that are named. */
const opening =
  <Fields = OpeningStep>(path: string, ...signed: string[]) =>
  (step: Record<string, unknown>) => {
    // Each step made here gets `failOn401`, whether or not it names fields to sign.
    const request = mark(post<Fields>(`NewOpenAccount/${path}`, step), { failOn401: true });
    // The values are signed in the order in which the names were listed, not in the order of the
    // step's own keys: `Register` signs ticket, mobileNumber, customerCIF, requestType and appId.
    // A step that names no fields gets no `sign` at all, not an empty list. As `step` is a loose
    // record, the compiler does not catch a misspelt name; its value would simply be undefined.
    return signed.length ? mark(request, { sign: signed.map((name) => step[name]) }) : request;
  };

export const preLoginRows = {
  // `deviceId` is written after the spread, so it wins over a field of the same name from
  // `loginFields`. Null is allowed and is passed on as it is.
  login: (username: string, password: string, deviceId: string | null) =>
    mark(post<Login>('Login/MobileLogin2', { ...loginFields(username, password), deviceId }, LANG), {
      failOn401: true,
    }),
  // `username` and `guid` are read when the returned function gets its session, not when
  // `loginToken` is called. Without a route the mark is still made, with an undefined value.
  loginToken: (route?: Marks['route']) => (session: Session) =>
    mark(
      post<LoginToken & { IsSuccessful?: boolean }>('Login/LoginToken', {
        username: session.username,
        guid: session.guid,
      }),
      { route },
    ),

  // The two systems differ in path and in the name of the last parameter: Android sends its API
  // level, anything else is treated as iOS and sends the system's version. `getVersion()` is
  // called anew for each check.
  checkForUpdate: () =>
    os === 'android'
      ? get<VersionInfo>(
          'Version/AndroidInfo',
          ['ClientVersion', getVersion()],
          ['CurrentApiLevel', apiLevel],
        )
      : get<VersionInfo>(
          'Version/IosInfo',
          ['ClientVersion', getVersion()],
          ['CurrentIosVersion', osVersion],
        ),
  registerDevice: (phone: object) => post<RegisteredDevice>('registration/devices', phone),
  updateDeviceInfo: (phone: object) => post('registration/devices/update', phone),
  getChannelsInfo: () => get<ChannelsInfo>('GetChannelsInfo', ['AppId', 7]),
  // `type` is passed with a null value on purpose of the call's shape: the parameter is named, not
  // dropped.
  getBankBranches: () => get<BankBranches>('bank-branches', ['type', null], LANG),
  getPublicServices: () => get<BinServices[]>('GetPublicServices', LANG),
  getDate: () => get<CulturedDate>('DateTime/GetCurrentCulturedDate', LANG),
  getProvince: () => get<Provinces>('ProvinceCity/GetProvincesCities'),

  getDalviraTabs: () => get<TokenTabs>('Token/TabList'),
  // The four token calls go through `tokenChange` from the cartable, so a change there reaches
  // these as well. The holder inquiry below them is a plain post.
  activateDalviraAccountToken_VC: (token: TokenActivation) =>
    tokenChange('TokenAccountActivation/VC_Activation', token),
  activateDalviraCardToken_VC: (token: OfCard & TokenActivation) =>
    tokenChange('TokenCardActivation/VC_Activation', token),
  deleteDalviraToken_VC: (token: TokenRemoval) => tokenChange('TokenAccountActivation/VC_Remove', token),
  deleteDalviraTokenCard_VC: (token: OfCard & TokenRemoval) =>
    tokenChange('TokenCardActivation/VC_Remove', token),
  inquiryDalveraCardHolder: (
    holder: OfCard & { nationalCode: string; customerCode: string; appId: number },
  ) => post('CardHolderInquiry', holder),

  // The gift card calls mirror those of `otherRows` under `VC_` paths, with the same request
  // types. Only the list of orders needs the session, because it signs the activation ticket.
  getGiftSpecification_VC: () => get<GiftCardSpecification>('NewGiftCard/VC_GetSpecifications'),
  getGiftFee_VC: () => get<GiftCardFee>('NewGiftCard/VC_GetFee'),
  getCvv2_VC: (id: Id) => get<GiftCardCvv2>('NewGiftCard/VC_GetCvv2', ['Id', id]),
  /** `code` is the customer's national code. */
  getGiftOrders_VC: (code: string) => (session: Session) =>
    mark(get<GiftCardOrders>('NewGiftCard/VC_GetOrders', ['code', code]), {
      sign: [ticketOf(session), code],
    }),
  giftRequest_VC: once((order: GiftCardOrderRequest) =>
    mark(post<GiftCardResult>('NewGiftCard/VC_GiftCardRequest', order), { failOn401: true }),
  ),
  recieveCode_VC: () => post('SendOtpForCustomer/VC_Register', null),
  sendCode_VC: (pin: GiftCardPin) => post('NewGiftCard/VC_GiftCardPin', pin),
  sendToClient_VC: (order: GiftCardHandOver) => post('NewGiftCard/VC_Update', order),

  // Not made with `opening`, since it signs the ticket of the session and not a field of the step.
  // The order is ticket, national code, mobile number, birth date. `requestType` is sent but not
  // signed, and this request carries no `failOn401`.
  openAccountUserVerification:
    (applicant: { nationalCode: string; mobileNumber: string; birthDate: string; requestType: string }) =>
    (session: Session) =>
      mark(post<OpeningStep>('NewOpenAccount/VerifyInitialInfo3', applicant), {
        sign: [ticketOf(session), applicant.nationalCode, applicant.mobileNumber, applicant.birthDate],
      }),
  checkPanAndNationalCode: opening<OpeningStep & { result: unknown }>('CheckCardNationalCode'),
  checkCardInfo: opening('CheckCardInfo'),
  openAccountHarim: opening('HarimForCard'),
  openAccountPersonalInfo: opening<OpeningResult<Applicant>>(
    'GetPersonInfo2',
    'ticket',
    'nationalCode',
    'mobileNumber',
    'birthDate',
  ),
  openAccountRegister: opening('Register', 'ticket', 'mobileNumber', 'customerCIF', 'requestType', 'appId'),
  openAccountCodeVerification: opening(
    'Verification',
    'ticket',
    'mobileNumber',
    'customerCIF',
    'password',
    'requestType',
    'appId',
  ),
  // A plain post without signing; the ticket, if there is one, travels in the body.
  faceDetectionRegister: (face: { nationalCardSerial: string; nationalCode: string; ticket?: string }) =>
    post<FaceRegistration>('FaceDetection/Register', face),
  faceDetectionLogin: (face: object) => post('FaceDetection/Login', face),
  /** Keeps the opening under a tracking code, the inner `result`. */
  openAccountGenerateTransaction: opening<OpeningResult<{ result: string }>>('GenerateTransaction'),
  /** `aData` is what was kept, as JSON. */
  openAccountFindTrnasaction: opening<OpeningResult<{ id: string; aData: string }>>('FindTransactionById'),
  openAccountUpdateTransaction: opening<OpeningResult<{ id?: string }>>('UpdateTransaction'),
  openAccountGetShahab: opening<OpeningResult<unknown>>(
    'GetShahabCode',
    'ticket',
    'customerCode',
    'identificationNo',
    'appId',
  ),
  openAccountIDConfirmation: opening<OpeningResult<{ customerCode: string }>>('CreateEditCustomer'),
  openAccountCardIssuance: once(opening<OpeningResult<NewCard>>('CardIssuance')),
  // Cannot come from `opening`, which posts a step; this is a GET without any input, though its
  // answer has the same `OpeningResult` wrapping.
  accountType: () =>
    get<OpeningResult<{ accountProfileResult: AccountProfile[] }>>('NewOpenAccount/GetAccountProfiles'),
  openAccountPayment: once(opening<OpeningResult<unknown>>('Pay')),
  payCreateAccount: once(opening<OpeningResult<NewAccount>>('PayCreateAccount')),
};
