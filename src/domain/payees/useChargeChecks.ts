import { useEffect, useState } from 'react';
import { getAmountError } from '@/bank/amounts';
import { validateMobileNumber } from '@/bank/validators';
import { getTopUpValidAmounts } from '@/domain/pickers/inquiries';
import { useTranslation } from '@/i18n';
import { askPermissions } from '@/platform/permissions';
import { reportFault } from '@/state/workers';

/** In force until the bank has told its own. */
const defaultBounds = { min: 10_000, max: 200_000, step: 10_000 };

type Values = {
  mobileNumber: string;
  /** Of a top-up only: a voucher's value comes from the operator's list. */
  topUpAmount?: string;
  atCounter?: boolean;
};

/** The rules of a mobile charge. An error shows from `validate()` until its field changes. */
export function useChargeChecks({ mobileNumber, topUpAmount, atCounter = false }: Values) {
  const { t } = useTranslation();
  const isTopUp = topUpAmount !== undefined;
  const [bounds, setBounds] = useState(defaultBounds);
  const [checked, setChecked] = useState<Partial<Values>>({});

  useEffect(() => {
    if (!isTopUp) return;
    getTopUpValidAmounts(atCounter)
      .then(({ minimumVoucherAmount: min, maximumVoucherAmount: max, voucherCoefficient: step }) => {
        setBounds({ min, max, step });
        // The counter's form has asked as it opened.
        return atCounter || askPermissions(['contacts']);
      })
      // The defaults stay, and the phone book asks for its permission when it is used.
      .catch(reportFault);
  }, [isTopUp, atCounter]);

  const mobileFault = validateMobileNumber(mobileNumber) ? '' : t('Voucher.mobileNumberInputError');
  const amountFault = isTopUp ? getAmountError(topUpAmount, bounds, 'Voucher') : '';

  return {
    mobileNumberError: checked.mobileNumber === mobileNumber ? mobileFault : '',
    amountError: checked.topUpAmount === topUpAmount ? amountFault : '',
    validate() {
      setChecked({ mobileNumber, topUpAmount });
      return !mobileFault && !amountFault;
    },
    clear: () => setChecked({}),
  };
}
