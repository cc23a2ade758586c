/*
 * Tells the app the password rules, tests passwords against them and changes the customer's
 * password. One list of rules feeds both the explanations and the checks, so a rule added there
 * shows up in each answer. A change passes two gates, the current password and then the rules,
 * before anything is written to the user.
 */
import type { BrokenPasswordRules, PasswordRules } from '@/api/answers/login';
import { md5, sealed } from '../secrets';
import { type CustomerQuestion, refuse, subject, type Text } from '../subject';

/**
 * The parts are only shown; isKept judges the rule as a whole, and a broken rule is reported by
 * its key.
 */
type Rule = {
  key: string;
  text: Text;
  parts?: Text[];
  isKept: (password: string, username: string) => boolean;
};

const rules: Rule[] = [
  {
    key: 'length',
    text: { fa: 'رمز عبور باید دست‌کم ۸ نویسه داشته باشد.', en: 'The password needs at least 8 characters.' },
    isKept: (password) => password.length >= 8,
  },
  {
    key: 'characters',
    text: { fa: 'رمز عبور باید این نویسه‌ها را داشته باشد:', en: 'The password needs:' },
    parts: [
      { fa: 'یک حرف لاتین', en: 'a Latin letter' },
      { fa: 'یک رقم', en: 'a digit' },
    ],
    // One key covers both parts: "12345678" has no letter and breaks the whole rule.
    isKept: (password) => /[a-z]/i.test(password) && /\d/.test(password),
  },
  {
    key: 'username',
    text: {
      fa: 'رمز عبور نباید نام کاربری را در بر داشته باشد.',
      en: "The password mustn't hold the username.",
    },
    // Case is ignored, so "xDEMO123" is refused for the user "demo".
    isKept: (password, username) => !password.toLowerCase().includes(username.toLowerCase()),
  },
];

export const password = subject((on) => {
  // The app's older and newer pages ask for the same list under two names.
  for (const path of ['PasswordRecovery', 'UserPassword'])
    on.get<PasswordRules>(`${path}/GetAllPasswordErrors`, ({ lang }) => ({
      errors: rules.map(({ key, text, parts }) => ({
        key,
        errorMessage: text[lang],
        subErrors: parts?.map((part) => ({ errorMessage: part[lang] })),
      })),
    }));

  on.post('UserPassword/CheckUserPassword', (question) => checkCurrent(question, 'password'));

  on.post<BrokenPasswordRules>('UserPassword/GetPasswordErrors', ({ sent, user }) => ({
    errorKeys: broken(sent.text('password'), user.username),
  }));

  on.post('UserPassword/ChangePassword', (question) => {
    const { sent, user } = question;
    checkCurrent(question, 'oldPassword');
    // The new password comes as typed, since the rules must see its characters.
    const newPassword = sent.text('newPassword');
    if (broken(newPassword, user.username).length)
      refuse('رمز عبور تازه شرایط لازم را ندارد.', "The new password doesn't keep the rules.");
    // Hashed here because checkCurrent seals an MD5 that the app has already made; both must seal
    // the same form, or the next check fails.
    user.password = sealed(user.username, md5(newPassword));
    user.mustChangePassword = false;
  });
});

/**
 * For the user "demo", "Demo1" gives "length" and "username", in the order of the rules.
 */
const broken = (password: string, username: string) =>
  rules.filter(({ isKept }) => !isKept(password, username)).map(({ key }) => key);

/** The app sends the MD5 of the current password. */
function checkCurrent({ sent, user }: CustomerQuestion, field: string) {
  if (user.password !== sealed(user.username, sent.text(field)))
    refuse('رمز عبور فعلی نادرست است.', 'The current password is wrong.');
}
