import { useState } from 'react';
import { FlatList } from 'react-native';
import { getBillTypeName, isMobileBill } from '@/bank/bills';
import { toFaDigit } from '@/bank/digits';
import { BackHeader } from '@/commons/ktv/BackHeader';
import { EmptyComponent } from '@/commons/ktv/EmptyComponent';
import { ModalMessage } from '@/commons/ktv/ModalMessage';
import { Screen } from '@/commons/ktv/Screen';
import { Tabs } from '@/commons/ui/Tabs';
import { useLookUp } from '@/domain/asking/useLookUp';
import { findMobileBill } from '@/domain/payees/bills/findMobileBill';
import { SavedBillListItem } from '@/domain/payees/bills/SavedBillListItem';
import { useTranslation } from '@/i18n';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import type { PageProps } from '@/state/navigation';
import { deleteBill } from './dashboardPayBillActions';
import type { CounterBill } from './dashboardPayBillSlice';

type Props = PageProps<'dashboardSavedBills', { onSelect: (bill: CounterBill) => void }>;

const numberOf = ({ billId, mobile }: CounterBill) => isMobileBill(billId) && mobile;

/** The bills that were saved at the counter, to be picked or deleted. */
export default function DashboardSavedBills({ navigation, route }: Props) {
  const { t, isRtl } = useTranslation();
  const dispatch = useAppDispatch();
  const savedBills = useAppSelector((state) => state.dashboardPayBill.savedBills);
  const [tab, setTab] = useState('city_services');
  const [toDelete, setToDelete] = useState('');
  const lookup = useLookUp();

  /** The saved payment identifier of a mobile bill is of a past period: the bank tells the present one. */
  function choose(bill: CounterBill) {
    // The page takes presses while it slides away.
    if (!navigation.isFocused()) return;
    const mobile = numberOf(bill);
    if (mobile) {
      lookup.run(
        () => findMobileBill(mobile, true),
        (due) => navigation.navigate('dashboardConfirmBillPayment', due),
      );
    } else {
      route.params?.onSelect?.(bill);
      navigation.goBack();
    }
  }

  function drawBill({ item }: { item: CounterBill }) {
    const mobile = numberOf(item);
    return (
      <SavedBillListItem
        billId={item.billId}
        title={t('Bill.typeBills', { type: getBillTypeName(item.billId) })}
        detail={t(mobile ? 'Bill.mobile' : 'Bill.id', { id: toFaDigit(mobile || item.billId) })}
        onPress={() => choose(item)}
        onDelete={() => setToDelete(item.billId)}
      />
    );
  }

  const listOf = (isMobile: boolean) => (
    <FlatList
      data={savedBills.filter(({ billId }) => isMobileBill(billId) === isMobile)}
      keyExtractor={({ billId }) => billId}
      renderItem={drawBill}
      ListEmptyComponent={<EmptyComponent text={t('Bill.billListEmpty')} />}
      contentContainerStyle={{ padding: 16 }}
    />
  );
  const mci = { key: 'hamrah_aval', title: t('Bill.mci'), content: listOf(true) };
  const city = { key: 'city_services', title: t('Bill.cityServices'), content: listOf(false) };

  return (
    <Screen>
      <BackHeader title={t('Bill.savedBills')} onBack={navigation.goBack} />
      <Tabs tabs={isRtl ? [city, mci] : [mci, city]} selected={tab} onSelect={setTab} />
      <ModalMessage
        type="confirm"
        isModalVisible={toDelete !== ''}
        message={t('Bill.areYouSure')}
        onPressYes={() => {
          dispatch(deleteBill(toDelete));
          setToDelete('');
        }}
        onPressNo={() => setToDelete('')}
      />
      {lookup.dialog}
    </Screen>
  );
}
