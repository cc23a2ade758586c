/*
 * Opens the limits page twice on one store, first with an answer and then with a lost one, to
 * prove that old limits do not pass for new ones.
 */
import { screen } from '@testing-library/react-native';
import { goBack, openPage, press } from '@/app/testing';
import { accountActions } from '@/domain/records/accountSlice';
import { resourcesI18n } from '@/i18n';
import { hold, login, store } from '@/screen/testing';

const { t } = resourcesI18n;
/**
 * A function, because the screen must be searched afresh at each step; `queryByText` gives null
 * for an absent text instead of throwing.
 */
const shownLimit = () => screen.queryByText(t('aocLimits.transactionAmountThreshold'));

/**
 * Needs the accounts in the store beforehand, since it reads the number of the first.
 */
const openLimits = () =>
  openPage('AocLimitModal', {
    title: t('transferMoney.displayAccountLimits'),
    type: 'account',
    number: store.getState().account.accounts[0].number,
    transactionType: t('TransferScreen.accountToAccount'),
    isCard: false,
    serviceName: 'Account_Transfer',
  });

test('limits that did not come are told as failed, not by the former ones, and can be asked again', async () => {
  await login('direct');
  store.dispatch(accountActions.setUserAccounts([], { sagas: true }));
  await openPage('mainScreen');
  await openLimits();
  expect(shownLimit()).not.toBeNull();
  await goBack();

  // The hold must be in place before the page opens, because the page asks as soon as it mounts.
  const answer = hold('Limits/GetAccountOrCardLimits');
  await openLimits();
  await answer.lose();
  expect(shownLimit()).toBeNull();
  await press(t('common.tryAgain'));
  expect(shownLimit()).not.toBeNull();
});
