import { readAmount } from '@/bank/amounts';
import { isCalled } from '@/bank/operators';
import { entityOf } from '@/domain/voice/entities';
import { resourcesI18n } from '@/i18n';
import type { SpokenOrder } from '../VoicePair';
import type { ChargeFormState } from './useChargeForm';

/** What the assistant asks for, what it is told of the form, and how its findings get into the form. */
export function spokenOrder(form: ChargeFormState): SpokenOrder {
  const { amount, fields, setAmount } = form.charge;
  const { value: mobileNumber, onChange: setMobileNumber } = fields.mobile;
  const { operatorList, selectedOperator, onChoose: setOperator } = fields.operator;
  const cardNumber = form.selectedCard.number;

  const questions = [
    !cardNumber && resourcesI18n.t('VirtualAssistant.cardCommand'),
    !selectedOperator && resourcesI18n.t('Voucher.tts'),
    !amount && resourcesI18n.t('VirtualAssistant.amountCommand'),
    !mobileNumber && resourcesI18n.t('VirtualAssistant.mobileCommand'),
  ];
  const known = [
    resourcesI18n.t('VirtualAssistant.charge'),
    mobileNumber && resourcesI18n.t('VirtualAssistant.mobile', { mobileNumber }),
    amount && resourcesI18n.t('VirtualAssistant.amount', { amount }),
    selectedOperator && selectedOperator.name !== '-' ? ` ${selectedOperator.name} ` : '',
    resourcesI18n.t('VirtualAssistant.card', { cardNumber }),
  ];

  return {
    question: questions.find(Boolean) || undefined,
    context: known.join(''),
    onHeard(entities) {
      const [number, operatorName] = [
        entityOf(entities, 'ORIGINACCOUNT'),
        entityOf(entities, 'Operatorname'),
      ];
      if (number) form.setCard({ number });
      setMobileNumber(entityOf(entities, 'MOBILENUMBER') ?? '');
      const operator = operatorName
        ? operatorList.find((one) => isCalled(one, operatorName))
        : selectedOperator;
      setOperator(operator);
      const value = readAmount(entityOf(entities, 'AMOUNT') ?? '') ?? '';
      if (form.isTopUp || operator?.vouchers?.some((one) => String(one.amount) === value)) setAmount(value);
    },
  };
}
