import { useState } from 'react';
import { isOlvanaCard } from '@/bank/bankDirectory';
import { asText, digitsIn } from '@/bank/digits';
import { getCvv2Error, getErrorByType } from '@/bank/secretErrors';
import { fieldLengthLimits, validationRules } from '@/bank/validationRules';
import { useTranslation } from '@/i18n';
import { useAppSelector } from '@/state/hooks';
import { expirationDateOf, requestHarim, TO_OTHER_BANKS } from './dynamicPin';
import { dashboardHarimActions, harimActions } from './harimActions';
import { getDynamicPassFromDalvira } from './token/tokenCodes';
import { tokenPassword } from './token/tokenPassword';
import { type PinHooks, useSecretCode } from './useSecretCode';

/** What the bank calls the operations that a card's dynamic PIN can be for. */
type CardPinService =
  | 'TransferMoney'
  | 'AccountSatnaOrCardShetabTransfer'
  | 'BillPayment'
  | 'CardInstallmentShetab'
  | 'Etc'
  | 'PurchaseVoucher'
  | 'TopUp'
  | 'GiftCardRequest'
  | 'BalanceInquiry'
  | 'CardAuthorize'
  | 'CardlessCash'
  | 'CardlessCashCancelation'
  | 'ChangeCardPIN';

const withoutAmount: CardPinService[] = ['BalanceInquiry', 'CardAuthorize', 'ChangeCardPIN'];
/** These want what is printed on the card even of the bank's own cards. */
const withPrint: CardPinService[] = [TO_OTHER_BANKS, 'ChangeCardPIN'];
/** For these the SMS may be asked for before the CVV2 is typed. */
const beforeCvv2: CardPinService[] = ['BalanceInquiry', 'GiftCardRequest'];

const { min, max } = fieldLengthLimits.cardPin;

type Given = string | number | null | undefined;

/** In the bank's names. `MobileNumber` is given whole, with its leading zero. */
type Destination = Partial<
  Record<'TargetPan' | 'BillId' | 'PaymentId' | 'MobileNumber' | 'VoucherId' | 'SerialNumber', Given>
>;

export type CardPinOptions = PinHooks & {
  /** The number of the card that pays. */
  card: string | null | undefined;
  service: CardPinService;
  amount?: Given;
  /** No SMS is asked for until each of its fields is filled. */
  destination?: Destination;
  atCounter?: boolean;
  /** Of a card that the counter has saved. Without it the expiry is typed wherever the CVV2 is. */
  savedExpiry?: { year?: string | null; month?: string | null };
  /** In place of the rule by service and bank. */
  asksCvv2?: boolean;
};

const blank = { cvv2: '', month: '', year: '' };

const onTheWire = (destination: Destination) =>
  destination.MobileNumber
    ? { ...destination, MobileNumber: String(destination.MobileNumber).replace(/^0/, '') }
    : destination;

/** CVV2 and expiry as far as they are typed. They go with their card. */
function usePrint(pan: string, asks: { cvv2: boolean; expiry: boolean }) {
  const { t } = useTranslation();
  const [typed, setTyped] = useState({ ...blank, pan });
  if (typed.pan !== pan) setTyped({ ...(typed.pan ? blank : typed), pan });

  const cvv2 = asks.cvv2 ? typed.cvv2 : '';
  const { month, year } = asks.expiry ? typed : blank;

  const fault = (kind: 'isRequired' | 'isInvalid', part: 'month' | 'year') =>
    t(`validations.${kind}`, { field: t(`common.cardInformation.${part}`) });
  const monthFault = Number(month) ? 'isInvalid' : 'isRequired';
  const errors = {
    cvv2: asks.cvv2 ? getCvv2Error(cvv2) : '',
    month: asks.expiry && !validationRules.checkMonth(month) ? fault(monthFault, 'month') : '',
    year: asks.expiry && !Number(year) && year !== '00' ? fault('isRequired', 'year') : '',
  };

  return {
    values: { cvv2, month, year },
    errors,
    type: (field: keyof typeof blank, text: string) =>
      setTyped((before) => ({ ...before, [field]: digitsIn(text) })),
    clear: () => setTyped({ ...blank, pan }),
  };
}

/**
 * A card's second PIN, typed or fetched, for one payment:
 *
 *     const pin = useCardPin({ card, service: 'TransferMoney', amount, destination: { TargetPan } });
 *     <CardPinFields {...pin.fields} />
 *     <KTVButton disable={!pin.isComplete} onPress={() => pay({ cardInfo: pin.cardInfo, amount })} />
 */
