/*
 * Answers a drawer's requests about cheque books, on paper and digital: listing an account's books
 * and their leaves, a leaf's history, blocking it, confirming its amount and ordering a new book.
 * The bank keeps leaves in one flat list, and a book is put together here from those that share an
 * account and a series. Requests about one leaf go through `leafBySerial`, which demands the rule
 * for the act; the two that change it then check the drawer's PIN and hand a step to `operate`.
 * Both kinds of order meet in `orderBook`.
 */
import type { ChequeBookRequests } from '@/api/answers/chakad';
import type { Cheque, ChequeBooks, ChequeHistory, Cheques } from '@/api/answers/cheques';
import type { Operation } from '@/api/answers/transfers';
import { accountKinds, askedAccount, checkAccountPin } from '../../books/accounts';
import { isBranchCode } from '../../books/branches';
import { jalaliDigits, type Leaf, leafStatuses, statusKeyOf } from '../../books/cheques/leaf';
import { actorOf } from '../../books/cheques/parties';
import { row } from '../../books/cheques/receiptLines';
import { bookOrder, bookRequests, findLeaf, leaves } from '../../books/cheques/registry';
import { demand, may, type Rule } from '../../books/cheques/rules';
import { checkActivated } from '../../books/cheques/signatures';
import { done } from '../../books/receipts';
import { amountIn, balanceOf } from '../../books/transactions';
import { dateText } from '../../dates';
import type { Fields } from '../../fields';
import { ibanOf } from '../../numbers';
import { type CustomerQuestion, refuse, subject } from '../../subject';
import { checkDrawersPin, chequeAccount, kind, operate } from './operate';
import { BRANCH, BRANCH_PREFIX } from './views';

