/*
 * Builds the ways to bill, loan, toll tag and gift card pages. Simple pages are opened with
 * parameters; flows such as the gift card one are chains in which each constant adds the steps to
 * the next page, so a change to an early link affects all later ones. The loan score form is
 * different: its option lists are set through `tell` with the app's own slice actions, and this
 * has to happen before the steps that choose from them.
 */
import { facilitiesActions } from '@/screen/loan/calculators/facilitiesSlice';
import { number } from '../../browser';
import { allowSms } from '../../opening';
import {
  ACCOUNT,
  account,
  amount,
  bill,
  charge,
  loan,
  mobileNumber,
  OTHER_TAG,
  selectedCard,
  TAG,
} from '../samples';
import {
  accountPin,
  add,
  confirm,
  newer,
  older,
  open,
  openedWith,
  option,
  rent,
  type Step,
  starting,
  tap,
  tapInSheet,
  tell,
  type,
  type Ways,
  waitFor,
  worded,
} from '../steps';

const { GiftCard, Loan, main, TransferScreen } = older;

/**
 * Fills in the whole payment without sending it. It serves three ways: payLoan stops here,
 * loanConfirmScreen confirms, and cardAccountLimits opens the limits from the filled form.
 */
const instalment = [
  open('payLoan'),
  tap(starting(Loan.source)),
  tap(number(ACCOUNT)),
  tap(starting(Loan.dest)),
  tap(number('7700012345')),
  tap(starting(TransferScreen.reason)),
  rent,
  accountPin,
];
/**
 * Submits the date picker without choosing a day, which takes the date it opens on.
 */
const today = (field: RegExp) => [tap(starting(field)), tap(newer.common.submit)];
// The bank has no service behind this form yet.
const scoreForm = [
  open('nonPresentFacilities', { account: { accountNo: ACCOUNT, openingDate: '1398/01/15' } }),
  tell(facilitiesActions.setLoanTypes([{ loanTypeId: 1, loanTypeDescription: '12 قسط', duration: 12 }])),
  tell(facilitiesActions.setMajors([{ i: 1, d: 'خرید کالا' }])),
  tap(starting(newer.loan.installmentCount)),
  tapInSheet(/قسط/),
  tap(starting(newer.loan.facilityUsagePurpose)),
  tapInSheet(/خرید کالا/),
];
/**
 * Sets the result directly after the form is filled, instead of waiting for a calculation. The
 * closing scroll brings the button for the previous step into view. The `Step[]` annotation gives
 * the inline function its `page` type.
 */
const score: Step[] = [
  ...scoreForm,
  tell(
    facilitiesActions.setCreditCalculationResult({ actualCredit: 520_000_000, receivableLoans: 450_000_000 }),
  ),
  (page) => page.getByRole('button', { name: newer.loan.previousStep }).scrollIntoViewIfNeeded(),
];
/**
 * Matches an entry whose name ends with the tag number, so text before the number doesn't matter.
 */
const tag = [open('etcList'), tap(new RegExp(`${TAG}$`))];

/**
 * The first link of the gift card chain; each constant after it ends one page further on.
 */
const gifts = open('giftCardList', { type: 'login' });
const frames = [gifts, add];
const texts = [...frames, tap(starting(GiftCard.choosingCard))];
/**
 * Picks the greeting by its text in either language, so the card's image and text are both settled
 * before the colour page.
 */
const colours = [...texts, tap(/تولدت مبارک|Happy birthday/)];
/**
 * Confirms without choosing anything, which keeps the colour and font that the page starts with.
 */
const prices = [...colours, confirm];
/**
 * Tapping the price leads to the password page, where both fields get the same digits because the
 * second repeats the first. `giftPayment` adds the confirming press.
 */
const giftPin = [
  ...prices,
  tap(number('2000000')),
  type(GiftCard.cardPassword, '24680'),
  type(GiftCard.repeatCardPassword, '24680'),
];
const giftPayment = [...giftPin, confirm];
/**
 * Opens the source list only after the payment page is confirmed, then picks the card that matches
 * 7896. giftCardConfirm needs a chosen source before it asks for a password by SMS.
 */
const giftSource = [
  ...giftPayment,
  tap(TransferScreen.confirm),
  tap(TransferScreen.source),
  tap(number('7896')),
];

/** Bills, charges, cardless cash, loans, toll tags and gift cards. */
export const payments: Ways = {
  ...openedWith({
    billConfirm: { ...bill, sourceAcc: account },
    cardLessCashConfirmScreen: { data: { amount, selectedCard, selectedMobileNumber: mobileNumber } },
    loanStatus: { accountInfo: loan },
    loanAccInfo: { accountInfo: loan },
    etcInfo: { etcSerial: TAG },
    etcCharge: { selectedCard },
    etcTransferCharge: { etcSerial: TAG },
    etcTagDest: { isMine: true, onSelect() {} },
    etcConfirmScreen: { etcInfo: { amount, etcSerial: TAG, selectedSource: selectedCard } },
    confirmTransferETC: {
      etcInfo: { amount, owner: 'مریم رضایی', sourceTagSerial: TAG, destTagSerial: OTHER_TAG },
    },
  }),
  // The tab that opens by itself depends on the language.
  billPayment: [open('billPayment', { item: account }), tap(/خدمات شهری|Metropolitan/, 'tab')],
  voucherConfirm: [
    worded((say) =>
      open('voucherConfirm', {
        data: { ...charge, selectedOperator: { key: 'Mci', name: say('همراه اول', 'MCI') } },
      }),
    ),
  ],
  cardLessCashReceipt: [open('cardLessCash'), option(0)],
  cancelReceipt: [open('cardLessCash'), option(1)],
  payLoan: instalment,
  loanConfirmScreen: [...instalment, confirm, waitFor(Loan.addToLoanList)],
  cardAccountLimits: [...instalment, tap(/محدودیت|سقف|Limits/)],
  loanCreditCalculate: [
    open('loanCreditCalculate', { accountNumber: ACCOUNT }),
    tap(newer.loan.loanProfitRateLabel),
    tapInSheet(/۴/),
    tap(newer.loan.loanDurationLabel),
    tapInSheet(/۱۲/),
    ...today(newer.loan.endDate),
    tap(newer.loan.calculate),
    waitFor(starting(newer.loan.belongedLoanAmount)),
  ],
  nonPresentFacilities: scoreForm,
  'nonPresentFacilities.score': score,
  morvakCalculator: [open('morvakCalculator'), type(newer.loan.morvakDepositPlaceholder, '100000000')],
  etcBlock: [...tag, tap(/انسداد|^Block/)],
  etcInactivation: [...tag, tap(/غیر.?فعال|^Inactiv/)],
  giftCardList: [gifts],
  giftCardChoosingFrame: frames,
  giftCardChoosingText: texts,
  giftCardColorAndFont: colours,
  giftCardChoosingPrice: prices,
  giftCardPassword: giftPin,
  giftCardPayment: giftPayment,
  'giftCardPayment.source': giftSource,
  giftCardConfirm: [
    ...giftSource,
    tap(main.passwordRequest),
    tap(/^(SMS|پیامک)$/, 'menuitem'),
    allowSms,
    tapInSheet(TransferScreen.confirm),
    waitFor('CVV2: 123'),
  ],
  giftCardBeforeSend: [gifts, tap(/9218/), tap(GiftCard.sendToReciever), waitFor('CVV2: 123')],
};
