/*
 * Takes a PIN twice and passes it on in one of two ways. For a new order it joins `body` and
 * travels to the payment page; for an existing card it goes to `ActivationSheet`, which sends it
 * with an SMS code. Both fields live in one state object and share one flag for a mismatch.
 */
import { type ComponentRef, useRef, useState } from 'react';
import { Keyboard } from 'react-native';
import type { GiftCardOrder } from '@/api/answers/giftCards';
import { digitsIn } from '@/bank/digits';
import { digitsField } from '@/commons/ktv/digitsField';
import { KTVButton } from '@/commons/ktv/KTVButton';
import { KTVTextInput } from '@/commons/ktv/KTVTextInput';
import type { TextInput } from '@/commons/ui/TextInput';
import { InfoBox, StepPage } from '@/domain/steps/StepPage';
import { useTranslation } from '@/i18n';
import type { PageProps } from '@/state/navigation';
import type { Priced } from '../design/design';
import type { Mode } from '../giftCardActions';
import { ActivationSheet } from './ActivationSheet';

/**
 * The button asks for at least five digits and equal lengths. 1234 typed twice leaves it disabled;
 * 12345 and 12346 enable it, and only `confirm` finds that they differ.
 */
const DIGITS = { min: 5, max: 12 };
const blank = { pin: '', repeated: '' };

/** A new order brings `body`. For a card that exists, `type` is "card" and the mode is `from`. */
type Params = { type: Mode | 'card'; body: Priced; from: Mode; item: GiftCardOrder };

/** Sets the second PIN of a gift card. */
export default function Password({ navigation, route }: PageProps<'giftCardPassword', Params>) {
  const { t } = useTranslation();
  const { type, body, from, item } = route.params ?? {};
  const [typed, setTyped] = useState(blank);
  const [differ, setDiffer] = useState(false);
  const [asksCode, setAsksCode] = useState(false);
  const second = useRef<ComponentRef<typeof TextInput>>(null);
  const { pin, repeated } = typed;

  // Gives both inputs the same props, apart from the part of the state they edit. The updater form
  // keeps the other field's text, and any edit takes the error off both.
  const field = (name: keyof typeof blank) => ({
    ...digitsField(),
    input: typed[name],
    maxLength: DIGITS.max,
    secureTextEntry: true,
    errorMessage: differ ? t('GiftCard.passwordErr') : '',
    onChangeText(text: string) {
      setTyped((before) => ({ ...before, [name]: digitsIn(text) }));
      setDiffer(false);
    },
  });

  function confirm() {
    // Returning before the keyboard is dismissed lets the customer correct the digits at once.
    if (pin !== repeated) return setDiffer(true);
    Keyboard.dismiss();
    // The sheet reads `pin` from this page's state, so the fields stay filled while it is open;
    // `onDone` blanks them after the bank has accepted the PIN.
    if (type === 'card') setAsksCode(true);
    else if (body) navigation.navigate('giftCardPayment', { type, body: { ...body, giftCardPin: pin } });
  }

  return (
    <StepPage
      title={t('GiftCard.password')}
      footer={
        <KTVButton
          buttonText={t('main.confirm')}
          disable={pin.length < DIGITS.min || pin.length !== repeated.length}
          onPress={confirm}
        />
      }
    >
      <InfoBox
        text={`${t(type === 'card' ? 'GiftCard.warning' : 'GiftCard.warning2')} ${t('GiftCard.warningCondition')}`}
      />
      <KTVTextInput
        {...field('pin')}
        placeholder={t('GiftCard.cardPassword')}
        returnKeyType="next"
        next={second}
      />
      <KTVTextInput {...field('repeated')} Ref={second} placeholder={t('GiftCard.repeatCardPassword')} />
      {item && (
        <ActivationSheet
          isOpen={asksCode}
          mode={from}
          order={item}
          pin={pin}
          onClose={() => setAsksCode(false)}
          onDone={() => setTyped(blank)}
        />
      )}
    </StepPage>
  );
}
