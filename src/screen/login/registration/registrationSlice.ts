import { usesAndroidRoad } from '@/platform/os';
import { actionCreator } from '@/state/actionCreator';
import { createReduxConstant } from '@/state/createReduxConstant';
import { sliceReducer } from '@/state/sliceReducer';

const name = createReduxConstant('REGISTRATION');

export const registrationTypes = {
  SET_CUSTOMER: name('SET_CUSTOMER'),
  SAGAS_SET_CUSTOMER: name('SAGA_SETCUSTOMER'),
  SET_LOADING: name('SET_LOADING'),
  SAGAS_SET_LOADING: name('SAGA_SET_LOADING'),
  SAGAS_SEND_SMS: name('SAGA_SEND_SMS'),
  SAGAS_CHECK_CODE: name('SAGA_CHECK_CODE'),
  SAGAS_COMPLETE_ACTIVATION: name('SAGA_COMPLETE_ACTIVATION'),
  CHANGE_STEP: name('CHANGE_STEP'),
  SET_ACTIVATION_TICKET: name('SET_ACTIVATION_TICKET'),
  SET_REGISTRATION_WARNING_MESSAGE: name('SET_REGISTRATION_WARNING_MESSAGE'),
  SAGAS_REGISTER_DEVICE: createReduxConstant('PUSH_NOTIFICATION')('SAGAS_REGISTER_DEVICE'),
};

export type RegistrationStep =
  | 'GET_USER_INFORMATION'
  | 'SELECT_METHOD'
  | 'VERIFY_BY_SMS'
  | 'VERIFY_BY_FACE'
  | 'CHECK_NATIONAL_CODE_SERIAL';

/** Where the bank is asked to begin: with what it has given out there, the later steps can be done once. */
export const REQUEST_STEP: RegistrationStep = usesAndroidRoad ? 'SELECT_METHOD' : 'GET_USER_INFORMATION';

/** In ASCII digits. Iranians have a national code, others a customer code; the other one is empty. */
export type CustomerData = {
  nationalCode: string;
  customerCode: string;
  mobileNumber: string;
  email: string;
};

export type SmsRequest = Pick<CustomerData, 'mobileNumber' | 'email'> & {
  nationalCode?: string;
  customerCode?: string;
  enviroment: 1;
  /** 1 Android, 2 iOS. */
  os: 1 | 2;
  /** Without it no code is sent, and the customer is asked for the face. */
  sendSms?: boolean;
};

export const smsRequestOf = (
  { nationalCode, customerCode, ...contact }: CustomerData,
  sendSms?: boolean,
): SmsRequest => ({
  ...contact,
  ...(nationalCode && { nationalCode }),
  ...(customerCode && { customerCode }),
  enviroment: 1,
  os: usesAndroidRoad ? 1 : 2,
  sendSms,
});

export type CodeCheck = CustomerData & { ticket: string; activationCode: string };

type Activated = {
  by: 'sms' | 'face';
  customer: CustomerData;
  activationTicket: string | undefined;
  /** Leaves the registration. Only called when all is stored. */
  callback: () => void;
};

export const registrationActions = {
  setCustomer: actionCreator<CustomerData>(
    registrationTypes.SET_CUSTOMER,
    registrationTypes.SAGAS_SET_CUSTOMER,
  ),
  setLoading: actionCreator<boolean>(registrationTypes.SET_LOADING, registrationTypes.SAGAS_SET_LOADING),
  /** `onRefused` hears that no SMS comes: an earlier code still counts. */
  sendSms: actionCreator<SmsRequest & { onRefused?: () => void }>(registrationTypes.SAGAS_SEND_SMS),
  checkCode: actionCreator<CodeCheck & Pick<Activated, 'callback'>>(registrationTypes.SAGAS_CHECK_CODE),
  /** The bank has activated the phone: stores that, tells the customer and goes on. */
  completeActivation: actionCreator<Activated>(registrationTypes.SAGAS_COMPLETE_ACTIVATION),
  changeStep: actionCreator<RegistrationStep>(registrationTypes.CHANGE_STEP),
  setActivationTicket: actionCreator<string>(registrationTypes.SET_ACTIVATION_TICKET),
  setRegistrationWarningMessage: actionCreator<string>(registrationTypes.SET_REGISTRATION_WARNING_MESSAGE),
  /** Lets the bank send push messages to this phone. */
  registerDevice: actionCreator<void>(registrationTypes.SAGAS_REGISTER_DEVICE),
};

const initialState = {
  customerData: { nationalCode: '', customerCode: '', mobileNumber: '', email: '' } as CustomerData,
  /** A code is being checked. */
  loading: false,
  step: 'GET_USER_INFORMATION' as RegistrationStep,
  /** Names the SMS whose code is awaited. */
  activationTicket: '',
  /** What the bank remarked when it sent that SMS. */
  registrationWarningMessage: '',
};

export const registrationReducer = sliceReducer(
  initialState,
  {
    [registrationTypes.SET_CUSTOMER]: 'customerData',
    [registrationTypes.SET_LOADING]: 'loading',
    [registrationTypes.CHANGE_STEP]: 'step',
    [registrationTypes.SET_ACTIVATION_TICKET]: 'activationTicket',
    [registrationTypes.SET_REGISTRATION_WARNING_MESSAGE]: 'registrationWarningMessage',
  },
  { lasts: 'login' },
);
