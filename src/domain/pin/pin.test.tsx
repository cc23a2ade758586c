/*
 * Runs the PIN hooks and their fields inside real navigation, against a sandbox bank. Small forms
 * take the place of some pages; they read their options from the shared `form` and leave the
 * latest hook result in `cardPin` or `accountPin`. A test opens a page, changes `form` from
 * outside, lets an SMS arrive through `readers`, and then looks at the hook result, the screen,
 * the store or the last request. `openCard` and `openAccount` fill `form` before the page is
 * shown, and `beforeEach` logs in first.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { useSyncExternalStore } from 'react';
import { bankApi } from '@/api/bankApi';
import { momentaryPins } from '@/api/momentaryPins';
import { release } from '@/api/testing';
import { pages } from '@/app/navigation/pages';
import { fill, goBack, openPage, press } from '@/app/testing';
import { TOKEN_TYPE } from '@/bank/appConstants';
import { resourcesI18n } from '@/i18n';
import { SmsConsent } from '@/platform/smsConsent';
import { latestCode } from '@/sandbox/visitor';
import { asked, bank, fetchMock, hold, keep, login, logout, settle, store } from '@/screen/testing';
import { profileActions } from '@/state/slices/profile';
import { timerActions } from '@/state/slices/timer';
import { AccountPinField } from './AccountPinField';
import { accountOtpActions } from './accountOtpSlice';
import { CardPinFields } from './CardPinFields';
import { harimActions } from './harimActions';
import { type AccountPin, type AccountPinOptions, useAccountPin } from './useAccountPin';
import { type CardPin, type CardPinOptions, useCardPin } from './useCardPin';

const { t } = resourcesI18n;
/**
 * The bank sends a code for the first card, refuses the second as not being in the user's list,
 * and the third belongs to another bank, so its requests carry more than the number.
 */
const [card, friendsCard, foreignCard] = ['9900115208466100', '9900117233905185', '6104337812045597'];
const account = { number: '1209985041', passwordType: 1, tokenTypeId: TOKEN_TYPE.TMP };
const SHETAB = 'AccountSatnaOrCardShetabTransfer';

const ofCard: CardPinOptions = {
  card,
  service: 'TransferMoney',
  amount: '50000',
  destination: { TargetPan: friendsCard },
};
const ofAccount: AccountPinOptions = {
  account,
  service: 'TransferMoney',
  amount: '50000',
  destination: '1300662108',
};

/** What the form holds. The tests change it from outside. */
let form: object;
let redraw = () => {};
/**
 * Holds one listener, that of the component which subscribed last, and `change` redraws that one.
 */
const follow = (listener: () => void) => {
  redraw = listener;
  return () => {};
};
const useForm = () => useSyncExternalStore(follow, () => form);
async function change(values: object) {
  // Makes a new object, because `useSyncExternalStore` compares snapshots by identity and would
  // skip the redraw if `form` were changed in place.
  form = { ...form, ...values };
  await act(async () => redraw());
}

let cardPin: CardPin;
let accountPin: AccountPin;
function CardForm() {
  // Overwritten in every render, so a test has to read `cardPin` again after a change. A copy
  // taken earlier shows the old state and calls the old handlers.
  cardPin = useCardPin(useForm() as CardPinOptions);
  return <CardPinFields {...cardPin.fields} />;
}
function VoucherForm() {
  // Takes the same card as `CardForm` but another service and amount, so that two different
  // payments share a page.
  const { voucher, ...options } = useForm() as CardPinOptions & { voucher?: string };
  return (
    <CardPinFields {...useCardPin({ ...options, service: 'PurchaseVoucher', amount: voucher }).fields} />
  );
}
const Tabs = () => (
  <>
    <CardForm />
    <VoucherForm />
  </>
);
const Other = () => null;
function AccountForm() {
  accountPin = useAccountPin(useForm() as AccountPinOptions);
  return <AccountPinField {...accountPin.fields} />;
}
// Replaces entries of the page table before any test opens one. `AccountForm` stands under two
// names, so that one form can be opened over another.
Object.assign(pages, {
  removeAccountFromCard: CardForm,
  addAccountToCard: AccountForm,
  renewAndReplica: AccountForm,
  blockCard: Other,
  accountToCardList: Tabs,
});

