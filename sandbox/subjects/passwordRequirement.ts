/*
 * Shows which kind of code an account asks for, and switches its password requirement off and on.
 * The type 2 stands for "switched off" in the account itself, so the type it replaces is kept in a
 * separate book until the requirement returns.
 */
import type { AccountApplications } from '@/api/answers/accounts';
import { type Account, checkAccountPin, ownAccount, tokenFieldsOf } from '../books/accounts';
import { book } from '../books/book';
import { fields } from '../fields';
import { deciphered } from '../secrets';
import { type CustomerQuestion, subject, type Text } from '../subject';

const tokenNames: Record<number, Text | undefined> = {
  7: { fa: 'رمز دالویرا', en: 'Token code' },
  9: { fa: 'رمز پیامکی', en: 'SMS code' },
};

/** By account: what it asked for before its requirement was switched off. */
const formerTypes = book('formerPasswordTypes', (): Record<string, Account['passwordType']> => ({}));

const namedAccount = (question: CustomerQuestion) =>
  ownAccount(question, ({ id }) => id === question.sent.number('userAccountId'));

/** Whether an account asks for its password. */
export const passwordRequirement = subject((on) => {
  on.get<AccountApplications>('AccountPassword/GetAccountApplications', (question) => {
    // A type without an entry in tokenNames is still reported by number, but with hasToken false
    // and empty names.
    const { tokenTypeId } = tokenFieldsOf(question.bank, namedAccount(question));
    const name = tokenNames[tokenTypeId];
    return {
      applications: [
        {
          key: 'MobileBanking',
          hasToken: Boolean(name),
          tokenTypeId,
          tokenTypeFarsiName: name?.fa ?? '',
          tokenTypeEnglishName: name?.en ?? '',
        },
      ],
    };
  });

  on.post('AccountPassword/ChangeAccountCheckPassword', (question) => {
    const { bank, sent } = question;
    const account = namedAccount(question);
    const accountPin = deciphered(sent.text('Pin'), sent.text('Ticket'));
    // The PIN is checked before the account is touched, for switching on as well as off.
    checkAccountPin(bank, account, fields({ accountPin }), { service: 'Authorizer_Authenticate' });
    // Must run before the assignment below, and skips 2 so that switching off twice doesn't
    // overwrite the remembered type. Type 1 goes off to 2 and comes back as 1; an account that was
    // 2 from the start has no entry and gets 3.
    if (account.passwordType !== 2) formerTypes(bank)[account.number] = account.passwordType;
    account.passwordType = sent.flag('UserAccountPasswordCheck')
      ? (formerTypes(bank)[account.number] ?? 3)
      : 2;
  });
});
