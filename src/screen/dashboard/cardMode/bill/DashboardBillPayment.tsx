import { useState } from 'react';
import { BackHeader } from '@/commons/ktv/BackHeader';
import { FieldLink } from '@/commons/ktv/FieldLink';
import { Screen } from '@/commons/ktv/Screen';
import { Row } from '@/commons/ui/Row';
import { Tabs } from '@/commons/ui/Tabs';
import { useLookUp } from '@/domain/asking/useLookUp';
import { BillIdFields } from '@/domain/payees/bills/BillIdFields';
import { findMobileBill } from '@/domain/payees/bills/findMobileBill';
import { useBillIds } from '@/domain/payees/bills/useBillIds';
import { useContactsPermission } from '@/domain/payees/bills/useContactsPermission';
import { ChargeMobileField } from '@/domain/payees/ChargeMobileField';
import { useTranslation } from '@/i18n';
import { type PageProps, useAppNavigation } from '@/state/navigation';
import { CounterForm } from '../CounterForm';

/** Where a bill is entered at the counter. The confirmation asks for the PIN. */
export default function DashboardBillPayment({ navigation }: PageProps<'dashboardBill'>) {
  const { t } = useTranslation();
  const [tab, setTab] = useState<'CityServices' | 'MCI'>('CityServices');
  return (
    <Screen>
      <BackHeader title={t('Bill.payBill')} onBack={navigation.goBack} />
      <Tabs
        tabs={[
          { key: 'CityServices', title: t('Bill.cityServices'), content: <CityServices /> },
          { key: 'MCI', title: t('Bill.mci'), content: <MCI /> },
        ]}
        selected={tab}
        onSelect={setTab}
      />
    </Screen>
  );
}

/** Any bill by its two identifiers: typed, scanned or picked from the saved ones. */
function CityServices() {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const ids = useBillIds();
  const { billId, paymentId } = ids;

  const chooseSaved = () =>
    navigation.navigate('dashboardSavedBills', {
      onSelect: (bill) => ids.fill({ billId: bill.billId, paymentId: bill.payId }),
    });

  function confirm() {
    if (ids.validate())
      navigation.navigate('dashboardConfirmBillPayment', { billId, paymentId, onComplete: ids.clear });
  }

  return (
    <CounterForm buttonText={t('Bill.confirm')} isReady={ids.isFilled} onConfirm={confirm}>
      <BillIdFields {...ids.fields}>
        <Row>
          <FieldLink icon="BillIcon" text={t('Bill.goToSavedBills')} onPress={chooseSaved} />
        </Row>
      </BillIdFields>
    </CounterForm>
  );
}

/** The bank finds the bill of a mobile number, and judges the number too. */
function MCI() {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const [mobile, setMobile] = useState('');
  const lookup = useLookUp();
  useContactsPermission();

  const confirm = () =>
    lookup.run(
      () => findMobileBill(mobile, true),
      (bill) =>
        navigation.navigate('dashboardConfirmBillPayment', { ...bill, onComplete: () => setMobile('') }),
    );

  return (
    <CounterForm
      buttonText={t('Bill.confirm')}
      isReady={mobile !== ''}
      isLoading={lookup.isLoading}
      onConfirm={confirm}
    >
      <ChargeMobileField
        placeholder={t('Bill.phone')}
        value={mobile}
        onChange={setMobile}
        maxLength={undefined}
      />
      {lookup.dialog}
    </CounterForm>
  );
}
