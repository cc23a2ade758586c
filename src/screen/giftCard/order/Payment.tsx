/*
 * Shows the bill of a finished order and collects the paying card and its PIN fields. `usePayment`
 * owns the sums, the fee request and the sending, and the code here lays them out. Control passes
 * through two buttons: the footer's opens the sheet, and the sheet's own starts the payment.
 */
import { View } from 'react-native';
import { displayFormatNumber } from '@/bank/bankDirectory';
import { ChoiceField } from '@/commons/ktv/ChoiceField';
import { FormSheet } from '@/commons/ktv/FormSheet';
import { FullScreenLoading } from '@/commons/ktv/FullScreenLoading';
import { KTVButton } from '@/commons/ktv/KTVButton';
import { KTVTextInput } from '@/commons/ktv/KTVTextInput';
import { isolate } from '@/commons/ui/isolate';
import { Summary, type SummaryRow } from '@/domain/operation/Summary';
import { CardPinFields } from '@/domain/pin/CardPinFields';
import { InfoBox, StepPage } from '@/domain/steps/StepPage';
import { useTranslation } from '@/i18n';
import type { PageProps } from '@/state/navigation';
import { Card } from '../card/Card';
import type { Finished, Step } from '../design/design';
import type { Mode } from '../giftCardActions';
import { amountText, useOffer } from '../useOffer';
import { usePayment } from './usePayment';

/** The last step of an order. */
export default function Payment({ route }: PageProps<'giftCardPayment', Step<Finished>>) {
  // `Bill` is a component of its own so that its hooks, the fee request among them, run only when
  // there is an order to pay for.
  const { type, body } = route.params ?? {};
  return body ? <Bill type={type} body={body} /> : null;
}

/**
 * The loose comparison catches null and undefined but not zero: a fee of 0 is shown as an amount,
 * a fee not yet known as a dash.
 */
const rialRow = (label: string, rials?: number | null): SummaryRow =>
  rials == null ? { label, value: '-' } : { label, value: String(rials), type: 'Amount' };

function Bill({ type, body }: { type?: Mode; body: Finished }) {
  const { t } = useTranslation();
  const { frameOf } = useOffer();
  // `page` keeps the remaining members, so mind the two confirms: `page.confirm` opens the sheet
  // or asks for the fee again, `sending.confirm` pays.
  const { fee, total, feeRequest, card, pin, sending, ...page } = usePayment(type, body);
  // Stays empty until a card is known, and the sheet's button is disabled for as long.
  const source = card ? isolate(displayFormatNumber(card)) : '';

  // While `sending.isShut` holds, the sheet's fields take no touches and both buttons are off, so
  // card and PIN can't change under a payment. The full-screen loader belongs to the fee alone;
  // the payment shows its progress on the sheet's button.
  return (
    <StepPage
      title={t('GiftCard.payment')}
      isHeld={sending.isHeld}
      footer={
        <KTVButton buttonText={t('TransferScreen.confirm')} disable={sending.isShut} onPress={page.confirm} />
      }
    >
      <Card
        background={frameOf(body.giftCardProfileImageId)}
        amount={amountText(body.amount)}
        title={body.giftCardProfileText}
        colorDesc={body.color}
        font={body.font}
        style={{ alignSelf: 'center' }}
      />
      <Summary
        rows={[
          rialRow(t('GiftCard.giftAmount'), body.amount),
          rialRow(t('GiftCard.cartAmount'), fee),
          rialRow(t('GiftCard.payAmount'), total),
        ]}
      />
      {sending.unknownText && <InfoBox text={sending.unknownText} />}

      <FormSheet isOpen={page.isSheetOpen} title={t('GiftCard.modalTitle')} onClose={page.closeSheet}>
        <View pointerEvents={sending.isShut ? 'none' : 'auto'} style={{ gap: 16 }}>
          {type === 'VC' ? (
            <KTVTextInput editable={false} placeholder={t('TransferScreen.source')} input={source} />
          ) : (
            <ChoiceField
              placeholder={t('TransferScreen.source')}
              value={source}
              icon="card"
              disabled={sending.isShut}
              onPress={page.pickCard}
            />
          )}
          <CardPinFields {...pin.fields} />
        </View>
        <KTVButton
          buttonText={t('TransferScreen.confirm')}
          disable={!card || !pin.isComplete || sending.isShut}
          loading={sending.isSending}
          onPress={sending.confirm}
        />
      </FormSheet>
      <FullScreenLoading loading={feeRequest.isBusy} />
      {feeRequest.dialog}
      {sending.dialog}
    </StepPage>
  );
}