async function openCard(options: Partial<CardPinOptions> = {}) {
  // An option that is given as undefined still overrides the default, which is how a test leaves
  // out the card or the amount.
  form = { ...ofCard, ...options };
  await openPage('removeAccountFromCard');
}
async function openAccount(options: Partial<AccountPinOptions> = {}) {
  form = { ...ofAccount, ...options };
  await openPage('addAccountToCard');
}

/** One for each reader that the app has started. */
let readers: ((sms: { receivedSmsMessage: string }) => void)[];
// Each listener stays pending until a test calls its resolver. The length of `readers` therefore
// tells how many times the app has started to wait for an SMS.
jest.spyOn(SmsConsent, 'smsListener').mockImplementation(() => new Promise((read) => readers.push(read)));
/**
 * Answers the newest reader by default. A lower index plays an SMS that belongs to an earlier
 * request.
 */
const smsComes = (code: string, reader = readers.length - 1) =>
  act(async () => readers[reader]({ receivedSmsMessage: `رمز : ${code}` }));

const pressRequest = () => press(t('main.passwordRequest'));
async function choose(method: 'پیامک' | 'دالویرا') {
  await pressRequest();
  await press(method);
}
async function askSms() {
  // `void` keeps `act` from waiting for the request itself, which would hang where a test holds
  // back the bank's answer.
  await act(async () => void cardPin.request('sms'));
  await settle();
}
const lastBody = () => JSON.parse(fetchMock.mock.calls.at(-1)?.[1]?.body as string);
const typePin = (text: string) => fill(t('TransferScreen.cardPassword'), text);
/**
 * Finds the field by the start of its label, since the wording differs between a password and a
 * one-time code.
 */
const typeSecret = (text: string) =>
  act(async () => fireEvent.changeText(screen.getByLabelText(/^رمز/), text));
const status = () => store.getState().harim.status;
const isOpen = () => screen.getByLabelText(/^رمز/).props.editable;

beforeEach(async () => {
  // Without a fresh list the indexes of the next test would count the readers of the one before.
  readers = [];
  await login('company');
});

