/*
 * Takes an applicant with proved identity through the customer form, the Shahab code, the payment
 * and the card. Each step presents the ticket of the one before and gets the next, while the
 * `Opening` behind the tickets keeps what has been done. The payment needs the customer code from
 * the form, and the card needs the account that the payment created. Provinces and products are
 * given out without a ticket.
 */
import type {
  AccountProfile,
  Applicant,
  NewAccount,
  NewCard,
  OpeningResult,
  Provinces,
} from '@/api/answers/openAccount';
import type { Bank } from '../../bank';
import { isBranchCode } from '../../books/branches';
import { counterCard } from '../../books/cards';
import { house } from '../../books/house';
import {
  applicantOf,
  citizenWith,
  customerFiles,
  customerWith,
  enrol,
  hasShahab,
  shahabHolders,
} from '../../books/opening/applicants';
import { type Opening, openingIn, PROOF } from '../../books/opening/openings';
import { createAccount, feesOf, issueCard, OPENING, products } from '../../books/opening/products';
import { isCityCode, provinces } from '../../books/opening/provinces';
import { amountIn, move } from '../../books/transactions';
import { checkSignature } from '../../secrets';
import { type Question, refuse, subject } from '../../subject';

/** From the identity form to the card. Whatever is asked twice is done once, and answered alike. */
export const openingAccount = subject(({ open }) => {
  open.get<Provinces>('ProvinceCity/GetProvincesCities', () => ({ provinces }));

  open.get<OpeningResult<{ accountProfileResult: AccountProfile[] }>>(
    'NewOpenAccount/GetAccountProfiles',
    () => ({ result: { variables: { accountProfileResult: products.map(({ profile }) => profile) } } }),
  );

  /** A step of an applicant whose identity is proved. */
  const step = <Variables>(
    path: string,
    signed: string[],
    answer: (question: Question, opening: Opening) => Variables,
  ) =>
    open.post<OpeningResult<Variables>>(`NewOpenAccount/${path}`, (question) => {
      // The names in `signed` set the order of the signed values; an empty list means that the
      // step isn't signed.
      if (signed.length) checkSignature(question, ...signed.map(question.sent.text));
      const { opening, next } = openingIn(question, PROOF.identity);
      // The answer is made before `next` is called, so a refused step hands out no new ticket.
      const variables = answer(question, opening);
      return { ticket: next(), result: { variables } };
    });

  step<Applicant>(
    'GetPersonInfo2',
    ['ticket', 'nationalCode', 'mobileNumber', 'birthDate'],
    ({ bank }, opening) => applicantOf(bank, citizenWith(bank, opening.nationalCode)),
  );

  step('CreateEditCustomer', [], ({ bank, sent: { text } }, { nationalCode }) => {
    // `text` is passed about as a bare function, so it must work without `this` and ignore the
    // extra arguments of `every` and `map`. The cities of birth and issue may be empty, but if
    // given they must be known.
    const isWhole =
      ['latinFName', 'latinLName', 'address', 'phoneNumber', 'iDissueDate'].every(text) &&
      isCityCode(text('iDCityGrpt')) &&
      ['birthCityGrpt', 'issueCityCode'].map(text).filter(Boolean).every(isCityCode) &&
      /^\d{10}$/.test(text('postalCode')) &&
      isBranchCode(text('deliveryBranch'));
    if (!isWhole) refuse('اطلاعات هویتی کامل نیست.', "The identity details aren't complete.");
    const home = { phoneNumber1: text('phoneNumber'), phoneNumber2: text('phoneNumber2') };
    // `Object.assign` writes into the very object that `enrol` returns, not into a copy.
    const customer = Object.assign(enrol(bank, citizenWith(bank, nationalCode)), home, {
      address: text('address'),
    });
    // Sending the form again replaces the whole file of this national code. The issue date gets
    // its zeros here: `1370/1/5` is kept as `1370/01/05`.
    customerFiles(bank)[nationalCode] = {
      englishName: text('latinFName'),
      englishFamily: text('latinLName'),
      birthCityGrptCode: text('birthCityGrpt'),
      cityGrptCode: text('iDCityGrpt'),
      idIssueDate: text('iDissueDate').replace(/\b\d\b/g, '0$&'),
      addressType: [
        {
          ...home,
          address1: text('address'),
          address2: text('address2'),
          cityCode: text('issueCityCode'),
          postalCode: text('postalCode'),
        },
      ],
    };
    return { customerCode: customer.customerCode };
  });

  step(
    'GetShahabCode',
    ['ticket', 'customerCode', 'identificationNo', 'appId'],
    ({ bank, sent }, opening) => {
      const { nationalCode } = customerOf(bank, opening, sent.text('customerCode'));
      // The first request of such an opening is refused and clears the flag, so the second one
      // succeeds.
      if (opening.isShahabLate) {
        opening.isShahabLate = false;
        refuse('بانک مرکزی هنوز پاسخ نداده است. دوباره تلاش کنید.', "The central bank hasn't answered yet.");
      }
      // Without this check a repeated request would enter the national code twice.
      if (!hasShahab(bank, nationalCode)) shahabHolders(bank).push(nationalCode);
      return { shahabCode: applicantOf(bank, citizenWith(bank, nationalCode)).shahabCode };
    },
  );

  step<NewAccount>('PayCreateAccount', [], (question, opening) => {
    // `pay` runs only while nothing is paid. A repeat gets the first receipt, even if it names
    // other amounts, and a refused payment leaves the way open for another try.
    opening.paid ??= pay(question, opening);
    return opening.paid.receipt;
  });

  step<NewCard>('CardIssuance', [], ({ bank, sent }, opening) => {
    const { id } = customerOf(bank, opening, sent.text('customerCode'));
    const account = sent.text('accountNumber');
    // The card's fee must have been part of the payment, and the card can only belong to the
    // account opened with it.
    if (!opening.paid?.getCard || opening.paid.receipt.createAccountRseult.accountNo !== account)
      refuse('کارمزد صدور کارت برای این حساب پرداخت نشده است.', 'No card was paid for with this account.');
    opening.card ??= issueCard(bank, id, account);
    return opening.card;
  });
});

