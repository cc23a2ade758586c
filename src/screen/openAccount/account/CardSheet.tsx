/*
 * Draws the sheet in which the customer types the paying card and its second PIN. All values,
 * errors and the request for a one-time code live in the `card` object, so the sheet keeps nothing
 * but the refs that link its fields. `card.isForeign` decides whether the CVV2 and the expiry are
 * there, and `card.isFilled` whether the confirm button works. The payment itself is left to
 * `onConfirm`.
 */
import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import { addCardSeprator } from '@/bank/digits';
import { fieldLengthLimits } from '@/bank/validationRules';
import { digitsField } from '@/commons/ktv/digitsField';
import { FailureDialog } from '@/commons/ktv/FailureDialog';
import { FormSheet } from '@/commons/ktv/FormSheet';
import { KTVButton } from '@/commons/ktv/KTVButton';
import { KTVTextInput } from '@/commons/ktv/KTVTextInput';
import { Row } from '@/commons/ui/Row';
import { useTranslation } from '@/i18n';
import type { FieldHandle } from '../pieces/DateParts';
import type { CardField, PayingCard } from './usePayingCard';

/** The card that pays for the opening. Only another bank's is asked for its CVV2 and expiry. */
export function CardSheet({ card, onConfirm }: { card: PayingCard; onConfirm: () => void }) {
  const { t } = useTranslation();
  // These three fields are mounted only for another bank's card. For an own card the refs stay
  // null, and the `next` of the card number points at nothing.
  const cvv2 = useRef<FieldHandle>(null);
  const month = useRef<FieldHandle>(null);
  const year = useRef<FieldHandle>(null);

  // The common props of a field whose text is kept under `name` in `card.typed`. Props written
  // after the spread win: the card number relies on this to show its digits with separators in
  // place of the plain `input`, and to change its keyboard.
  const field = (name: CardField, placeholder: string, maxLength: number) => ({
    ...digitsField(),
    placeholder,
    maxLength,
    input: card.typed[name],
    onChangeText: (text: string) => card.type(name, text),
  });

  return (
    <>
      <FormSheet isOpen={card.isOpen} title={t('OpenAccount.enterCardInfo')} onClose={card.close}>
        <KTVTextInput
          {...field('pan', t('OpenAccount.cart'), 16)}
          input={addCardSeprator(card.typed.pan)}
          keyboardType="phone-pad"
          next={cvv2}
        />
        {card.isForeign && (
          <>
            <KTVTextInput
              {...field('cvv2', 'cvv2', fieldLengthLimits.cvv2.max)}
              Ref={cvv2}
              secureTextEntry
              next={month}
            />
            <Row style={styles.expiry}>
              <KTVTextInput
                {...field('month', t('OpenAccount.month'), 2)}
                Ref={month}
                errorMessage={card.monthError}
                next={year}
                style={styles.half}
              />
              <KTVTextInput
                {...field('year', t('OpenAccount.year'), 2)}
                Ref={year}
                returnKeyType="done"
                style={styles.half}
              />
            </Row>
          </>
        )}
        <KTVTextInput
          {...digitsField()}
          placeholder={t('OpenAccount.pin2')}
          input={card.pin.text}
          maxLength={fieldLengthLimits.cardPin.max}
          onChangeText={card.pin.type}
          returnKeyType="done"
          secureTextEntry
          {...card.wait}
          onRequestCode={card.registerCode}
        />
        <KTVButton buttonText={t('OpenAccount.confirm')} disable={!card.isFilled} onPress={onConfirm} />
      </FormSheet>
      <FailureDialog {...card.pin.dialog} />
    </>
  );
}

/**
 * Month and year share the row equally.
 */
const styles = StyleSheet.create({ expiry: { gap: 12 }, half: { flex: 1 } });
