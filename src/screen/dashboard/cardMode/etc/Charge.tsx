/*
 * Collects the serial of a tag, an amount and the card's secrets, and takes them to the
 * confirmation page once the checks pass. Serial and amount are held here and fed to both the tag
 * checks and the PIN, so both work on what the fields show. The serial is typed, or comes back
 * from the tag selector through a callback. The confirmation gets the data together with the
 * function that empties this form.
 */
import { type ComponentRef, useRef, useState } from 'react';
import { View } from 'react-native';
import { AmountField } from '@/commons/ktv/AmountField';
import { BackHeader } from '@/commons/ktv/BackHeader';
import { FieldLink } from '@/commons/ktv/FieldLink';
import { Screen } from '@/commons/ktv/Screen';
import type { TextInput } from '@/commons/ui/TextInput';
import { useCounterPin } from '@/domain/counter/useSelectedCard';
import { TagDetailsLink } from '@/domain/payees/tags/TagDetailsLink';
import { TagSerialField } from '@/domain/payees/tags/TagSerialField';
import { tagPin } from '@/domain/payees/tags/tagCharge';
import { useTagChecks } from '@/domain/payees/tags/useTagChecks';
import { CardPinFields } from '@/domain/pin/CardPinFields';
import { useTranslation } from '@/i18n';
import type { PageProps } from '@/state/navigation';
import { CounterForm } from '../CounterForm';

type Input = ComponentRef<typeof TextInput>;

/** Charge for a toll tag, paid by the card in view. */
export default function Charge({ navigation }: PageProps<'dashboardETCCharge'>) {
  const { t } = useTranslation();
  const [etcSerial, setSerial] = useState('');
  const [amount, setAmount] = useState('');
  // The two refs set the order of the fields: the serial leads on to the amount, and the amount to
  // the PIN.
  const amountRef = useRef<Input>(null);
  const pinRef = useRef<Input>(null);
  const checks = useTagChecks({ etcSerial, amount, atCounter: true });
  // The PIN belongs to one serial and amount, so its description is made anew from the current
  // values. Through check it also gets the serial's own test.
  const pin = useCounterPin({ ...tagPin(etcSerial, amount), check: checks.hasSerial });
  const hasError = Boolean(checks.etcSerialError || checks.amountError);

  // The confirmation page calls this just before it builds the charge. What is sent was put
  // together in confirm, so emptying the fields does not alter it.
  function clearForm() {
    setSerial('');
    setAmount('');
    checks.clear();
    pin.clear();
  }

  function confirm() {
    // Both validators run before the result is looked at, so a wrong serial does not hide a
    // missing PIN.
    if ([checks.validate(), pin.validate()].includes(false)) return;
    const etcInfo = { etcSerial, cardInfo: { ...pin.cardInfo, otpPassword: '' }, amount };
    navigation.navigate('dashboardEtcConfirm', { etcInfo, clearForm });
  }

  // The selector goes back by itself after onSelect. Only the number of the tag is taken, and the
  // amount stays as it was.
  const chooseTag = () =>
    navigation.navigate('dashboardEtcTagSelector', { onSelect: ({ number }) => setSerial(number) });

  return (
    <Screen>
      <BackHeader title={t('Dashboard.etcCharge')} onBack={navigation.goBack} />
      <CounterForm isReady={Boolean(etcSerial && amount) && pin.isFilled && !hasError} onConfirm={confirm}>
        <View style={{ gap: 8 }}>
          <TagSerialField
            value={etcSerial}
            onChange={setSerial}
            errorMessage={checks.etcSerialError}
            next={amountRef}
          >
            <FieldLink icon="etc_tag" text={t('Dashboard.tags')} onPress={chooseTag} />
            <TagDetailsLink etcSerial={etcSerial} fromVC />
          </TagSerialField>
          <AmountField
            Ref={amountRef}
            value={amount}
            onChange={setAmount}
            errorMessage={checks.amountError}
            next={pinRef}
          />
        </View>
        <CardPinFields {...pin.fields} pinRef={pinRef} />
      </CounterForm>
    </Screen>
  );
}
