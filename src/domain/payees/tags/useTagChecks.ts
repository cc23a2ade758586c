import { useEffect, useState } from 'react';
import { getAmountError } from '@/bank/amounts';
import { validationRules } from '@/bank/validationRules';
import { getChargeAmountConfig } from '@/domain/pickers/inquiries';
import { useTranslation } from '@/i18n';
import { toastService } from '@/platform/toastService';
import { reportFault } from '@/state/workers';

/** In force until the bank has told its own. */
const defaultBounds = { min: 30_000, max: 10_000_000, step: 10_000 };

type Values = { etcSerial: string; amount: string; atCounter?: boolean };

/** The rules of a toll tag's charge. An error shows from `validate()` until its field changes. */
export function useTagChecks({ etcSerial, amount, atCounter = false }: Values) {
  const { t } = useTranslation();
  const [bounds, setBounds] = useState(defaultBounds);
  const [checked, setChecked] = useState<Partial<Values>>({});

  useEffect(() => {
    getChargeAmountConfig(atCounter).then(
      ({ minAmount, maxAmount, coefficientAmount }) =>
        setBounds({ min: minAmount, max: maxAmount, step: coefficientAmount }),
      reportFault,
    );
  }, [atCounter]);

  const serialFault = validationRules.tagSerial(etcSerial) ? '' : t('Validation.etcSerial');
  const amountFault = getAmountError(amount, bounds, 'ETC', atCounter);

  return {
    etcSerialError: checked.etcSerial === etcSerial ? serialFault : '',
    amountError: checked.amount === amount ? amountFault : '',
    validate() {
      setChecked({ etcSerial, amount });
      return !serialFault && !amountFault;
    },
    /** Comes before the request for a dynamic PIN, and says what is missing. */
    hasSerial() {
      if (serialFault) toastService.show(etcSerial ? serialFault : t('ETC.fillSerial'), 2000, 'failure');
      return !serialFault;
    },
    clear: () => setChecked({}),
  };
}
