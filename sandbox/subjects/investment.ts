/*
 * Sells a fund's units at the counter, to people who are identified by national code and birth
 * date rather than by a login. The person is looked up again when paying, so the payment doesn't
 * rely on an earlier answer. Money goes from the card's account to the bank's own, and
 * `subscribers` then remembers the national code, which can subscribe once.
 */
import type { InvestmentBounds, Shareholder } from '@/api/answers/counter';
import type { Operation } from '@/api/answers/transfers';
import type { Bank } from '../bank';
import { book } from '../books/book';
import { counterCard } from '../books/cards';
import { payment } from '../books/deeds';
import { house } from '../books/house';
import { people } from '../books/people';
import { done } from '../books/receipts';
import { ibanRecipient } from '../books/recipients';
import { amountIn } from '../books/transactions';
import { dateText } from '../dates';
import { refuse, subject } from '../subject';

/**
 * `min` and `max` are themselves allowed, and an amount has to be a multiple of `coefficient`.
 */
const bounds: InvestmentBounds = { min: 1_000_000, max: 50_000_000, coefficient: 100_000 };
const service = 'Investment';
const title = { fa: 'پذیره‌نویسی', en: 'Subscription' };

/** The national codes that have had their one subscription. */
const subscribers = book('subscribers', (): string[] => []);

/** The securities registry knows all the bank's customers. `birthDate` is Jalali, with or without strokes. */
function shareholder(bank: Bank, nationalCode: string, birthDate: string): Shareholder {
  // Only the strokes go, so `1370/01/05` equals `13700105`, but `1370/1/5` becomes `137015` and
  // doesn't match.
  const digits = (date: string) => date.replaceAll('/', '');
  const person =
    people(bank).find(
      (one) => one.nationalCode === nationalCode && digits(one.birthDate) === digits(birthDate),
    ) ?? refuse('با این مشخصات کسی در سجام ثبت‌نام نکرده است.', 'The registry knows nobody with these data.');
  const { id, name, family: familyName } = person;
  return { id, name, familyName, fatherName: 'محمود', nationalCode, birthDate: person.birthDate };
}

/** The subscription of a fund's units at the counter. */
export const investment = subject((on) => {
  on.open.post<Shareholder>('Sejam/GetPersonInfo', ({ bank, sent }) =>
    shareholder(bank, sent.text('nationalCode'), sent.text('birthDate')),
  );

  // Here alone a success is told by its error code.
  on.open.post('TransferMoney/Satna/VC_GetIbanSummary', ({ bank, sent }) => ({
    owner: ibanRecipient(bank, sent.text('iban')).fullName,
    errorCode: '0',
  }));

  on.open.get<InvestmentBounds>('Sejam/GetConfigs', () => bounds);

  on.open.post<Operation>('Sejam/Pay', (question) => {
    const { bank, sent } = question;
    const { nationalCode } = shareholder(bank, sent.text('nationalCode'), sent.text('birthDate'));
    ibanRecipient(bank, sent.text('sheba'));
    const amount = amountIn(sent);
    // 1,100,000 passes, while 1,050,000 leaves a remainder of 50,000 and is refused. The
    // coefficient is turned into a BigInt because `%` throws when a BigInt meets a plain number.
    if (amount < bounds.min || amount > bounds.max || amount % BigInt(bounds.coefficient))
      refuse('این مبلغ برای پذیره‌نویسی مجاز نیست.', "A subscription can't have this amount.", 13);
    const card = counterCard(question, sent.part('cardInfo'), { service: 'TopUp', amount });
    if (subscribers(bank).includes(nationalCode))
      refuse('با این کد ملی پیش‌تر پذیره‌نویسی شده است.', 'This national code has subscribed already.', 94);

    const paid = { from: card.account, to: house.bank, amount: String(amount), card: card.number };
    // Nobody is logged in at the counter, so the card's holder stands in as the customer of the
    // receipt.
    const answer = done(
      { ...question, holder: card.holder },
      {
        service,
        type: 62,
        title,
        deed: payment({ ...paid, service, title }),
        rows: [
          { label: { fa: 'مبلغ', en: 'Amount' }, value: paid.amount, type: 'Amount' },
          { label: { fa: 'کد ملی صاحب سهام', en: 'National ID' }, value: nationalCode },
        ],
      },
    );
    // The code is noted only after `done` has returned, so a payment refused on the way doesn't
    // use up the one subscription.
    subscribers(bank).push(nationalCode);
    // Tehran's clock, in ISO form.
    const [day, time] = dateText(bank.now(), 'en').split(' ');
    // `2024/05/01 13:45` becomes `2024-05-01T13:45:00`; the seconds are fixed because the text has
    // none.
    return { ...answer, executionDate: `${day.replaceAll('/', '-')}T${time}:00` };
  });
});
