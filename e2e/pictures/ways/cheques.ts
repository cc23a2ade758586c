/*
 * Builds the ways to the paper and the digital cheque pages in two tables that share their sample
 * data and form steps. Each flow is a chain of constants in which a longer one spreads a shorter
 * one, so every stage of a form can be a way of its own. Most of these chains stop before the
 * button that would leave the page, and the next way adds that press.
 */
import { number } from '../../browser';
import { ACCOUNT, account, amount } from '../samples';
import {
  accountPin,
  confirm,
  newer,
  older,
  open,
  openedWith,
  option,
  rent,
  starting,
  tap,
  type,
  type Ways,
  waitFor,
} from '../steps';

const { common } = newer;
const { cheque } = newer.dashboard;
const { ChequeScreen } = older;

/**
 * Puts a fixed ten-digit prefix before a six-digit serial: '110111' becomes 9900000000110111. A
 * serial of another length would change the total of 16 digits.
 */
const sayadId = (serial: string) => `9900000000${serial}`;
const leaf = { series: '1101', serial: '110111', accountNumber: ACCOUNT, passwordType: 3, tokenType: 0 };
/**
 * The same person supplies the national code typed into forms and the `persons` given to the
 * confirming pages, so both show one identity.
 */
const person = { idCode: '0452198739', name: 'آرش کریمی', idType: '1' };
const written = {
  sayyadId: sayadId('110111'),
  seriesNo: '1101',
  serialNo: '110111',
  amount,
  dueDate: '1406/01/15',
  description: 'اجاره',
};
/**
 * Builds fresh parameters for each route, since the pages differ in which cheque they need:
 * chequeUnLocking uses 220104 where chequeLocking uses 220102.
 */
const held = (serial: string) => ({ sayadId: sayadId(serial), chequeType: 1 });

/**
 * Digits only, without the country letters, because it is typed into a field.
 */
const OTHER_IBAN = '370990000000001204418530';
const NATURAL_PERSON = /حقیقی|Natural person/;
/**
 * A finished step that types the sample person's code. It needs a form on which a natural person
 * has already been chosen.
 */
const nationalCode = type(/^(کد ملی|National code)$/i, person.idCode);
/**
 * Opens the date field and submits at once without choosing a day, so the date on which the picker
 * opens is the one taken.
 */
const today = (field: RegExp) => [tap(starting(field)), tap(common.submit)];
/**
 * The part that the paper and the digital form have in common. It opens the reason list just
 * before `rent`, which picks from it.
 */
const terms = [
  type(common.amount, amount),
  type(cheque.destinationIban, OTHER_IBAN),
  type(common.description, written.description),
  tap(starting(common.reason)),
  rent,
];

const series = open('chequeSerieList', { account, serie: leaf.series });
/**
 * Each choice is made in a list opened by the step before it, so the pairs must stay together. The
 * order is complete after the PIN but not sent; chequeBookConfirm adds `confirm`.
 */
const bookOrder = [
  open('requestChequebook', { selectedAccount: account }),
  tap(starting(ChequeScreen.chequeBookType)),
  tap(/^(25|۲۵) /),
  tap(starting(ChequeScreen.branch)),
  tap(number('1001')),
  accountPin,
];
/**
 * Leaves the number typed and the inquiry unsent. inquiryDetails and receiptCheque both go on to
 * send it.
 */
const inquiry = [open('inquiry', { type: 'confirm' }), type(ChequeScreen.sayadChequeId, sayadId('120101'))];
/**
 * Fills the form by hand instead of opening it with parameters. The serial 110112 appears both in
 * the Sayad number and in its own field, so change the two together.
 */
const registration = [
  open('newCheque'),
  type(cheque.sayyadId, sayadId('110112')),
  type(cheque.chequeSerie, '1101'),
  type(cheque.chequeSerial, '110112'),
  ...today(cheque.chequeDueDate),
  ...terms,
];
/**
 * Submits the registration and then names the receiver. The last step waits for the full name,
 * which appears only after the national code is in, so the way doesn't end on a half-loaded page.
 */
const receivers = [
  ...registration,
  tap(cheque.submitAndRegisterReceiver),
  tap(starting(cheque.customerType)),
  tap(NATURAL_PERSON),
  nationalCode,
  waitFor(cheque.fullName),
];

