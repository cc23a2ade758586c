/*
 * Lets the customer pick a saved loan by its account or its card, in two tabs of a shared picker.
 * The picked entry goes to the `onSelect` that the opening page put in the route.
 */
import { DestinationPicker } from '@/domain/pickers/older/DestinationPicker';
import { useTranslation } from '@/i18n';
import type { PageProps } from '@/state/navigation';
import type { LoanDestination } from '../payLoanSlice';
import { type DestinationKind, loanAccounts, loanCards } from './payLoanActions';

type Props = PageProps<'loanDest', { onSelect: (loan: LoanDestination) => void }>;

/** The saved loans. The pages that add one choose it themselves, and go back past this page. */
export default function LoanDest({ navigation, route }: Props) {
  const { t } = useTranslation();
  return (
    <DestinationPicker<DestinationKind>
      title={t('Loan.selectDest')}
      tabs={[
        {
          title: t('Loan.loanAccount'),
          list: loanAccounts,
          type: 'loanAccount',
          // Opens the page shared with other destinations, so `isLoan` has to say that a loan is
          // being added, and `type` repeats the kind of this tab.
          onAdd: () => navigation.navigate('addNewDistAccount', { isLoan: true, type: 'loanAccount' }),
        },
        {
          title: t('Loan.loanCard'),
          list: loanCards,
          type: 'loanCard',
          onAdd: () => navigation.navigate('addNewDistCard', { isLoan: true, type: 'loanCard' }),
        },
      ]}
      searched={({ number, name }) => [number, name]}
      footerText={t('Loan.updateList')}
      onSelect={(entry) => route.params?.onSelect?.(entry)}
    />
  );
}
