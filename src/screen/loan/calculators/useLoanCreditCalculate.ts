/*
 * Holds the state of a form that works out a loan for one account. Loading brings the account's
 * loan types and opening date; the types are narrowed by profit rate and then by duration, and the
 * chosen one is sent with the two dates. Rates, durations and the button's state are derived on
 * each render, so only the raw choices are stored. A result stays until the next calculation
 * begins.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { CreditCalculation } from '@/api/answers/loans';
import { convertNumberToEnglish, toPersian } from '@/bank/digits';
import { usePageLoad } from '@/commons/helpers/usePageLoad';
import { useTranslation } from '@/i18n';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { commonActions } from '@/state/slices/common';
import { type CreditLoanType, creditCalculate, getAccountInfo, readAccountInfo } from './creditRequests';

const DEFAULT_FACILITY_MINIMUM = 100_000_000;

export function useLoanCreditCalculate({ accountNumber }: { accountNumber: string }) {
  const { t, language } = useTranslation();
  const dispatch = useAppDispatch();
  const minimum = useAppSelector(({ user }) => Number(user.configs.facilityMinAmount));
  const [loading, setLoading] = useState(false);
  const [loanTypes, setLoanTypes] = useState<CreditLoanType[]>([]);
  const [chosenProfit, handleSelectProfit] = useState<number>();
  const [loanTypeId, handleSelectDuration] = useState<number>();
  const [startDate, handleSelectStartDate] = useState('');
  const [endDate, handleSelectEndDate] = useState('');
  const [calculationResult, setResult] = useState<CreditCalculation>();

  // The loader returns the failure, if any, to `usePageLoad`. What that hook gives besides
  // `isLoading` and `reload` is handed on as `offers`.
  const {
    isLoading: infoLoading,
    reload,
    ...offers
  } = usePageLoad(async () => {
    if (!accountNumber) {
      const message = t('loan.loanCreditMissingAccount');
      dispatch(commonActions.setShowToast({ duration: 2500, showToast: true, message, type: 'error' }));
      return undefined;
    }
    // Each load sets the start date again, replacing one the user picked, and empties it when no
    // information could be read. The loan types are replaced only by a readable answer.
    const { said, failure } = await getAccountInfo(accountNumber);
    const info = said && readAccountInfo(said);
    handleSelectStartDate(info?.openingDate ?? '');
    if (info) setLoanTypes(info.loanTypes);
    return failure;
  });

  // The language of the last request. The effect also runs after the first render, where the two
  // are equal, so only a later change of language loads again.
  const askedIn = useRef(language);
  // An effect event sees the latest `reload` without being a dependency; otherwise a new `reload`
  // function could run the effect too.
  const askAnew = useEffectEvent(reload);
  useEffect(() => {
    if (askedIn.current !== language) askAnew();
    askedIn.current = language;
  }, [language]);

  // Several types can share a rate, so duplicates are dropped. The comparison is numeric because
  // the default sort goes by text and would put 18 before 4.
  const profits = [...new Set(loanTypes.map(({ profit }) => profit))].sort((one, other) => one - other);
  // A single rate counts as chosen without a touch. With several, nothing is offered, and the
  // duration stays disabled, until one is picked.
  const selectedProfit = profits.length === 1 ? profits[0] : chosenProfit;
  const offered = loanTypes.filter(({ profit }) => profit === selectedProfit);
  // Searched among the offered types only, so an id left over from another rate or an earlier load
  // counts as no choice and keeps the calculation disabled.
  const loanType = offered.find(({ mcdsLoanTypeId }) => mcdsLoanTypeId === loanTypeId);
  const isCalculateDisabled = !accountNumber || !startDate || !endDate || !loanType;

  const handleCalculate = async () => {
    // The same condition as the button's, checked again here; it also assures TypeScript that
    // `loanType` exists below.
    if (isCalculateDisabled || loading || infoLoading) return;
    setLoading(true);
    setResult(undefined);
    // The dates go out in English digits, while the fields keep them as they were entered.
    const request = {
      RequestType: '',
      StartDate: convertNumberToEnglish(startDate),
      EndDate: convertNumberToEnglish(endDate),
      AccountNumber: accountNumber,
      RequestedLoanTypeId: loanType.mcdsLoanTypeId,
    };
    setResult(await dispatch(creditCalculate(request)));
    setLoading(false);
  };

  return {
    profitField: {
      options: profits.map((key) => ({
        key,
        label: t('loan.loanProfitRateFormat', { rate: toPersian(String(key)) }),
      })),
      value: selectedProfit,
      // Compared with the rate in effect, not the one last touched: choosing the only rate again
      // keeps the duration. Another rate clears it, since the durations listed belong to the old
      // one.
      onChange: (profit: number) => {
        handleSelectProfit(profit);
        if (profit !== selectedProfit) handleSelectDuration(undefined);
      },
      disabled: infoLoading || !profits.length,
    },
    durationField: {
      options: offered.map(({ mcdsLoanTypeId, duration }) => ({
        key: mcdsLoanTypeId,
        label: t('loan.loanDurationMonthsFormat', { duration: toPersian(String(duration)) }),
      })),
      value: loanTypeId,
      onChange: handleSelectDuration,
      disabled: infoLoading || !offered.length,
    },
    startField: { value: startDate, onChange: handleSelectStartDate },
    endField: { value: endDate, onChange: handleSelectEndDate },
    /** Of the account's offers. */
    offers,
    infoLoading,
    loading,
    isCalculateDisabled,
    handleCalculate,
    calculationResult,
    // A minimum that is missing or not a number gives NaN, and zero is falsy; both fall back to
    // the default. An amount equal to the minimum already counts.
    shouldShowNonPresentFacilityHint: (amount: number) =>
      amount >= ((Number.isFinite(minimum) && minimum) || DEFAULT_FACILITY_MINIMUM),
  };
}
