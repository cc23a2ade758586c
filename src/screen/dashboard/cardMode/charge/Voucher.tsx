/*
 * Holds the mobile number and the chosen tab for the two forms of mobile credit, and loads the
 * operators they pick from. The number lives above the tabs, so what is typed in one form is there
 * in the other. The lists go into the store, and the forms read them from there, not from this
 * page.
 */
import { useState } from 'react';
import { usePageLoad } from '@/commons/helpers/usePageLoad';
import { BackHeader } from '@/commons/ktv/BackHeader';
import { LoadAgain } from '@/commons/ktv/EmptyComponent';
import { Screen } from '@/commons/ktv/Screen';
import { Tabs } from '@/commons/ui/Tabs';
import { useTranslation } from '@/i18n';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import type { PageProps } from '@/state/navigation';
import { PurchaseVoucher, TopUp } from './chargeForms';
import { getVoucherTypes, getVoucherTypesTopUp } from './dashboardVoucherActions';

/** Mobile credit at the counter. The two tabs share the mobile number. */
export default function Voucher({ navigation }: PageProps<'dashBoardVoucher'>) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  // True only when both lists have entries. One empty list is enough to offer another load after a
  // failure, while a failed refresh over two full lists shows no such offer.
  const hasOperators = useAppSelector(
    ({ dashboardVoucher: { operatorList, operatorListTopUp } }) =>
      operatorList.length > 0 && operatorListTopUp.length > 0,
  );
  const [tab, setTab] = useState<'topUp' | 'voucher'>('topUp');
  const [mobileNumber, setMobileNumber] = useState('');
  const shared = { mobileNumber, setMobileNumber };

  // Both requests run side by side. If both fail, the failure of the voucher types is the one
  // told, as it stands first in the array.
  const { isLoading, failure, load, dialog } = usePageLoad(async () => {
    const failures = await Promise.all([dispatch(getVoucherTypes()), dispatch(getVoucherTypesTopUp())]);
    return failures.find(Boolean);
  });

  return (
    <Screen>
      <BackHeader title={t('Voucher.purchaseVoucher')} onBack={navigation.goBack} />
      {failure && !hasOperators ? (
        <LoadAgain {...{ failure, isLoading, load }} style={{ padding: 16, paddingBottom: 0 }} />
      ) : null}
      <Tabs
        tabs={[
          { key: 'topUp', title: t('Voucher.topUp'), content: <TopUp {...shared} /> },
          { key: 'voucher', title: t('Voucher.voucher'), content: <PurchaseVoucher {...shared} /> },
        ]}
        selected={tab}
        onSelect={setTab}
        eager
      />
      {dialog}
    </Screen>
  );
}
