/*
 * Lets the user choose a profit rate, a duration and two days, and shows the loan amounts that
 * come back for the account. `useLoanCreditCalculate` holds the state and the requests, and this
 * page lays out what the hook returns. If the account's offers fail to load, a retry stands above
 * the form. A result adds a second card with one row for each entry of the balance details.
 */
import { Fragment } from 'react';
import { LoadAgain } from '@/commons/ktv/EmptyComponent';
import { FullScreenLoading } from '@/commons/ktv/FullScreenLoading';
import { Pressable } from '@/commons/ui/Pressable';
import { Text } from '@/commons/ui/Text';
import { colors, fonts } from '@/commons/ui/theme';
import { useTranslation } from '@/i18n';
import { openLink } from '@/platform/openLink';
import { settings } from '@/platform/settings';
import { toastService } from '@/platform/toastService';
import type { PageProps } from '@/state/navigation';
import { DayField, OptionField } from '../choiceFields';
import { Card, FacilityPage, MainButton, ResultRow } from './FacilityPage';
import { useLoanCreditCalculate } from './useLoanCreditCalculate';
import { figure } from './usePlanForm';

/**
 * The account number may come under either name. `accountNumber` wins unless it is missing or
 * empty, then `number` is used, and without both the hook gets an empty string.
 */
type Props = PageProps<'loanCreditCalculate', { accountNumber?: string; number?: string }>;

/**
 * Shared by both day fields, and kept outside the component so that it stays the same object
 * between renders.
 */
const years = { startYear: 1390, endYear: 1500 };

/** Has the bank work out the loan that an account has earned with its balance. */
export default function LoanCreditCalculate({ route: { params } }: Props) {
  const { t } = useTranslation();
  const form = useLoanCreditCalculate({ accountNumber: params?.accountNumber || params?.number || '' });
  // The state of loading the account's offers, apart from `form.loading`, which belongs to the
  // calculation. The full-screen loading below covers both.
  const { failure, load, dialog } = form.offers;

  return (
    <FacilityPage title={t('loan.loanCreditCalculateTitle')} hint={t('loan.loanCreditCalculateHint')}>
      {failure ? <LoadAgain {...{ failure, load }} isLoading={form.infoLoading} /> : null}
      <Card>
        <OptionField label={t('loan.loanProfitRateLabel')} {...form.profitField} />
        <OptionField label={t('loan.loanDurationLabel')} {...form.durationField} />
        <DayField label={t('loan.startDate')} years={years} {...form.startField} />
        <DayField label={t('loan.endDate')} years={years} {...form.endField} />
        <MainButton
          label={t('loan.calculate')}
          disabled={form.isCalculateDisabled}
          loading={form.loading}
          onPress={form.handleCalculate}
        />
      </Card>
      {form.calculationResult && (
        <Card>
          {form.calculationResult.averageLoanBalanceDetails?.map((entry) => {
            // `Number(null)` would be 0 and look like a real amount, so a missing amount is turned
            // into NaN first and shown as "-". An amount of 0 is finite and is shown as a figure.
            const amount = Number(entry.belongedLoanAmount ?? Number.NaN);
            return (
              <Fragment key={entry.calculationStartDate}>
                <ResultRow
                  label={t('loan.belongedLoanAmount')}
                  value={Number.isFinite(amount) ? `${figure(amount)} ${t('loan.rial')}` : '-'}
                />
                {form.shouldShowNonPresentFacilityHint(amount) && <FacilityLink />}
              </Fragment>
            );
          })}
        </Card>
      )}
      <FullScreenLoading loading={form.infoLoading || form.loading} />
      {dialog}
    </FacilityPage>
  );
}

/**
 * Stands below an amount for which the hook asks for the hint. The address is both shown and
 * opened from the same setting, and `keepsDigits` is set as it is an address and not a figure.
 */
function FacilityLink() {
  const { t } = useTranslation();
  // A link that can't be opened ends in a toast of two seconds instead of an unhandled rejection.
  const open = () =>
    openLink(settings.facilityPage).catch(() => toastService.show(t('main.opFailure'), 2000, 'failure'));
  return (
    <>
      <Text size={fonts.smallFont} color={colors.grayDarker}>
        {t('loan.nonPresentFacilityHint')}
      </Text>
      <Pressable role="link" onPress={open}>
        <Text
          keepsDigits
          align="center"
          color={colors.orangeTheme}
          style={{ textDecorationLine: 'underline' }}
        >
          {settings.facilityPage}
        </Text>
      </Pressable>
    </>
  );
}