describe("a card's PIN", () => {
  test('comes by SMS for this payment, and the wait ends with the page', async () => {
    const onFetched = jest.fn();
    await openCard({ onFetched });
    await choose('پیامک');
    expect(lastBody()).toEqual({
      cardInfo: { pan: card },
      serviceName: 'TransferMoney',
      amount: '50000',
      TargetPan: friendsCard,
    });
    expect(screen.getByText(t('Harim.success'))).toBeTruthy();
    // The status of an accepted request is the time of acceptance, so any number will do here.
    expect(store.getState().harim).toEqual({ status: expect.any(Number), status_acc: 'init' });

    const code = latestCode(bank);
    await smsComes(code);
    // The payment carries an empty CVV2 and '0000', although the request for the code sent no more
    // than the number of this own card.
    expect(cardPin.cardInfo).toEqual({ pan: card, cvv2: '', expirationDate: '0000', pin2: code });
    expect(cardPin.isComplete).toBe(true);
    expect(onFetched.mock.calls).toEqual([[code]]);
    await goBack();
    expect(status()).toBe('init');
  });

  // `typedStays` tells whether a PIN typed by hand outlives the change. It belongs to the card and
  // not to the payment, so just a change of card clears it.
  test.each<[string, Partial<CardPinOptions>, typedStays: boolean]>([
    ['amount', { amount: '60000' }, true],
    ['destination', { destination: { TargetPan: '9900118110422765' } }, true],
    ['card', { card: '9900111234567896' }, false],
  ])('goes with a change of %s if it was fetched', async (_, changed, typedStays) => {
    await openCard();
    // Mixes Persian, Latin and Arabic digits with a letter; what remains is 12345 in Latin digits.
    await typePin('۱۲3x٤٥');
    await change(changed);
    expect(cardPin.cardInfo.pin2).toBe(typedStays ? '12345' : '');

    // Goes back to the first payment, so that the same change can be made again, this time to a
    // code that was asked for.
    await change(ofCard);
    await askSms();
    // The code is typed by hand here, yet it goes with the change too, because it came for the
    // earlier payment.
    await typePin(latestCode(bank));
    await change(changed);
    expect([cardPin.cardInfo.pin2, status()]).toEqual(['', 'init']);
    // An SMS that arrives after the change belongs to the old payment and must not fill the field.
    await smsComes('111111');
    expect(cardPin.cardInfo.pin2).toBe('');
  });

  test('takes neither the answer nor the SMS of an earlier request', async () => {
    await openCard();
    // The answer has to be held before the request is sent. The change of amount then makes the
    // button ready, which raises the turn in `harimActions`, so the released answer counts as
    // outdated.
    const first = hold('Otp/Harim');
    await askSms();
    await change({ amount: '60000' });
    await first.release();
    expect(status()).toBe('init');
    expect(screen.queryByText(t('Harim.success'))).toBeNull();

    await askSms();
    // Reader 0 was started by the first request, reader 1 by the second.
    await smsComes('111111', 0);
    expect(cardPin.cardInfo.pin2).toBe('');
    await smsComes('222222', 1);
    expect(cardPin.cardInfo.pin2).toBe('222222');
  });

  test("has one countdown for all tabs of a page, which goes on while another tab's form is filled in", async () => {
    form = ofCard;
    await openPage('accountToCardList');
    await askSms();
    expect(screen.queryByText(t('main.passwordRequest'))).toBeNull();
    // Both tabs read the same `harim.status`, so one request shows two countdowns. The voucher
    // form has fetched nothing itself, and filling it in must not reset the wait of the other.
    expect(screen.getAllByText(/^۰۰:/)).toHaveLength(2);
    await change({ voucher: '20000' });
    expect(screen.getAllByText(/^۰۰:/)).toHaveLength(2);
  });

  test('leaves a page alone that lies under another', async () => {
    await openCard();
    await askSms();
    await openPage('blockCard');
    // The form under the open page is still mounted and its reader still pending, but neither an
    // SMS nor a lost answer may touch it.
    await smsComes('111111');
    expect(cardPin.cardInfo.pin2).toBe('');
    const answer = hold('Otp/Harim');
    await askSms();
    await answer.lose();
    expect(cardPin.fields.dialog.text).toBe('');
  });

  test("shows the bank's refusal, keeps what was typed, and can be asked for again", async () => {
    await openCard({ card: friendsCard });
    await typePin('12345');
    await askSms();
    expect(screen.getByText('این کارت در فهرست کارت‌های شما نیست.')).toBeTruthy();
    // A refusal has fetched nothing, so the typed PIN survives a change of amount as if no request
    // had been made.
    await change({ amount: '1' });
    expect([cardPin.cardInfo.pin2, status()]).toEqual(['12345', 'init']);
  });

  // One case for each kind of lack: no card, an amount of '0' for a transfer, a destination with
  // an undefined part, a service that needs CVV2 and expiry, and another bank's card at the
  // counter.
  test.each<Partial<CardPinOptions>>([
    { card: undefined },
    { amount: '0' },
    { service: 'TopUp', destination: { MobileNumber: '09121234567', VoucherId: undefined } },
    { service: SHETAB },
    { card: foreignCard, atCounter: true },
  ])('is not asked for with %j', async (options) => {
    await openCard(options);
    await askSms();
    expect(screen.getByText(t('Harim.fillParams'))).toBeTruthy();
    // Both lists stay empty: no request goes out, and no reader waits for an SMS that can't come.
    expect([asked(), readers]).toEqual([[], []]);
  });

  // With `lackText` the reason goes to the dialog of the fields, and it holds for the token as
  // well as for the SMS.
  test.each(['sms', 'dalvira'] as const)(
    'is not asked for by %s where the form has words for it',
    async (way) => {
      await openCard({ service: SHETAB, lackText: 'fill in the card' });
      await act(async () => void cardPin.request(way));
      expect(cardPin.fields.dialog.text).toBe('fill in the card');
      expect([asked(), readers]).toEqual([[], []]);
    },
  );

  // Shows what each service does to the body. A CVV2 that is not asked for is sent as null, a
  // service without an amount sends '0', the mobile number loses its leading zero, and a saved
  // expiry of year '5' and month '11' becomes '0511' on the path of the counter.
  test.each<[Partial<CardPinOptions>, path: string, body: object]>([
    [
      { service: 'GiftCardRequest', card: foreignCard, asksCvv2: false, destination: undefined },
      'Otp/Harim',
      { cardInfo: { pan: foreignCard, cvv2: null, expirationDate: '0000' } },
    ],
    [{ service: 'CardAuthorize', amount: undefined, destination: undefined }, 'Otp/Harim', { amount: '0' }],
    [
      { service: 'TopUp', destination: { MobileNumber: '09121234567' } },
      'Otp/Harim',
      { MobileNumber: '9121234567' },
    ],
    [
      {
        service: 'BalanceInquiry',
        card: foreignCard,
        atCounter: true,
        savedExpiry: { year: '5', month: '11' },
      },
      'Otp/VC_Harim',
      { cardInfo: { pan: foreignCard, cvv2: '', expirationDate: '0511' }, amount: '0' },
    ],
  ])('is asked for with %j', async (options, path, body) => {
    await openCard(options);
    await askSms();
    expect(asked()).toEqual([path]);
    // Compares just the parts named in the row; the rest of the body may hold more.
    expect(lastBody()).toMatchObject(body);
  });

  test("wants CVV2 and expiry for another bank's card, and says what is missing", async () => {
    await openCard({ service: SHETAB, destination: { TargetPan: foreignCard } });
    await fill(t('common.cardInformation.month'), '۱۳');
    await act(async () => expect(cardPin.validate()).toBe(false));
    expect(screen.getAllByLabelText(/را وارد|را تکمیل|الزامی|لطفا/)).toHaveLength(4);

    await fill(t('common.cardInformation.month'), '۵');
    await fill('CVV2', '۱۲۳');
    await typePin('12345');
    // A single '0' is an unfinished year, while '00' and '7' are accepted. The loop ends with '7',
    // which together with month 5 gives '0705' below.
    for (const [year, isRight] of [
      ['0', false],
      ['00', true],
      ['7', true],
    ] as const) {
      await fill(t('common.cardInformation.year'), year);
      expect([year, cardPin.isComplete]).toEqual([year, isRight]);
    }
    expect(cardPin.cardInfo).toEqual({ pan: card, cvv2: '123', expirationDate: '0705', pin2: '12345' });
    // A transfer within the bank asks for neither CVV2 nor expiry, so what was typed for them is
    // no longer sent.
    await change({ service: 'TransferMoney' });
    expect(cardPin.cardInfo).toMatchObject({ cvv2: '', expirationDate: '0000' });
  });

  test('comes from the token, at the counter only for its password', async () => {
    // The token is tied to this card by its number and has to be stored before the form can offer
    // it.
    await keep({
      dalviraTokens: { dalvira: [{ type: 'pin2', cardNumber: card, tokenSerial: '1', activationCode: '2' }] },
    });
    await openCard();
    await choose('دالویرا');
    expect(cardPin.cardInfo.pin2).toMatch(/^\d{8}$/);

    // At the counter the token needs a password. As none has been set yet, a message comes instead
    // of a code; once it is set, the PIN stays empty until the password is confirmed.
    await change({ amount: '1', atCounter: true });
    await choose('دالویرا');
    expect(screen.getByText(t('Dashboard.dalviraEmptyPass'))).toBeTruthy();
    await press(t('main.ok'));
    await keep({ dalviraPassword: 'secret' });
    await choose('دالویرا');
    expect(cardPin.cardInfo.pin2).toBe('');
    await fill(t('common.password'), 'secret');
    await press(t('common.confirm'));
    expect(cardPin.cardInfo.pin2).toMatch(/^\d{8}$/);
  });
});

