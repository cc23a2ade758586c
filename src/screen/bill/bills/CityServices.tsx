/*
 * Collects a bill's two identifiers and the PIN, then hands them to the confirmation.
 * `useCityServices` holds the whole form, and the fields, the link to the saved bills, the
 * assistant and the button all work on that one object. What is spoken therefore lands in the same
 * state as what is typed.
 */
import { type ComponentRef, useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { FieldLink } from '@/commons/ktv/FieldLink';
import { KTVButton } from '@/commons/ktv/KTVButton';
import { Row } from '@/commons/ui/Row';
import type { TextInput } from '@/commons/ui/TextInput';
import { BillIdFields } from '@/domain/payees/bills/BillIdFields';
import { useTranslation } from '@/i18n';
import { BillLimitsLink } from './BillLimitsLink';
import { BillPinField } from './BillPinField';
import { BillVoice } from './BillVoice';
import type { BillSource } from './useBillPin';
import { useCityServices } from './useCityServices';

/**
 * Without an account the page still works: the link to the saved bills is disabled, and the
 * assistant asks for the source first.
 */
type Props = { selectedAccount?: BillSource; openVirtualAssistant: boolean };

/** Any bill by its two identifiers: typed, scanned, spoken or picked from the saved ones. */
export function CityServices({ selectedAccount, openVirtualAssistant }: Props) {
  const { t } = useTranslation();
  const form = useCityServices(selectedAccount);
  // Use this `source` below, not `selectedAccount`: the assistant can replace it through
  // `form.setSource`, and the limits and the PIN must follow the one that pays.
  const { source, ids, pin, lookup } = form;
  // Shared by two children: BillIdFields gets it as `next`, and BillPinField hands it on to
  // whichever PIN field it draws.
  const pinRef = useRef<ComponentRef<typeof TextInput>>(null);

  return (
    <>
      <View style={{ flex: 1 }}>
        <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.fields}>
          <BillIdFields {...ids.fields} next={pinRef}>
            <Row style={styles.links}>
              <FieldLink
                icon="BillIcon"
                text={t('Bill.goToSavedBills')}
                disabled={!source}
                onPress={form.chooseSaved}
              />
              <BillLimitsLink number={source?.number} />
            </Row>
          </BillIdFields>
          <BillPinField pin={pin} pinRef={pinRef} />
        </ScrollView>
        <BillVoice form={form} openVirtualAssistant={openVirtualAssistant} />
      </View>
      <View style={{ padding: 16 }}>
        <KTVButton
          buttonText={t('addNewDestinationCardScreen.confirm')}
          disable={!form.isReady}
          loading={lookup.isLoading}
          onPress={form.confirm}
        />
      </View>
      {lookup.dialog}
    </>
  );
}

const styles = StyleSheet.create({
  // The assistant's button floats over the foot.
  fields: { padding: 16, paddingBottom: 88, gap: 24 },
  links: { justifyContent: 'space-between', flexWrap: 'wrap', paddingTop: 4 },
});
