/*
 * Pays for an account opening through the app's own requests and compares the bank's books before
 * and after. All tests share one bank, which is reset before each, so the balances and counts they
 * read come from a fresh start. paymentFor builds a whole payment from an opening in the books,
 * and the tests vary only the card and the proof in the ticket.
 */
import { createBank } from '../../bank';
import { accounts } from '../../books/accounts';
import { cards } from '../../books/cards';
import { newTicket, openings, PROOF } from '../../books/opening/openings';
import { balanceOf } from '../../books/transactions';
import { visitor } from '../../visitor';

const bank = createBank();
const ask = (path: string, body: object) => visitor(bank)(`NewOpenAccount/${path}`, body);
beforeEach(() => bank.reset());

/** The payment of the opening that was left at step 5: a deposit of 1,000,000 and the fees. */
function paymentFor(getCard: boolean, proof = PROOF.identity) {
  // Picked by position, so a change in the order of the openings breaks the tests.
  const opening = openings(bank)[2];
  const { customerCode, docDeliveryBranchBranchCode: deliveryBranch } = opening.record ?? {};
  const cardIssuanceFee = getCard ? 120_000 : 0;
  const fees = { feeAmount: 50_000, stampFee: 10_000, inquiryFee: 175_000, cardIssuanceFee };
  // 1,000,000 + 50,000 + 10,000 + 175,000 = 1,235,000, and 1,355,000 with a card.
  const amount = 1_235_000 + cardIssuanceFee;
  const choice = { profileProductCode: '2001', depositAmount: amount, getCard, deliveryBranch };
  return {
    ticket: newTicket(opening, proof),
    payModel: { amount, cardInfo: { pan: '9900111234567896', pin2: '12345' } },
    createAccountModel: { ...fees, ...choice, customerCode },
  };
}

test.each([true, false])('whatever is asked twice is done once (with a card: %s)', async (getCard) => {
  const payment = paymentFor(getCard);
  const stock = () => [balanceOf(bank, '1234567890'), accounts(bank).length, cards(bank).length] as const;
  const [balance, accountCount, cardCount] = stock();

  const { result } = await ask('PayCreateAccount', payment);
  const again = await ask('PayCreateAccount', payment);
  expect(again.result).toEqual(result);
  const accountNumber = result.variables.createAccountRseult.accountNo;
  const order = {
    ticket: again.ticket,
    accountNumber,
    customerCode: payment.createAccountModel.customerCode,
  };
  await ask('CardIssuance', order);
  // The second order succeeds only if a card was paid for.
  expect((await ask('CardIssuance', order)).isSuccessful).toBe(getCard);

  const paid = BigInt(payment.payModel.amount);
  // Though paid twice, the money leaves once and one account is added; Number(getCard) adds 1 card
  // or 0.
  expect(stock()).toEqual([balance - paid, accountCount + 1, cardCount + Number(getCard)]);
  expect(balanceOf(bank, accountNumber)).toBe(1_000_000n);
  // A later ticket has been used since.
  expect((await ask('PayCreateAccount', payment)).isSuccessful).toBe(false);
});

test('a face alone opens no account', async () => {
  // Only the proof differs from the cardless payment above, so the refusal comes from it.
  expect((await ask('PayCreateAccount', paymentFor(false, PROOF.face))).isSuccessful).toBe(false);
});