describe("an account's PIN", () => {
  test('comes by SMS, and pays the amount that it was asked for and no other', async () => {
    await openAccount();
    await pressRequest();
    await smsComes(latestCode(bank));
    // Reads `accountPin` at the moment of the call. The wrong amount goes first, which also shows
    // that a failed payment doesn't use up the code.
    const pay = async (amount: string) =>
      (await release(bankApi.doInternalTransfer(accountPin.accountInfo, '1300662108', amount))).data
        .isSuccessful;
    expect([await pay('60000'), await pay('50000')]).toEqual([false, true]);

    await change({ destination: '3070715592' });
    expect([accountPin.accountInfo.accountPin, store.getState().harim.status_acc]).toEqual(['', 'init']);
  });

  test('is void once another is asked for, which may come before the answer does', async () => {
    await openAccount();
    await pressRequest();
    await smsComes('111111');
    expect(accountPin.isComplete).toBe(true);
    // Ends the wait by calling the handler of the countdown, so the test need not let the time
    // pass.
    await act(async () => accountPin.fields.onWaitOver());
    const answer = hold('Otp/Harim2');
    await pressRequest();
    expect([accountPin.accountInfo.accountPin, accountPin.isComplete]).toEqual(['', false]);
    // The SMS overtakes the held answer. The old code is already void, the new one is taken at
    // once, and the later answer must leave it in place.
    await smsComes('222222');
    await answer.release();
    expect(accountPin.accountInfo.accountPin).toBe('222222');
  });

  test('comes by its SMS, or can be typed from it, though the answer was lost', async () => {
    await openAccount();
    // The request reaches the bank and the code is sent, but the answer is lost on the way back.
    // The field therefore has to stay open although the app saw a failure.
    bank.upsets.push({ kind: 'lost', path: 'Otp/Harim2' });
    await pressRequest();
    await press(t('main.ok'));
    expect(isOpen()).toBe(true);
    await smsComes(latestCode(bank));
    expect(accountPin.accountInfo.accountPin).toBe(latestCode(bank));

    await pressRequest();
    expect(accountPin.accountInfo.accountPin).toBe('');
  });

  test('is still there when the bank refuses to send another', async () => {
    await openAccount();
    await pressRequest();
    const code = latestCode(bank);
    await smsComes(code);
    await act(async () => accountPin.fields.onWaitOver());
    bank.upsets.push({ kind: 'refusal', path: 'Otp/Harim2' });
    await pressRequest();
    await press(t('main.ok'));
    // A refusal sends no new code, so the previous one comes back and the field stays open. The
    // change of amount below voids it and locks the field again.
    expect([accountPin.accountInfo.accountPin, isOpen()]).toEqual([code, true]);
    await change({ amount: '60000' });
    expect([accountPin.accountInfo.accountPin, isOpen()]).toEqual(['', false]);
  });

  test('can still be typed when its SMS comes after the wait for the next one', async () => {
    await openAccount();
    // The field is locked until a code has been asked for, and the end of the wait doesn't lock it
    // again, since the SMS may still be on its way.
    expect(isOpen()).toBe(false);
    await pressRequest();
    await act(async () => accountPin.fields.onWaitOver());
    expect(isOpen()).toBe(true);
    await change({ amount: '60000' });
    expect(isOpen()).toBe(false);
  });

  test('that one form has asked for keeps no other one waiting', async () => {
    await openAccount();
    await pressRequest();
    expect(screen.queryByText(t('main.passwordRequest'))).toBeNull();
    // The second page shows the same values, but its form has asked for nothing: its button is
    // ready and its field locked, whatever the first form waits for.
    await openPage('renewAndReplica');
    expect(screen.getByText(t('main.passwordRequest'))).toBeTruthy();
    expect(screen.getByLabelText(/^رمز/).props.editable).toBe(false);
  });

  test("comes from the account's token without a request", async () => {
    await keep({ dalviraTokens: { dalvira: [{ type: 'account', tokenSerial: '1', activationCode: '2' }] } });
    await openAccount({ account: { ...account, tokenTypeId: TOKEN_TYPE.SFT, tokenSerial: '1' } });
    await pressRequest();
    const code = accountPin.accountInfo.accountPin;
    expect(code).toMatch(/^\d{8}$/);
    expect(asked()).toEqual([]);

    // Puts the clock two minutes ahead. A code taken from the token is then replaced by a newer
    // one, while the same digits typed by hand are sent as they stand.
    const later = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 120_000);
    expect(await momentaryPins.latest(code)).not.toBe(code);
    await typeSecret(code);
    expect(await momentaryPins.latest(code)).toBe(code);
    later.mockRestore();
  });

  // Type 1 is complete with five digits, type 3 with six. For type 2 the amount of 50000 decides:
  // a limit of 49999 asks for a PIN, 50000 or null frees the payment and sends '', undefined
  // leaves the form incomplete, and 'unknown' lets the typed text through.
  test.each<
    [
      passwordType: number | null,
      typed: string,
      noPinUpTo: number | 'unknown' | null | undefined,
      sent: string,
      isComplete: boolean,
    ]
  >([
    [1, '12345', undefined, '12345', true],
    [3, '12345', undefined, '12345', false],
    [3, '۱۲۳۴۵۶', undefined, '123456', true],
    // The bank doesn't tell the type.
    [null, '123456', undefined, '123456', true],
    [2, '123', 49999, '123', false],
    [2, '123', 50000, '', true],
    [2, '123', null, '', true],
    [2, '123', undefined, '', false],
    [2, '123', 'unknown', '123', true],
  ])('of type %p, typed as %p, free up to %p', async (passwordType, typed, noPinUpTo, sent, isComplete) => {
    // A limit of 1 lies below the amount, so the field is there to type into before the limit of
    // the row is set.
    await openAccount({ account: { number: account.number, passwordType }, noPinUpTo: 1 });
    await typeSecret(typed);
    await change({ noPinUpTo });
    expect([accountPin.accountInfo.accountPin, accountPin.isComplete]).toEqual([sent, isComplete]);
  });

  test.each([
    ['hidden', '', '', true],
    ['optional', '', '', true],
    ['optional', '123', '123', true],
    ['required', '12345', '12345', false],
  ] as const)(
    'of an account without a password type, %s, typed as "%s"',
    async (withoutType, typed, sent, isComplete) => {
      await openAccount({ account: { number: account.number, passwordType: 0 }, withoutType });
      // The hidden field can't be found by its label, so its row types nothing.
      if (typed) await typeSecret(typed);
      expect(screen.queryAllByLabelText(/^رمز/)).toHaveLength(withoutType === 'hidden' ? 0 : 1);
      expect([accountPin.accountInfo.accountPin, accountPin.isComplete]).toEqual([sent, isComplete]);
    },
  );

  test('follows what the bank asks for while the form is open', async () => {
    const { number } = account;
    const becomes = async (passwordType: number) => {
      await change({ account: { number, passwordType, tokenTypeId: 0 } });
      return [accountPin.isAsked, accountPin.accountInfo.accountPin, accountPin.isComplete];
    };
    // What was typed for type 3 is kept while type 2 asks for nothing, and is back when type 3
    // returns. Going to type 1 drops it, as does the way back.
    await openAccount({ account: { number, passwordType: 2 } });
    expect(await becomes(3)).toEqual([true, '', false]);
    await typeSecret('123456');
    expect(await becomes(2)).toEqual([false, '', true]);
    expect(await becomes(3)).toEqual([true, '123456', true]);
    expect(await becomes(1)).toEqual([true, '', false]);
    await typeSecret('12345');
    expect(await becomes(3)).toEqual([true, '', false]);
  });
});

