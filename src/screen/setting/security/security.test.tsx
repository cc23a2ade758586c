/*
 * Drives the password switch and the card PIN form through the rendered app against a sandbox
 * bank, then checks the bank's books, the requests and the screen. A login comes before each test,
 * and the tests set the account or the cards to the state they need. The helpers open and send
 * walk through the pages as a customer would, while change dispatches changeCardPIN directly, for
 * the tests where only its outcome counts.
 */
import { act, screen } from '@testing-library/react-native';
import { fill, goBack, openPage, pageInFront, press } from '@/app/testing';
import { pickerActions } from '@/domain/pickers/pickerSlice';
import { cardActions } from '@/domain/records/cardSlice';
import { resourcesI18n } from '@/i18n';
import { accounts } from '@/sandbox/books/accounts';
import { cards } from '@/sandbox/books/cards';
import { sentSms } from '@/sandbox/books/sms';
import { asked, bank, bodyOf, login, store } from '@/screen/testing';
import { changeCardPIN } from './firstPin';

const { t } = resourcesI18n;
const CARD = '9900113109277460';

beforeEach(() => login('direct'));

describe("an account's password requirement", () => {
  // Looks the account up at each call, so an assertion reads what the bank holds after the
  // request.
  const account = () => accounts(bank).filter(({ id }) => id === 111)[0];
  const onBackOperation = jest.fn();
  // The word stands in both wordings of the checkbox, so one helper ticks it in either direction
  // and also takes the tick back.
  const tick = () => press(/عملیات/);

  async function open(passwordType: 1 | 2 | 3) {
    // The mock is shared by the tests of this block; without clearing, the count of one call would
    // include earlier runs.
    onBackOperation.mockClear();
    // The books and the route item get the same type, so page and bank agree at the start.
    account().passwordType = passwordType;
    const item = { id: 111, accountNumber: account().number, passwordType };
    await openPage('checkAccountPassword', { account: item, onBackOperation });
    // The PIN field is drawn only while the box is ticked, so the tests can fill it right after
    // this.
    await tick();
  }

  test.each([
    [3, 2],
    [2, 3],
  ] as const)('turns from type %i to %i with the PIN, which travels enciphered', async (before, after) => {
    await open(before);
    await fill(t('TransferScreen.accountPassword'), '۱۲۳۴۵۶');
    await press(t('main.confirm'));
    expect(account().passwordType).toBe(after);
    expect(onBackOperation).toHaveBeenCalledTimes(1);
    // A UUID without its four hyphens leaves 32 hex digits. This request carries them in lower
    // case; the card request below sends upper case.
    expect(bodyOf('ChangeAccountCheckPassword').Ticket).toMatch(/^[\da-f]{32}$/);
  });

  test('takes a code by SMS, also for an account that is hidden from the tabs', async () => {
    await open(1);
    await press(t('main.passwordRequest'));
    // Dropping all but the digits of the message leaves the code.
    await fill('رمز پیامکی', sentSms(bank)[0].text.replace(/\D/g, ''));
    await press(t('main.confirm'));
    expect(account().passwordType).toBe(2);
  });

  test('shows how it stands after a refusal: another phone may have switched it', async () => {
    await open(3);
    await fill(t('TransferScreen.accountPassword'), '999999');
    // The books change after the page has opened with type 3. The wrong PIN is refused, the reload
    // brings type 2, and the page must show that.
    account().passwordType = 2;
    await press(t('main.confirm'));
    await press(t('main.ok'));
    expect(screen.getByText(t('CheckAccountPassword.notGettingPassword').trim())).toBeTruthy();
    // The tick was for the opposite.
    expect(screen.getByRole('checkbox', { checked: false })).toBeTruthy();
  });

  test('stays when the tick is taken back', async () => {
    await open(3);
    await fill(t('TransferScreen.accountPassword'), '123456');
    await tick();
    await press(t('main.confirm'));
    expect(asked()).not.toContain('AccountPassword/ChangeAccountCheckPassword');
  });
});

