/*
 * Leads through three phases on one page: the score, the inquiries about the applicant and the
 * request for validation. The fields and the requests come from `useLoanCreditCalculationForm`,
 * while the results are read from the `facilities` slice, so a phase appears as soon as the store
 * holds its data. The sole state kept here is whether the fee question is open. The validation is
 * requested after a yes to that question.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { addCommas } from '@/bank/digits';
import { ActionButton } from '@/commons/components/ActionButton';
import { UpdateBox } from '@/commons/components/UpdateBox';
import { AmountField } from '@/commons/ktv/AmountField';
import { FullScreenLoading } from '@/commons/ktv/FullScreenLoading';
import { ModalMessage } from '@/commons/ktv/ModalMessage';
import { Row } from '@/commons/ui/Row';
import { Text } from '@/commons/ui/Text';
import { colors, fonts } from '@/commons/ui/theme';
import { useTranslation } from '@/i18n';
import { useAppSelector } from '@/state/hooks';
import { DayField, OptionField } from '../choiceFields';
import { Card, MainButton, ResultRow } from './FacilityPage';
import type { InquiryItem } from './facilitiesSlice';
import { type FormProps, useLoanCreditCalculationForm } from './useLoanCreditCalculationForm';

/** From an account's score over the inquiries to the paid validation. The slice alone decides the phase. */
export function LoanCreditCalculationForm(props: FormProps) {
  // `onPrevious` is optional; without it no button for the previous step is shown.
  const { account, onPrevious } = props;
  const { t } = useTranslation();
  const form = useLoanCreditCalculationForm(props);
  const facilities = useAppSelector((state) => state.facilities);
  const { creditCalculationResult: score, loading, inquiryItems, othersInquiryCompleted } = facilities;
  const [isConfirming, setConfirming] = useState(false);

  // True between the score and the start of the inquiries. With the status 'running' and
  // `othersInquiryCompleted` still false, neither the inquiry button nor the validation button is
  // shown, so the inquiries can't be requested from here a second time.
  const isScored = !!score && facilities.inquiryStatus === 'idle';
  // Spread into a `ResultRow`. A missing amount reads as 0, which is why the row of `actualCredit`
  // is left out below when that is undefined, while a real 0 is shown.
  const rials = (amount?: number) => ({ value: addCommas(amount ?? 0), unit: t('loan.rial') });
  // Built once for two phases, of which one at most is on the screen: the first needs
  // `othersInquiryCompleted` to be false, the second needs it to be true.
  const previous = onPrevious && (
    <Row>
      <ActionButton
        label={t('loan.previousStep')}
        backgroundColor={colors.orangeFaded}
        labelColor={colors.orageNew}
        onPress={onPrevious}
      />
    </Row>
  );

  // The account and its fields stay in the first card through all phases. A loading without any
  // loan types yet takes the place of their field. Once a score is there and no inquiry has begun,
  // a loading covers the whole screen instead.
  return (
    <>
      <Card title={t('loan.calculatePelisaScore')}>
        <Text
          color={colors.grayDarker}
        >{`${t('loan.pelisaFacilityAccountNumber')}: ${account.accountNo}`}</Text>
        <DayField label={t('loan.fromDate')} {...form.startField} />
        <DayField label={t('loan.toDate')} {...form.endField} />
        {loading && !facilities.loanTypes.length ? (
          <UpdateBox description={t('loan.installmentCount')} loading />
        ) : (
          <OptionField label={t('loan.installmentCount')} {...form.loanTypeField} />
        )}
        <OptionField label={t('loan.facilityUsagePurpose')} {...form.majorField} />
        <MainButton label={t('loan.calculateScore')} disabled={!form.canCalculate} onPress={form.calculate} />
      </Card>
      {score && (
        <Card title={t('loan.facilityScore')}>
          {score.actualCredit !== undefined && (
            <ResultRow label={t('loan.actualCreditScore')} {...rials(score.actualCredit)} />
          )}
          <ResultRow label={t('loan.receivableFacilities')} {...rials(score.receivableLoans)} />
          <AmountField placeholder={t('loan.desiredFacilityAmount')} rightText="" {...form.amountField} />
        </Card>
      )}
      {isScored && !othersInquiryCompleted && (
        <>
          <MainButton
            label={t('loan.othersInquiryBtn')}
            disabled={!form.isAmountValid || loading}
            loading={loading}
            onPress={form.requestInquiry}
          />
          {previous}
        </>
      )}
      {inquiryItems.length > 0 && (
        <Card title={t('loan.othersInquiryResultTitle')}>
          {inquiryItems.map((item) => (
            <InquiryRow key={item.tip} {...item} />
          ))}
        </Card>
      )}
      {othersInquiryCompleted && (
        <>
          <MainButton
            label={t('loan.creditValidationRequest')}
            disabled={!form.isAmountValid}
            onPress={() => setConfirming(true)}
          />
          {previous}
        </>
      )}
      <ModalMessage
        isModalVisible={isConfirming}
        type="confirm"
        message={t('loan.creditInquiryFeeConfirm')}
        onPressNo={() => setConfirming(false)}
        onPressYes={() => {
          // Closes the question before the request goes out, so it doesn't stay open over what
          // follows.
          setConfirming(false);
          form.requestValidation();
        }}
      />
      <FullScreenLoading loading={loading && isScored} />
    </>
  );
}

/**
 * Shared by the mark of a failed inquiry and the error text below it.
 */
const FAILED = '#B95F68';
/**
 * The statuses that have a mark of their own. A status that isn't in here falls back to the grey
 * dot in `InquiryRow`.
 */
const marks = new Map([
  ['completed', ['✓', colors.green]],
  ['failed', ['✕', FAILED]],
  ['processing', ['○', colors.orageNew]],
]);

/**
 * The list above uses `tip` as the React key, so two inquiries with the same text would clash. A
 * missing status becomes an empty string, finds no mark and gets the dot for waiting.
 */
function InquiryRow({ tip, status = '', errorMessage }: InquiryItem) {
  const [mark, color] = marks.get(status) ?? ['·', colors.disabledText];
  return (
    <Row accessible style={{ gap: 8, alignItems: 'flex-start' }}>
      <Text weight="Bold" color={color} align="center" style={{ width: 20 }}>
        {mark}
      </Text>
      <View style={{ flex: 1 }}>
        <Text>{tip}</Text>
        {!!errorMessage && (
          <Text size={fonts.smallFont} color={FAILED}>
            {errorMessage}
          </Text>
        )}
      </View>
    </Row>
  );
}