test('the number of a card or an account is sent as text, also where the bank has written it as a number', async () => {
  // The cast gets a number past the types. This card number is above 2^53, but it is even, so a
  // double still holds it exactly and the text comes back unchanged.
  await openCard({ card: Number(card) as never });
  await askSms();
  expect([lastBody().cardInfo, cardPin.cardInfo.pan]).toEqual([{ pan: card }, card]);

  await openAccount({ account: { ...account, number: Number(account.number) as never } });
  await pressRequest();
  expect(lastBody().accountInfo).toEqual({ accountNumber: account.number });
  expect(accountPin.accountInfo.accountNumber).toBe(account.number);
});

test.each([
  ['a logout', logout],
  [
    'a profile switch',
    () =>
      store.dispatch(
        profileActions.setCurrentProfile({ commercialCustomerId: 41, username: 'company' }, { sagas: true }),
      ),
  ],
])('%s ends a request that is on its way, but no wait', async (_, leave) => {
  // The card's request is finished first and leaves a running wait; the account's request is then
  // held while loading. Leaving turns 'loading' into 'init' and keeps the time of the wait.
  await store.dispatch(harimActions.harim({ cardInfo: { pan: card }, serviceName: 'CardAuthorize' }));
  const answer = hold('Otp/Harim2');
  store.dispatch(
    harimActions.harim_acc({ accountInfo: { accountNumber: account.number }, serviceName: 'Any' }),
  );
  // Waits until the request is out; otherwise the test could leave before there is anything to cut
  // off.
  await answer.asked();
  leave();
  await answer.release();
  expect(store.getState().harim).toEqual({ status: expect.any(Number), status_acc: 'init' });
  // The status outlives a logout, so the wait is ended by hand and doesn't reach the next test.
  store.dispatch(harimActions.makeHarimReady());
});

