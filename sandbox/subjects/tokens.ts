/*
 * Lets a phone activate and remove the tokens that the bank has issued, and checks whether a card
 * belongs to a customer. The services for accounts and cards share the same two handlers, which
 * find the token by what the phone sends. Its `phoneId` is the only state that changes: activation
 * sets it and removal clears it.
 */
import type { TokenTabs } from '@/api/answers/cartable';
import { cards } from '../books/cards';
import { people } from '../books/people';
import { tokens as issued } from '../books/tokens';
import { type Question, refuse, subject } from '../subject';

/** The tokens that a phone activates and removes, with or without a login. */
export const tokens = subject(
  (on) => {
    on.open.get<TokenTabs>('Token/TabList', () => ({
      list: [
        { id: 1, nameFa: 'رمز دوم کارت', nameEn: 'Pin2' },
        { id: 3, nameFa: 'حساب / درگاه', nameEn: 'Account/Gateway' },
      ],
    }));

    // The path doesn't decide which kind of token is meant; `namedToken` tells by the card that
    // the token carries.
    for (const service of ['TokenAccountActivation', 'TokenCardActivation']) {
      on.post(`${service}/Activation`, activate);
      on.open.post(`${service}/VC_Activation`, activate);
      on.post(`${service}/Remove`, remove);
      on.open.post(`${service}/VC_Remove`, remove);
    }

    on.open.post('CardHolderInquiry', ({ bank, sent }) => {
      const card = cards(bank).find(({ number }) => number === sent.part('cardInfo').text('pan'));
      const person = people(bank).find(({ id }) => id === card?.holder);
      // One matching code is enough. A code that wasn't filled in doesn't count, and an unknown
      // card has no person, so it ends in the same refusal as somebody else's card.
      const isHolder = (['nationalCode', 'customerCode'] as const).some(
        (code) => sent.text(code) && sent.text(code) === person?.[code],
      );
      if (!isHolder) refuse('این کارت متعلق به شما نیست.', "This card isn't yours.");
    });
  },
  { bothLanguages: true },
);

function namedToken({ bank, sent }: Question) {
  const token =
    issued(bank).find(
      ({ serial, activationCode }) =>
        serial === sent.text('tokenSerial') && activationCode === sent.text('activationCode'),
    ) ?? refuse('سریال یا کد فعال‌سازی نادرست است.', "The serial or the activation code isn't right.");
  // A token for accounts has no card and counts as an empty string here, so it fits only a request
  // whose card number is empty too.
  if ((token.card ?? '') !== sent.part('cardInfo').text('pan'))
    refuse('این توکن برای کارت یا حساب دیگری صادر شده است.', 'This token is for another card or account.');
  return token;
}

function activate(question: Question) {
  const token = namedToken(question);
  const phoneId = question.sent.text('phoneId') || refuse('شناسه گوشی مشخص نیست.', 'No phone is named.');
  if (token.isReplaced)
    refuse('توکن تازه‌تری جای این توکن را گرفته است.', 'A newer token has replaced this one.');
  // The phone that holds the token may activate it again without effect. Another phone is refused
  // until a removal has cleared `phoneId`.
  if (token.phoneId && token.phoneId !== phoneId)
    refuse('این توکن روی گوشی دیگری فعال است.', 'This token is active on another phone.');
  token.phoneId = phoneId;
}

function remove(question: Question) {
  // The token itself stays in the book, so the same serial and code can activate it again later.
  delete namedToken(question).phoneId;
}
