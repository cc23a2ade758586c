/*
 * Establishes who is applying and raises the proof attached to their tickets until the account
 * steps accept them. Matching details start an `Opening` with `PROOF.details`; from there a card
 * with its secrets leads to `PROOF.identity`, as does a code by phone for a ticket that has
 * `PROOF.face`. An opening can then be given a tracking id and a record of the form's data. With
 * that id, the national code and a fresh code, the applicant gets a new ticket and goes on later.
 */
import type { OpeningResult, OpeningStep } from '@/api/answers/openAccount';
import { newId } from '../../books/book';
import { checkSecrets, findCard } from '../../books/cards';
import { sendCode, takeCode } from '../../books/codes';
import { giftOrders } from '../../books/giftCards';
import { citizenWith, customerWith, newcomers } from '../../books/opening/applicants';
import {
  newTicket,
  type Opening,
  openingIn,
  openings,
  PROOF,
  trackedOpening,
} from '../../books/opening/openings';
import { isCardNumber } from '../../numbers';
import { checkSignature } from '../../secrets';
import { type Question, refuse, subject } from '../../subject';
import { sendCardCode } from '../codes';

const wrongCode = () =>
  refuse('کد تایید نادرست است یا زمان آن گذشته است.', 'The confirmation code is wrong or too old.');

