/*
 * Tells whether an account asks for its password, looks up its application for this app, and
 * switches the requirement. The switch enciphers the password, sends the negated state, and
 * afterwards lets momentaryPins judge the password by the answer.
 */
import type { DisplayItem } from '@/api/answers/display';
import { bankApi } from '@/api/bankApi';
import { momentaryPins } from '@/api/momentaryPins';
import type { Id } from '@/api/rows';
import { perform } from '@/domain/operation/perform';
import { askBank } from '@/state/askBank';
import { encipher } from './encipher';

type ManagedAccount = Pick<DisplayItem, 'id' | 'passwordType'>;

/**
 * Type 2 alone means that no password is asked; 1 and 3 both ask.
 */
export const asksPassword = ({ passwordType }: ManagedAccount) => passwordType !== 2;

/** What kind of password the account has in this app, or why the bank doesn't tell. */
export async function getAccountApplications(userAccountId: Id) {
  const { said, failure } = await askBank(() => bankApi.getAccountApplications(userAccountId));
  return { failure, application: said?.applications?.find(({ key }) => key === 'MobileBanking') };
}

/** Turns the account's requirement round. It has no receipt. */
export async function changeAccountCheckPassword(account: ManagedAccount, password: string) {
  const outcome = await perform({
    type: 'changeAccountCheckPassword',
    name: 'CheckAccountPassword.header',
    unknownText: 'common.outcomeUntold',
    async send() {
      const { ticket, enciphered } = encipher(await momentaryPins.latest(password));
      // The new setting is the opposite of the account passed in: type 3 sends false, type 2 sends
      // true. A stale account would ask for the state it already has.
      return bankApi.changeAccountCheckPassword({
        UserAccountId: account.id,
        Pin: enciphered,
        IsEncrypted: true,
        UserAccountPasswordCheck: !asksPassword(account),
        Ticket: ticket,
      });
    },
    refusalHasReceipt: () => false,
    refusalText: ({ extendedMessage }) => extendedMessage,
  });
  // An outcome without an answer says nothing about the password, so it isn't judged.
  if ('answer' in outcome) momentaryPins.judge(password, outcome.answer);
  return outcome;
}
