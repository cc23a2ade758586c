/*
 * Works out a loan of the Morvak plan while the user changes the inputs, with no button to start
 * it. The fields in the first card change the form of `useMorvakCalculator`, and the second card
 * shows the `result` of the same form. All figures come from that hook; this page adds labels,
 * units and the two rates on offer.
 */
import { Text } from '@/commons/ui/Text';
import { colors } from '@/commons/ui/theme';
import { useTranslation } from '@/i18n';
import { Card, FacilityPage, ResultRow } from './FacilityPage';
import { DepositRows, PeriodSliders, PersonChoice, PlanAmount } from './planFields';
import { SegmentControl } from './SegmentControl';
import { useMorvakCalculator } from './useMorvakCalculator';
import { figure } from './usePlanForm';

export default function MorvakCalculator() {
  const { t } = useTranslation();
  const form = useMorvakCalculator();
  // The rate is read from the result and not from a separate field, so the chosen segment and the
  // rate in the second card can't differ.
  const { rate, loan, installment } = form.result;
  const title = t('loan.morvakCalculatorTitle');
  // Three texts for one hint, joined below with line breaks so that each starts a new line.
  const hint = [t('loan.morvakMainTitle'), t('loan.morvakMainSubtitle'), t('loan.morvakAccountNote')];

  return (
    <FacilityPage title={title} hint={hint.join('\n')}>
      <Card title={title}>
        <PersonChoice form={form} />
        <PlanAmount form={form} />
        <Text color={colors.grayDarker}>{t('loan.morvakSelectRate')}</Text>
        <SegmentControl
          options={[15, 23].map((key) => ({
            key,
            label: t('loan.morvakRatePercent', { rate: figure(key) }),
          }))}
          value={rate}
          onChange={form.setRate}
        />
        <PeriodSliders form={form} shortest={2} />
      </Card>
      <Card title={t('loan.morvakReceivableLoan')}>
        <DepositRows form={form} />
        <ResultRow label={t('loan.morvakInterestRate')} value={figure(rate)} unit={t('loan.morvakPercent')} />
        <ResultRow label={t('loan.morvakReceivableLoan')} value={figure(loan)} unit={t('loan.rial')} />
        <ResultRow
          label={t('loan.morvakMonthlyInstallment')}
          value={figure(installment)}
          unit={t('loan.rial')}
        />
      </Card>
    </FacilityPage>
  );
}
