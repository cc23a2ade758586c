import { bankApi } from '../../../../api/bankApi';
import { isSmsi } from '../../../../api/channel';
import type { HttpResponse } from '../../../../api/http';
import type { Envelope } from '../../../../api/rows';
import { fullName } from '../../../../domain/people/book/persons';
import { stringsI18n } from '../../../../i18n';
import { toastService } from '../../../../platform/toastService';
import { attempt, refusal } from '../../../../state/operations';
import { type AddTypes, addTypes, type Inquired } from './addDestinationSlice';

async function answerTo<Said extends Envelope>(asking: Promise<HttpResponse<Said>>) {
  const response = await asking;
  if (!response.data.isSuccessful) throw refusal('destination', response);
  return response.data;
}

/** What `ask` gives goes into the slice. */
const step = (steps: AddTypes['inquiry'], ask: () => Promise<Inquired | Envelope>) =>
  attempt(steps, async (dispatch) => void dispatch({ type: steps.success, payload: await ask() }));

export const addDestinationAccountActions = {
  clearData: () => ({ type: addTypes.account.clear }),
  getDestinationSummary: (number: string, type?: string) =>
    step(addTypes.account.inquiry, async () => {
      if (type === 'loanAccount') {
        const { accountNumber, firstName, familyName } = await answerTo(bankApi.getAccountInfo(number));
        return { number: accountNumber, owners: fullName({ name: firstName, family: familyName }) };
      }
      const { accountNumber, accountOwners } = await answerTo(bankApi.getDestinationSummary(number));
      return { number: accountNumber, owners: accountOwners };
    }),
  addDestinationAccount: (body: object) =>
    step(addTypes.account.addition, () => answerTo(bankApi.addDestinationAccount(body))),
};

export const addDestinationCardActions = {
  clearData: () => ({ type: addTypes.card.clear }),
  getCardDestinationSummary: (cardInfo: { pan: string }, number: string, type?: string) =>
    step(addTypes.card.inquiry, async () => {
      const told: { firstName: string; fullName?: string; familyName?: string; lastName?: string } =
        type === 'loanCard'
          ? await answerTo(bankApi.getCardInfo(number))
          : await answerTo(bankApi.getCardDestinationSummary(cardInfo, number));
      const owner = {
        name: told.firstName,
        family: (type === 'loanCard' ? told.familyName : told.lastName) ?? '',
      };
      return { number, owner, owners: told.fullName || fullName(owner) };
    }),
  addDestinationCard: (body: object) =>
    step(addTypes.card.addition, async () => {
      if (!(await isSmsi())) return answerTo(bankApi.addDestinationCard(body));
      const warning = {
        fa: 'برای اضافه کردن مخاطب به ارتباط اینترنتی نیاز دارید',
        en: 'This action requires internet connection',
      };
      toastService.show(warning[stringsI18n.locale], 2000, 'warning');
      throw new Error('The phone is offline.');
    }),
};

export const addDestinationIbanActions = {
  clearData: () => ({ type: addTypes.iban.clear }),
  getDestinationSummary: (number: string) =>
    step(addTypes.iban.inquiry, async () => {
      const { owner, isWithoutInquiry } = await answerTo(bankApi.getIbanDestinationSummary(number));
      return { number, owners: owner, isWithoutInquiry };
    }),
  addDestinationIban: (body: Parameters<typeof bankApi.addDestinationIban>[0]) =>
    step(addTypes.iban.addition, () => answerTo(bankApi.addDestinationIban(body))),
};
