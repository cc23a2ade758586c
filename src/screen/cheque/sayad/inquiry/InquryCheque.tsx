/*
 * Takes a Sayad id, typed or scanned, and has it inquired about before the details page opens. The
 * route's type picks the texts here and is handed on to that page. The id lives in this component,
 * while the loading flag is read from the chequeInquiry state, where the details page looks for
 * the cheque too. While the flag is set, the field, the scan link, Cancel and the ways back are
 * held.
 */
import { useState } from 'react';
import { Keyboard, ScrollView, StyleSheet } from 'react-native';
import { digitsIn } from '@/bank/digits';
import { useOnOpen } from '@/commons/helpers/useOnOpen';
import { BackHeader } from '@/commons/ktv/BackHeader';
import { CancelButton } from '@/commons/ktv/CancelButton';
import { FieldLink } from '@/commons/ktv/FieldLink';
import { HintBand } from '@/commons/ktv/HintBand';
import { KTVButton } from '@/commons/ktv/KTVButton';
import { KTVTextInput } from '@/commons/ktv/KTVTextInput';
import { Screen } from '@/commons/ktv/Screen';
import { FixedRow } from '@/commons/ui/Row';
import { InquiryFailure } from '@/domain/cheques/InquiryFailure';
import { holderInquiry } from '@/domain/cheques/sayadChequeActions';
import { useTranslation } from '@/i18n';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { type PageProps, useBackKey } from '@/state/navigation';
import { SAYAD_ID_LENGTH } from '../../chakadFormHelpers';
import { getCustomerTypes } from '../../getCustomerTypes';
import { useSayadScan } from '../../pieces/useSayadScan';

/** In both languages. */
const ID_TOO_SHORT = 'شناسه صیاد باید برابر 16 رقم باشد';

type Props = PageProps<'inquiry', { type: 'confirm' | 'transfer' }>;

/** Asks which of the cheques written to the customer is to be accepted or transferred. */
export default function InquryCheque({ navigation, route }: Props) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  // Anything but 'transfer' counts as 'confirm', also when the page is opened without params.
  const type = route.params?.type === 'transfer' ? 'transfer' : 'confirm';
  const loading = useAppSelector((state) => state.chequeInquiry.inquiryLoading);
  const [sayyadId, setSayyadId] = useState('');
  // Set by a press with a short id and not reset. The message also depends on isShort, so it goes
  // with the sixteenth digit and comes back if one is deleted.
  const [isMarked, setMarked] = useState(false);
  const scan = useSayadScan(setSayyadId);
  const isShort = sayyadId.length < SAYAD_ID_LENGTH;

  useBackKey({ isHeld: loading });
  useOnOpen(() => dispatch(getCustomerTypes()));

  async function inquire() {
    if (isShort) return setMarked(true);
    Keyboard.dismiss();
    // The page may have lost focus during the wait, and without isFocused the details would then
    // open over another one. A falsy result leaves the customer here, with the id still in the
    // field.
    if ((await dispatch(holderInquiry(sayyadId))) && navigation.isFocused())
      navigation.navigate('inquiryDetails', { sayyadId, type });
  }

  // The inquiry button is off only while the field is empty. A short id leaves it on, because the
  // press is what brings up the message about the length.
  return (
    <Screen>
      <BackHeader
        title={t(type === 'transfer' ? 'ChequeScreen.transferCheque' : 'ChequeScreen.confirmTitle')}
        onBack={navigation.goBack}
        isHeld={loading}
      />
      <HintBand
        text={t(type === 'transfer' ? 'ChequeScreen.transferInquryInfo' : 'ChequeScreen.confirmInfo')}
      />
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.part}>
        <KTVTextInput
          placeholder={t('ChequeScreen.sayadChequeId')}
          input={sayyadId}
          maxLength={SAYAD_ID_LENGTH}
          onChangeText={(text) => setSayyadId(digitsIn(text))}
          errorMessage={isMarked && isShort ? ID_TOO_SHORT : ''}
          editable={!loading}
          keyboardType="numeric"
        />
        <FieldLink icon="barcode" text={t('Bill.scanBarcode')} disabled={loading} onPress={scan} />
      </ScrollView>
      <FixedRow style={styles.part}>
        <CancelButton
          buttonText={t('ChequeScreen.cancel')}
          disable={loading}
          onPress={() => navigation.goBack()}
          style={styles.button}
        />
        <KTVButton
          buttonText={t('ChequeScreen.chequeInquery')}
          disable={!sayyadId}
          loading={loading}
          onPress={inquire}
          style={styles.button}
        />
      </FixedRow>
      <InquiryFailure />
    </Screen>
  );
}

const styles = StyleSheet.create({
  part: { padding: 16, gap: 12 },
  button: { flex: 1 },
});