/** The drawer's side: books, their leaves, and what the own bank does with a leaf. */
export const chequeBooks = subject((on) => {
  on.get<ChequeBooks>('Cheque/ChequeList', (question) => {
    const { bank, lang } = question;
    const { number, name, kind } = askedAccount(question);
    const all = leaves(bank).filter(({ account }) => account === number);
    // A leaf that is neither PS nor NP counts as not passed, whatever its status: of 25 leaves, 10
    // PS and 12 NP leave 3. Paper and digital leaves are counted together.
    const count = (key: string) => all.filter((leaf) => statusKeyOf(leaf) === key).length;
    return {
      accountNumber: number,
      accountName: name,
      accountType: accountKinds[kind].name[lang],
      accountIBan: ibanOf(number),
      accountLastBalance: Number(balanceOf(bank, number)),
      passedChequesNumber: count('PS'),
      notProcessedChequesNumber: count('NP'),
      notPassedChequesNumber: all.length - count('PS') - count('NP'),
      chequeSeries: seriesOf(all.filter(({ isDigital }) => !isDigital)),
      chequeDigitalSeries: seriesOf(all.filter(({ isDigital }) => isDigital)),
    };
  });

  on.post<Cheques>('Cheque/SerieDetail', (question) => {
    const { number } = askedAccount(question);
    const serie = question.sent.text('serie');
    // The account is part of the match, so a series that belongs to another account finds nothing
    // and is refused.
    const book = leaves(question.bank).filter(
      ({ account, series }) => account === number && series === serie,
    );
    if (!book.length) refuse('دسته‌چکی با این سری یافت نشد.', 'There is no such cheque book.');
    return { cheques: book.map((leaf) => listed(question, leaf)) };
  });

  on.post<ChequeHistory>('Cheque/GetChequeHistory', (question) => {
    const { history, isDigital } = leafBySerial(question, 'readLeaf');
    // A digital cheque's lines stay Persian, since the app chooses their icons by them.
    const told = (line: string) => (question.lang === 'en' && !isDigital ? inEnglish(line) : line);
    // The bank stores just the status reached at each change, so the old one is taken from the
    // entry before. The first entry looks at index -1, finds undefined and shows '-'. This relies
    // on the history being in order of time.
    return {
      history: history.map(({ at, status }, index) => ({
        oldChequeStatus: told(history[index - 1]?.status ?? '-'),
        newChequeStatus: told(status),
        organizationUnitCode: BRANCH.code,
        organizationUnitName: BRANCH.name[question.lang],
        changeDateTime: dateText(at, question.lang),
      })),
    };
  });

  on.post<Operation>('BlockCheque/DoTransaction', (question) => {
    // The rule is demanded while the leaf is looked up, so a leaf that can't be blocked is refused
    // before the PIN is checked.
    const leaf = leafBySerial(question, 'block');
    checkDrawersPin(question, leaf, { service: 'BlockCheque' });
    return operate(
      question,
      leaf,
      { act: 'block', data: null },
      kind('BlockCheque', 'مسدود کردن چک', 'Blocking the cheque', 14),
    );
  });

  on.post<Operation>('ChequeAmountConfirm/DoTransaction', (question) => {
    const leaf = leafBySerial(question, 'confirmAmount');
    // One text is used for both the PIN check and the step, so the amount that is confirmed is the
    // one the PIN check was given.
    const amount = String(amountIn(question.sent));
    const confirming = kind('ChequeAmountConfirm', 'تایید مبلغ چک', "Confirming the cheque's amount", 10);
    checkDrawersPin(question, leaf, { service: confirming.service, amount });
    return operate(question, leaf, { act: 'confirmAmount', data: amount }, confirming);
  });

  on.post<Operation>('Cheque/RequestChequeBook', (question) => {
    const { sent } = question;
    // A paper order carries the account's fields at the top level of the request; the digital one
    // below has them in `sourceAccountInfo`.
    return orderBook(question, sent, false, sent.number('chequeBookType'), sent.text('branchCode'));
  });

  on.post<Operation>('Chakad/DigitalChequebookRequest', (question) => {
    const { sent } = question;
    checkActivated(question);
    const code = sent.text('branchCode');
    // The digital request writes the branch with a prefix, which is cut off here: with a prefix of
    // "AB", "AB12" becomes "12". A code without it becomes empty and is left to the branch check
    // in `orderBook`.
    const branch = code.startsWith(BRANCH_PREFIX) ? code.slice(BRANCH_PREFIX.length) : '';
    return orderBook(question, sent.part('sourceAccountInfo'), true, sent.number('pageCount'), branch);
  });

  on.post<ChequeBookRequests>('Chakad/ViewAccountChequeBookRequests', (question) => {
    const { number } = askedAccount(question);
    // Orders of both kinds are listed together and told apart by `chequeMedia`, D for digital and
    // P for paper.
    const chequebookList = bookRequests(question.bank)
      .filter(({ account }) => account === number)
      .map(({ id, isDigital, at, pageCount, status }) => ({
        requestCode: id,
        chequeMedia: isDigital ? ('D' as const) : ('P' as const),
        requestTime: jalaliDigits(at, true),
        pageCount,
        statusDescription: status[question.lang],
      }));
    return { result: { objectValue: { chequebookList } } };
  });
});

/**
 * The first status text is handled apart from the table. If several statuses share a Persian line,
 * the last one's English is taken, and a text found nowhere, such as the '-' of a first entry,
 * comes back unchanged.
 */
const inEnglish = (text: string) =>
  text === 'چک ثبت شده'
    ? 'Registered'
    : (Object.values(leafStatuses).findLast(({ line }) => line === text)?.en ?? text);

/**
 * Series and serial must both match. The account isn't compared: whether this customer may do the
 * act is left to `demand`, which gets the rule, the leaf and the actor, and also deals with a leaf
 * that wasn't found.
 */
function leafBySerial(question: CustomerQuestion, rule: Rule) {
  const { bank, sent } = question;
  const leaf = findLeaf(
    bank,
    ({ series, serial }) => series === sent.text('series') && serial === sent.text('serial'),
  );
  return demand(rule, leaf, actorOf(question));
}

