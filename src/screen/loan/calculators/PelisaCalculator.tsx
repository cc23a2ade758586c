/*
 * Works out a loan of the Pelisa plan as the inputs change. It is built from the same shared
 * fields as the Morvak page, but offers a choice of fee rate, lets the periods start from 1
 * instead of 2, and shows no instalment.
 */
import { useTranslation } from '@/i18n';
import { Card, FacilityPage, ResultRow } from './FacilityPage';
import { DepositRows, PeriodSliders, PersonChoice, PlanAmount } from './planFields';
import { SegmentControl } from './SegmentControl';
import { usePelisaCalculator } from './usePelisaCalculator';
import { figure } from './usePlanForm';

export default function PelisaCalculator() {
  const { t } = useTranslation();
  const form = usePelisaCalculator();
  // `feeRate` may be 0, which is a choice like 4 and not a missing value; the segments compare it
  // with `===`.
  const { feeRate, loan } = form.result;
  const title = t('loan.pelisaCalculatorTitle');

  return (
    <FacilityPage title={title} hint={`${t('loan.pelisaMainTitle')}\n${t('loan.pelisaMainSubtitle')}`}>
      <Card title={title}>
        <PersonChoice form={form} />
        <SegmentControl
          options={[0, 4].map((key) => ({ key, label: t('loan.pelisaFeeRate', { rate: figure(key) }) }))}
          value={feeRate}
          onChange={form.setFeeRate}
        />
        <PlanAmount form={form} />
        <PeriodSliders form={form} shortest={1} />
      </Card>
      <Card title={t('loan.morvakReceivableLoan')}>
        <DepositRows form={form} />
        <ResultRow label={t('loan.morvakReceivableLoan')} value={figure(loan)} unit={t('loan.rial')} />
      </Card>
    </FacilityPage>
  );
}
