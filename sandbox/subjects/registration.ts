/*
 * Registers a phone for a customer, either by an SMS code or by a film of the face. The first step
 * notes a ticket for the person in attempts, and validatesms2 or Verify ends it by giving the
 * phone an activation ticket. The two face requests also serve account openings, whose tickets are
 * told apart by isOpeningTicket and are handed to openingIn instead of attempts.
 */
import { randomUUID } from 'node:crypto';
import type {
  Activation,
  ActivationSms,
  FaceRegistration,
  RegisteredDevice,
} from '@/api/answers/registration';
import type { Envelope } from '@/api/rows';
import type { Bank } from '../bank';
import { book } from '../books/book';
import { sendCode, takeCode } from '../books/codes';
import { citizenWith } from '../books/opening/applicants';
import { isOpeningTicket, openingIn, PROOF } from '../books/opening/openings';
import { people } from '../books/people';
import { phones } from '../books/phones';
import type { Fields } from '../fields';
import { checkSignature } from '../secrets';
import { type Question, refuse, subject } from '../subject';

/** Who is registering a phone, by the ticket of the latest step. */
const attempts = book('registrations', (): Record<string, number> => ({}));

export const registration = subject((on) => {
  on.open.post<ActivationSms>('activation/sendsms2', (question) => {
    const { bank, sent, header } = question;
    const { nationalCode, mobileNumber, customerCode } = identity(sent);
    // The signature names the Android app on every phone.
    const version = `KTA-${header('appversion').slice(4)}`;
    // The method is passed without its object, so text must work without `this`.
    const phone = ['modelNumber', 'enviroment', 'os'].map(sent.text);
    // The signature is checked before any customer is looked up. The values must stand in the
    // order in which the app signed them.
    checkSignature(question, nationalCode, mobileNumber, customerCode, version, ...phone);

    const person = personWith(bank, nationalCode || customerCode);
    if (person.mobileNumber !== mobileNumber)
      refuse('شماره همراه با اطلاعات بانک همخوانی ندارد.', "The mobile number isn't the one the bank knows.");
    // Earlier tickets of the same person stay valid until finish removes them. Without sendSms the
    // ticket is made but no code goes out, which suits those who go on to the film.
    const ticket = newTicket(bank, person.id);
    if (sent.flag('sendSms'))
      sendCode(bank, {
        purpose: `activate ${person.id}`,
        digits: 8,
        sender: 'activation',
        to: mobileNumber,
        text: (code) => `کد فعالسازی: ${code}\nبانک اولوانا`,
      });
    return { ticket };
  });

  on.open.post<Activation>('activation/validatesms2', (question) => {
    const { bank, sent } = question;
    const { nationalCode, mobileNumber, customerCode } = identity(sent);
    const ticket = sent.text('ticket');
    const code = sent.text('activationCode');
    checkSignature(question, ticket, nationalCode, mobileNumber, customerCode, code);

    const { id } = personWith(bank, nationalCode || customerCode);
    // The ticket is compared first, so a ticket of somebody else never gets as far as taking the
    // code. An unknown ticket gives undefined, which equals no id. The purpose must be spelled as
    // in sendsms2, or no code is found.
    if (attempts(bank)[ticket] !== id || !takeCode(bank, `activate ${id}`, code))
      refuse('کد فعالسازی نادرست است یا زمان آن گذشته است.', 'The activation code is wrong or too old.');
    return { activationTicket: finish(bank, id) };
  });

  on.open.post<FaceRegistration & Partial<Envelope>>('FaceDetection/Register', (question) => {
    const { lang, sent } = question;
    const { cardSerial, next } = whoIsFilmed(question);
    const serial = sent.text('nationalCardSerial');
    // Compared only when both are there; a missing serial is dealt with below.
    if (serial && cardSerial && serial !== cardSerial)
      refuse('سریال کارت ملی نادرست است.', 'The serial of the national card is wrong.');
    // Made after the check, so a wrong serial yields no new ticket.
    const ticket = next();
    // Status 0 if the serial matched or the bank knows none for this person. If the bank knows one
    // and none was sent, the answer is 2 with a request to enter it, though the ticket is given
    // all the same.
    if (!cardSerial || serial) return { ticket, status: 0 };
    const extendedMessage =
      lang === 'fa'
        ? 'لطفاً سریال کارت ملی خود را وارد کنید.'
        : 'Please enter the serial of your national card.';
    return { ticket, status: 2, extendedMessage };
  });

  /** Where the simulated camera sends its finding. */
  on.open.post<ActivationSms>('FaceDetection/Verify', (question) => {
    const { bank, sent } = question;
    const notRecognised = () => refuse('چهره شناسایی نشد.', "The face wasn't recognised.");
    if (sent.text('result') !== 'success') notRecognised();
    // An opening only moves from the proof of details to that of the face; no phone is registered.
    if (isOpeningTicket(sent.text('ticket')))
      return { ticket: openingIn(question, PROOF.details).next(PROOF.face) };
    const { id } = personWith(bank, sent.text('nationalCode'));
    // Stricter than Register: here the ticket itself must belong to the person, so the app has to
    // send one it was given.
    if (attempts(bank)[sent.text('ticket')] !== id) notRecognised();
    return { ticket: finish(bank, id) };
  });

  // The id is made up afresh for each request and isn't kept.
  on.open.post<RegisteredDevice>('registration/devices', () => ({ deviceId: randomUUID() }));
  on.open.post('registration/devices/update', () => {});
});

