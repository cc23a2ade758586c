import { useEffect, useState } from 'react';
import { BackHeader } from '@/commons/ktv/BackHeader';
import { Screen } from '@/commons/ktv/Screen';
import { Tabs } from '@/commons/ui/Tabs';
import { useTranslation } from '@/i18n';
import { useAppDispatch } from '@/state/hooks';
import type { PageProps } from '@/state/navigation';
import { ChargeForm } from './ChargeForm';
import { Repetitive } from './Repetitive';
import { getVoucherTypes, topupGetVoucherTypes } from './voucherActions';

type Props = PageProps<'voucher', { tabIndex: 'topUp' | 'voucher'; openVirtualAssistant: boolean }>;

const tabs = ['topUp', 'voucher', 'repetitive'] as const;

/** Mobile credit, paid by the card from which the page was opened. */
export default function Voucher({ navigation, route }: Props) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const { tabIndex, openVirtualAssistant } = route.params ?? {};
  const [selected, select] = useState<(typeof tabs)[number]>(tabIndex === 'voucher' ? 'voucher' : 'topUp');

  useEffect(() => {
    dispatch(getVoucherTypes());
    dispatch(topupGetVoucherTypes());
  }, [dispatch]);

  const contents = {
    topUp: (
      <ChargeForm type="topUp" isShown={selected === 'topUp'} openVirtualAssistant={openVirtualAssistant} />
    ),
    voucher: <ChargeForm type="voucher" isShown={selected === 'voucher'} />,
    repetitive: <Repetitive />,
  };

  return (
    <Screen>
      <BackHeader title={t('Voucher.purchaseVoucher')} onBack={navigation.goBack} />
      <Tabs
        tabs={tabs.map((key) => ({
          key,
          title: t(`Voucher.${key}`),
          content: contents[key],
        }))}
        selected={selected}
        onSelect={select}
        eager
      />
    </Screen>
  );
}
