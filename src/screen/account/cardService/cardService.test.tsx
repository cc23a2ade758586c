/*
 * Drives the card service pages as a customer would, against the sandbox bank, and checks what is
 * seen, what is sent and what is left in the store. Before each test a customer logs in and the
 * first card of the loaded list is kept for the pages. Failures are made by pushing an upset for a
 * path, and a late answer by holding it back.
 */
import { screen } from '@testing-library/react-native';
import { fill, goBack, openPage, pageInFront, press } from '@/app/testing';
import { cardActions } from '@/domain/records/cardSlice';
import { getCardsList } from '@/domain/records/lists/cardsListActions';
import { resourcesI18n } from '@/i18n';
import { PIN } from '@/sandbox/books/accounts';
import { actFor, bank, bodyOf, hold, login, store } from '@/screen/testing';
import { getAccountToCardList } from './accountToCardActions';
import { selectCard } from './accountToCardSlice';
import type { OwnCard } from './ownCard';
import { findPinFaults } from './pinChange';

const { t } = resourcesI18n;
const confirm = () => press(t('main.confirm'));
/**
 * The button is looked up anew on each call, so that its present state is tested.
 */
const button = () => screen.getByRole('button', { name: t('main.confirm') });

/** As the drawer's list has it. */
let card: OwnCard;

beforeEach(async () => {
  await login('direct');
  // The list has to be loaded first, since the pages and the tests take the card from it.
  [card] = await store.dispatch(getCardsList());
});

test("the information finds a card that the drawer's list lacks", async () => {
  await actFor(41);
  store.dispatch(
    cardActions.setUserCards([{ ...card, uuid: undefined, id: 9, owner: 'Company' } as OwnCard]),
  );
  // The id goes as the text '9' while the card has the number 9, and the page must still find it.
  await openPage('cardInfo', { cardId: '9' });
  expect(screen.getByText('Company')).toBeTruthy();
});

test('blocking shows the name that the customer has given, and waits for the agreement', async () => {
  await openPage('blockCard', { selectedCard: card });
  expect(screen.getByText('کارت اصلی')).toBeTruthy();
  // The agreement alone is missing here, as blocking asks for no PIN.
  expect(button()).toBeDisabled();
  await press(t('CardsListScreen.iAgreeWithBlockingAboveCard'));
  await confirm();
  expect(pageInFront()).toBe('receiptScreen');
});

describe("an account's PIN", () => {
  // Each row has the current PIN, the new one, its repetition and the expected faults in their
  // order. Five digits and thirteen are refused, while six and twelve pass, so a new PIN has 6 to
  // 12 digits.
  test.each([
    ['', '', '', ['enterAccountPin', 'newPasswordCantBeCurrentPassword', 'accountPinLimit']],
    ['1', '', '', ['enterNewAccountPin', 'accountPinLimit']],
    ['1', '12345', '12345', ['accountPinLimit']],
    ['1', '1234567890123', '1234567890123', ['accountPinLimit']],
    ['1', '123456', '123457', ['confirmPasswordError']],
    ['123456', '123456', '123456', ['newPasswordCantBeCurrentPassword']],
    ['1', '123456789012', '123456789012', []],
  ])('from "%s" to "%s" and "%s"', (currentPassword, newPassword, confirmNewPassword, faults) => {
    // Object.values follows the order in which the faults were set, so that order is tested too.
    expect(Object.values(findPinFaults({ currentPassword, newPassword, confirmNewPassword }))).toEqual(
      faults.map((key) => `AccountsListScreen.${key}`),
    );
  });

  test('changes only in exchange for the old one', async () => {
    await openPage('changeAccPassword', { accountId: 111 });
    await fill(t('AccountsListScreen.accountPin'), '000000');
    // The letter must fall out and the Persian digits must become Latin ones, or the repetition
    // below would not match.
    await fill(t('AccountsListScreen.newPass'), '۶۵۴x۳۲۱');
    await fill(t('AccountsListScreen.confirmPass'), '654321');
    await confirm();
    expect(screen.getByText('رمز حساب نادرست است.')).toBeTruthy();
    await press(t('main.ok'));
    // After the refusal just the current PIN is typed again, so the page has to keep the other
    // two.
    await fill(t('AccountsListScreen.accountPin'), PIN);
    await confirm();
    expect(screen.getByText(t('main.changePassSuccess'))).toBeTruthy();
    expect(pageInFront()).not.toBe('changeAccPassword');
  });

  test('after a lost answer it may be the old or the new one', async () => {
    await openPage('changeAccPassword', { accountId: 111 });
    await fill(t('AccountsListScreen.accountPin'), PIN);
    await fill(t('AccountsListScreen.newPass'), '654321');
    await fill(t('AccountsListScreen.confirmPass'), '654321');
    // The answer is lost on its way, so the app cannot know whether the bank has changed the PIN,
    // and must say so.
    bank.upsets.push({ kind: 'lost', path: 'AccountPassword/ChangeAccountPassword' });
    await confirm();
    expect(screen.getByText(t('common.pinUnknown'))).toBeTruthy();
  });
});

