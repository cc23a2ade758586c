import { isOlvanaCard } from '@/bank/bankDirectory';
import { resourcesI18n } from '@/i18n';
import { toastService } from '@/platform/toastService';

type Amount = string | number | null | undefined;

/** A screen may add fields of its own to either request. */
type HarimCardRequest = {
  cardInfo: { pan: string; cvv2?: string | null; expirationDate?: string };
  serviceName: string;
  amount: string | number;
};
type HarimAccountRequest = {
  accountInfo: { accountNumber: string };
  serviceName: string;
  destination?: string | null;
  amount: string | number | null;
  appId: number;
};
type HarimRequest = HarimCardRequest | HarimAccountRequest;

/** Asks the bank and tells whether it has agreed. */
type Ask = (request: HarimRequest) => Promise<unknown>;
type OnError = (failure: { message: string }) => void;

const toast = (text: string) => toastService.show(text, 2000, 'failure');

async function send(ask: Ask, request: HarimRequest, onError: OnError) {
  try {
    if (await ask(request)) toastService.show(resourcesI18n.t('Harim.success'), 2000, 'success', 'tick');
  } catch (failure) {
    onError(failure as Error);
  }
}

/** Says that the form lacks something that a code is bound to. */
export const showLack = () => toast(resourcesI18n.t('Harim.fillParams'));

/** Tells why no code comes where a dialog won't do: the field lies in a sheet, which may have closed by then. */
export const toastFailure = (failure: { message?: string }) =>
  toast((!(failure instanceof Error) && failure.message) || resourcesI18n.t('main.connectionError'));

export const TO_OTHER_BANKS = 'AccountSatnaOrCardShetabTransfer';

/** This app, in the requests of accounts. */
export const APP_ID = 7;

/** Year first, two digits each; "00" stands for a part that is not known. */
export const expirationDateOf = (year: string, month: string) =>
  year.padStart(2, '0') + month.padStart(2, '0');

/** Has the bank send a card's dynamic PIN by SMS. */
export async function requestHarim(
  amount: Amount,
  card: string | { number?: string } | null | undefined,
  cvv2: string | null,
  year: string,
  month: string,
  serviceName: string,
  ask: Ask,
  onError: OnError,
  needCvv2 = false,
  extra: object = {},
) {
  const pan = typeof card === 'string' ? card : card?.number;
  const needsAll = serviceName === TO_OTHER_BANKS;
  // Of its own cards the bank knows the rest.
  const isNumberEnough = !needsAll && isOlvanaCard(pan);
  const lacksCvv2 = !cvv2 && (needsAll || needCvv2) && !isNumberEnough;
  const lacksDate = needsAll && !(year && month);
  if (!amount || !pan || lacksCvv2 || lacksDate) return showLack();

  const expirationDate = expirationDateOf(year, month);
  const cardInfo = isNumberEnough ? { pan } : { pan, cvv2, expirationDate };
  return send(ask, { cardInfo, serviceName, amount, ...extra }, onError);
}

const transactionHasDestination = ['TransferMoney', TO_OTHER_BANKS, 'RegisterStandingOrder'];

const unlessZero = <Value>(value: Value) => (value === '0' ? null : value);

/** Has the bank send an account's one-time password by SMS. `onLack` hears what the form still lacks. */
export async function requestHarimAcc_pichak(
  amount: Amount,
  accountNumber: string,
  serviceName: string,
  destination: string | null | undefined,
  ask: Ask,
  onError: OnError,
  onLack: (text: string) => void,
  extra: object = {},
) {
  const lacksDestination = !destination && transactionHasDestination.includes(serviceName);
  if (amount && accountNumber === destination) return onLack(resourcesI18n.t('Harim.sameSourceDest'));
  if (!amount || lacksDestination) return onLack(resourcesI18n.t('Harim.fillParams'));

  const request = {
    accountInfo: { accountNumber },
    serviceName,
    destination: unlessZero(destination),
    amount: unlessZero(amount),
    appId: APP_ID,
    ...extra,
  };
  return send(ask, request, onError);
}

/** The same, with a toast for what the form lacks. */
export const requestHarimAcc = (
  amount: Amount,
  accountNumber: string,
  serviceName: string,
  destination: string | null | undefined,
  ask: Ask,
  onError: OnError,
  extra?: object,
) => requestHarimAcc_pichak(amount, accountNumber, serviceName, destination, ask, onError, toast, extra);

const INTERNAL = 1;
const SATNA = 2;
const PAYA = 3;
const LOAN = 4;

const transferTypes: Record<string, number | undefined> = {
  TransferMoney: INTERNAL,
  AccountBatchTransferMoney: INTERNAL,
  [TO_OTHER_BANKS]: SATNA,
  RegisterStandingOrder: LOAN,
  AccountInstallment: LOAN,
};

/** The `transferType` in an account's request; some services have none. */
export function getTransferTypeHarimAcc(
  serviceName: string,
  isPaya = false,
  isInternal = false,
  isSatna = false,
  isInstallment = false,
) {
  if (isPaya) return PAYA;
  if (isInternal) return INTERNAL;
  const isBatch = serviceName === 'AccountBatchTransferMoney';
  if (isBatch && isSatna) return SATNA;
  if (isBatch && isInstallment) return LOAN;
  return transferTypes[serviceName];
}

const harimServices: Record<string, string | undefined> = {
  RequestGiftCard: 'NewGiftCard',
  RequestChequeBook: 'ChequeBookRequest',
  ChequeAmountConfirm: 'ChequeAmountConfirm',
  AccountBillPayment: 'BillPayment',
  AccountInstallment: 'AccountInstallment',
  RegisterStandingOrder: 'RegisterStandingOrder',
  AccountBatchInstallment: 'AccountBatchTransferMoney',
  PayaTransferMoney: TO_OTHER_BANKS,
  SatnaTransferMoney: TO_OTHER_BANKS,
  PayaBatchTransferMoney: 'AccountBatchTransferMoney',
  SatnaBatchTransferMoney: 'AccountBatchTransferMoney',
  BatchTransferMoney: 'AccountBatchTransferMoney',
};

/** The name under which a cartable item's password is asked for. */
export const convertServiceKeyToHarimServiceName = (serviceKey: string) =>
  harimServices[serviceKey] ?? 'TransferMoney';
