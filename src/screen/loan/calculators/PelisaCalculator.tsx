import { useState } from 'react';
import { useTranslation } from '../../../i18n';
import { Card, FacilityPage, ResultRow } from './FacilityPage';
import { DepositRows, PeriodSliders, PersonChoice, PlanAmount } from './planFields';
import { pelisa } from './plans';
import { SegmentControl } from './SegmentControl';
import { figure, usePlanForm } from './usePlanForm';

export default function PelisaCalculator() {
  const { t } = useTranslation();
  const form = usePlanForm('1000000000');
  const [feeRate, setFeeRate] = useState(0);

  const { deposit, loan, alert, hasAmountError } = pelisa(form.inputs, feeRate);
  const alertMessage = form.textOf(alert);
  const title = t('loan.pelisaCalculatorTitle');

  return (
    <FacilityPage title={title} hint={`${t('loan.pelisaMainTitle')}\n${t('loan.pelisaMainSubtitle')}`}>
      <Card title={title}>
        <PersonChoice form={form} />
        <SegmentControl
          options={[0, 4].map((key) => ({ key, label: t('loan.pelisaFeeRate', { rate: figure(key) }) }))}
          value={feeRate}
          onChange={setFeeRate}
        />
        <PlanAmount
          form={form}
          placeholder={t('loan.pelisaAmountPlaceholder')}
          error={hasAmountError ? alertMessage : ''}
          alert={hasAmountError ? '' : alertMessage}
          personAlert={form.inputs.personality === 'legal' ? t('loan.pelisaLegalPersonAlert') : ''}
        />
        <PeriodSliders form={form} shortest={1} />
      </Card>
      <Card title={t('loan.morvakReceivableLoan')}>
        <DepositRows form={form} deposit={deposit} />
        <ResultRow label={t('loan.morvakReceivableLoan')} value={figure(loan)} unit={t('loan.rial')} />
      </Card>
    </FacilityPage>
  );
}
