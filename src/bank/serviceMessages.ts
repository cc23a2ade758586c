/*
 * Turns the path of a bank request and its outcome into a finished sentence for the customer. The
 * table holds one row per path, with a success and an error text in Persian and mostly in English
 * too. The lookup finds the row, picks the texts for the outcome in both languages, and leaves the
 * choice between the two to `byLanguage`. It keeps no state, so the language is asked for anew at
 * each call. A new service needs only a new row, whose path must match what callers pass,
 * character for character.
 */
import { resourcesI18n } from '@/i18n';

/**
 * Persian texts are required and English ones optional, which is what lets the lookup fall back
 * from English to Persian. The fallback goes one way only: a row without Persian would not
 * compile.
 */
type ServiceMessages = {
  /** The path of the request, without its query. */
  Service: string;
  /**
   * Shown when the request went through. It also stands in for `EnglishSuccess` where a row has
   * none, so customers who read English may see it as well.
   */
  FarsiSuccess: string;
  /**
   * The counterpart for a failed request. It names only what failed; the lookup takes no reason
   * from the bank and adds none.
   */
  FarsiError: string;
  /**
   * Leave it out rather than set it to '' where there is no translation: the fallback reacts to
   * undefined, and an empty text would be passed on as it is.
   */
  EnglishSuccess?: string;
  /**
   * Falls back on its own, apart from `EnglishSuccess`. A row with just one of the two English
   * texts would show English for one outcome and Persian for the other.
   */
  EnglishError?: string;
};

