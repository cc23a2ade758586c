/*
 * Answers what paper cheques ask of the registry: customer types, a name lookup, three inquiries,
 * and the acts of registering, transferring and deciding. An inquiry finds its leaf through
 * allowedLeaf under a named rule and returns it as sayadView tells it. An act finds its leaf,
 * builds a Step from the request and hands both to operate, which checks the act against leaf and
 * actor before anything goes to the receipt.
 */
import type { CustomerTypes, NameInquiry, SayadInquiry } from '@/api/answers/cheques';
import type { Operation } from '@/api/answers/transfers';
import { jalaliDigits } from '../../books/cheques/leaf';
import { knownParty, partyTypes } from '../../books/cheques/parties';
import { allowedLeaf, namedLeaf } from '../../books/cheques/registry';
import { refuse, subject } from '../../subject';
import { checkDrawersPin, kind, operate, transferIn, writingIn } from './operate';
import { sayadView } from './views';

const registering = kind('PichakRegisterCheque', 'ثبت چک', 'Registering the cheque');
const transferring = kind('PichakTransferCheque', 'انتقال چک', 'Transferring the cheque');
/**
 * Accepting and rejecting share one service name, so only the title tells their receipts apart.
 */
const accepting = kind('PichakConfirmCheque', 'تایید چک', 'Accepting the cheque');
const rejecting = kind('PichakConfirmCheque', 'رد چک', 'Rejecting the cheque');

/** The central bank's registry, as paper cheques use it. */
export const sayad = subject((on) => {
  on.get<CustomerTypes>('Pichak/GetCustomerTypes', ({ lang }) => ({
    objects: Object.entries(partyTypes).map(([value, { title, code }]) => ({
      value,
      title: title[lang],
      placeHolder: code[lang],
    })),
  }));

  on.post<NameInquiry>('Pichak/GetNameInquiry', ({ bank, sent }) => {
    const party = knownParty(bank, sent.text('idCode'));
    return party
      ? { name: party.name }
      : refuse('شخصی با این شناسه یافت نشد.', 'Nobody has this identifier.');
  });

  for (const [by, rule] of [
    ['Holder', 'askAsHolder'],
    ['Transfer', 'askAsHolder'],
    ['Issuer', 'askAsDrawer'],
  ] as const)
    on.post<SayadInquiry>(`Pichak/${by}Inquiry`, (question) => ({
      response: sayadView(allowedLeaf(question, rule)),
    }));

  on.post<Operation>('Pichak/Register', (question) => {
    const { sent } = question;
    const leaf = allowedLeaf(question, 'register');
    // The form lets both stay empty: the Sayad id names the leaf.
    const differs = (field: string, printed: string) => ![printed, ''].includes(sent.text(field));
    // An empty field passes, but a filled one must equal the leaf's text exactly: "0123" against
    // "123" is refused.
    if (differs('seriesNo', leaf.series) || differs('serialNo', leaf.serial))
      refuse('سری و سریال با شناسه صیاد همخوانی ندارد.', "Series and serial don't match the Sayad id.");
    // A date that can't be read has NaN as its time. The empty text passed on for it fails the
    // pattern in writingIn, so the customer gets that refusal.
    const due = new Date(sent.text('dueDate'));
    const data = writingIn(
      question,
      Number.isNaN(due.getTime()) ? '' : jalaliDigits(due),
      sent.list('persons'),
    );
    // The PIN is checked for the very amount that will be written, so writingIn has to come first.
    checkDrawersPin(question, leaf, { service: registering.service, amount: data.amount });
    return operate(question, leaf, { act: 'register', data }, registering);
  });

  on.post<Operation>('Pichak/TransferCheque', (question) =>
    operate(
      question,
      allowedLeaf(question, 'transfer'),
      transferIn(question, question.sent.list('persons')),
      transferring,
    ),
  );

  on.post<Operation>('Pichak/ConfirmCheque', (question) => {
    const requestType = question.sent.text('requestType');
    // Without this check an empty or unknown answer would count as a rejection, since only "1"
    // makes data true.
    if (!['0', '1'].includes(requestType))
      refuse('نوع درخواست مشخص نیست.', "The request doesn't say yes or no.");
    const data = requestType === '1';
    return operate(question, namedLeaf(question), { act: 'decide', data }, data ? accepting : rejecting);
  });
});