describe("a card's first PIN", () => {
  async function send(confirmation: string, year = '5') {
    await act(async () => store.dispatch(cardActions.setUserCards([], { sagas: true })));
    await openPage('changeCardPin');
    await press(t('common.source'));
    // The last four digits of CARD, 7460, as the picker shows them in Persian.
    await press(/۷۴۶۰/);
    await fill(t('common.cardInformation.month'), '3');
    await fill(t('common.cardInformation.year'), year);
    await fill(t('common.cardInformation.cvv2'), '123');
    await fill(t('dashboard.card.secondPassword'), '12345');
    // The PIN is typed in Persian digits and its confirmation in Latin ones. They match only
    // because the form converts both before comparing.
    await fill(t('dashboard.card.newCardPassword'), '۴۳۲۱');
    await fill(t('dashboard.card.confirmNewCardPassword'), confirmation);
    await press(t('common.confirm'));
  }

  test('goes out with a padded expiry, and leaves no secret under its receipt', async () => {
    // Month 3 and year 5 go out as 0503, year first, so the sandbox cards need that same expiry
    // for the change to succeed.
    for (const card of cards(bank)) card.expiry = '0503';
    await send('4321');
    expect(pageInFront()).toBe('receiptScreen');
    expect(bodyOf('Card/ChangeCardPIN')).toMatchObject({
      cardInfo: {
        pan: CARD,
        cvv2: '123',
        expirationDate: '0503',
        pin2: '12345',
        otpPassword: '',
        issuer: '',
      },
      ticket: expect.stringMatching(/^[\dA-F]{32}$/),
    });
    await goBack();
    expect(pageInFront()).toBe('changeCardPin');
    // The form is still there behind the receipt. The pattern covers the CVV2, the second password
    // 12345 and both PIN fields.
    expect(screen.queryAllByDisplayValue(/123|4321/)).toEqual([]);
  });

  test('can be changed again after an answer was lost', async () => {
    bank.upsets.push({ kind: 'lost', path: 'Card/ChangeCardPIN' });
    await send('4321');
    await press(t('main.ok'));
    await send('4321');
    expect(asked().filter((path) => path === 'Card/ChangeCardPIN')).toHaveLength(2);
  });

  test.each([
    ['another confirmation', '4322', '5'],
    ['a lone zero for a year', '4321', '0'],
  ])('is not sent with %s', async (_, confirmation, year) => {
    await send(confirmation, year);
    expect(asked()).not.toContain('Card/ChangeCardPIN');
  });

  // The account's number also ends in 7460, so finding nothing shows that it was left out, and not
  // merely that the pattern didn't fit.
  test.each([
    ['card', CARD, 1],
    ['account', '1204417460', 0],
  ] as const)('takes over a card from the transfer form, but no account: %s', async (type, key, shown) => {
    const source = { ...store.getState().picker.selectedTransferSource, type, key };
    store.dispatch(pickerActions.setSelectedTransferSource(source));
    await openPage('changeCardPin');
    expect(screen.queryAllByText(/۷۴۶۰|7460/)).toHaveLength(shown);
  });

  test('marks the missing fields in place of asking the token', async () => {
    await openPage('changeCardPin');
    await press(t('main.passwordRequest'));
    await press(t('Dalvira.dalvira'));
    expect(screen.queryByText(t('TransferScreen.noCardSelected'))).toBeNull();
    const lack = t('validations.isRequired', { field: t('common.cvv2') });
    expect(screen.getByLabelText(new RegExp(lack))).toBeTruthy();
  });

  const change = () =>
    store.dispatch(changeCardPIN({ pan: CARD, cvv2: '123', expirationDate: '1212', pin2: '12345' }, '4321'));

  test('stays changed when neither receipt can be read', async () => {
    // Each receipt service fails once, so the receipt has to be made from the answer. Asking for
    // the second path shows that the first failure didn't end the search.
    bank.upsets.push(
      { kind: '500', path: 'ChangeCardPIN/GetReceiptDetails' },
      { kind: '500', path: 'ChangeCardPin' },
    );
    expect(await change()).toMatchObject({
      end: 'done',
      receiptDetails: { description: t('dashboard.card.changeCardPinSuccess') },
    });
    expect(asked()).toContain('ChangeCardPin');
  });

  test('has a receipt with the error when the bank records its refusal', async () => {
    // A recorded refusal ends as 'failed' with the code among the receipt's rows, whereas the
    // blocked card below ends as 'refused' with a text.
    bank.upsets.push({ kind: 'refusal', answer: { transactionTypeString: 'ChangeCardPIN', errorCode: 55 } });
    expect(await change()).toMatchObject({
      end: 'failed',
      receiptDetails: { receipt: expect.arrayContaining([{ label: 'کد خطا', value: 55 }]) },
    });
  });

  test('of a blocked card is refused', async () => {
    for (const card of cards(bank)) card.isBlocked = true;
    expect(await change()).toMatchObject({ end: 'refused', text: 'این کارت مسدود است.' });
  });
});
