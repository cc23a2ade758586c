/*
 * Sends the inquiries and additions of the three kinds of destination to the bank. Each request
 * runs through `attempt` with its three action types, the call itself and a function that shapes
 * the answer. Whatever the bank calls its fields, an inquiry ends up as `number` and `owners`,
 * which is what the slice stores and the page shows. `clearData` gives a plain action that empties
 * the kind's slice.
 */
import { bankApi } from '@/api/bankApi';
import { isSmsi } from '@/api/channel';
import { fullName } from '@/domain/people/book/persons';
import { resourcesI18n } from '@/i18n';
import { toastService } from '@/platform/toastService';
import { attempt } from '@/state/askBank';
import { addTypes } from './addDestinationSlice';

const { account, card, iban } = addTypes;

// Each gives the text of its failure, which the slice has too.

export const addDestinationAccountActions = {
  clearData: () => ({ type: account.clear }),
  // A loan's account is asked for by another call, which gives one person's first and family name
  // to be joined; the other gives the owners ready-made. If the answer has no number, the one
  // asked for stands in.
  getDestinationSummary: (number: string, type?: string) =>
    type === 'loanAccount'
      ? attempt(
          account.inquiry,
          () => bankApi.getAccountInfo(number),
          ({ accountNumber, firstName, familyName }) => ({
            number: accountNumber ?? number,
            owners: fullName({ name: firstName, family: familyName }),
          }),
        )
      : attempt(
          account.inquiry,
          () => bankApi.getDestinationSummary(number),
          ({ accountNumber, accountOwners }) => ({ number: accountNumber ?? number, owners: accountOwners }),
        ),
  addDestinationAccount: (body: object) =>
    attempt(
      account.addition,
      () => bankApi.addDestinationAccount(body),
      (answer) => answer,
    ),
};

export const addDestinationCardActions = {
  clearData: () => ({ type: card.clear }),
  getCardDestinationSummary(cardInfo: { pan: string }, number: string, type?: string) {
    // The owners as the bank writes them win; if they are missing or empty, they are joined from
    // the two names. The loan card's answer is given without owners, so it takes the second way.
    const inquired = (name = '', family = '', owners?: string) => {
      const owner = { name, family };
      return { number, owner, owners: owners || fullName(owner) };
    };
    return type === 'loanCard'
      ? attempt(
          card.inquiry,
          () => bankApi.getCardInfo(number),
          ({ firstName, familyName }) => inquired(firstName, familyName),
        )
      : attempt(
          card.inquiry,
          () => bankApi.getCardDestinationSummary(cardInfo, number),
          ({ firstName, lastName, fullName: owners }) => inquired(firstName, lastName, owners),
        );
  },
  addDestinationCard: (body: object) =>
    attempt(
      card.addition,
      async () => {
        // The channel is looked at inside the request, so refusing a card goes through the same
        // failure step as an answer from the bank.
        if (!(await isSmsi())) return bankApi.addDestinationCard(body);
        const warning = resourcesI18n.byLanguage(
          'برای اضافه کردن مخاطب به ارتباط اینترنتی نیاز دارید',
          'This action requires internet connection',
        );
        toastService.show(warning, 2000, 'warning');
        // Without this the function would return normally, and a card that was never sent would
        // count as added.
        throw new Error('The phone is offline.');
      },
      (answer) => answer,
    ),
};

export const addDestinationIbanActions = {
  clearData: () => ({ type: iban.clear }),
  getDestinationSummary: (number: string) =>
    attempt(
      iban.inquiry,
      () => bankApi.getIbanDestinationSummary(number),
      ({ owner, isWithoutInquiry }) => ({ number, owners: owner, isWithoutInquiry }),
    ),
  addDestinationIban: (body: Parameters<typeof bankApi.addDestinationIban>[0]) =>
    attempt(
      iban.addition,
      () => bankApi.addDestinationIban(body),
      (answer) => answer,
    ),
};
