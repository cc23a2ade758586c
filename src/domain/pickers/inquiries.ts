import type { CardOwner } from '@/api/answers/destinations';
import type { LoanStatus } from '@/api/answers/loans';
import { bankApi } from '@/api/bankApi';
import type { HttpResponse } from '@/api/http';
import type { CardInfo } from '@/api/requests';
import type { Answer, Envelope } from '@/api/rows';
import { virtualCounterApi } from '@/api/virtualCounterApi';
import { resourcesI18n } from '@/i18n';
import { answerOrThrow, messageOf, wordsOf } from '@/state/askBank';

// What the forms ask the bank while they are filled in. `fromCounter` asks without a login.

const clientOf = (fromCounter: boolean) => (fromCounter ? virtualCounterApi : bankApi);

/** Who a transfer goes to. */
export type DestinationOwner = {
  accountOwners: string;
  accountNumber: string;
  accountFirstNames?: string;
  accountLastNames?: string;
  /** Of cards only. The transfer sends these two back unchanged. */
  TransferInfo?: string;
  InquiryTransactionId?: string;
};

/** An answer that names nobody is a failure too. */
function named(owner: DestinationOwner) {
  const { accountOwners, accountLastNames, accountFirstNames } = owner;
  if (accountOwners || accountLastNames || accountFirstNames) return owner;
  throw resourcesI18n.t('common.noInquiry');
}

async function accountOwner(number: string) {
  const said = await answerOrThrow(() => bankApi.getDestinationSummary(number), messageOf);
  const { accountOwners, accountFirstNames, accountLastNames } = said;
  const accountNumber = said.accountNumber ?? number;
  return named({ accountOwners, accountNumber, accountFirstNames, accountLastNames });
}

async function ibanOwner(iban: string, isSatna: boolean) {
  const said = await answerOrThrow(
    () => bankApi.getIbanDestinationSummary(iban.replace('IR', ''), undefined, isSatna),
    messageOf,
  );
  const { owner: accountOwners, firstName: accountFirstNames, lastName: accountLastNames } = said;
  return named({ accountOwners, accountNumber: iban, accountFirstNames, accountLastNames });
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
  const { fullName, firstName, lastName, transferInfo, inquiryTransactionId } = await answerOrThrow(
    () =>
      fromCounter
        ? virtualCounterApi.getCardDestinationSummary(sourceCard, number, withNationalCode)
        : bankApi.getCardDestinationSummary(sourceCard, number),
    messageOf,
  );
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
  const { isSuccessful, extendedMessage, ...owner } = await answerOrThrow(
    async (): Promise<{ data: Answer<CardOwner | LoanStatus> }> =>
      cardStatusOnly
        ? virtualCounterApi.getCardInfo(number)
        : virtualCounterApi.getCardDestinationSummary(card, number, withNationalCode, forAdd),
    wordsOf,
  );
  return owner;
}

async function detailsOf<Answer extends Envelope>(request: () => Promise<HttpResponse<Answer>>) {
  const { isSuccessful, message, ...details } = await answerOrThrow(request, messageOf);
  return details;
}

/** What is due for a mobile number. */
export const getBillIdFromPhone = (mobile: string, fromCounter = false) =>
  answerOrThrow(() => clientOf(fromCounter).getBillIdFromPhone(mobile), messageOf);

/** Whether the customer has saved the bill already. */
export const checkBillRedundant = async (billId: string) =>
  (await answerOrThrow(() => bankApi.billIsRedundant(billId), messageOf)).result;

/** A toll tag of the customer's own, or with `isDestination` somebody else's. */
export async function getETCInfo(serial: string, isDestination = false, fromCounter = false) {
  const ask = () =>
    isDestination ? clientOf(fromCounter).getDestEtcInfo(serial) : bankApi.getEtcInfo(serial);
  return (await answerOrThrow(ask, messageOf)).info;
}

/** What a toll tag may be charged with. */
export const getChargeAmountConfig = (fromCounter = false) =>
  detailsOf(clientOf(fromCounter).getChargeAmountConfig);

/** How a loan stands, by its card or its account. Only cards can be asked for without a login. */
export const getLoanAocInfo = (number: string, isCard: boolean, fromCounter = false) =>
  detailsOf(() => (isCard ? clientOf(fromCounter).getCardInfo(number) : bankApi.getAccountInfo(number)));

export const getTopUpValidAmounts = (fromCounter = false) =>
  detailsOf(clientOf(fromCounter).getTopUpValidAmount);

/** How many vouchers one purchase may hold. */
export const getVoucherMaxCount = async (fromCounter = false) =>
  (await answerOrThrow(clientOf(fromCounter).getVoucherMaxCount, messageOf)).maximumVoucherCount;
