/*
 * Handles what a customer can do to a card: change its first PIN, block it, order a new one and
 * manage the accounts linked to it. Handlers first find the card and check the request, and refuse
 * before anything has changed. Requests that order a card or relink accounts go through
 * authorisedCard, which also checks the card's secrets. They end in one of two ways: link passes a
 * deed to done, while finish passes only a receipt, so its callers make their changes beforehand.
 */
import type { AddableAccounts, CardAccounts, RenewalReasons } from '@/api/answers/cards';
import type { Operation } from '@/api/answers/transfers';
import { type Account, accountKinds, accounts, ownAccount } from '../books/accounts';
import { book } from '../books/book';
import { isBranchCode } from '../books/branches';
import { accountsOn, relinking } from '../books/cardAccounts';
import { type Card, checkSecrets, offeringCard, ownCard } from '../books/cards';
import { done } from '../books/receipts';
import { deciphered } from '../secrets';
import { type CustomerQuestion, refuse, subject, type Text } from '../subject';

type Service = { service: string; type: number; title: Text };
type Row = { label: Text; value: string };

/**
 * Each key is also the change that the deed carries, so link needs just one word to pick the
 * receipt's texts and the work to be done. With satisfies the three keys stay literal, and a
 * misspelt one fails to compile.
 */
const linking = {
  add: { service: 'AddAccountToCard', type: 59, title: { fa: 'اتصال حساب به کارت', en: 'Linking accounts' } },
  changeDefault: {
    service: 'ChangeDefaultAccount',
    type: 45,
    title: { fa: 'تغییر حساب پیش‌فرض', en: 'Changing the default account' },
  },
  remove: {
    service: 'RemoveAccountFromCard',
    type: 80,
    title: { fa: 'انفصال حساب از کارت', en: 'Unlinking the account' },
  },
} satisfies Record<string, Service>;

/** A new card, for one that ends or for one that is lost. */
const newCards = [
  { path: 'Renew', service: 'RenewCard', type: 81, title: { fa: 'تمدید کارت', en: 'Renewing the card' } },
  {
    path: 'Replica',
    service: 'ReplicaCard',
    type: 49,
    title: { fa: 'صدور المثنی', en: 'Replacing the card' },
  },
];

/**
 * The new cards on order in each bank, at most one for a card number. Renewal and replacement
 * share this book, so either kind of order rules out the other.
 */
const cardOrders = book('cardOrders', (): { pan: string; branchCode: string; mobileNumber: string }[] => []);

type Reason = [code: string, fa: string, en: string];
/**
 * The codes run on from this list into the renewal one, so a code names one reason across both.
 */
const replicaReasons: Reason[] = [
  ['1', 'مفقود شدن کارت', 'Lost card'],
  ['2', 'سرقت کارت', 'Stolen card'],
  ['3', 'خرابی کارت', 'Damaged card'],
];
const renewReasons: Reason[] = [['4', 'پایان اعتبار کارت', 'Card expired']];