/** Paper cheques, and what the Sayad registry knows of them. */
export const paperCheques: Ways = {
  ...openedWith({
    chequeBook: { selectedAccount: account },
    chequeHistoryScreen: { ...leaf, serial: '110104' },
    confirmCheque: leaf,
    blockChequeScreen: leaf,
    confirmNewCheque: {
      body: { ...written, persons: [person], SourceAccountInfo: { AccountNumber: ACCOUNT, passwordType: 3 } },
    },
    confirmTransferCheque: { ...written, persons: [person], receivers: [person] },
  }),
  // The tab that opens by itself depends on the language.
  chequeScreen: [open('chequeScreen'), tap(cheque.paper, 'tab')],
  chequeSerieList: [series],
  requestChequebook: bookOrder,
  chequeBookConfirm: [...bookOrder, confirm],
  inquiry,
  inquiryDetails: [...inquiry, tap(ChequeScreen.chequeInquery)],
  inquiryDetailsModal: [series, option(/استعلام|inquiry/i)],
  chequeAddReciever: [
    open('inquiry', { type: 'transfer' }),
    type(ChequeScreen.sayadChequeId, sayadId('120102')),
    tap(ChequeScreen.chequeInquery),
    tap(ChequeScreen.transferCheque),
    tap(ChequeScreen.clientType),
    tap(NATURAL_PERSON, 'menuitem'),
    nationalCode,
    type(ChequeScreen.name, person.name),
  ],
  newCheque: registration,
  receiverInformation: receivers,
  receiptCheque: [
    ...inquiry,
    tap(ChequeScreen.chequeInquery),
    tap(ChequeScreen.ConfirmBtn),
    waitFor(older.main.return),
  ],
};

/**
 * Every way about a digital leaf starts here, because the leaf is picked from the open book.
 */
const book = [open('digitalChequeBook'), tap(number('2101'))];
const issuedLeaf = [...book, tap(number('210101'))];
/**
 * Takes leaf 210113, not the one in `issuedLeaf`, and reaches the form through its register
 * button. It ends with the terms filled in and nothing submitted.
 */
const issue = [
  ...book,
  tap(number('210113')),
  tap(cheque.management.register),
  ...today(cheque.dueDate),
  ...terms,
];
/**
 * Begins by confirming the step before it, so it has to follow a page with that button, such as a
 * filled `issue`. The code field comes last, after the person type is chosen.
 */
const recipient = [tap(common.confirmAndContinue), tap(cheque.personType), tap(NATURAL_PERSON), nationalCode];
/**
 * Works on the page already open, which lets the inquiry and the guarantee service share it with
 * different serials.
 */
const inquire = (serial: string) => [type(cheque.sayyadId, sayadId(serial)), tap(common.inquiry)];
/**
 * Blocking and unblocking both ask for these two fields; blocking needs a reason first.
 */
const letter = [
  type(cheque.management.courtLetterNumber, '140512'),
  ...today(cheque.management.courtLetterDate),
];
const transfer = open('transferDigitalCheque', held('220102'));

export const digitalCheques: Ways = {
  ...openedWith({
    chequeCashing: held('220102'),
    chequeLocking: held('220102'),
    chequeUnLocking: held('220104'),
    chequeRejectChakad: held('220102'),
    confirmDigitalCheque: held('220101'),
  }),
  transferDigitalCheque: [transfer],
  'transferDigitalCheque.recipient': [
    transfer,
    ...recipient,
    type(common.ibanNumber, OTHER_IBAN),
    type(common.description, written.description),
    tap(starting(cheque.for)),
    rent,
  ],
  digitalChequeCartable: [open('digitalChequeCartable'), tap(common.understood)],
  digitalChequeInquiryService: [open('digitalChequeInquiryService', { service: 1 }), ...inquire('220105')],
  digitalChequeGuaranteeService: [
    open('digitalChequeGuaranteeService', { service: 2 }),
    ...inquire('220106'),
  ],
  branchSelectorSheet: [open('digitalChequeBook'), tap(common.addRequest), tap(newer.branches.branch)],
  chequeBookSheet: book,
  allChequeBooks: [...book, tap(common.showAll)],
  digitalChequeBookStatus: [...book, open('digitalChequeBookStatus', { type: 'notProcessed' })],
  chequeManagement: issuedLeaf,
  chequeInquiryManagement: [...issuedLeaf, tap(cheque.management.inquiry)],
  chequeHistoryManagement: [...issuedLeaf, tap(cheque.management.history)],
  chequeGuarantorDetermination: [...issuedLeaf, open('chequeGuarantorDetermination')],
  'chequeGuarantorDetermination.guarantor': [
    ...issuedLeaf,
    open('chequeGuarantorDetermination'),
    ...recipient,
  ],
  chequeBlocking: [
    ...issuedLeaf,
    open('chequeBlocking'),
    tap(cheque.management.blockageReson),
    tap(/کلاهبرداری|Fraud/),
    ...letter,
  ],
  chequeUnBlocking: [...issuedLeaf, open('chequeUnBlocking'), ...letter],
  registerDigitalCheque: issue,
  'registerDigitalCheque.summary': [...issue, ...recipient, tap(common.confirmAndContinue)],
};
