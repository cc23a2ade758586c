/*
 * Logs a user in by password and, for users with `byCode`, by a code sent to their mobile as a
 * second step. Both steps end in `enter`, which opens a half-way session after the password alone
 * and a full one once nothing more is asked. The code steps accept only a user whose half-way
 * session still waits. Wrong passwords are counted on the user and lead to a lock of `LOCKED`
 * milliseconds.
 */
import type { Login, LoginToken } from '@/api/answers/login';
import type { Bank } from '../bank';
import { sendCode, takeCode } from '../books/codes';
import { noteVisit } from '../books/events';
import { mobileOf, type User, users } from '../books/people';
import { awaitsCode, openSession, renewToken } from '../books/sessions';
import { md5, sealed } from '../secrets';
import { type Question, refuse, subject } from '../subject';

const LOCKED = 5 * 60_000;

export const login = subject(
  (on) => {
    on.open.post('Login/MobileLogin2', ({ bank, sent }) => {
      const user = checkPassword(bank, sent.text('username'), sent.text('password'));
      if (user.byCode) sendLoginCode(bank, user);
      return enter(bank, user, user.byCode);
    });

    on.open.post('MobileTwoFactorLogin/Login', (question) => {
      const user = halfWayUser(question);
      if (!takeCode(question.bank, codePurpose(user), question.sent.text('password')))
        refuse('کد تایید نادرست است یا زمان آن گذشته است.', 'The code is wrong or too old.');
      return enter(question.bank, user, false);
    });

    on.open.post('MobileTwoFactorLogin/Retry', (question) =>
      sendLoginCode(question.bank, halfWayUser(question)),
    );

    on.open.post<LoginToken>('Login/LoginToken', ({ bank, sent }) => ({
      Token:
        renewToken(bank, sent.text('username'), sent.text('guid')) ??
        refuse('لطفا دوباره وارد شوید.', 'Please log in again.'),
    }));
  },
  { capitals: true },
);

function enter(
  bank: Bank,
  { username, person, mustChangePassword }: User,
  isHalfWay: boolean,
): Omit<Login, 'IsSuccessful'> {
  const { token, guid, ticket } = openSession(bank, username, isHalfWay);
  // A half-way login is no visit yet; it is noted when the code has been accepted.
  if (!isHalfWay) noteVisit(bank, person, 'login');
  return {
    Token: token,
    LoginGuid: guid,
    LoginStatus: mustChangePassword ? 1 : 0,
    GoToOTPPasswordPage: isHalfWay,
    Ticket: ticket,
  };
}

/** What the first, second and third wrong password in a row bring. */
const wrongPassword = [
  [521, 'رمز عبور نادرست است.', 'Password is incorrect.'],
  [660, 'رمز عبور نادرست است. تنها یک بار دیگر می‌توانید تلاش کنید.', 'Incorrect password, last chance.'],
  [659, 'ورود شما تا پنج دقیقه بسته است.', "Incorrect password. You can't try again for five minutes."],
] as const;

function checkPassword(bank: Bank, username: string, password: string): User {
  const user = users(bank).find((one) => one.username === username);
  const now = bank.now().getTime();
  if (user && user.lockedUntil <= now) {
    // The username is part of the seal, so a renamed user's stored password would no longer match.
    if (user.password === sealed(username, md5(password))) {
      user.wrongPasswords = 0;
      return user;
    }
    noteVisit(bank, user.person, 'wrongPassword');
    // The count runs 1, 2, 3 and then 1 again, since 3 % 3 + 1 is 1. The third mistake sets the
    // lock, and the first one after it starts a new round.
    user.wrongPasswords = (user.wrongPasswords % wrongPassword.length) + 1;
    if (user.wrongPasswords === wrongPassword.length) user.lockedUntil = now + LOCKED;
  }
  // During a lock the count stays at 3, so even the right password is answered with 659. An
  // unknown username counts as 1 and gets 521, like a first mistake.
  const [code, fa, en] = wrongPassword[(user?.wrongPasswords ?? 1) - 1];
  return refuse(fa, en, code);
}

/**
 * Sending and taking a code must use the same purpose, and the username in it keeps one user's
 * code from serving another.
 */
const codePurpose = ({ username }: User) => `log in as ${username}`;

const sendLoginCode = (bank: Bank, user: User) =>
  sendCode(bank, {
    purpose: codePurpose(user),
    sender: 'login',
    to: mobileOf(bank, user.person),
    text: (code) => `بانک اولوانا\nکد تایید: ${code}`,
  });

function halfWayUser(question: Question) {
  const username = question.sent.text('username');
  const user = users(question.bank).find((one) => one.username === username);
  if (user && awaitsCode(question, username)) return user;
  return refuse('زمان ورود گذشته است. رمز عبور را دوباره وارد کنید.', 'Please enter your password again.');
}
