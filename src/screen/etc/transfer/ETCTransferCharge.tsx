/*
 * Draws the form that moves charge from one toll tag to another. The source serial comes from the
 * route and cannot be edited here, while the destination is typed or picked from a list. State,
 * checks and the inquiry about the destination live in useChargeTransfer, and the page wires them
 * to its fields. A successful inquiry leads on to the confirmation page.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { AmountField } from '@/commons/ktv/AmountField';
import { BackHeader } from '@/commons/ktv/BackHeader';
import { DashedSeprator } from '@/commons/ktv/DashedSeprator';
import { FieldLink } from '@/commons/ktv/FieldLink';
import { KTVButton } from '@/commons/ktv/KTVButton';
import { Screen } from '@/commons/ktv/Screen';
import { colors } from '@/commons/ui/theme';
import { Summary } from '@/domain/operation/Summary';
import { TagDetailsLink } from '@/domain/payees/tags/TagDetailsLink';
import { TagSerialField } from '@/domain/payees/tags/TagSerialField';
import { useTranslation } from '@/i18n';
import type { PageProps } from '@/state/navigation';
import { useChargeTransfer } from './useChargeTransfer';

/** Moves charge from one of the customer's tags to any other. */
export default function ETCTransferCharge({
  navigation,
  route,
}: PageProps<'etcTransferCharge', { etcSerial: string }>) {
  const { t } = useTranslation();
  // Missing params give an empty serial, which locks the amount field and, through canConfirm,
  // keeps the button disabled.
  const sourceTagSerial = route.params?.etcSerial ?? '';
  // The fields, the links and the button all work on this one state. Both links go through
  // pickDestination, which hands changeDestination to the tag picker as onSelect, so a picked
  // serial arrives in the same way as a typed one and also clears an old error. The details link
  // reads the same destination serial.
  const form = useChargeTransfer(sourceTagSerial);

  return (
    <Screen>
      <BackHeader title={t('ETC.etcTransferCharge')} onBack={navigation.goBack} />
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
        <Summary rows={[{ label: t('ETC.sourceTag'), value: sourceTagSerial }]} />
        <TagSerialField
          value={form.destTagSerial}
          onChange={form.changeDestination}
          placeholder={t('ETC.destTag')}
          errorMessage={form.destTagSerialError}
          style={styles.destination}
        >
          <FieldLink icon="dashboard_etc" text={t('ETC.myTags')} onPress={() => form.pickDestination(true)} />
          <FieldLink
            icon="phone_book"
            text={t('ETC.othersTags')}
            onPress={() => form.pickDestination(false)}
          />
        </TagSerialField>
        <DashedSeprator color={colors.grayDark} style={styles.dashes} />
        <AmountField value={form.amount} onChange={form.setAmount} editable={Boolean(sourceTagSerial)} />
        <TagDetailsLink etcSerial={form.destTagSerial} fromVC={false} />
      </ScrollView>
      <KTVButton
        buttonText={t('main.confirm')}
        disable={!form.canConfirm}
        loading={form.lookUp.isLoading}
        onPress={form.confirm}
        style={styles.button}
      />
      {form.lookUp.dialog}
    </Screen>
  );
}

const styles = StyleSheet.create({
  content: { padding: 16, gap: 8 },
  destination: { marginTop: 16 },
  dashes: { marginHorizontal: 0, marginBottom: 8 },
  button: { width: 'auto', margin: 16 },
});
