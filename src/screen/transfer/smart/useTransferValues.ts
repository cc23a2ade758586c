import { useState } from 'react';
import { shallowEqual } from 'react-redux';
import { rials } from '@/bank/amounts';
import { asText } from '@/bank/digits';
import { offeredAmount } from '@/bank/instalments';
import type { Reason } from '@/domain/operation/transferMoney/transferMoneySlice';
import { useTranslation } from '@/i18n';
import { useAppSelector } from '@/state/hooks';
import { chooseIbanType, getIbanState, type IbanType } from './transferKind';
import type { Ends } from './useEnds';

/** Follows a change while drawing, so that no frame shows the values that went with the former state. */
function useOnChange(values: unknown[], follow: () => void) {
  const [seen, setSeen] = useState(values);
  if (shallowEqual(seen, values)) return;
  setSeen(values);
  follow();
}

/** `chosenFor` is the transfer for which the customer has chosen the way: a limit that comes late may rule it out. */
const usualWay = { ibanType: 'paya' as IbanType, chosenFor: '' };

/** What the customer types and chooses in the form, apart from the reason and the PINs. */
export function useTransferValues(
  { source, destination, hasBoth, type, isLoan, loan }: Ends,
  reason?: Reason,
) {
  const { t } = useTranslation();
  const transferMoney = useAppSelector((state) => state.transferMoney);
  const userConfigs = useAppSelector(({ user }) => user.configs);
  const [typedAmount, setAmount] = useState<string>();
  const [description, setDescription] = useState('');
  const [paymentId, setPaymentId] = useState('');
  const [{ ibanType, chosenFor }, setWay] = useState(usualWay);
  const [areDetailsOpen, setDetailsOpen] = useState(false);

  // A loan's own amount is offered until the customer touches the field, and goes with its loan.
  const offered = isLoan ? offeredAmount(loan) : '';
  const amount = typedAmount ?? offered;
  const { maxAmountWithoutDescription: plainUpTo } = transferMoney.configs ?? {};
  const isLarge = asText(plainUpTo) !== '' && rials(amount) > rials(plainUpTo);
  const isReasonAsked = hasBoth && type !== undefined && type !== 'cardInstallment';
  const hasExtras = Boolean(source.entity) && !isLoan;
  const iban =
    type === 'iban'
      ? getIbanState(amount, source.entity?.services, { ...transferMoney, ...userConfigs })
      : undefined;

  function clearExtras() {
    setDescription('');
    setPaymentId('');
  }

  useOnChange([destination.key], () => setAmount(typedAmount || undefined));
  useOnChange([hasExtras], () => hasExtras || clearExtras());
  useOnChange([isLarge && amount], () => isLarge && setDetailsOpen(true));
  const transfer = [source.key, destination.key, amount].join();
  useOnChange([source.key, destination.key, iban && amount, JSON.stringify(iban)], () => {
    if (!iban || (chosenFor === transfer && iban.canChoose[ibanType])) return;
    setWay({ ibanType: chooseIbanType(iban, ibanType), chosenFor: '' });
  });

  const required = (field: 'common.amount' | 'common.description' | 'transferMoney.paymentReason') =>
    t('validations.isRequired', { field: t(field) });
  const lacksDescription = source.type === 'account' && isLarge && !description.trim();

  return {
    amount,
    isOffered: isLoan && typedAmount === undefined,
    // A comma changes nothing, and leaves the offer untouched.
    setAmount: (text: string) => setAmount((former) => (text === (former ?? offered) ? former : text)),
    description,
    setDescription,
    paymentId,
    setPaymentId,
    isReasonAsked,
    iban,
    ibanType,
    setIbanType: (chosen: IbanType) => setWay({ ibanType: chosen, chosenFor: transfer }),
    isLarge,
    hasExtras,
    areDetailsOpen,
    setDetailsOpen,
    errors: {
      amount: amount ? '' : required('common.amount'),
      description: lacksDescription ? required('common.description') : '',
      reason: isReasonAsked && !reason ? required('transferMoney.paymentReason') : '',
    },
    clear() {
      setAmount(undefined);
      setWay(usualWay);
      clearExtras();
    },
  };
}

export type TransferValues = ReturnType<typeof useTransferValues>;
