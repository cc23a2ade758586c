/*
 * Tells a customer who owns the account, IBAN or card that money is to go to, so that the name can
 * be confirmed before a transfer. Recipients come from the books, and each handler reshapes them
 * into the answer its form expects. Both card inquiries share `cardOwner`, which also issues the
 * sealed value that ties a later transfer to this inquiry. The last check only confirms that an
 * IBAN is the customer's own.
 */
import { randomUUID } from 'node:crypto';
import type { AccountOwner, CardOwner, IbanOwner } from '@/api/answers/destinations';
import type { Bank } from '../bank';
import { accounts } from '../books/accounts';
import {
  accountAt,
  accountRecipient,
  cardRecipient,
  IBAN_WITHOUT_INQUIRY,
  IBAN_WITHOUT_SATNA_INQUIRY,
  ibanRecipient,
  NAMED_WHOLE,
  type Recipient,
} from '../books/recipients';
import { ibanOf } from '../numbers';
import { checkSignature, sealed } from '../secrets';
import { refuse, subject } from '../subject';

/** Whose is the account, card or IBAN to which money shall go. */
export const inquiries = subject((on) => {
  on.post<AccountOwner>('TransferMoney/Internal/GetDestinationSummary', ({ bank, sent }) => {
    const { id, number, kind } = accountAt(bank, sent.text('destinationAccountNumber'));
    const { name, family, fullName } = accountRecipient(bank, number);
    return {
      id,
      accountNumber: number,
      accountFirstNames: name,
      accountLastNames: family,
      accountOwners: fullName,
      ...(kind === 'loan' && { targetCode: '0002' }),
    };
  });

  on.get<IbanOwner>('TransferMoney/Satna/GetIbanSummary', ({ bank, sent }) => {
    const recipient = ibanRecipient(bank, sent.text('iban'));
    // `IBAN_WITHOUT_SATNA_INQUIRY` stays silent only when `isSatna` is set; without the flag it is
    // answered with its owner's name.
    const silent = [IBAN_WITHOUT_INQUIRY, ...(sent.flag('isSatna') ? [IBAN_WITHOUT_SATNA_INQUIRY] : [])];
    if (silent.includes(recipient.number))
      return { firstName: '', lastName: '', owner: '', isWithoutInquiry: true };
    return { ...partsOf(recipient), owner: recipient.fullName, isWithoutInquiry: false };
  });

  on.post<CardOwner>('CardTransferMoney/GetDestinationOwner', ({ bank, sent }) =>
    cardOwner(bank, sent.text('destinationPan')),
  );

  on.open.post<CardOwner>('CardTransferMoney/VC_GetDestinationOwner2', (question) => {
    const { bank, sent } = question;
    const destination = sent.text('destinationPan');
    // The signature covers source card, destination and the flag as `1` or `0`, in this order.
    checkSignature(question, sent.part('cardInfo').text('pan'), destination, sent.flag('forAdd') ? '1' : '0');
    return cardOwner(bank, destination);
  });

  on.post('Sayah/CheckData', ({ bank, sent, holder }) => {
    // `ibanNumber` comes without its country letters, so `IR` is put in front; a value that
    // already has them would match nothing.
    const isOwn = accounts(bank).some(
      (account) => account.holder === holder && ibanOf(account.number) === `IR${sent.text('ibanNumber')}`,
    );
    if (!isOwn) refuse('این شبا از آن شما نیست.', "This IBAN isn't yours.");
  });
});

/** What the inquiry gives out for a card and the transfer has to bring back. */
export const transferInfo = (bank: Bank, inquiry: string, destination: string) =>
  sealed(inquiry, destination + bank.secret);

/**
 * For numbers in `NAMED_WHOLE` both name keys are left out, and only the full name is told.
 */
const partsOf = ({ number, name, family }: Recipient) =>
  NAMED_WHOLE.includes(number) ? {} : { firstName: name, lastName: family };

function cardOwner(bank: Bank, number: string): CardOwner {
  const recipient = cardRecipient(bank, number);
  // The same fresh id is sealed and sent back, since the seal can't be recomputed without it.
  const inquiryTransactionId = randomUUID();
  return {
    ...partsOf(recipient),
    fullName: recipient.fullName,
    cardNumber: number,
    transferInfo: transferInfo(bank, inquiryTransactionId, number),
    inquiryTransactionId,
  };
}
