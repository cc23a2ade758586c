/*
 * Confirms a ticket request and sends it. The data arrives in the route's parameters, either from
 * the form, with both passwords, or from a repeat, whose receipt password is typed here. The
 * shared confirmation page gets the rows, the check and the callbacks: `send` dispatches the
 * issuance, and `onReceipt` shows the receipt and empties the form.
 */
import { useState } from 'react';
import { showReceipt } from '@/domain/operation/showReceipt';
import { RepeatableConfirmation } from '@/domain/payees/RepeatableConfirmation';
import { useTranslation } from '@/i18n';
import { useAppDispatch } from '@/state/hooks';
import { type PageProps, useAppNavigation } from '@/state/navigation';
import { issueRows, receiptIssuance } from './cardLessCashActions';
import { ReceiptPasswordField } from './ReceiptPasswordField';
import { defaultConfig, receiptPasswordFault } from './ticketRules';

/** A repeat comes without the two passwords. */
type CardlessConfirmData = {
  amount: string;
  selectedCard: { number: string };
  selectedMobileNumber: string;
  receiptPassword?: string;
  cardPassword?: string;
};

type Props = PageProps<'cardLessCashConfirmScreen', { data: CardlessConfirmData; clearForm: () => void }>;

export default function ConfirmScreen({ route }: Props) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const { data, clearForm } = route.params ?? {};
  const [password, setPassword] = useState(data?.receiptPassword ?? '');
  const [checked, setChecked] = useState<string>();
  // Stands after the hooks, since React needs them called in the same order on each render.
  if (!data) return null;

  const { amount, selectedMobileNumber: mobileNumber, selectedCard } = data;
  // The form has checked its password against the bank's own bounds.
  const fault = data.receiptPassword ? '' : receiptPasswordFault(password, defaultConfig);
  // The fault shows only while the text is the one last checked, so typing hides it. Before the
  // first check `checked` is undefined, which equals no text.
  const error = checked === password ? fault : '';

  return (
    <RepeatableConfirmation
      title={t('CardLessCash.confirmTransaction')}
      rows={issueRows(selectedCard.number, mobileNumber, amount)}
      payment={{ card: selectedCard.number, service: 'CardlessCash', amount }}
      cardPassword={data.cardPassword}
      keepText={t('CardLessCash.addToRepetitiveTransaction')}
      cancelText={t('Voucher.back')}
      repeatFields={(pinRef) => (
        <ReceiptPasswordField value={password} onChange={setPassword} errorMessage={error} next={pinRef} />
      )}
      isReady={Boolean(password) && !error}
      validate={() => {
        setChecked(password);
        // An empty fault means a good password, so the result is true.
        return !fault;
      }}
      send={(pin2, isrepetitive) => {
        const cardInfo = { cvv2: '', expirationDate: '0000', pan: selectedCard.number, pin2 };
        return dispatch(receiptIssuance({ mobileNumber, amount, password, cardInfo, isrepetitive }));
      }}
      onUnknown={clearForm}
      onReceipt={() => {
        showReceipt(navigation);
        // A repeat brings no `clearForm`, hence the optional call.
        clearForm?.();
      }}
    />
  );
}
