import { bankApi } from '../../api/bankApi';
import type { HttpResponse } from '../../api/http';
import type { CardInfo } from '../../api/requests';
import type { Envelope } from '../../api/rows';
import { virtualCounterApi } from '../../api/virtualCounterApi';
import { stringsI18n } from '../../i18n';
import { wordsOf } from '../../state/askBank';

// What the forms ask the bank while they are filled in. `fromCounter` asks without a login.

const clientOf = (fromCounter: boolean) => (fromCounter ? virtualCounterApi : bankApi);

const connectionError = () => stringsI18n.t('main.connectionError');
const failOffline = () => {
  throw connectionError();
};

/** Who a transfer goes to. */
export type DestinationOwner = {
  accountOwners: string;
  accountNumber: string;
  accountFirstNames: string;
  accountLastNames: string;
  /** Of cards only. The transfer sends these two back unchanged. */
  TransferInfo?: string;
  InquiryTransactionId?: string;
};

/** An answer that names nobody is a failure too. */
function named(res: HttpResponse<Envelope>, owner: DestinationOwner, msg: string) {
  const { accountOwners, accountLastNames, accountFirstNames } = owner;
  if (res.data.isSuccessful && (accountOwners || accountLastNames || accountFirstNames)) return owner;
  throw { msg, res, serverError: res.data.message };
}

async function accountOwner(number: string) {
  const response = await bankApi.getDestinationSummary(number);
  const { accountOwners, accountNumber, accountFirstNames, accountLastNames } = response.data;
  const owner = { accountOwners, accountNumber, accountFirstNames, accountLastNames };
  return named(response, owner, 'accountCheckSummery request failure');
}

async function ibanOwner(iban: string, isSatna: boolean) {
  const response = await bankApi.getIbanDestinationSummary(iban.replace('IR', ''), undefined, isSatna);
  const { owner: accountOwners, firstName: accountFirstNames, lastName: accountLastNames } = response.data;
  const owner = { accountOwners, accountNumber: iban, accountFirstNames, accountLastNames };
  return named(response, owner, 'getDestinationSummary request failure');
}

/** The owner of an account or an IBAN; `kind` is the transfer's, such as "satna". */
export const accountCheckSummery = (number: string, kind?: string): Promise<DestinationOwner> =>
  number.length < 24 ? accountOwner(number) : ibanOwner(number, kind === 'satna');

/** The owner of a card. The bank wants to know which card is going to pay. */
export async function cardCheckSummery(
  sourceCard: CardInfo,
  number: string,
  fromCounter = false,
  withNationalCode = true,
): Promise<DestinationOwner> {
  const { data } = await (fromCounter
    ? virtualCounterApi.getCardDestinationSummary(sourceCard, number, withNationalCode)
    : bankApi.getCardDestinationSummary(sourceCard, number));
  if (!data.isSuccessful) throw data.message;
  const { fullName, firstName, lastName, transferInfo, inquiryTransactionId } = data;
  return {
    accountOwners: fullName || [firstName, lastName].filter(Boolean).join(' '),
    accountNumber: number,
    accountFirstNames: firstName || fullName,
    accountLastNames: lastName,
    TransferInfo: transferInfo,
    InquiryTransactionId: inquiryTransactionId,
  };
}

/** The owner of a card as the counter knows them, or with `cardStatusOnly` the loan behind a loan card. */
export async function getVCCardDestinationSummary(
  card: CardInfo,
  number: string,
  cardStatusOnly = false,
  withNationalCode = true,
  forAdd = false,
) {
  const asking = cardStatusOnly
    ? virtualCounterApi.getCardInfo(number)
    : virtualCounterApi.getCardDestinationSummary(card, number, withNationalCode, forAdd);
  const { data } = await asking.catch((failure: Error) => {
    throw failure.message;
  });
  const { isSuccessful, extendedMessage, ...owner } = data;
  if (!isSuccessful) throw wordsOf(data) || connectionError();
  return owner;
}

/** Fails with a text for the customer. */
async function accepted<Answer extends Envelope>(asking: Promise<HttpResponse<Answer>>) {
  const { data } = await asking.catch(failOffline);
  if (!data.isSuccessful) throw data.message || connectionError();
  return data;
}

async function detailsOf<Answer extends Envelope>(asking: Promise<HttpResponse<Answer>>) {
  const { isSuccessful, message, ...details } = await accepted(asking);
  return details;
}

/** What is due for a mobile number. */
export const getBillIdFromPhone = (mobile: string, fromCounter = false) =>
  accepted(clientOf(fromCounter).getBillIdFromPhone(mobile));

/** Whether the customer has saved the bill already. */
export async function checkBillRedundant(billId: string) {
  const { data } = await bankApi.billIsRedundant(billId).catch(failOffline);
  if (!data.isSuccessful) throw data.message;
  return data.result;
}

/** A toll tag of the customer's own, or with `isDestination` somebody else's. */
export async function getETCInfo(serial: string, isDestination = false, fromCounter = false) {
  const asking = isDestination ? clientOf(fromCounter).getDestEtcInfo(serial) : bankApi.getEtcInfo(serial);
  const { data } = await asking.catch(({ message }: Error) => {
    throw message.includes('Network') ? connectionError() : message;
  });
  if (!data.isSuccessful) throw data.message || connectionError();
  return data.info;
}

/** What a toll tag may be charged with. */
export const getChargeAmountConfig = (fromCounter = false) =>
  detailsOf(clientOf(fromCounter).getChargeAmountConfig());

/** How a loan stands, by its card or its account. Only cards can be asked for without a login. */
export const getLoanAocInfo = (number: string, isCard: boolean, fromCounter = false) =>
  detailsOf(isCard ? clientOf(fromCounter).getCardInfo(number) : bankApi.getAccountInfo(number));

export const getTopUpValidAmounts = (fromCounter = false) =>
  detailsOf(clientOf(fromCounter).getTopUpValidAmount());

/** How many vouchers one purchase may hold. */
export const getVoucherMaxCount = async (fromCounter = false) =>
  (await accepted(clientOf(fromCounter).getVoucherMaxCount())).maximumVoucherCount;
