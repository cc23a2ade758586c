import { useEffect, useState } from 'react';
import type { CreditCalculation } from '@/api/answers/loans';
import { convertNumberToEnglish, toPersian } from '@/bank/digits';
import { useTranslation } from '@/i18n';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { commonActions } from '@/state/slices/common';
import { type CreditLoanType, creditCalculate, getAccountInfo, readAccountInfo } from './creditRequests';

const DEFAULT_FACILITY_MINIMUM = 100_000_000;

export function useLoanCreditCalculate({ accountNumber }: { accountNumber: string }) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const minimum = useAppSelector(({ user }) => Number(user.configs.facilityMinAmount));
  const [infoLoading, setInfoLoading] = useState(false);
  const [loading, setLoading] = useState(false);
  const [loanTypes, setLoanTypes] = useState<CreditLoanType[]>([]);
  const [chosenProfit, handleSelectProfit] = useState<number>();
  const [loanTypeId, handleSelectDuration] = useState<number>();
  const [startDate, handleSelectStartDate] = useState('');
  const [endDate, handleSelectEndDate] = useState('');
  const [calculationResult, setResult] = useState<CreditCalculation>();

  // `t` is another one in another language, in which the bank is asked anew.
  useEffect(() => {
    if (!accountNumber) {
      const message = t('loan.loanCreditMissingAccount');
      dispatch(commonActions.setShowToast({ duration: 2500, showToast: true, message, type: 'error' }));
      return;
    }
    let isWanted = true;
    setInfoLoading(true);
    dispatch(getAccountInfo(accountNumber, () => isWanted)).then((answer) => {
      if (!isWanted) return;
      const info = answer && readAccountInfo(answer);
      handleSelectStartDate(info?.openingDate ?? '');
      if (info) setLoanTypes(info.loanTypes);
      setInfoLoading(false);
    });
    return () => {
      isWanted = false;
    };
  }, [accountNumber, dispatch, t]);

  const profits = [...new Set(loanTypes.map(({ profit }) => profit))].sort((one, other) => one - other);
  const selectedProfit = profits.length === 1 ? profits[0] : chosenProfit;
  const offered = loanTypes.filter(({ profit }) => profit === selectedProfit);
  const loanType = offered.find(({ mcdsLoanTypeId }) => mcdsLoanTypeId === loanTypeId);
  const isCalculateDisabled = !accountNumber || !startDate || !endDate || !loanType;

  const handleCalculate = async () => {
    if (isCalculateDisabled || loading || infoLoading) return;
    setLoading(true);
    setResult(undefined);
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
    infoLoading,
    loading,
    isCalculateDisabled,
    handleCalculate,
    calculationResult,
    shouldShowNonPresentFacilityHint: (amount: number) =>
      amount >= ((Number.isFinite(minimum) && minimum) || DEFAULT_FACILITY_MINIMUM),
  };
}