function customerOf(bank: Bank, { nationalCode }: Opening, customerCode: string) {
  const customer = customerWith(bank, nationalCode);
  // Before the customer form there may be no customer at all; `?.` turns that into the same
  // refusal as a wrong code.
  return customer?.customerCode === customerCode
    ? customer
    : refuse('شماره مشتری نادرست است.', "The customer code isn't right.");
}

function pay(question: Question, opening: Opening) {
  const { bank, sent } = question;
  const [payment, order] = [sent.part('payModel'), sent.part('createAccountModel')];
  const customer = customerOf(bank, opening, order.text('customerCode'));
  const productCode = order.text('profileProductCode');
  const product =
    products.find(({ profile }) => profile.productCode === productCode) ??
    refuse('نوع سپرده نادرست است.', "The deposit type isn't known.");
  if (!isBranchCode(order.text('deliveryBranch'))) refuse('شعبه نادرست است.', "The branch isn't known.");

  const getCard = order.flag('getCard');
  const amount = amountIn(payment);
  const fees = feesOf(product, getCard);
  // The request lists its fees one by one, and their sum has to equal what the product costs.
  // `fees` is made a plain number for this, because `!==` always holds between a number and a
  // BigInt.
  const named = ['feeAmount', 'stampFee', 'cardIssuanceFee', 'inquiryFee'].map(order.number);
  if (
    named.reduce((sum, fee) => sum + fee) !== Number(fees) ||
    order.text('depositAmount') !== String(amount)
  )
    refuse('مبلغ با کارمزدها همخوانی ندارد.', "The amount doesn't fit the fees.");
  // `depositAmount` is the whole sum, fees included. With fees of 150,000 and an amount of
  // 1,150,000, the deposit held against the bounds is 1,000,000.
  const deposit = amount - fees;
  if (deposit < BigInt(product.profile.openingMinBalance) || deposit > OPENING.maxAmount)
    refuse('مبلغ افتتاح حساب در بازه مجاز نیست.', 'The deposit is out of bounds.');

  // The card is checked for the whole amount, and only after the form has passed, so a faulty form
  // is refused before any secret is looked at.
  const card = counterCard(question, payment.part('cardInfo'), { service: 'OpenAccountPay', amount });
  const receipt = createAccount(bank, customer.id, product, deposit);
  const paid = { from: card.account, card: card.number, service: 'OpenAccount' };
  const to = receipt.createAccountRseult.accountNo;
  // The account has to exist before this, as its number is the destination. The two moves together
  // take exactly `amount` from the card's account: the deposit for the customer, the fees for the
  // bank.
  move(bank, { ...paid, to, amount: deposit, title: { fa: 'افتتاح حساب', en: 'Account opening' } });
  move(bank, {
    ...paid,
    to: house.bank,
    amount: fees,
    title: { fa: 'کارمزد افتتاح حساب', en: 'Account opening fees' },
  });
  return { receipt, getCard };
}