/** Who wants an account, the proof of it, and the tracking code under which the opening is kept. */
export const openingIdentity = subject(({ open }) => {
  open.post<OpeningStep>('NewOpenAccount/VerifyInitialInfo3', (question) => {
    const { bank, sent, header } = question;
    const [nationalCode, mobileNumber, birthDate] = ['nationalCode', 'mobileNumber', 'birthDate'].map(
      sent.text,
    );
    // A phone without a ticket signs the lack of one.
    checkSignature(
      question,
      header('activationTicket') || 'undefined',
      nationalCode,
      mobileNumber,
      birthDate,
    );
    const citizen = citizenWith(bank, nationalCode);
    // The texts must be equal as they stand, so a birth date written in another form is refused.
    if (citizen.mobileNumber !== mobileNumber || citizen.birthDate !== birthDate)
      refuse('اطلاعات واردشده با یکدیگر همخوانی ندارد.', "These details don't belong together.");
    // Only this one newcomer meets a late answer when the Shahab code is asked for.
    const isShahabLate = nationalCode === newcomers.withoutShahab.nationalCode;
    const opening: Opening = { nationalCode, tickets: [], isShahabLate };
    // Each successful start adds an opening of its own, even for a national code that has one
    // already.
    openings(bank).push(opening);
    return { ticket: newTicket(opening, PROOF.details) };
  });

  open.post<OpeningStep>('NewOpenAccount/Register', (question) => {
    const { bank, sent } = question;
    checkSignature(
      question,
      ...['ticket', 'mobileNumber', 'customerCIF', 'requestType', 'appId'].map(sent.text),
    );
    const { opening, next } = openingIn(question, PROOF.face);
    // The purpose must be spelt as in the verification below, or the code will never be found. The
    // code goes to the citizen's mobile on record, not to the number in the request.
    sendCode(bank, {
      purpose: `open ${opening.nationalCode}`,
      sender: 'card',
      to: citizenWith(bank, opening.nationalCode).mobileNumber,
      text: (code) => `بانک اولوانا\nکد تایید افتتاح حساب: ${code}`,
    });
    return { ticket: next() };
  });

  open.post<OpeningStep>('NewOpenAccount/Verification', (question) => {
    const { bank, sent } = question;
    const signed = ['ticket', 'mobileNumber', 'customerCIF', 'password', 'requestType', 'appId'];
    checkSignature(question, ...signed.map(sent.text));
    const { opening, next } = openingIn(question, PROOF.face);
    if (!takeCode(bank, `open ${opening.nationalCode}`, sent.text('password'))) wrongCode();
    // Naming a proof raises the new ticket to it; the other steps call `next` without one.
    return { ticket: next(PROOF.identity) };
  });

  open.post<OpeningStep & { result: unknown }>('NewOpenAccount/CheckCardNationalCode', (question) => {
    const { opening, next } = openingIn(question, PROOF.details);
    // The card itself isn't needed here: a wrong one is refused inside, so reaching the next line
    // means that it is the applicant's.
    applicantsCard(question, opening);
    return { ticket: next(), result: { variables: { isOwner: true } } };
  });

  open.post('NewOpenAccount/HarimForCard', ({ bank, sent }) => {
    const number = sent.part('cardInfo').text('pan');
    const card = findCard(bank, number);
    // A card in the books passes whatever its number looks like; an unknown number must at least
    // be a valid card number.
    if (!card && !isCardNumber(number)) refuse('شماره کارت نادرست است.', "The card number isn't valid.");
    // The code for a gift card goes to whoever has ordered it.
    const { holder } = giftOrders(bank).find(({ pan }) => pan === number) ?? card ?? {};
    // With neither a gift order nor a card, `holder` is undefined here.
    sendCardCode(bank, { number, holder }, sent);
  });

  open.post<OpeningStep>('NewOpenAccount/CheckCardInfo', (question) => {
    const { opening, next } = openingIn(question, PROOF.details);
    // The card only proves who the applicant is, so its secrets are checked for an amount of zero.
    const use = { service: 'CardAuthorize', amount: 0 };
    // Ownership is settled first, since the arguments are evaluated before `checkSecrets` runs.
    checkSecrets(question.bank, applicantsCard(question, opening), question.sent, use);
    return { ticket: next(PROOF.identity) };
  });

  open.post<OpeningResult<{ result: string }>>('NewOpenAccount/GenerateTransaction', (question) => {
    const { opening, next } = openingIn(question, PROOF.identity);
    // A repeated request keeps the first id and the first record; later changes go through the
    // update below.
    opening.id ??= String(newId(question.bank));
    opening.record ??= recordIn(question);
    return { ticket: next(), result: { variables: { result: opening.id } } };
  });

  open.post<OpeningResult<{ id?: string }>>('NewOpenAccount/UpdateTransaction', (question) => {
    const { bank, sent } = question;
    const opening = trackedOpening(bank, sent.text('id'), sent.part('additionalData').text('nationalCode'));
    // The record is replaced, not merged, so a field that isn't sent again is gone.
    opening.record = recordIn(question);
    return { result: { variables: { id: opening.id } } };
  });

  open.post<OpeningResult<{ id: string; aData: string }>>(
    'NewOpenAccount/FindTransactionById',
    ({ bank, sent }) => {
      const id = sent.text('id');
      const opening = trackedOpening(bank, id, sent.text('nationalCode'));
      const purpose = `resume ${id}`;
      // One path serves two calls: without `authNeeded` it sends the code and answers with
      // nothing, with it the code is taken and the record given out.
      if (!sent.flag('authNeeded')) {
        sendCode(bank, {
          purpose,
          sender: 'account',
          to: citizenWith(bank, opening.nationalCode).mobileNumber,
          text: (code) => `بانک اولوانا\nکد تایید: ${code}\nادامه افتتاح حساب با کد پیگیری ${id}`,
        });
        return {};
      }
      if (!takeCode(bank, purpose, sent.text('password'))) wrongCode();
      // Null and booleans become text at every depth, while numbers stay: `{a: null, b: true, c:
      // 5}` gives `{"a":"null","b":"true","c":5}`.
      const aData = JSON.stringify(opening.record, (_, value) =>
        value === null || typeof value === 'boolean' ? String(value) : value,
      );
      // Whoever resumes has no ticket to exchange, so a new one is made instead of calling `next`.
      return { ticket: newTicket(opening, PROOF.identity), result: { variables: { id, aData } } };
    },
  );
});

const recordIn = ({ sent }: Question) => Object.fromEntries(sent.part('additionalData').entries);

function applicantsCard({ bank, sent }: Question, { nationalCode }: Opening) {
  const card = findCard(bank, sent.text('pan'));
  // A card that isn't found, is blocked or has another holder gets the same refusal, which doesn't
  // tell which of these it was.
  return card && !card.isBlocked && card.holder === customerWith(bank, nationalCode)?.id
    ? card
    : refuse('این کارت متعلق به این کد ملی نیست.', "This card doesn't belong to this national code.");
}
