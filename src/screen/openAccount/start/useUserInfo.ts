import { useState } from 'react';
import { checkMeli } from '@/bank/nationalCode';
import { useAsking } from '@/commons/ktv/useAsking';
import { useTranslation } from '@/i18n';
import { toastService } from '@/platform/toastService';
import { useAppDispatch } from '@/state/hooks';
import { REQUEST_TYPE, verifyUserInfo } from '../openAccountActions';
import { wrongPartsOf } from '../pieces/DateParts';
import { useSteps } from '../pieces/useSteps';

const emptyForm = { nationalCode: '', mobileNumber: '', year: '', month: '', day: '' };
type Form = typeof emptyForm;

const DATE_ERROR = 'خطا در درج تاریخ تولد \n نمونه قابل قبول ۱۳۷۰/۰۱/۰۱';

export function useUserInfo() {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const steps = useSteps();
  const asking = useAsking();
  const [form, setForm] = useState(emptyForm);
  const [errors, setErrors] = useState<Partial<Form>>({});
  const { nationalCode, mobileNumber, year, month, day } = form;

  function change(field: keyof Form, digits: string) {
    setForm((former) => ({ ...former, [field]: digits }));
    setErrors((former) => ({ ...former, [field]: undefined }));
  }

  function confirm() {
    const found: Partial<Form> = Object.fromEntries(wrongPartsOf(form).map((part) => [part, DATE_ERROR]));
    if (!/^09\d{9}$/.test(mobileNumber)) found.mobileNumber = t('ActivationScreen.notValidMobileNumberError');
    if (!checkMeli(nationalCode)) found.nationalCode = t('ActivationScreen.notValidCustomerCodeError');
    setErrors(found);
    if (Object.keys(found).length) return;

    const birthDate = [year, month.padStart(2, '0'), day.padStart(2, '0')].join('/');
    asking.run(async () => {
      await dispatch(verifyUserInfo({ nationalCode, mobileNumber, birthDate, requestType: REQUEST_TYPE }));
      toastService.show(t('OpenAccount.userVerificationSuccess'), 2000, 'success', 'tick');
      steps.goOn('openAccountCheckIdentity');
    });
  }

  const isFilled = nationalCode.length === 10 && Object.values(form).every(Boolean);
  return { form, errors, change, isFilled, confirm, asking };
}
