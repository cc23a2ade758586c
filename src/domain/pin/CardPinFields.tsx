/*
 * Draws the fields for paying with a card from the `fields` of `useCardPin`. Typed text goes out
 * through `onTypePrint` for what is printed on the card and through `onTypePin` for the PIN; the
 * values and errors come back as props. The refs chain the fields in the order month, year, CVV2,
 * PIN, and skip what is not asked for.
 */
import { type ComponentProps, type ComponentRef, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { fieldLengthLimits } from '@/bank/validationRules';
import { digitsField } from '@/commons/ktv/digitsField';
import { FailureDialog } from '@/commons/ktv/FailureDialog';
import { KTVTextInput } from '@/commons/ktv/KTVTextInput';
import { Row } from '@/commons/ui/Row';
import { Text } from '@/commons/ui/Text';
import type { TextInput } from '@/commons/ui/TextInput';
import { colors, fonts } from '@/commons/ui/theme';
import { PinVoice } from '@/domain/voice/PinVoice';
import { useTranslation } from '@/i18n';
import type { PinLook } from './pinLook';
import { DalviraRetrieverModal } from './token/DalviraRetrieverModal';
import type { CardPin } from './useCardPin';

type Props = CardPin['fields'] &
  PinLook & {
    /** Leaves out the choice of the token, as for another bank's card. */
    smsOnly?: boolean;
    /** No code can be asked for yet. */
    dynPinDisabled?: boolean;
    /** Like `pinRef`, but leads to the CVV2 where that is asked for. */
    firstRef?: PinLook['pinRef'];
  };

type Input = ComponentRef<typeof TextInput>;

/**
 * The keys serve three ends: they are the names in `values` and `errors`, the names given to
 * `onTypePrint`, and the last part of the translation key. A new entry needs all three.
 */
const prints = {
  cvv2: { maxLength: fieldLengthLimits.cvv2.max, secureTextEntry: true },
  month: { maxLength: 2, maxValue: 12 },
  year: { maxLength: 2 },
};

export type Print = Pick<CardPin['fields'], 'values' | 'errors' | 'onTypePrint'>;

/**
 * `name` is bound to the keys of `prints`, so a field without limits of its own does not compile.
 */
type PrintProps = Print &
  Pick<ComponentProps<typeof KTVTextInput>, 'Ref' | 'next' | 'style'> & { name: keyof typeof prints };

/** One of the fields for what is printed on the card. */
export function PrintField({ name, values, errors, onTypePrint, ...look }: PrintProps) {
  const { t } = useTranslation();
  // The order of the spreads counts: `prints` overrides `digitsField`, and `look` overrides both.
  // The props below them come last, so a caller can't replace the value or the handler.
  return (
    <KTVTextInput
      {...digitsField()}
      {...prints[name]}
      {...look}
      placeholder={t(`common.cardInformation.${name}`)}
      input={values[name]}
      errorMessage={errors[name]}
      onChangeText={(text) => onTypePrint(name, text)}
    />
  );
}

/** The fields of `useCardPin`: expiry and CVV2 where they are asked for, and the second PIN with its button. */
export function CardPinFields({
  asksCvv2,
  asksExpiry,
  isForeign,
  maxLength,
  values,
  errors,
  onTypePrint,
  onTypePin,
  status,
  onRequest,
  onWaitOver,
  dialog,
  tokenSheet,
  smsOnly = false,
  dynPinDisabled,
  placeholder,
  virtualAssistant,
  pinRef,
  firstRef,
  next,
  onSubmitEditing,
  style,
}: Props) {
  const { t } = useTranslation();
  const year = useRef<Input>(null);
  // Both spare refs are made in every render, as hooks must be, and serve where the caller gives
  // none.
  const ownCvv2 = useRef<Input>(null);
  const ownRef = useRef<Input>(null);
  // With `firstRef` and a CVV2 asked for, `firstRef` lands on the CVV2 and the PIN gets `pinRef`
  // or its own ref. Without a CVV2 it lands on the PIN, unless there is a `pinRef`, which goes
  // first.
  const cvv2 = (asksCvv2 && firstRef) || ownCvv2;
  const pin = pinRef ?? ((!asksCvv2 && firstRef) || ownRef);

  const print = { values, errors, onTypePrint };

  // The press handler asks for an SMS unless the chosen method has the key 'dalvira', so a press
  // without a method means SMS too.
  return (
    <View style={[styles.block, style]}>
      {asksExpiry && (
        <View style={styles.expiry}>
          <Text size={fonts.smallFont} color={colors.grayDarker} align="start">
            {t('dashboard.card.cardExpiryDate')}
          </Text>
          <Row style={styles.block}>
            <PrintField {...print} name="month" next={year} style={styles.half} />
            <PrintField {...print} name="year" Ref={year} next={cvv2} style={styles.half} />
          </Row>
        </View>
      )}
      {asksCvv2 && <PrintField {...print} name="cvv2" Ref={cvv2} next={pin} />}
      <KTVTextInput
        {...digitsField()}
        Ref={pin}
        placeholder={placeholder ?? t('TransferScreen.cardPassword')}
        input={values.pin}
        errorMessage={errors.pin}
        maxLength={maxLength}
        onChangeText={onTypePin}
        next={next}
        onSubmitEditing={onSubmitEditing}
        secureTextEntry
        showDynPin
        isOlvanaCard={!smsOnly && !isForeign}
        dynPinStatus={status}
        dynPinDisabled={dynPinDisabled}
        onDynPinPress={(method) => onRequest(method?.key === 'dalvira' ? 'dalvira' : 'sms')}
        onPinTimerFinished={onWaitOver}
        renderRight={() =>
          virtualAssistant && <PinVoice isCard status={status} onRequest={onRequest} setInput={onTypePin} />
        }
      />
      {tokenSheet && <DalviraRetrieverModal {...tokenSheet} />}
      <FailureDialog {...dialog} />
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: 12 },
  expiry: { gap: 6 },
  half: { flex: 1 },
});