test('a replica can be ordered although its reasons failed at first, and they outlast the order', async () => {
  // The reason is pressed right after the kind of request, and its sheet must open from that one
  // press, even if the reasons still have to be loaded.
  const chooseReplica = async () => {
    await press(t('CardsListScreen.requestType'));
    await press(t('CardsListScreen.replica'));
    await press(t('CardsListScreen.reason'));
    await press('سرقت کارت');
  };
  // This refusal meets the first request for the reasons. The press on the empty field then asks
  // once more.
  bank.upsets.push({ kind: 'refusal', path: 'RenewReplicaCard', answer: { extendedMessage: 'Closed' } });
  await openPage('renewAndReplica', { selectedCard: card });
  await press(t('CardsListScreen.branch'));
  await press('۱۰۰۱');
  await chooseReplica();
  await fill(t('TransferScreen.cardPassword'), '12345');
  // A number that begins with 08 is not accepted, so the confirm below must leave the customer on
  // the form.
  await fill(t('CardsListScreen.mobileNumber'), '08120000002');
  await confirm();
  expect(pageInFront()).toBe('renewAndReplica');
  await fill(t('CardsListScreen.mobileNumber'), '09120000002');
  // The first confirm leads from the form to the confirmation page, and the second sends the
  // order.
  await confirm();
  await confirm();
  // The reason goes as its code, '2', and the two blank fields are added on the confirmation page.
  expect(bodyOf('RenewReplicaCard/Replica')).toEqual({
    cardInfo: {
      pan: card.number,
      cvv2: '',
      expirationDate: '0000',
      pin2: '12345',
      oTPPassword: '',
      issuer: '',
    },
    branchCode: '1001',
    mobileNumber: '09120000002',
    replicaReason: '2',
    lang: 'fa',
  });

  // Behind the receipt the form is empty again, but the reasons can still be chosen.
  await goBack();
  expect(screen.queryAllByDisplayValue(/./)).toEqual([]);
  await chooseReplica();
});

describe('the accounts of a card', () => {
  // This runs after the outer hook, which sets the card. Selecting it also empties both lists, so
  // no accounts are left from an earlier test.
  beforeEach(() => void store.dispatch(selectCard(card)));

  test.each(['release', 'lose'] as const)('never stand under another card: %s', async (end) => {
    const answer = hold('CardAccountsList/GetList');
    store.dispatch(getAccountToCardList());
    // The request must be on its way before the other card is selected, or the answer would not
    // come too late.
    await answer.asked();
    store.dispatch(selectCard({ ...card, id: 9 }));
    const fresh = store.getState().accountToCard;
    await answer[end]();
    // The state must be the same object, so neither a late answer nor a late failure may touch it.
    expect(store.getState().accountToCard).toBe(fresh);
  });

  test('are not said to be none when they failed to load', async () => {
    bank.upsets.push({ kind: '500', path: 'CardAccountsList/GetList' });
    await openPage('accountToCardList');
    // An empty list after a failure is not the same as a card without accounts, and the page must
    // not claim so.
    expect(screen.queryByText(t('main.emptyWarning'))).toBeNull();
    await press(t('CardsListScreen.updateConnectedAccount'));
    // The upset is used up by the first load, so the update succeeds and brings the default
    // account in slot 1.
    expect(store.getState().accountToCard.list).toMatchObject([{ accountNumber: '1204418530', index: 1 }]);
  });

  test('one that is no longer addable leaves the selection', async () => {
    await openPage('addableAccountList');
    await press(t('CardsListScreen.selectAll'));
    await confirm();
    await press(t('CardsListScreen.iAgreeWithAddThisAccountsToCard'));
    await fill(t('TransferScreen.cardPassword'), '1234');
    // Four digits are too few for the card's PIN; the fifth makes it complete.
    expect(button()).toBeDisabled();
    await fill(t('TransferScreen.cardPassword'), '12345');
    await confirm();
    expect(pageInFront()).toBe('receiptScreen');
    await goBack();
    // The added accounts can no longer be added, so nothing is selected and there is nothing to
    // confirm.
    expect(button()).toBeDisabled();
  });
});
