/*
 * Plays the app's requests for cards against a fresh bank: a new first PIN, the accounts tied to a
 * card, blocking and replacing. Each test begins with the demo customer signed in, and the one
 * about a shared account signs in the company instead. The answers are checked, and then mostly
 * the state that a later request shows, so a refusal that still changed something would be
 * noticed.
 */
import { settings } from '@/platform/settings';
import { cryptoService } from '@/storage/cryptoService';
import { createBank } from './bank';
import { PIN2, PRINTED } from './books/cards';
import { carryOut, waiting } from './books/deeds';
import { customer } from './visitor';

const bank = createBank();
const [pan, companysPan] = ['9900111234567896', '9900116182039475'];
const [daily, trip, family] = ['1234567890', '2010045873', '3050091264'];
const cardInfo = { pan, pin2: PIN2, cvv2: '', expirationDate: '0000' };
/**
 * Set anew before each test, so a test may put another customer here without disturbing the next.
 */
let ask: Awaited<ReturnType<typeof customer>>;

beforeEach(async () => {
  bank.reset();
  ask = await customer(bank, 'demo');
});

/**
 * Turns the card's list into a default and a map from account to place, so that a test can compare
 * both at once, whatever the order of the list.
 */
const linked = async () => {
  const { defaultAccountNumber, cardAccounts } = await ask('CardAccountsList/GetList', { userCardId: 201 });
  const places = cardAccounts.map(({ accountNumber, index }: { accountNumber: string; index: number }) => [
    accountNumber,
    index,
  ]);
  return { defaultAccountNumber, places: Object.fromEntries(places) };
};

test('reads the new PIN that the app has enciphered, and has a receipt under both addresses', async () => {
  const ticket = '00112233445566778899AABBCCDDEEFF';
  // The key is the ticket combined with the app's mask, so the bank can work it out from the
  // ticket that comes with the request.
  const key = cryptoService.bitwiseXorHexString(ticket, settings.aesMask);
  const change = (newPin: string, sentTicket = ticket) =>
    ask('Card/ChangeCardPIN', {
      cardInfo: { ...cardInfo, cvv2: PRINTED.cvv2, expirationDate: PRINTED.expiry },
      ticket: sentTicket,
      newPIN: cryptoService.encryptAes(newPin, key),
    });
  // A complaint about the length shows that the bank has deciphered the PIN: it could not count
  // three digits otherwise.
  expect((await change('123')).message).toBe('The first PIN needs four digits.');
  // Only the first zero is replaced, so the ticket begins with 10 instead of 00. The PIN was
  // enciphered with the key of the real ticket and can't be read with this one.
  expect((await change('1234', ticket.replace('0', '1'))).isSuccessful).toBe(false);
  const { transactionId } = await change('1234');
  // The first address ends in GetReceiptDetails, the second has no such ending and another
  // spelling; both must find the same transaction.
  for (const path of ['ChangeCardPIN/GetReceiptDetails', 'ChangeCardPin'])
    expect(await ask(`${path}?txId=${transactionId}`)).toMatchObject({
      isSuccessful: true,
      description: 'Changing the first PIN was successful.',
    });
});

test('the accounts of a card: one more, another default, one less', async () => {
  const addable = { userCardId: 201, accountNumbers: '', default: daily };
  // An array has to match in length too, so this also says that no other account can be added.
  expect((await ask('AddAccountToCard/GetAddableAccount', addable)).accountList).toMatchObject([
    { accountNumber: family },
  ]);
  await ask('AddAccountToCard/DoTransaction', { cardInfo, accountNumberList: [family] });
  expect(await linked()).toEqual({
    defaultAccountNumber: daily,
    places: { [daily]: 1, [trip]: 2, [family]: 3 },
  });

  const change = { cardInfo, oldAccountNumber: daily, newAccountNumber: family };
  // The old and the new default trade places: 1 and 3 are swapped, and the account at 2 stays
  // where it is.
  await ask('ChangeDefaultAccount/doTransaction', change);
  expect(await linked()).toEqual({
    defaultAccountNumber: family,
    places: { [family]: 1, [trip]: 2, [daily]: 3 },
  });
  const remove = (accountNumber: string) =>
    ask('RemoveAccountFromCard/doTransaction', { cardInfo, accountNumber });
  // By now this is the default account, which can't be taken off the card.
  expect((await remove(family)).isSuccessful).toBe(false);
  await remove(trip);
  // The places don't close up: 2 stays empty and the last account keeps 3.
  expect((await linked()).places).toEqual({ [family]: 1, [daily]: 3 });
});

test('a shared account stays on the card until the next signature', async () => {
  ask = await customer(bank, 'company', '41');
  const answer = await ask('RemoveAccountFromCard/doTransaction', {
    cardInfo: { ...cardInfo, pan: companysPan },
    accountNumber: '1500410081',
  });
  // The request counts as successful although nothing has changed yet; `hasWorkflow` tells that it
  // waits for a signature.
  expect(answer).toMatchObject({ isSuccessful: true, hasWorkflow: true });
  const { cardAccounts } = await ask('CardAccountsList/GetList', { userCardId: 231 });
  expect(cardAccounts).toHaveLength(2);

  // What waits must outlive a restart of the bank.
  bank.state = JSON.parse(JSON.stringify(bank.state));
  // Looked up after the state has gone through JSON, so the deed that is carried out is the
  // restored one.
  const run = waiting(bank).find(({ id }) => id === answer.workflowId);
  // Should the run be missing, the next expectation fails, as the card still has two accounts
  // then.
  if (run) carryOut(bank, run.deed);
  expect((await ask('CardAccountsList/GetList', { userCardId: 231 })).cardAccounts).toHaveLength(1);
});

test('a blocked card can only be replaced', async () => {
  expect(await ask('BlockCard/Block', { cardPan: pan })).toMatchObject({ isSuccessful: true });
  expect((await ask('BlockCard/Block', { cardPan: pan })).isSuccessful).toBe(false);
  const [card] = (await ask('CardList/GetCards')).cardList;
  const enabled = card.services.filter(({ isEnabled }: { isEnabled: boolean }) => isEnabled);
  // Exactly one service may be left, so this fails as well if another stays enabled.
  expect(enabled).toMatchObject([{ key: 'Card_Replica' }]);

  const [reason] = (await ask('RenewReplicaCard')).replicaReasons;
  const request = { cardInfo, branchCode: '1001', mobileNumber: '09120000001', replicaReason: reason.code };
  expect(await ask('RenewReplicaCard/Replica', request)).toMatchObject({
    isSuccessful: true,
    transactionTypeString: 'ReplicaCard',
  });
});

test('a new card blocks the old one, and is ordered once, to a branch that exists', async () => {
  const request = { cardInfo, branchCode: '1001', mobileNumber: '09120000001' };
  const renew = async (changes = {}) =>
    (await ask('RenewReplicaCard/Renew', { ...request, ...changes })).message;
  // These two refusals must come before anything is changed, or the proper request after them
  // would be turned down as a second order.
  expect(await renew({ branchCode: '7' })).toBe('No branch has this code.');
  expect(await renew({ mobileNumber: '0912' })).toBe("The mobile number isn't valid.");
  expect(await renew()).toBe('The operation was successful.');
  expect(await renew()).toBe('A new card is on order already.');
  // The renewal has blocked the card already, and a blocked card can't be blocked again.
  expect((await ask('BlockCard/Block', { cardPan: pan })).isSuccessful).toBe(false);
});
