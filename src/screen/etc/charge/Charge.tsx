import { type ComponentRef, useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { AmountField } from '../../../commons/ktv/AmountField';
import { FieldLink } from '../../../commons/ktv/FieldLink';
import { KTVButton } from '../../../commons/ktv/KTVButton';
import { Picker } from '../../../commons/ktv/Picker';
import { Row } from '../../../commons/ui/Row';
import type { TextInput } from '../../../commons/ui/TextInput';
import { LimitsLink } from '../../../domain/payees/LimitsLink';
import { TagDetailsLink } from '../../../domain/payees/tags/TagDetailsLink';
import { TagSerialField } from '../../../domain/payees/tags/TagSerialField';
import { CardPinFields } from '../../../domain/pin/CardPinFields';
import { useTranslation } from '../../../i18n';
import { type Start, useTagChargeForm } from './useTagChargeForm';

type Input = ComponentRef<typeof TextInput>;

export function Charge(start: Start) {
  const { t } = useTranslation();
  const form = useTagChargeForm(start);
  const amountRef = useRef<Input>(null);
  const pinRef = useRef<Input>(null);

  return (
    <>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
        <View style={styles.fields}>
          <Picker placeholder={t('ETC.card')} input={form.cardNumber} onPress={form.pickCard} />
          <TagSerialField
            value={form.etcSerial}
            onChange={form.setSerial}
            errorMessage={form.checks.etcSerialError}
            onSubmitEditing={() => amountRef.current?.focus()}
          >
            <FieldLink icon="etc_tag" text={t('ETC.myTags')} onPress={() => form.pickTag(true)} />
            <FieldLink icon="phone_book" text={t('ETC.othersTags')} onPress={() => form.pickTag(false)} />
          </TagSerialField>
        </View>
        <View style={styles.fields}>
          <AmountField
            Ref={amountRef}
            value={form.amount}
            onChange={form.setAmount}
            errorMessage={form.checks.amountError}
            editable={Boolean(form.cardNumber)}
            disable={!form.cardNumber}
            onSubmitEditing={() => pinRef.current?.focus()}
          />
          <CardPinFields {...form.pin.fields} pinRef={pinRef} />
        </View>
        <Row style={styles.links}>
          <LimitsLink
            isCard
            accountOrCardNumber={form.cardNumber}
            transferType={t('ETC.etcCharge')}
            transferMode="ETC"
          />
          <TagDetailsLink etcSerial={form.etcSerial} />
        </Row>
      </ScrollView>
      <KTVButton
        buttonText={t('main.confirm')}
        disable={!form.isReady}
        onPress={form.confirm}
        style={styles.button}
      />
    </>
  );
}

const styles = StyleSheet.create({
  content: { padding: 16, paddingTop: 24, gap: 8 },
  fields: { gap: 16 },
  links: { justifyContent: 'space-between', flexWrap: 'wrap' },
  button: { width: 'auto', margin: 16 },
});
