import { useState } from 'react';
import { calculateAmount, getBillType } from '@/bank/bills';
import { SwitchRow } from '@/commons/ktv/SwitchRow';
import { useCounterPin } from '@/domain/counter/useSelectedCard';
import { showReceipt } from '@/domain/operation/showReceipt';
import { billRows } from '@/domain/payees/bills/billRows';
import type { BillIds } from '@/domain/payees/bills/useBillIds';
import { CardPinFields } from '@/domain/pin/CardPinFields';
import { useTranslation } from '@/i18n';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import type { PageProps } from '@/state/navigation';
import { CounterConfirmation } from '../../payment/CounterConfirmation';
import { addBillToList, payBill } from './dashboardPayBillActions';

type Params = BillIds & {
  /** The number by which the bill was found. */
  mobile?: string;
  /** The bank has answered: the form empties itself. */
  onComplete?: () => void;
};

export default function DashboardConfirmBillPayment({
  navigation,
  route,
}: PageProps<'dashboardConfirmBillPayment', Params>) {
  const { billId = '', paymentId = '', mobile, onComplete } = route.params ?? {};
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const savedBills = useAppSelector((state) => state.dashboardPayBill.savedBills);
  const [addToList, setAddToList] = useState(false);
  const amount = calculateAmount(paymentId);
  const pin = useCounterPin({
    service: 'BillPayment',
    amount,
    destination: { BillId: billId, PaymentId: paymentId },
  });

  const isRedundant = savedBills.some((saved) => saved.billId === billId);
  const isShown = isRedundant || addToList;
  const bill = { billId, payId: paymentId, mobile: mobile || null };
  const billType = getBillType(billId);
  const bills = [{ id: 1, ...bill, billType, amount, isInvalid: false, isPaid: false, isRedundant }];

  return (
    <CounterConfirmation
      title={t('ConfirmScreen.confirmTransfer')}
      question={t('Bill.areYouConfirm')}
      rows={billRows({ billId, paymentId }, pin.cardInfo.pan, true)}
      cancelText={t('Loan.back')}
      isReady={pin.isComplete}
      payment={() => payBill({ isShown, bills, cardInfo: pin.cardInfo })}
      onComplete={onComplete}
      onReceipt={() => {
        if (isShown) dispatch(addBillToList(bill));
        showReceipt(navigation);
      }}
    >
      {!isRedundant && <SwitchRow text={t('Bill.saveToList')} value={addToList} onChange={setAddToList} />}
      <CardPinFields {...pin.fields} placeholder={t('Bill.secondPass')} />
    </CounterConfirmation>
  );
}