export function useCardPin(options: CardPinOptions) {
  const { service, destination = {}, atCounter = false, savedExpiry, check, onFetched, lackText } = options;
  const { t } = useTranslation();
  const pan = asText(options.card);
  const hasAmount = !withoutAmount.includes(service);
  const amount = hasAmount ? options.amount : '0';
  const isForeign = pan !== '' && !isOlvanaCard(pan);
  const asksCvv2 = options.asksCvv2 ?? (withPrint.includes(service) || (atCounter && isForeign));
  const asksExpiry = asksCvv2 && !atCounter && !savedExpiry;

  const { harim, makeHarimReady } = atCounter ? dashboardHarimActions : harimActions;
  const status = useAppSelector((state) => (atCounter ? state.dashboardHarim : state.harim).status);
  const code = useSecretCode({
    kind: 'card',
    source: pan,
    purpose: [service, String(amount), destination],
    request: harim,
    makeReady: makeHarimReady,
    onFetched,
    lackText,
  });
  const print = usePrint(pan, { cvv2: asksCvv2, expiry: asksExpiry });
  const [marked, setMarked] = useState<'none' | 'print' | 'all'>('none');
  const [isTokenOpen, setTokenOpen] = useState(false);

  const { cvv2 } = print.values;
  const year = savedExpiry?.year ?? print.values.year;
  const month = savedExpiry?.month ?? print.values.month;
  const pinError =
    getErrorByType(code.text, 'cardPin') || (code.text.length > max ? t('Validation.cardPin2') : '');
  const isPrintRight = Object.values(print.errors).every((error) => !error);
  const isComplete = isPrintRight && !pinError;
  const errors = { ...(marked === 'none' ? blank : print.errors), pin: marked === 'all' ? pinError : '' };
  // The counter has its own words for them.
  if (atCounter && errors.cvv2) errors.cvv2 = t('Validation.cvv2');
  if (atCounter && errors.pin) errors.pin = t('Validation.cardPin2');

  const needsCvv2 = asksCvv2 && !beforeCvv2.includes(service);

  /** Also marks what is missing of the card's print. */
  function isLacking() {
    const lacksPrint = needsCvv2 && !isPrintRight;
    if (lacksPrint && marked === 'none') setMarked('print');
    const lacksAmount = hasAmount && !Number(amount);
    return !pan || lacksPrint || lacksAmount || !Object.values(destination).every(Boolean);
  }

  function bySms() {
    // For gift cards no CVV2 is ever asked.
    const told = service === 'GiftCardRequest' ? null : cvv2;
    const extra = onTheWire(destination);
    return requestHarim(amount, pan, told, year, month, service, code.askBank, code.fail, needsCvv2, extra);
  }

  const fromToken = () => code.askToken(() => getDynamicPassFromDalvira(pan));

  /** Nobody has logged in at the counter, so the token wants its own password there. */
  async function openToken() {
    if (await tokenPassword.isSet()) setTokenOpen(true);
    else code.fail({ message: t('Dashboard.dalviraEmptyPass') });
  }

  async function request(method: 'sms' | 'dalvira') {
    if (check && !check()) return;
    if ((method === 'sms' || lackText) && isLacking()) return code.tellLack();
    if (method === 'sms') await bySms();
    else await (atCounter ? openToken() : fromToken());
  }

  return {
    cardInfo: { pan, cvv2, expirationDate: expirationDateOf(year, month), pin2: code.text },
    isComplete,
    /** Enough for a button that calls `validate()`, which tells what is wrong with a CVV2 or a PIN too long. */
    isFilled: code.text.length >= min && !errors.pin && (isPrintRight || (cvv2 !== '' && marked === 'none')),
    /** Marks the fields that are wrong, and tells whether none is. */
    validate() {
      setMarked(isComplete ? 'none' : 'all');
      return isComplete;
    },
    request,
    clear() {
      code.clear();
      print.clear();
      setMarked('none');
    },
    fields: {
      asksCvv2,
      asksExpiry,
      isForeign,
      // Where a toll tag is charged after a login, the customer reads that a PIN is too long.
      maxLength: service === 'Etc' && !atCounter ? undefined : max,
      values: { ...print.values, pin: code.text },
      errors,
      onTypePrint: print.type,
      onTypePin: code.type,
      status: code.isPageWaiting ? status : 'init',
      onRequest: request,
      onWaitOver: code.endWait,
      dialog: code.dialog,
      tokenSheet: atCounter && {
        isOpen: isTokenOpen,
        cardNumber: pan,
        onCancel: () => setTokenOpen(false),
        onFail: (message: string) => code.fail({ message }),
        onOk(password: string) {
          setTokenOpen(false);
          code.askToken(async () => password);
        },
      },
    },
  };
}

export type CardPin = ReturnType<typeof useCardPin>;
