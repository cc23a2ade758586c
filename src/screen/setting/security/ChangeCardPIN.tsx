/*
 * Shows the form for changing a card's PIN: the card, its present credentials, and the new PIN
 * typed twice. `useChangeCardPIN` holds the values, decides when the form is ready and sends it;
 * the page only lays the fields out and links them for the keyboard. While the request runs, the
 * confirm button and a full-screen overlay both show it.
 */
import { type ComponentRef, useRef } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { IdentityPicker } from '@/commons/components/IdentityPicker';
import { StandalonePage } from '@/commons/components/StandalonePage';
import { CancelButton } from '@/commons/ktv/CancelButton';
import { digitsField } from '@/commons/ktv/digitsField';
import { FullScreenLoading } from '@/commons/ktv/FullScreenLoading';
import { KTVButton } from '@/commons/ktv/KTVButton';
import { KTVTextInput } from '@/commons/ktv/KTVTextInput';
import { Picture } from '@/commons/ui/Picture';
import { FixedRow, Row } from '@/commons/ui/Row';
import { Text } from '@/commons/ui/Text';
import type { TextInput } from '@/commons/ui/TextInput';
import { colors, fonts } from '@/commons/ui/theme';
import { CardPinFields } from '@/domain/pin/CardPinFields';
import { useTranslation } from '@/i18n';
import type { PageProps } from '@/state/navigation';
import { useChangeCardPIN } from './useChangeCardPIN';

/**
 * The instance type behind the text input, needed for the refs that pass the focus on.
 */
type Input = ComponentRef<typeof TextInput>;

/** Sets the PIN that a card has at cash machines and card readers. */
export default function ChangeCardPIN({ navigation }: PageProps<'changeCardPin'>) {
  const { t } = useTranslation();
  // `field` gives a text input its props by name. They are spread after those of `digitsField()`,
  // so they win where both set the same one. `isReady` keeps the button disabled until the form
  // can be submitted.
  const { source, chooseCard, clearCard, pinFields, field, sending, isReady, submit } = useChangeCardPIN();
  // The refs form a chain: the card's fields lead to the new PIN through `first`, and that one
  // leads to its repetition through `second`. The last field has no `next`.
  const first = useRef<Input>(null);
  const second = useRef<Input>(null);
  // Shared by the header and the cancel button, so both go back in the same way.
  const leave = () => navigation.goBack();

  // The text for an unknown outcome and the buttons stand outside the scroll view, so they stay in
  // sight however long the form is. With `handled`, a tap on a button or picker inside the form
  // works at once while the keyboard is open, instead of only closing it.
  return (
    <StandalonePage title={t('dashboard.card.changeCardPin')} navigation={navigation} onBack={leave}>
      <ScrollView keyboardShouldPersistTaps="handled" style={styles.wide} contentContainerStyle={styles.form}>
        <Row style={styles.picture}>
          <Picture name="ChangePasswordIcon" size={72} color={colors.orangeTheme} />
        </Row>
        <IdentityPicker selectedIdentity={source} onPress={chooseCard} showClear onClearPressed={clearCard} />
        <CardPinFields {...pinFields} placeholder={t('dashboard.card.secondPassword')} next={first} />
        <KTVTextInput
          {...digitsField()}
          {...field('newPassword')}
          Ref={first}
          placeholder={t('dashboard.card.newCardPassword')}
          next={second}
          secureTextEntry
        />
        <KTVTextInput
          {...digitsField()}
          {...field('confirmPassword')}
          Ref={second}
          placeholder={t('dashboard.card.confirmNewCardPassword')}
          secureTextEntry
        />
      </ScrollView>
      {sending.unknownText && (
        <Text align="center" size={fonts.smallFont} color={colors.darkOrange}>
          {sending.unknownText}
        </Text>
      )}
      <FixedRow style={[styles.wide, styles.buttons]}>
        <CancelButton buttonText={t('common.goBack')} onPress={leave} style={styles.button} />
        <KTVButton
          buttonText={t('common.confirm')}
          disable={!isReady}
          loading={sending.isSending}
          onPress={submit}
          style={styles.button}
        />
      </FixedRow>
      <FullScreenLoading loading={sending.isSending} />
      {sending.dialog}
    </StandalonePage>
  );
}

/**
 * Both buttons take `flex: 1`, so they share the row's width equally whatever their texts.
 */
const styles = StyleSheet.create({
  wide: { width: '100%' },
  form: { gap: 12, paddingBottom: 12 },
  picture: { justifyContent: 'center', paddingVertical: 12 },
  buttons: { gap: 12, paddingTop: 12 },
  button: { flex: 1 },
});
