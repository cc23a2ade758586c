import { useEffect, useState } from 'react';
import { BackHeader } from '@/commons/ktv/BackHeader';
import { Screen } from '@/commons/ktv/Screen';
import { Tabs } from '@/commons/ui/Tabs';
import { PageFailure } from '@/domain/asking/PageFailure';
import { useTranslation } from '@/i18n';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import type { PageProps } from '@/state/navigation';
import { PurchaseVoucher, TopUp } from './chargeForms';
import { getVoucherTypes, getVoucherTypesTopUp, hideModal } from './dashboardVoucherActions';

/** Mobile credit at the counter. The two tabs share the mobile number. */
export default function Voucher({ navigation }: PageProps<'dashBoardVoucher'>) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const serverError = useAppSelector((state) => state.dashboardVoucher.serverError);
  const [tab, setTab] = useState<'topUp' | 'voucher'>('topUp');
  const [mobileNumber, setMobileNumber] = useState('');
  const shared = { mobileNumber, setMobileNumber };

  useEffect(() => {
    dispatch(getVoucherTypes());
    dispatch(getVoucherTypesTopUp());
  }, [dispatch]);

  return (
    <Screen>
      <BackHeader title={t('Voucher.purchaseVoucher')} onBack={navigation.goBack} />
      <Tabs
        tabs={[
          { key: 'topUp', title: t('Voucher.topUp'), content: <TopUp {...shared} /> },
          { key: 'voucher', title: t('Voucher.voucher'), content: <PurchaseVoucher {...shared} /> },
        ]}
        selected={tab}
        onSelect={setTab}
        eager
      />
      <PageFailure text={serverError} onDismiss={() => dispatch(hideModal())} />
    </Screen>
  );
}
