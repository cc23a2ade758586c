/*
 * Shows a bill for a last check, lets the customer save it under a name, and pays it. The bill,
 * its source and perhaps the PIN come as route parameters; a PIN that is missing is asked for
 * here. Everything is gathered into one request on each render, and `payBill` sends it when the
 * customer confirms. The page that opened this one is told through `onComplete`, so that it can
 * empty its form.
 */
import { useState } from 'react';
import type { BillPayment } from '@/api/requests';
import { calculateAmount } from '@/bank/bills';
import { KTVTextInput } from '@/commons/ktv/KTVTextInput';
import { SwitchRow } from '@/commons/ktv/SwitchRow';
import { Confirmation } from '@/domain/operation/Confirmation';
import { showReceipt } from '@/domain/operation/showReceipt';
import { billRows } from '@/domain/payees/bills/billRows';
import type { BillIds } from '@/domain/payees/bills/useBillIds';
import { useTranslation } from '@/i18n';
import { useAppDispatch } from '@/state/hooks';
import type { PageProps } from '@/state/navigation';
import { BillPinField } from './BillPinField';
import { payBill } from './billActions';
import { type BillSource, useBillPin } from './useBillPin';

type Params = BillIds & {
  sourceAcc: BillSource;
  /** Whether the bill is among the saved ones already; missing where nobody could tell. */
  isShown?: boolean;
  /**
   * The name the bill is saved under. It goes back with the payment, which would otherwise wipe
   * it.
   */
  billTitle?: string;
  mobile?: string;
  /** Without it this page asks for one. */
  password?: string;
  /** A one-time password that was spoken. */
  otpPassword?: string;
  /** Before the receipt opens: the form empties itself. */
  onComplete?: () => void;
};

export default function ConfirmBillPayment({ navigation, route }: PageProps<'billConfirm', Params>) {
  // The parameters may be missing altogether: then the identifiers are empty, and `isReady` stays
  // false for want of a source.
  const { sourceAcc, billId = '', paymentId = '', isShown, ...given } = route.params ?? {};
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  // A bill that is saved already starts switched on and shows its name for editing. An unsaved one
  // starts off, with the switch to change that. Where `isShown` is missing, neither the switch nor
  // the name appears, and the request says false.
  const [addToList, setAddToList] = useState(Boolean(isShown));
  const [billTitle, setBillTitle] = useState(given.billTitle ?? '');
  const pin = useBillPin(sourceAcc, { billId, paymentId });
  // An empty password counts as none, in step with the checks below that show the PIN field and
  // enable the button.
  const password = given.password || pin.password;

  // The amount isn't a parameter: it is worked out from the payment's identifier. The password
  // stands after the spread, so it replaces whatever PIN `useBillPin` has put there. `pin.byCard`
  // must choose both this source and the call in `payBill`, which reads the pan or the account
  // number accordingly.
  const payBillRequest: BillPayment = {
    isShown: addToList,
    bills: [
      {
        id: 1,
        billId,
        payId: paymentId,
        mobile: given.mobile || null,
        amount: calculateAmount(paymentId),
        isRedundant: Boolean(isShown),
        title: billTitle,
      },
    ],
    ...(pin.byCard
      ? { cardInfo: { ...pin.card.cardInfo, pin2: password, oTPPassword: given.otpPassword ?? '' } }
      : { sourceAccountInfo: { ...pin.account.accountInfo, accountPin: password } }),
  };

  return (
    <Confirmation
      title={t('ConfirmScreen.confirmTransfer')}
      rows={billRows({ billId, paymentId }, sourceAcc?.number ?? '', pin.byCard)}
      isReady={Boolean(sourceAcc) && (Boolean(given.password) || pin.isComplete)}
      cancelText={t('Loan.back')}
      send={() => dispatch(payBill(payBillRequest, pin.byCard))}
      onUnknown={given.onComplete}
      onReceipt={() => {
        // `onUnknown` empties the form as well, but opens no receipt.
        given.onComplete?.();
        showReceipt(navigation);
      }}
    >
      {isShown === false && (
        <SwitchRow text={t('Bill.saveToList')} value={addToList} onChange={setAddToList} />
      )}
      {addToList && (
        <KTVTextInput
          align="start"
          placeholder={t('Bill.optionalName')}
          input={billTitle}
          onChangeText={setBillTitle}
          returnKeyType="done"
          textContentType="none"
        />
      )}
      {!given.password && <BillPinField pin={pin} />}
    </Confirmation>
  );
}