/** What a receipt says that the phone writes itself, in place of asking the bank for it. */
export const serviceMessageTable: ServiceMessages[] = [
  {
    Service: 'BlockCard/Block',
    FarsiSuccess: 'درخواست شما برای انسداد کارت با موفقیت در سیستم ثبت شد.',
    FarsiError: 'خطا در انسداد کارت',
    EnglishSuccess: 'Requesting to block your card was successful.',
    EnglishError: 'Requesting to block your card was unsuccessful.',
  },
  {
    Service: 'RenewReplicaCard/Renew',
    FarsiSuccess: 'درخواست شما برای تمدید کارت با موفقیت در سیستم ثبت شد.',
    FarsiError: 'خطا در تمدید کارت',
    EnglishSuccess: 'Requesting to renew your card was successful.',
    EnglishError: 'Requesting to renew your card was unsuccessful.',
  },
  {
    Service: 'RegisterStandingOrder/Register',
    FarsiSuccess: 'درخواست حواله منظم با موفقیت ثبت شد',
    FarsiError: 'خطا در درخواست حواله منظم',
    EnglishSuccess: 'Register standing order was successful.',
    EnglishError: 'Unsuccessful Register standing order',
  },
  {
    Service: 'RenewReplicaCard/Replica',
    FarsiSuccess: 'درخواست شما برای صدور مجدد کارت با موفقیت در سیستم ثبت شد.',
    FarsiError: 'خطا در صدور مجدد کارت',
    EnglishSuccess: 'Requesting replica for card was successful.',
    EnglishError: 'Requesting replica for card was unsuccessful.',
  },
  {
    Service: 'CardTransferMoney/DoTransfer',
    FarsiSuccess: 'انتقال وجه کارتی با موفقیت انجام شد.',
    FarsiError: 'خطا در انتقال وجه کارتی',
    EnglishSuccess: 'Card transfer money was successful.',
    EnglishError: 'Error in card transfer money.',
  },
  {
    Service: 'TransferMoney/Internal/DoTransfer',
    FarsiSuccess: 'انتقال وجه حسابی با موفقیت انجام شد.',
    FarsiError: 'خطا در انتقال وجه حسابی',
    EnglishSuccess: 'Account transfer money was successful.',
    EnglishError: 'Error in account transfer money.',
  },
  {
    Service: 'TransferMoney/Satna/DoTransfer',
    FarsiSuccess: 'انتقال وجه ساتنا با موفقیت انجام شد.',
    FarsiError: 'خطا در انتقال وجه ساتنا',
    EnglishSuccess: 'Satna transfer money was successful.',
    EnglishError: 'Error in satna transfer money.',
  },
  {
    Service: 'TransferMoney/Paya/DoTransfer',
    FarsiSuccess: 'انتقال وجه پایا با موفقیت انجام شد.',
    FarsiError: 'خطا در انتقال وجه پایا',
    EnglishSuccess: 'Paya transfer money was successful.',
    EnglishError: 'Error in paya transfer money.',
  },
  {
    Service: 'InstantPayment/DoTransfer',
    FarsiSuccess: 'انتقال وجه لحظه ای با موفقیت انجام شد.',
    FarsiError: 'خطا در انتقال وجه لحظه ای',
    EnglishSuccess: 'Instant transfer money was successful.',
    EnglishError: 'Error in instant transfer money.',
  },
  {
    Service: 'ChequeAmountConfirm/DoTransaction',
    FarsiSuccess: 'مبلغ چک با موفقیت تایید شد.',
    FarsiError: 'خطا در تایید مبلغ چک',
    EnglishSuccess: 'Cheque amount was successfully confirmed.',
    EnglishError: 'Error in cheque amount confirmation.',
  },
  {
    Service: 'BlockCheque/DoTransaction',
    FarsiSuccess: 'چک با موفقیت مسدود شد.',
    FarsiError: 'خطا در مسدود کردن چک',
    EnglishSuccess: 'Cheque was successfully blocked.',
    EnglishError: 'Error in blocking cheque.',
  },
  {
    Service: 'Cheque/RequestChequeBook',
    FarsiSuccess: 'دسته چک با موفقیت درخواست شد.',
    FarsiError: 'خطا در درخواست دسته چک',
    EnglishSuccess: 'Chequebook was successfully requested.',
    EnglishError: 'Requesting chequebook was unsuccessful.',
  },
  {
    Service: 'CancelStandingOrder/Cancel',
    FarsiSuccess: 'درخواست لغو حواله منظم با موفقیت انجام شد.',
    FarsiError: 'خطا در لغو درخواست حواله منظم',
    EnglishSuccess: 'Cancel standing order was successful.',
    EnglishError: 'Cancel standing order was unsuccessful.',
  },
  {
    Service: 'CancelCardless/receiptCancellation',
    FarsiSuccess: 'ابطال قبض برداشت بدون کارت با موفقیت انجام شد.',
    FarsiError: 'خطا در ابطال قبض برداشت بدون کارت',
    EnglishSuccess: 'Cardless cash receipt cancellation was done successfully.',
    EnglishError: 'Cardless cash receipt cancellation was unsuccessful.',
  },
  {
    Service: 'Cardless/receiptIssuance',
    FarsiSuccess: 'صدور قبض برداشت بدون کارت با موفقیت انجام شد.',
    FarsiError: 'خطا در صدور قبض برداشت بدون کارت',
    EnglishSuccess: 'Cardless cash receipt issuance done successfully.',
    EnglishError: 'Cardless cash receipt issuance was unsuccessful.',
  },
  {
    Service: 'AccountInstallment/PayLoan',
    FarsiSuccess: 'پرداخت قسط حسابی با موفقیت انجام شد.',
    FarsiError: 'خطا در پرداخت قسط حسابی',
    EnglishSuccess: 'Account loan payment was successful.',
    EnglishError: 'Error in account loan payment',
  },
  {
    Service: 'CardInstallment/PayLoan',
    FarsiSuccess: 'پرداخت قسط کارتی با موفقیت انجام شد.',
    FarsiError: 'خطا در پرداخت قسط کارتی',
    EnglishSuccess: 'Card loan payment was successful.',
    EnglishError: 'Error in card loan payment',
  },
  {
    Service: 'PurchaseVoucher/PurchaseVoucher',
    FarsiSuccess: 'کارت شارژ مورد نظر با موفقیت خریداری شد.',
    FarsiError: 'خطا در خرید کارت شارژ',
    EnglishSuccess: 'Voucher was successfully purchased.',
    EnglishError: 'Error in purchasing voucher',
  },
  {
    Service: 'Bill/PayAccountBills',
    FarsiSuccess: 'قبض شما با موفقیت پرداخت شد.',
    FarsiError: 'خطا در پرداخت قبض',
    EnglishSuccess: 'Bill was successfully paid.',
    EnglishError: 'Error in bill payment',
  },
  {
    Service: 'Bill/PayCardBills',
    FarsiSuccess: 'قبض شما با موفقیت پرداخت شد.',
    FarsiError: 'خطا در پرداخت قبض',
    EnglishSuccess: 'Bill was successfully paid.',
    EnglishError: 'Error in bill payment',
  },
  {
    Service: 'PurchaseVoucher/TopUp',
    FarsiSuccess: 'شارژ مستقیم با موفقیت انجام شد.',
    FarsiError: 'خطا در خرید شارژ مستقیم',
    EnglishSuccess: 'Top up voucher was successfully purchased.',
    EnglishError: 'Error in top up voucher',
  },
  {
    Service: 'ETCCharge/ChargeEtc',
    FarsiSuccess: 'شارژ برچسب با موفقیت انجام شد.',
    FarsiError: 'خطا در شارژ برچسب',
    EnglishSuccess: 'Charging ETC was successful.',
    EnglishError: 'Charging ETC was unsuccessful.',
  },
  {
    Service: 'ChangeDefaultAccount/doTransaction',
    FarsiSuccess: 'تغییر حساب پیش فرض کارت با موفقیت انجام شد.',
    FarsiError: 'خطا در تغییر حساب پیش فرض کارت.',
    EnglishSuccess: 'Change default account was successful.',
    EnglishError: 'Change default account was unsuccessful.',
  },
  {
    Service: 'Investment/Registeration',
    FarsiSuccess: 'پذیره نویسی با موفقیت انجام شد',
    FarsiError: 'خطا در پذیره نویسی',
  },
];

/** The text for the answer of this service; Persian where there is no English one. */
export function findServiceMessage(service: string, isSuccessful: boolean) {
  // The comparison is exact and minds capitals: 'BlockCheque/DoTransaction' but
  // 'ChangeDefaultAccount/doTransaction'. A leading slash or a query left on the path finds
  // nothing. Were a path listed twice, the first row would win and the later one would never be
  // reached.
  const row = serviceMessageTable.find(({ Service }) => Service === service);
  // For a path without a row, `?.` makes this undefined instead of throwing, so an unknown service
  // has no text but does no harm to the caller's flow.
  const persian = isSuccessful ? row?.FarsiSuccess : row?.FarsiError;
  // Undefined for two reasons that look the same here: the path has no row, or its row has no
  // English text. Only the second can be mended by the Persian one.
  const english = isSuccessful ? row?.EnglishSuccess : row?.EnglishError;
  // For 'Investment/Registeration' that failed, `english` is undefined, so both arguments are 'خطا
  // در پذیره نویسی' and the language makes no difference. For 'BlockCard/Block' the two differ and
  // the current language decides. For an unknown path both arguments are undefined, so callers
  // must be ready for a service without a message.
  return resourcesI18n.byLanguage(persian, english ?? persian);
}
