import { validationRules } from '@/bank/validationRules';
import { BackHeader } from '@/commons/ktv/BackHeader';
import { Screen } from '@/commons/ktv/Screen';
import { useCounterPin, useSelectedCard } from '@/domain/counter/useSelectedCard';
import { type Outcome, unsent } from '@/domain/operation/perform';
import { useSending } from '@/domain/operation/useSending';
import { CardPinFields } from '@/domain/pin/CardPinFields';
import { useTranslation } from '@/i18n';
import { useAppDispatch } from '@/state/hooks';
import type { PageProps } from '@/state/navigation';
import { getCardBalance } from '../../payment/getCardBalance';
import { CounterForm } from '../CounterForm';

/** The balance of the card in view. The page stays under its receipt, empty for another inquiry. */
export default function Balance({ navigation }: PageProps<'dashboardBalance'>) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const { expYear: expirationYear, expMonth: expirationMonth } = useSelectedCard();
  const pin = useCounterPin({ service: 'BalanceInquiry' });

  async function send(): Promise<Outcome> {
    const { pan, pin2, cvv2 } = pin.cardInfo;
    const request = { pan, pin2, ...(cvv2 && { cvv2 }), expirationYear, expirationMonth };
    const outcome = await dispatch(getCardBalance(request));
    pin.clear();
    // No money is at stake: a lost answer is a plain failure, and may be asked for again.
    return outcome.end === 'unknown' ? unsent(t('main.connectionError')) : outcome;
  }

  const sending = useSending({
    send,
    onReceipt() {
      navigation.navigate('receiptScreen');
      sending.reopen();
    },
    onUnknown: null,
  });

  return (
    <Screen>
      <BackHeader title={t('Dashboard.balance')} onBack={navigation.goBack} isHeld={sending.isHeld} />
      <CounterForm
        isReady={validationRules.cardPin2(pin.cardInfo.pin2)}
        isLoading={sending.isSending}
        onConfirm={() => pin.validate() && sending.confirm()}
      >
        <CardPinFields {...pin.fields} />
      </CounterForm>
      {sending.dialog}
    </Screen>
  );
}
