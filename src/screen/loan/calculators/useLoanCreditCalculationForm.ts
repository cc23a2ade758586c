/*
 * Holds a form that works in stages: calculate what an account can borrow, pick a major and an
 * amount, then request an inquiry or the applicant's validation. Requests are dispatched to the
 * facilities slice and answers are read from the store, from where effects copy them into local
 * fields that the user can still edit. Both later requests need an amount within the calculated
 * loan.
 */
import { useEffect, useState } from 'react';
import { addCommas } from '@/bank/digits';
import { useDate } from '@/commons/components/useDate';
import { useTranslation } from '@/i18n';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { secureStorage } from '@/storage/secureStorage';
import { facilitiesActions as actions, type FacilityAccount, type Major } from './facilitiesSlice';

export type FormProps = {
  account: FacilityAccount;
  majors: Major[];
  onPrevious?: () => void;
  /** Told just before the validation is requested. */
  onValidationParams?: (major: Major['i'], amount: number, duration: number) => void;
};

export function useLoanCreditCalculationForm({ account, majors, onValidationParams }: FormProps) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const { getCurrentDate, getCurrentYear } = useDate();
  const { loanTypes, loanTypesDatesRange, creditCalculationResult } = useAppSelector(
    (state) => state.facilities,
  );
  // The account gives only the first value; a later change of the prop does not reset the field.
  const [startDate, setStartDate] = useState(account.openingDate ?? '');
  const [endDate, setEndDate] = useState(getCurrentDate);
  const [loanTypeKey, setLoanTypeKey] = useState<string>();
  const [major, setMajor] = useState<Major['i']>();
  const [desired, setDesired] = useState('');
  const [nationalCode, setNationalCode] = useState<string | null>(null);

  // Read once. Until the storage answers, and when it holds nothing, the code is null, and an
  // application made then carries null.
  useEffect(() => {
    secureStorage.getItem('nationalCode').then((code) => setNationalCode(code ? String(code) : null));
  }, []);
  // Dates from the store replace those in the fields, each only if present, so a range with one
  // end leaves the other field alone.
  useEffect(() => {
    if (loanTypesDatesRange?.startDate) setStartDate(loanTypesDatesRange.startDate);
    if (loanTypesDatesRange?.endDate) setEndDate(loanTypesDatesRange.endDate);
  }, [loanTypesDatesRange]);
  // Every new result fills in the largest loan as the wanted amount, over whatever was typed. If
  // the result has no loan, the field is emptied.
  useEffect(() => {
    if (creditCalculationResult) setDesired(String(creditCalculationResult.receivableLoans ?? ''));
  }, [creditCalculationResult]);

  // Without a result the limit is 0, so any positive amount is too high and no application can be
  // made.
  const most = creditCalculationResult?.receivableLoans ?? 0;
  const amount = Number(desired);
  // The text is tested first because `Number('')` is 0 and would pass the limit. The major is
  // compared with undefined, so a falsy key would still count as chosen.
  const application =
    desired && amount <= most && major !== undefined ? { major, nationalCode, amount, account } : undefined;
  const canCalculate = !!startDate && !!endDate && loanTypeKey !== undefined;
  const years = { startYear: Number(getCurrentYear) - 50, endYear: Number(getCurrentYear) };

  // The inquiry's items, status and completion are reset before the request is dispatched, so
  // those of an earlier calculation do not stand beside the new one.
  const calculate = () => {
    if (!canCalculate) return;
    dispatch(actions.setInquiryItems([]));
    dispatch(actions.setInquiryStatus('idle'));
    dispatch(actions.setOthersInquiryCompleted(false));
    const request = {
      accountNumber: account.accountNo,
      loanRequestBranchCode: account.organizationCode,
      startDate,
      endDate,
      requestedLoanTypeId: Number(loanTypeKey),
    };
    // The payload here is the request, not a result; the outcome is read from
    // `creditCalculationResult`.
    dispatch(actions.setCreditCalculationResult(request, { sagas: true }));
  };

  const requestValidation = () => {
    // The field keeps ids as text, so both sides are compared as text. If the list no longer holds
    // the chosen type, nothing is sent.
    const selectedLoanType = loanTypes.find(({ loanTypeId }) => String(loanTypeId) === loanTypeKey);
    if (!application || !selectedLoanType) return;
    onValidationParams?.(application.major, amount, selectedLoanType.duration);
    dispatch(actions.setApplicantValidationReport({ ...application, selectedLoanType }, { sagas: true }));
  };

  return {
    startField: { value: startDate, onChange: setStartDate, years },
    endField: { value: endDate, onChange: setEndDate, years },
    loanTypeField: {
      options: loanTypes.map((type) => ({ key: String(type.loanTypeId), label: type.loanTypeDescription })),
      value: loanTypeKey,
      onChange: setLoanTypeKey,
      disabled: !loanTypes.length,
    },
    majorField: {
      options: majors.map(({ i, d }) => ({ key: i, label: d })),
      value: major,
      onChange: setMajor,
      disabled: !majors.length,
    },
    amountField: {
      value: desired,
      onChange: setDesired,
      errorMessage: amount > most ? t('loan.maxFacilityAmountError', { amount: addCommas(most) }) : '',
    },
    canCalculate,
    calculate,
    isAmountValid: !!application,
    // Needs only a valid amount and a major, whereas the validation also needs a loan type that is
    // still listed.
    requestInquiry: () => application && dispatch(actions.requestOthersInquiry(application)),
    requestValidation,
  };
}