/**
 * Books come in the order in which their series first appear, numbered from 1. The start and end
 * serials are the first and last in stored order, not the smallest and largest: leaves 101 to 125
 * stored in order give a count of 25, a start of 101 and an end of 125. Paper and digital books
 * are passed separately, so each list has its own numbering.
 */
const seriesOf = (all: Leaf[]) =>
  [...new Set(all.map(({ series }) => series))].map((serie, place) => {
    const serials = all.filter(({ series }) => series === serie).map(({ serial }) => serial);
    return {
      serie,
      count: serials.length,
      index: place + 1,
      startSerial: serials[0],
      endSerial: serials.at(-1),
    };
  });

/**
 * The order of these keys is the order of operations in the answer, and `listed` needs an entry in
 * `offers` for each of them.
 */
const titles = {
  Block: { fa: 'مسدود کردن', en: 'Block' },
  History: { fa: 'تاریخچه', en: 'History' },
  Register: { fa: 'ثبت در صیاد', en: 'Register' },
  Inquiry: { fa: 'استعلام', en: 'Inquiry' },
};

function listed(question: CustomerQuestion, leaf: Leaf): Cheque {
  const actor = actorOf(question);
  const statusKey = statusKeyOf(leaf);
  // Both the list of operations and the permission flags are read from here, so they can't
  // contradict each other. Register means `issue` for a digital leaf and `register` for a paper
  // one.
  const offers = {
    Block: may('block', leaf, actor),
    History: true,
    Register: may(leaf.isDigital ? 'issue' : 'register', leaf, actor),
    // The bank offers it for an old leaf too, and leaves it to the app to say that there is no id.
    Inquiry: may('askAsDrawer', leaf, actor) || !leaf.sayadId,
  };
  // Confirming the amount has a flag but no entry among the operations. A missing Sayad id is sent
  // as undefined, not as an empty text.
  return {
    series: leaf.series,
    serial: leaf.serial,
    sayyadId: leaf.sayadId || undefined,
    statusKey,
    status: leafStatuses[statusKey][question.lang],
    operations: (Object.keys(titles) as (keyof typeof titles)[])
      .filter((key) => offers[key])
      .map((key) => ({ key, title: titles[key][question.lang] })),
    hasBlockPermission: offers.Block,
    hasHistoryPermission: offers.History,
    hasConfirmPermission: may('confirmAmount', leaf, actor),
    hasRegisterPermission: offers.Register,
    hasInquiryPermission: offers.Inquiry,
  };
}

function orderBook(
  question: CustomerQuestion,
  info: Fields,
  isDigital: boolean,
  pageCount: number,
  branchCode: string,
) {
  // The size and the branch are checked before the account is looked up, so an unfit order is
  // refused without touching the PIN.
  if (![10, 25, 50, 100].includes(pageCount))
    refuse('دسته‌چکی با این تعداد برگ صادر نمی‌شود.', 'No cheque book has so many leaves.');
  if (!isBranchCode(branchCode)) refuse('شعبه‌ای با این کد یافت نشد.', 'No branch has this code.');
  // Both PIN checks get this same use, for paper and digital books alike, though the receipts name
  // two different services.
  const use = { service: 'ChequeBookRequest' };
  const account = chequeAccount(question, info, use);
  // A digital book is ordered with a PIN or a code even by an account that is otherwise free of it.
  if (isDigital && account.passwordType === 2) checkAccountPin(question.bank, account, info, use);
  // The order itself is the deed, handed over with the receipt after every check has passed. Type
  // and title are the same for both kinds of book.
  return done(question, {
    service: isDigital ? 'DigitalChequebookRequest' : 'RequestChequeBook',
    type: 11,
    title: { fa: 'درخواست دسته‌چک', en: 'The request for a cheque book' },
    rows: [
      row('شماره حساب', 'Account number', account.number),
      row('تعداد برگ', 'Leaves', String(pageCount)),
      row('کد شعبه', 'Branch code', branchCode),
    ],
    deed: bookOrder({ account: account.number, isDigital, pageCount }),
    accounts: [account],
  });
}