export const cardServices = subject((on) => {
  // The secrets are checked before the new PIN is looked at. That PIN arrives enciphered and is
  // opened with the request's ticket; 1234 passes, 123 and 12345 are refused.
  on.post<Operation>('Card/ChangeCardPIN', (question) => {
    const { bank, sent } = question;
    const info = sent.part('cardInfo');
    const card = ownCard(question, ({ number }) => number === info.text('pan'));
    if (card.isBlocked) refuse('این کارت مسدود است.', 'This card is blocked.');
    checkSecrets(bank, card, info, { service: 'ChangeCardPIN' }, true);
    // It would count at cash machines, of which this bank has none.
    if (!/^\d{4}$/.test(deciphered(sent.text('newPIN'), sent.text('ticket'))))
      refuse('رمز اول باید چهار رقم باشد.', 'The first PIN needs four digits.');
    const title = { fa: 'تغییر رمز اول کارت', en: 'Changing the first PIN' };
    return finish(question, { service: 'ChangeCardPIN', type: 0, title }, card);
  });

  on.post<Operation>('BlockCard/Block', (question) => {
    const card = offeringCard(question, question.sent.text('cardPan'), 'Card_Block');
    // This flag is what makes a later ChangeCardPIN request refuse the card.
    card.isBlocked = true;
    const title = { fa: 'انسداد کارت', en: 'Blocking the card' };
    return finish(question, { service: 'BlockCard', type: 50, title }, card);
  });

  on.get<RenewalReasons>('RenewReplicaCard', ({ lang }) => {
    // Builds an object of both texts and picks one by the language, so a reason leaves here with a
    // single title.
    const inLanguage = ([code, fa, en]: Reason) => ({ code, title: { fa, en }[lang] });
    return {
      replicaReasons: replicaReasons.map(inLanguage),
      renewReasons: renewReasons.map(inLanguage),
    };
  });

  // The path only shapes the route, and the rest becomes the receipt's service. The first entry
  // gives RenewReplicaCard/Renew with service RenewCard and type 81.
  for (const { path, ...service } of newCards)
    on.post<Operation>(`RenewReplicaCard/${path}`, (question) => {
      const { bank, sent } = question;
      const [branchCode, mobileNumber] = [sent.text('branchCode'), sent.text('mobileNumber')];
      if (!isBranchCode(branchCode)) refuse('شعبه‌ای با این کد یافت نشد.', 'No branch has this code.');
      // Eleven digits starting with 09, such as 09121234567; a country code or spaces are refused.
      if (!/^09\d{9}$/.test(mobileNumber))
        refuse('شماره همراه نادرست است.', "The mobile number isn't valid.");
      // The form fields are checked before the card and its secrets, and the duplicate order after
      // them. All these refusals come before the push and the block below, so a refused request
      // leaves no order and a usable card stays usable.
      const card = authorisedCard(question, 'Card_Replica');
      if (cardOrders(bank).some(({ pan }) => pan === card.number))
        refuse('برای این کارت پیش‌تر کارت تازه سفارش داده شده است.', 'A new card is on order already.');
      cardOrders(bank).push({ pan: card.number, branchCode, mobileNumber });
      // The old card stops as soon as the new one is ordered, not when it arrives.
      card.isBlocked = true;
      return finish(question, service, card, [
        { label: { fa: 'کد شعبه', en: 'Branch' }, value: branchCode },
        { label: { fa: 'تلفن همراه', en: 'Mobile number' }, value: mobileNumber },
      ]);
    });

  on.post<CardAccounts>('CardAccountsList/GetList', (question) => {
    // The account lists name the card by its id, while the requests that change something send its
    // number inside cardInfo.
    const card = ownCard(question, ({ id }) => id === question.sent.number('userCardId'));
    return {
      defaultAccountNumber: card.account,
      cardAccounts: accountsOn(question.bank, card).map(({ number, index }) => ({
        accountNumber: number,
        index,
        accountType: typeOf(question, number),
      })),
    };
  });

  // Offers the customer's accounts that aren't loans and aren't linked to this card yet.
  // AddAccountToCard/DoTransaction applies the same conditions again, since its list comes from
  // the request.
  on.post<AddableAccounts>('AddAccountToCard/GetAddableAccount', (question) => {
    const { bank, holder, sent } = question;
    const card = ownCard(question, ({ id }) => id === sent.number('userCardId'));
    const linked = accountsOn(bank, card).map(({ number }) => number);
    return {
      accountList: accounts(bank)
        .filter((one) => one.holder === holder && one.kind !== 'loan' && !linked.includes(one.number))
        .map(({ id, number }) => ({ id, accountNumber: number, accountType: typeOf(question, number) })),
    };
  });

  on.post<Operation>('AddAccountToCard/DoTransaction', (question) => {
    const { bank, sent } = question;
    const card = authorisedCard(question, 'Add_AccountTo_Card');
    const linked = accountsOn(bank, card);
    // Every wanted number is checked before link is called, so one bad number refuses the whole
    // request and no account is linked.
    const added = sent.texts('accountNumberList').map((wanted) => {
      if (linked.some(({ number }) => number === wanted))
        refuse('این حساب پیش‌تر متصل شده است.', 'This account is linked already.');
      return ownAccount(question, ({ number, kind }) => number === wanted && kind !== 'loan');
    });
    // An empty list passes the map above without a single check, so it has to be caught here.
    if (!added.length) refuse('حسابی انتخاب نشده است.', 'No account is chosen.');
    return link(question, 'add', card, added);
  });

  on.post<Operation>('ChangeDefaultAccount/doTransaction', (question) => {
    const card = authorisedCard(question, 'Card_ChangeDefultAccount');
    return link(question, 'changeDefault', card, [furtherAccount(question, card, 'newAccountNumber')]);
  });

  on.post<Operation>('RemoveAccountFromCard/doTransaction', (question) => {
    const card = authorisedCard(question, 'Remove_AccountFrom_Card');
    return link(question, 'remove', card, [furtherAccount(question, card, 'accountNumber')]);
  });
});

/**
 * Gives an empty text for a number with no account in the bank, so a list can still show the
 * entry.
 */
const typeOf = ({ bank, lang }: CustomerQuestion, accountNumber: string) => {
  const account = accounts(bank).find(({ number }) => number === accountNumber);
  return account ? accountKinds[account.kind].name[lang] : '';
};

/**
 * The card must offer the named service and the request's secrets must fit it. The secrets are
 * checked for CardAuthorize, whichever service is wanted.
 */
function authorisedCard(question: CustomerQuestion, service: string) {
  const info = question.sent.part('cardInfo');
  const card = offeringCard(question, info.text('pan'), service);
  checkSecrets(question.bank, card, info, { service: 'CardAuthorize' });
  return card;
}

/** The account that the request names; the default one can be neither removed nor chosen once more. */
function furtherAccount(question: CustomerQuestion, card: Card, field: string) {
  const linked = accountsOn(question.bank, card);
  // The default account has index 1. With accounts at 1 and 2, naming the second finds it, while
  // naming the first gives the same refusal as a number that isn't linked.
  const chosen = linked.find(({ number, index }) => number === question.sent.text(field) && index !== 1);
  if (!chosen) return refuse('این حساب را نمی‌توان انتخاب کرد.', "This account can't be chosen.");
  // Being linked isn't enough: the account must also be the asking customer's own.
  return ownAccount(question, ({ number }) => number === chosen.number);
}

/**
 * The const assertion keeps the type as the literal 'CardPan' instead of widening it to string.
 */
const cardRow = ({ number }: Card) =>
  ({ label: { fa: 'کارت', en: 'Card' }, value: number, type: 'CardPan' }) as const;

/**
 * Changes no links itself: the deed names the card, the kind of change and the account numbers,
 * and done receives it with the receipt.
 */
const link = (question: CustomerQuestion, change: keyof typeof linking, card: Card, changed: Account[]) =>
  done(question, {
    ...linking[change],
    deed: relinking({ pan: card.number, change, numbers: changed.map(({ number }) => number) }),
    accounts: changed,
    rows: [
      cardRow(card),
      ...changed.map(({ number }) => ({ label: { fa: 'حساب', en: 'Account' }, value: number })),
    ],
  });

/**
 * Passes no deed, so whatever the service alters must be altered before this call. The card's row
 * always comes first, then the caller's rows.
 */
const finish = (question: CustomerQuestion, service: Service, card: Card, rows: Row[] = []) =>
  done(question, { ...service, rows: [cardRow(card), ...rows] });
