/*
 * Builds the calls for paying and asking by card: vouchers, top-ups, bills, loans, toll tags and
 * card transfers, plus the share registration under `Sejam/`. An entry returns a request, or,
 * where it needs the customer's number or code, a function that takes the session and then returns
 * the request. `mark` adds what a request needs beyond its body, such as the values to sign, extra
 * headers or a route. The calls that move money are wrapped in `once`; lookups are left bare so
 * that they can be repeated.
 */
import { settings } from '@/platform/settings';
import type { PhoneBill } from '../answers/bills';
import type {
  CounterBalance,
  CounterOperation,
  ECounterServices,
  InvestmentBounds,
  Shareholder,
  TollTagSale,
  TopUpOperators,
  VoucherSale,
} from '../answers/counter';
import type { CardOwner, IbanOwner } from '../answers/destinations';
import type { LoanStatus } from '../answers/loans';
import type { AboutUs } from '../answers/profile';
import type { Configs } from '../answers/settings';
import type { EtcChargeConfig, TollTagDetails } from '../answers/tollTags';
import type { Operation } from '../answers/transfers';
import type { TopUpBounds, VoucherMaxCount, VoucherOperators } from '../answers/vouchers';
import type { BillPayment, CardInfo, LoanPayment, TollTagCharge, VoucherPurchase } from '../requests';
import { digits, get, type Id, LANG, mark, once, post, type Session } from '../rows';

/**
 * Goes out as it stands as the body of `getCardBalance`, so the field names here are the names
 * that are sent.
 */
type BalanceRequest = {
  pan: string;
  pin2: string;
  /** Left out for the bank's own cards. */
  cvv2?: string;
  expirationYear: string;
  expirationMonth: string;
};

/**
 * Extends what `getPersonalInfo` answers with the contact, the amount and the paying card.
 * `payInvestmentFee` spreads the whole object into its body and adds `appId` last, so a field
 * added here is sent too.
 */
type Investment = Shareholder & {
  /** With separators. */
  showableBirthDate: string;
  mobileNo: string;
  postalCode: string;
  sheba: string;
  amount: string;
  cardInfo: CardInfo;
};

/**
 * Several names, such as `buyTopUpVoucher`, `payBillByCard` and `getCardInfo`, also exist in
 * `paymentRows` with other paths and partly other answer types, so a change to one does not reach
 * its namesake.
 */
