/*
 * Lays out the form for charging a toll tag: card, tag serial, amount and PIN. The values, checks
 * and actions all come from `useTagChargeForm`; the component itself holds only two refs for
 * moving the focus and a flag for the network. The focus goes from the serial to the amount and on
 * to the PIN.
 */
import { type ComponentRef, useRef, useState } from 'react';
import { useOnOpen } from '@/commons/helpers/useOnOpen';
import { AmountField } from '@/commons/ktv/AmountField';
import { FieldLink } from '@/commons/ktv/FieldLink';
import { FormBody } from '@/commons/ktv/FormBody';
import { Picker } from '@/commons/ktv/Picker';
import { Row } from '@/commons/ui/Row';
import type { TextInput } from '@/commons/ui/TextInput';
import { LimitsLink } from '@/domain/payees/LimitsLink';
import { TagDetailsLink } from '@/domain/payees/tags/TagDetailsLink';
import { TagSerialField } from '@/domain/payees/tags/TagSerialField';
import { CardPinFields } from '@/domain/pin/CardPinFields';
import { useTranslation } from '@/i18n';
import { isConnected } from '@/platform/network';
import { type Start, useTagChargeForm } from './useTagChargeForm';

/**
 * Taken from the component, so that the refs follow whatever `TextInput` exposes.
 */
type Input = ComponentRef<typeof TextInput>;

export function Charge(start: Start) {
  const { t } = useTranslation();
  // The amount waits for `form.cardNumber`: while no card is chosen, its field is neither editable
  // nor enabled. The two links under the serial share `pickTag`, with true for the customer's own
  // tags and false for those of others.
  const form = useTagChargeForm(start);
  // Given to the serial field as `next` and to the amount field as its own `Ref`; both are needed
  // for the jump between them.
  const amountRef = useRef<Input>(null);
  const pinRef = useRef<Input>(null);
  // False until the network check has answered, so the link to the tag's details starts out
  // disabled.
  const [isETCInfoEnabled, setETCInfoEnabled] = useState(false);
  // A check that fails is swallowed on purpose: the link stays disabled and the form works on.
  useOnOpen(() => isConnected().then(setETCInfoEnabled, () => {}));

  return (
    <FormBody isReady={form.isReady} onConfirm={form.confirm}>
      <Picker placeholder={t('ETC.card')} input={form.cardNumber} onPress={form.pickCard} />
      <TagSerialField
        value={form.etcSerial}
        onChange={form.typeSerial}
        errorMessage={form.checks.etcSerialError}
        next={amountRef}
      >
        <FieldLink icon="etc_tag" text={t('ETC.myTags')} onPress={() => form.pickTag(true)} />
        <FieldLink icon="phone_book" text={t('ETC.othersTags')} onPress={() => form.pickTag(false)} />
      </TagSerialField>
      <AmountField
        Ref={amountRef}
        value={form.amount}
        onChange={form.setAmount}
        errorMessage={form.checks.amountError}
        editable={Boolean(form.cardNumber)}
        disable={!form.cardNumber}
        next={pinRef}
      />
      <CardPinFields {...form.pin.fields} pinRef={pinRef} />
      <Row style={{ justifyContent: 'space-between', flexWrap: 'wrap' }}>
        <LimitsLink
          isCard
          accountOrCardNumber={form.cardNumber}
          transferType={t('ETC.etcCharge')}
          transferMode="ETC"
        />
        <TagDetailsLink etcSerial={form.etcSerial} disabled={!isETCInfoEnabled} />
      </Row>
    </FormBody>
  );
}
