/*
 * Shows the details of a loan's account from the status handed over in the route, without a
 * request of its own. The numbers and the type are listed as far as they are known, followed by
 * the owner, and `StatusBox` draws the rows.
 */
import { ScrollView } from 'react-native';
import type { LoanStatus } from '@/api/answers/loans';
import { borrowerOf } from '@/bank/instalments';
import { BackHeader } from '@/commons/ktv/BackHeader';
import { Screen } from '@/commons/ktv/Screen';
import { useTranslation } from '@/i18n';
import type { PageProps } from '@/state/navigation';
import { StatusBox } from './StatusLine';
import type { StatusRow } from './statusRows';

/** The numbers and the owner of a loan's account. */
export default function AccountInfo({
  navigation,
  route,
}: PageProps<'loanAccInfo', { accountInfo: LoanStatus }>) {
  const { t } = useTranslation();
  // Without parameters the loan is an empty object, and the page still renders.
  const loan: Partial<LoanStatus> = route.params?.accountInfo ?? {};
  const known: StatusRow[] = [
    { label: 'Loan.accountNumber', value: loan.accountNumber },
    { label: 'Loan.cardNumber', value: loan.cardNumber },
    { label: 'Loan.loanType', value: loan.accountTypeTitle },
    { label: 'Loan.ibanNumber', value: loan.ibanNumber },
  ];
  // Kept apart from the filter below: an unknown number drops out, while the owner's row stays and
  // shows the error text if there is no name.
  const owner: StatusRow = { label: 'Loan.accountOwner', value: borrowerOf(loan) };
  return (
    <Screen>
      <BackHeader title={t('AccountsListScreen.accountInfo')} onBack={navigation.goBack} />
      <ScrollView contentContainerStyle={{ padding: 16 }}>
        <StatusBox rows={[...known.filter(({ value }) => value), owner]} />
      </ScrollView>
    </Screen>
  );
}
