/*
 * Lays out the two ways to enter a bill as tabs, both paying from the source in the route's
 * parameters. `useBill` keeps the selected tab and is told whether the assistant should open. Only
 * the city tab has an assistant, so only that one gets the flag.
 */
import { BackHeader } from '@/commons/ktv/BackHeader';
import { Screen } from '@/commons/ktv/Screen';
import { Tabs } from '@/commons/ui/Tabs';
import { useTranslation } from '@/i18n';
import type { PageProps } from '@/state/navigation';
import { CityServices } from './CityServices';
import { MCI } from './MCI';
import { useBill } from './useBill';
import type { BillSource } from './useBillPin';

type Params = { item: BillSource; openVirtualAssistant?: boolean };

/** Where a bill is entered, for a card or an account that is chosen already. */
export default function PayBill({ navigation, route }: PageProps<'billPayment', Params>) {
  // Opened without parameters, both tabs get no source and can't confirm until they have one.
  const { item, openVirtualAssistant = false } = route.params ?? {};
  const { t, isRtl } = useTranslation();
  const { tab, setTab } = useBill(openVirtualAssistant);

  // `as const` keeps the key a literal, which ties the tabs to the values of `tab`.
  const mobile = { key: 'MCI', title: t('bill.mci'), content: <MCI selectedAccount={item} /> } as const;
  const city = {
    key: 'CityServices',
    title: t('bill.cityServices'),
    content: <CityServices selectedAccount={item} openVirtualAssistant={openVirtualAssistant} />,
  } as const;

  return (
    <Screen>
      <BackHeader title={t('bill.payBill')} onBack={navigation.goBack} />
      <Tabs tabs={isRtl ? [mobile, city] : [city, mobile]} selected={tab} onSelect={setTab} />
    </Screen>
  );
}
