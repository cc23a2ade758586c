/*
 * Opens the score form for the account that the route brings. It settles the account number, takes
 * the majors from the store, and makes the form's previous step leave the page.
 */
import { useTranslation } from '@/i18n';
import { useAppSelector } from '@/state/hooks';
import type { PageProps } from '@/state/navigation';
import { FacilityPage } from './FacilityPage';
import type { FacilityAccount } from './facilitiesSlice';
import { LoanCreditCalculationForm } from './LoanCreditCalculationForm';

/**
 * The account may be incomplete, and its number may stand under `number` instead of `accountNo`.
 */
type Props = PageProps<'nonPresentFacilities', { account: Partial<FacilityAccount> & { number?: string } }>;

/** Applies for a loan of the Pelisa plan without a visit to a branch. */
export default function NonPresentFacilities({ navigation, route }: Props) {
  const { t } = useTranslation();
  const majors = useAppSelector((state) => state.facilities.majors);
  // May be undefined, and spreading that adds nothing. `accountNo` is set after the spread so that
  // it replaces an empty one: `{ number: '12' }` gets the `accountNo` '12'.
  const account = route.params?.account;
  return (
    <FacilityPage title={t('loan.facilityScore')} hint={t('loan.selectStartEndDate')}>
      <LoanCreditCalculationForm
        account={{ ...account, accountNo: account?.accountNo || account?.number || '' }}
        majors={majors}
        onPrevious={() => navigation.goBack()}
      />
    </FacilityPage>
  );
}