/** Somebody who registers a phone, or who opens an account. `next` makes the ticket for the film. */
function whoIsFilmed(question: Question) {
  const { bank, sent } = question;
  if (isOpeningTicket(sent.text('ticket'))) {
    // Needs an opening whose details are already proven; next is then the opening's own and adds
    // no entry to attempts.
    const { opening, next } = openingIn(question, PROOF.details);
    return { cardSerial: citizenWith(bank, opening.nationalCode).cardSerial, next };
  }
  const { id, cardSerial } = personWith(bank, sent.text('nationalCode'));
  // The app may come here with an old ticket, or none; what counts is that the person has begun.
  if (!Object.values(attempts(bank)).includes(id))
    refuse('نخست اطلاعات خود را وارد کنید.', 'Please enter your details first.');
  // A function, so that the caller can check the serial before a ticket comes into being.
  return { cardSerial, next: () => newTicket(bank, id) };
}

const identity = (sent: Fields) => ({
  nationalCode: sent.text('nationalCode'),
  customerCode: sent.text('customerCode'),
  mobileNumber: sent.text('mobileNumber'),
});

/** By national code; foreign customers by customer code. */
function personWith(bank: Bank, code: string) {
  // An empty code finds nobody, even if somebody's record has an empty national or customer code.
  const person = people(bank).find((one) => code && [one.nationalCode, one.customerCode].includes(code));
  return person ?? refuse('مشتری با این مشخصات یافت نشد.', 'The bank has no such customer.');
}

function newTicket(bank: Bank, person: number) {
  const ticket = randomUUID();
  attempts(bank)[ticket] = person;
  return ticket;
}

/** The attempts of this person end; the ticket that is given out belongs to the phone. */
function finish(bank: Bank, person: number) {
  // Object.entries makes a copy first, so deleting within the loop skips nothing. With tickets a
  // and c for person 1 and b for person 2, finishing person 1 leaves only b.
  for (const [ticket, id] of Object.entries(attempts(bank))) if (id === person) delete attempts(bank)[ticket];
  const activationTicket = randomUUID();
  // Kept in the book of phones, not in attempts, so a later registration by the same person
  // doesn't remove it.
  phones(bank)[activationTicket] = person;
  return activationTicket;
}
