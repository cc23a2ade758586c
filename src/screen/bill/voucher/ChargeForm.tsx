/*
 * Shows one form for two purchases, a direct top-up and a voucher. useChargeForm holds the state,
 * and its parts go to the fields, the limits link, the confirm button and the voice control. Typed
 * and spoken input thus end in the same form.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { KTVButton } from '@/commons/ktv/KTVButton';
import { ChargeFields } from '@/domain/payees/ChargeFields';
import type { Charge } from '@/domain/payees/chargeRows';
import { LimitsLink } from '@/domain/payees/LimitsLink';
import { useTranslation } from '@/i18n';
import { VoicePair } from '../VoicePair';
import { spokenOrder } from './spokenOrder';
import { useChargeForm } from './useChargeForm';

type Props = {
  type: Charge['type'];
  /** Whether its tab is the one on show: a hidden form has no microphone. */
  isShown: boolean;
  openVirtualAssistant?: boolean;
};

/** The form of a direct top-up, or of a voucher. */
export function ChargeForm({ type, isShown, openVirtualAssistant }: Props) {
  const { t } = useTranslation();
  const form = useChargeForm(type);
  // Decides both the wording and the transfer mode of the limits link, which have to match:
  // Card_TopUp for a top-up, Card_PurchaseVoucher for a voucher.
  const { isTopUp } = form;

  // The voice control stands beside the scroll view rather than in it, so it does not scroll away
  // with the fields.
  return (
    <>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
        <ChargeFields {...form.charge.fields} pin={{ ...form.pin.fields, smsOnly: true }} />
        <LimitsLink
          isCard
          accountOrCardNumber={form.selectedCard.number}
          transferType={t(isTopUp ? 'Voucher.topUp' : 'Voucher.purchaseVoucher')}
          transferMode={isTopUp ? 'Card_TopUp' : 'Card_PurchaseVoucher'}
        />
        <KTVButton buttonText={t('main.confirm')} disable={!form.isReady} onPress={form.confirm} />
      </ScrollView>
      {isShown && (
        <VoicePair
          order={spokenOrder(form)}
          password={form.voice}
          pin={{ ...form.pin, type: form.pin.fields.onTypePin }}
          openVirtualAssistant={openVirtualAssistant}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  // The end stays clear of the floating microphone.
  content: { padding: 16, paddingTop: 24, paddingBottom: 80, gap: 8 },
});
