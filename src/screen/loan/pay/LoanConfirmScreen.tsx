/*
 * Shows an instalment for a last look before it is paid. The loan comes with the route, while the
 * source, the amount and the reason come from the `payLoan` state that was filled earlier.
 * `Confirmation` draws the rows and calls `send`, which dispatches the payment together with the
 * rows that have a value.
 */
import { useState } from 'react';
import type { LoanStatus } from '@/api/answers/loans';
import { warnOfAmount } from '@/bank/instalments';
import { SwitchRow } from '@/commons/ktv/SwitchRow';
import { Confirmation } from '@/domain/operation/Confirmation';
import { instalmentRows } from '@/domain/payees/loan/instalmentRows';
import { useLatestRecord } from '@/domain/records/useLatestRecord';
import { useTranslation } from '@/i18n';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import type { PageProps } from '@/state/navigation';
import { payLoan } from './payLoanActions';

type Params = {
  desLoanInfo: LoanStatus;
  /** The amount is what the bank asked for when the loan was chosen. */
  isOffered: boolean;
};
type Props = PageProps<'loanConfirmScreen', Params>;

/** Sums an instalment up, and pays it. The receipt closes this page and the form, which empties itself. */
export default function LoanConfirmScreen({ navigation, route }: Props) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const loan = route.params?.desLoanInfo;
  const source = useLatestRecord(useAppSelector((state) => state.payLoan.selectedSource));
  const payInfo = useAppSelector((state) => state.payLoan.payInfo);
  const [addToInstallmentList, setAddToList] = useState(false);
  // The page can't sum up a payment without all three, so it draws nothing if one is missing. The
  // hooks stand above because they must run on every render.
  if (!loan || !source || !payInfo) return null;

  // A card is shown here by its `defaultAccountNumber`, since the row is labelled as an account.
  // The reason is optional and may leave its row without a value.
  const rows = [
    ...instalmentRows(loan, payInfo.amount, [
      { label: t('Loan.accountSource'), value: source.isCard ? source.defaultAccountNumber : source.number },
      { label: t('Loan.accountLoan'), value: loan.accountNumber },
      { label: t('Loan.cardLoan'), value: loan.cardNumber, type: 'CardPan', showsEmpty: true },
    ]),
    { label: t('Loan.reason'), value: payInfo.reason?.name },
  ];
  // The payment gets the rows without the empty ones, while the page itself is given the full set.
  const filled = rows.filter(({ value }) => value);

  // The warning is worked out only for an amount that the bank offered; for other amounts
  // `warnOfAmount` isn't asked.
  return (
    <Confirmation
      title={t('ConfirmScreen.confirmTransfer')}
      rows={rows}
      warning={route.params?.isOffered ? warnOfAmount(loan, payInfo.amount) : undefined}
      cancelText={t('Loan.back')}
      send={() => dispatch(payLoan({ source, loan, payInfo, addToInstallmentList }, filled))}
      // It may be paid already, so the filled form goes too.
      onUnknown={() => navigation.pop(2)}
    >
      <SwitchRow text={t('Loan.addToLoanList')} value={addToInstallmentList} onChange={setAddToList} />
    </Confirmation>
  );
}
