/*
 * Asks in a dialog for the card data and the second PIN that a repeated card transfer needs.
 * useCardPin holds what is typed and supplies the props of both groups of fields. The dialog ends
 * through onDismiss, with the card's data after a confirmation and with nothing after a
 * cancellation.
 */
import { StyleSheet } from 'react-native';
import type { CardInfo } from '@/api/requests';
import { isOlvanaCard } from '@/bank/bankDirectory';
import { asText } from '@/bank/digits';
import { fieldLengthLimits } from '@/bank/validationRules';
import { CancelButton } from '@/commons/ktv/CancelButton';
import { KTVButton } from '@/commons/ktv/KTVButton';
import { DialogCard } from '@/commons/ui/DialogCard';
import { FixedRow } from '@/commons/ui/Row';
import { CardPinFields } from '@/domain/pin/CardPinFields';
import { TO_OTHER_BANKS } from '@/domain/pin/dynamicPin';
import { useCardPin } from '@/domain/pin/useCardPin';
import { useTranslation } from '@/i18n';
import { CardData, PIN_ALONE } from '../form/CardData';
import type { RepeatEntry } from './RepetitiveStateSlice';

type Props = {
  entry: RepeatEntry;
  /** Gets nothing when the customer has cancelled. */
  onDismiss: (cardInfo?: CardInfo) => void;
};

/** Asks for the secrets of the card from which an entry is repeated. They go when it is taken away. */
export function GetPasswordModal({ entry, onDismiss }: Props) {
  const { amount } = entry;
  const [source, destination] = [entry.source, entry.destination].map(asText);
  const { t } = useTranslation();
  // Both cards have to be the bank's own; one foreign card is enough to make it a transfer to
  // other banks.
  const isOlvanai = isOlvanaCard(source) && isOlvanaCard(destination);
  const pin = useCardPin({
    card: source,
    service: isOlvanai ? 'TransferMoney' : TO_OTHER_BANKS,
    amount,
    destination: { TargetPan: destination },
  });
  // Wrapped so that nothing a press handler passes, such as its event, reaches onDismiss as card
  // data.
  const cancel = () => onDismiss();
  // Only the length of the second PIN is checked. Missing printed data doesn't hold the customer
  // up, and the bank judges it.
  const isReady = pin.cardInfo.pin2.length >= fieldLengthLimits.cardPin.min;
  // Checks isReady itself, because the keyboard's submit key gets here even while the button is
  // disabled.
  const confirm = () => isReady && onDismiss({ ...pin.cardInfo, oTPPassword: '' });

  return (
    <DialogCard isVisible title={t('TransferScreen.cardToCardTransfer')} onClose={cancel}>
      <CardData {...pin.fields} />
      <CardPinFields
        {...pin.fields}
        {...PIN_ALONE}
        dialog={{ ...pin.fields.dialog, onDismiss: cancel }}
        onSubmitEditing={confirm}
      />
      <FixedRow style={styles.buttons}>
        <CancelButton buttonText={t('ConfirmScreen.edit')} onPress={cancel} style={styles.button} />
        <KTVButton
          buttonText={t('ConfirmScreen.confirm')}
          disable={!isReady}
          onPress={confirm}
          style={styles.button}
        />
      </FixedRow>
    </DialogCard>
  );
}

const styles = StyleSheet.create({
  buttons: { gap: 12 },
  button: { flex: 1 },
});
