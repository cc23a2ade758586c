/*
 * Gathers a card-to-card transfer and takes it as far as the confirmation page; no money moves
 * here. The selected counter card is the source and the picked card the destination, and the two
 * together decide which service the PIN is for and whether a CVV2 is asked. Confirming validates
 * the PIN, inquires after the destination's owner and navigates with the checked fields and the
 * bank's answer. The form is kept until the confirmation page calls onComplete.
 */
import { useState } from 'react';
import { Keyboard } from 'react-native';
import { isOlvanaCard } from '@/bank/bankDirectory';
import { useLookUp } from '@/domain/asking/useLookUp';
import { useCounterPin, useSelectedCard } from '@/domain/counter/useSelectedCard';
import { cardCheckSummery } from '@/domain/pickers/inquiries';
import { TO_OTHER_BANKS } from '@/domain/pin/dynamicPin';
import { useTranslation } from '@/i18n';
import { useAppNavigation } from '@/state/navigation';
import type { ChosenCard } from './savedCards';
import { cardInfoOf } from './transferCardMoney';

export function useCardTransfer() {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const source = useSelectedCard();
  const [selectedDest, setSelectedDest] = useState<ChosenCard>();
  const [amount, setAmount] = useState('');
  const dist = selectedDest?.number ?? '';

  // Only a transfer between two of the bank's own cards does without the CVV2.
  const isInternal = [source.cardNumber, dist].every(isOlvanaCard) || !dist;
  const pin = useCounterPin({
    service: isInternal ? 'TransferMoney' : TO_OTHER_BANKS,
    asksCvv2: !isInternal,
    amount,
    destination: { TargetPan: dist },
  });

  // The inquiry and the confirmation body are both built from this one object, so the page that
  // follows shows the very values that were inquired about.
  const checked = { source, amount, dist, cvv2: pin.cardInfo.cvv2, sourcePass: pin.cardInfo.pin2 };
  const lookUp = useLookUp(checked);

  function clearForm() {
    setSelectedDest(undefined);
    setAmount('');
    pin.clear();
  }

  function confirm() {
    // Runs before the same-card check, whose error is told even when the PIN is wrong; the result
    // counts only after it.
    const isPinRight = pin.validate();
    if (dist === source.cardNumber) return lookUp.fail(t('TransferScreen.sameSourceDestErrorMsg'));
    if (!isPinRight) return;
    Keyboard.dismiss();
    lookUp.run(
      () => cardCheckSummery(cardInfoOf(checked), dist, true),
      (owner) =>
        navigation.navigate('dashboardCardConfirm', {
          body: {
            ...checked,
            userCardId: source.id,
            type: t('TransferScreen.cardToCardTransfer'),
            distOwner: owner.accountOwners,
            distName: owner.accountFirstNames,
            distFamily: owner.accountLastNames,
            TransferInfo: owner.TransferInfo,
            InquiryTransactionId: owner.InquiryTransactionId,
          },
          onComplete: clearForm,
        }),
    );
  }

  return {
    selectedDest,
    pickDest: () => navigation.navigate('dashboardCardDestList', { onSelect: setSelectedDest }),
    amount,
    setAmount,
    pin,
    lookUp,
    isReady: Boolean(source.cardNumber && dist && amount) && pin.isFilled,
    confirm,
  };
}
