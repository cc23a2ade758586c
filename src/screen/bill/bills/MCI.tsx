/*
 * Pays a mobile phone's bill from nothing but its number. Confirming checks the number, asks the
 * bank for the bill and looks up whether it is saved, then opens the confirmation with all of
 * that. The number stays in the field until the payment is through or its outcome is unknown.
 */
import { useState } from 'react';
import { ScrollView, View } from 'react-native';
import { validationRules } from '@/bank/validationRules';
import { KTVButton } from '@/commons/ktv/KTVButton';
import { useLookUp } from '@/domain/asking/useLookUp';
import { findMobileBill } from '@/domain/payees/bills/findMobileBill';
import { useContactsPermission } from '@/domain/payees/bills/useContactsPermission';
import { MobileNumberField } from '@/domain/people/MobileNumberField';
import { useTranslation } from '@/i18n';
import { useAppDispatch } from '@/state/hooks';
import { useAppNavigation } from '@/state/navigation';
import { BillLimitsLink } from './BillLimitsLink';
import { findSaved } from './billActions';
import type { BillSource } from './useBillPin';

/** The bank finds the bill of a mobile number; the confirmation asks for the PIN. */
export function MCI({ selectedAccount: sourceAcc }: { selectedAccount?: BillSource }) {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const dispatch = useAppDispatch();
  const [phone, setPhone] = useState('');
  const [phoneError, setPhoneError] = useState(false);
  const lookup = useLookUp();
  useContactsPermission();

  function change(number: string) {
    setPhone(number);
    // The complaint was about the former number, so any edit takes it back.
    setPhoneError(false);
  }

  function confirm() {
    if (!sourceAcc) return;
    // Checked only on the press: the button is enabled by any text, and a number that is half
    // typed shows no error.
    if (!validationRules.mobileNumber(phone)) return setPhoneError(true);
    lookup.run(
      async () => {
        const due = await findMobileBill(phone);
        // The two questions can't run side by side, since the second needs the bill's identifier
        // from the first. Its `isShown` and `billTitle` are laid over the bill's own fields.
        return { ...due, ...(await dispatch(findSaved(due.billId))) };
      },
      (bill) =>
        navigation.navigate('billConfirm', {
          ...bill,
          sourceAcc,
          // Goes through `change`, so that an error is cleared along with the number.
          onComplete: () => change(''),
        }),
    );
  }

  return (
    <>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={{ padding: 16 }}>
        <MobileNumberField
          placeholder={t('Bill.phone')}
          value={phone}
          onChange={change}
          errorMessage={phoneError ? t('ActivationScreen.notValidMobileNumberError') : ''}
        />
        <BillLimitsLink number={sourceAcc?.number} />
      </ScrollView>
      <View style={{ padding: 16 }}>
        <KTVButton
          buttonText={t('Bill.confirm')}
          disable={!phone || !sourceAcc}
          loading={lookup.isLoading}
          onPress={confirm}
        />
      </View>
      {lookup.dialog}
    </>
  );
}
