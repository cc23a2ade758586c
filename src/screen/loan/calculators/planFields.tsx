/*
 * Draws the inputs and the first result rows that both deposit calculators share. Each piece takes
 * the whole form from a calculator's hook and keeps no state of its own: a touch calls one of the
 * form's setters, and the next render brings back a new `form.result`. Months and amounts in the
 * rows are printed with `figure`, so they appear whole, grouped and in Persian digits.
 */
import { StyleSheet, View } from 'react-native';
import { RangeSlider } from '@/commons/components/RangeSlider';
import { AmountField } from '@/commons/ktv/AmountField';
import { Text } from '@/commons/ui/Text';
import { colors, fonts } from '@/commons/ui/theme';
import { useTranslation } from '@/i18n';
import { ResultRow } from './FacilityPage';
import { SegmentControl } from './SegmentControl';
import { figure, type PlanForm } from './usePlanForm';

type Props = { form: PlanForm };

export function PersonChoice({ form }: Props) {
  const { t } = useTranslation();
  return (
    <SegmentControl
      options={[
        { key: 'real', label: t('loan.morvakRealPerson') },
        { key: 'legal', label: t('loan.morvakLegalPerson') },
      ]}
      value={form.personality}
      onChange={form.setPersonality}
    />
  );
}

/** Which amount is given, that amount, and what there is to say about it. */
export function PlanAmount({ form }: Props) {
  const { t, byLanguage } = useTranslation();
  // `hasAmountError` decides where the alert goes: to the field as its error, or into the red box
  // below, but not both. The Morvak hook leaves the flag out, so its alerts take the box even when
  // the deposit is too small. The note about the person is separate and can stand beside either.
  const { amountInWords, alertMessage, personAlertMessage, hasAmountError } = form.result;
  return (
    <>
      <SegmentControl
        options={[
          { key: 'seporde', label: t('loan.morvakDepositAmount') },
          { key: 'loan', label: t('loan.morvakRequestedLoan') },
        ]}
        value={form.calcType}
        onChange={form.setCalcType}
      />
      <AmountField
        value={form.amountInput}
        onChange={form.handleAmountChange}
        maxDigits={14}
        placeholder={form.amountPlaceholder}
        rightText=""
        errorMessage={hasAmountError ? alertMessage : ''}
      />
      {!!amountInWords && (
        <Text size={fonts.smallFont} color={colors.grayDarker}>
          {/* The words are Persian: without the mark an English line would run from the right. */}
          {byLanguage(amountInWords, `\u200e${amountInWords}`)}
        </Text>
      )}
      {!!alertMessage && !hasAmountError && (
        <Text
          role="alert"
          size={fonts.smallFont}
          color={colors.dangerBorder}
          style={[styles.box, styles.red]}
        >
          {alertMessage}
        </Text>
      )}
      {!!personAlertMessage && (
        <Text size={fonts.smallFont} color={colors.darkOrange} style={styles.box}>
          {personAlertMessage}
        </Text>
      )}
    </>
  );
}

/**
 * `shortest` is the fewest months the caller's plan takes. The form starts at 6 months, so a
 * larger value would leave the first position outside the slider's range.
 */
export function PeriodSliders({ form, shortest }: Props & { shortest: number }) {
  const { t } = useTranslation();
  // Repayment stops at 12, 18, 24 and so on up to 60, which are exactly the keys of both tables in
  // `plans.ts`. A stop between them, such as 15, would find no entry and earn a loan of 0. The
  // deposit period is only multiplied, so single months will do.
  const sliders = [
    {
      label: t('loan.morvakDepositPeriod'),
      ...{ min: shortest, max: 12, step: 1 },
      value: form.period,
      onValueChange: form.setPeriod,
    },
    {
      label: t('loan.morvakRepaymentPeriod'),
      ...{ min: 12, max: 60, step: 6 },
      value: form.repayment,
      onValueChange: form.setRepayment,
    },
  ];
  // The label is also the React key, so the two labels must differ in every language.
  return sliders.map((slider) => (
    <View key={slider.label}>
      <ResultRow label={slider.label} value={figure(slider.value)} unit={t('loan.morvakMonth')} />
      <RangeSlider {...slider} />
    </View>
  ));
}

/** The rows with which both results begin. */
export function DepositRows({ form }: Props) {
  const { t } = useTranslation();
  const { period, repayment } = form;
  // Null means that the wanted loan needs less than the smallest deposit, and is shown as a dash.
  // Zero is printed as a number, as for a Morvak loan of 10,000,000 rials or less.
  const { deposit } = form.result;
  const months = t('loan.morvakMonth');
  return (
    <>
      <ResultRow
        label={t('loan.morvakDepositAmount')}
        value={deposit === null ? '-' : figure(deposit)}
        unit={t('loan.rial')}
      />
      <ResultRow label={t('loan.morvakDepositPeriod')} value={figure(period)} unit={months} />
      <ResultRow label={t('loan.morvakRepaymentDuration')} value={figure(repayment)} unit={months} />
    </>
  );
}

/**
 * `red` follows `box` in the style list, so it replaces the two colours and keeps the padding and
 * border.
 */
const styles = StyleSheet.create({
  box: {
    padding: 10,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: colors.darkOrangeBorder,
    backgroundColor: colors.warning,
  },
  red: { borderColor: colors.dangerBorder, backgroundColor: colors.dangerBackground },
});