describe('the newer request of a code', () => {
  const send = (accountNumber: string) =>
    store.dispatch(
      accountOtpActions.send({ accountNumber, serviceName: 'BlockCheque', amount: 0, destination: '' }),
    );

  test.each<[string, accountNumber: string, 'release' | 'lose']>([
    ['is refused', '1', 'release'],
    ['gets no answer', account.number, 'lose'],
  ])('says so when it %s', async (_, accountNumber, end) => {
    const answer = hold('Otp/Harim2');
    send(accountNumber);
    // Picks the method by its name: 'release' lets the bank answer, which refuses account '1', and
    // 'lose' drops the answer.
    await answer[end]();
    const { accountOtp, common, timer } = store.getState();
    // Loading has to end after a failure too, and no countdown may start, or the user couldn't ask
    // again.
    expect([accountOtp.loading, common.showError, timer.isTimerDone]).toEqual([false, true, true]);
    expect(common.errorText).not.toBe('');
  });

  test('leaves out what is empty, and starts the countdown', async () => {
    send(account.number);
    await settle();
    // The amount 0 and the empty destination from `send` are gone, while `appId` is added.
    expect(lastBody()).toEqual({
      accountInfo: { accountNumber: account.number },
      serviceName: 'BlockCheque',
      appId: 7,
    });
    expect(store.getState().timer.isTimerDone).toBe(false);
    // Brings the countdown to 0, so that it doesn't run on after the test.
    store.dispatch(timerActions.updateTimer(0, { sagas: true }));
  });
});