export const counterRows = {
  getAppConfigs: () => get<Configs>('Config/GetConfigs', LANG),
  aboutUsSummary: () => get<AboutUs>('AboutUs', ['Id', 7], LANG),
  getEcounterServices: () => get<ECounterServices>('GetEcounterServiceAddress', LANG),
  getVoucherTypes: () => get<VoucherOperators>('PurchaseVoucher/VC_GetVoucherTypes', LANG),
  getVoucherTypesTopUp: () => get<TopUpOperators>('PurchaseVoucher/VC_GetVoucherTypesForTopUp', LANG),
  getTopUpValidAmount: () => get<TopUpBounds>('PurchaseVoucher/VC_GetTopUpValidAmounts', LANG),
  getVoucherMaxCount: () => get<VoucherMaxCount>('PurchaseVoucher/VC_GetVoucherMaxCount', LANG),
  buyTopUpVoucher: once((purchase: VoucherPurchase) =>
    post<CounterOperation>('PurchaseVoucher/VC_TopUp', purchase, LANG),
  ),
  buyPurchaseVoucher: once((purchase: VoucherPurchase) =>
    post<VoucherSale>('PurchaseVoucher/VC_PurchaseVoucher', purchase, LANG),
  ),

  getChargeAmountConfig: () => get<EtcChargeConfig>('Etc/VC_GetChargeAmountConfigs', LANG),
  // The serial is sent in the body and signed as well; both must be the same text.
  getDestEtcInfo: (serial: string) =>
    mark(post<TollTagDetails>('Etc/VC_GetDestEtcInfo2', { serial }, LANG), { sign: [serial] }),
  chargeEtc: once((charge: TollTagCharge) => post<TollTagSale>('ETCCharge/VC_ChargeEtc', charge, LANG)),

  // Signs the paying card, the destination and `forAdd`, in that order, the flag written as 1 or 0
  // though the body carries it as a boolean. With `withNationalCode` a header is added too; it
  // holds the session's `customerCode` when `nationalCode` is empty or missing. The session is
  // needed for that header alone, yet the caller gets a function of it in either case.
  getCardDestinationSummary:
    (cardInfo: CardInfo, destinationPan: string, withNationalCode?: boolean, forAdd = false) =>
    (session: Session) =>
      mark(
        post<CardOwner>(
          'CardTransferMoney/VC_GetDestinationOwner2',
          { cardInfo, destinationPan, forAdd },
          LANG,
        ),
        {
          sign: [cardInfo.pan, destinationPan, forAdd ? 1 : 0],
          headers: withNationalCode ? { nationalCode: session.nationalCode || session.customerCode } : {},
          route: 'wrapper',
        },
      ),
  // The number that is signed is the same `cardPan` that the body carries.
  getCardInfo: (cardPan: string) =>
    mark(post<LoanStatus>('CardInfo/VC_GetCardStatus2', { cardPan }, LANG), { sign: [cardPan] }),
  /** Ends on a receipt too, but may be asked again: nobody has to be told of it later. */
  getCardBalance: (card: BalanceRequest) => post<CounterBalance>('CardList/VC_GetCardBalance', card, LANG),
  payBillByCard: once((payment: BillPayment) =>
    post<CounterOperation>('Bill/VC_PayCardBills', payment, LANG),
  ),
  // Carries nothing to sign, but goes by the `wrapper` route like `getCardDestinationSummary`.
  getBillIdFromPhone: (mobile: string) =>
    mark(get<PhoneBill>('Bill/VC_GetPayAndBillIdFromMobile', ['mobile', mobile], LANG), { route: 'wrapper' }),
  payLoanCardInstallment: once((payment: LoanPayment) =>
    post<CounterOperation>('CardInstallment/VC_PayLoan', payment, LANG),
  ),
  doCardTransfer: once(
    (
      sourceCard: string,
      destinationPan: string,
      amount: string,
      userCardId: Id,
      transferInfo: unknown,
      inquiryTransactionId: unknown,
      cardInfo: CardInfo,
      destinationFirstName?: string,
      destinationLastName?: string,
    ) =>
      post<CounterOperation>('CardTransferMoney/VC_DoTransfer', {
        sourceCard,
        cardInfo,
        userCardId,
        DestinationPan: digits(destinationPan),
        amount: digits(amount),
        inquiryTransactionId,
        transferInfo,
        DestinationFirstName: digits(destinationFirstName),
        DestinationLastName: digits(destinationLastName),
      }),
  ),
  /** Has a dynamic PIN sent. */
  harim: (request: object) => post('Otp/VC_Harim', request, LANG),

  /** `birthDate` is Jalali, YYYYMMDD. */
  getPersonalInfo: (nationalCode: string, birthDate: string) => (session: Session) =>
    post<Shareholder>('Sejam/GetPersonInfo', {
      nationalCode,
      birthDate,
      captcha: null,
      mobileNumber: session.mobileNumber,
      appId: 7,
    }),
  /** `iban` without its leading "IR". */
  getIbanSummary: (iban: string) =>
    post<Pick<IbanOwner, 'owner'>>(
      'TransferMoney/Satna/VC_GetIbanSummary',
      undefined,
      ['iban', iban],
      ['isSatna', true],
      ['lang', 'fa'],
      ['isInternal', iban.slice(2, 5) === settings.ownIbanCode],
      ['appID', 7],
    ),
  // Bounds for the investment, not the settings of the app, which come from `getAppConfigs`.
  getConfigs: () => get<InvestmentBounds>('Sejam/GetConfigs'),
  payInvestmentFee: once((investment: Investment) =>
    post<Operation>('Sejam/Pay', { ...investment, appId: 7 }),
  ),
};
