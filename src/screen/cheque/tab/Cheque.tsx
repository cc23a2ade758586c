import { useEffect, useState } from 'react';
import { Toolbar } from '@/commons/components/Toolbar';
import { Screen } from '@/commons/ktv/Screen';
import { Tabs } from '@/commons/ui/Tabs';
import { useTranslation } from '@/i18n';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import type { PageProps } from '@/state/navigation';
import { selectProfileKey } from '@/state/selectors';
import { getCustomerTypes } from '../getCustomerTypes';
import { DigitalCheque } from './DigitalCheque';
import { PhysicalCheque } from './PhysicalCheque';

/** The cheque tab: paper cheques and, where the bank offers them, digital ones. */
export default function Cheque({ navigation }: PageProps<'chequeScreen'>) {
  const { t, language, isRtl } = useTranslation();
  const dispatch = useAppDispatch();
  const profile = useAppSelector(selectProfileKey);
  const isChakadEnable = useAppSelector(({ user }) => user.configs?.isChakadEnable);

  const order = isRtl ? (['paper', 'digital'] as const) : (['digital', 'paper'] as const);
  const [selected, select] = useState(order[0]);
  // An activation that was under way for one profile is none of the next one's.
  const contents = { paper: <PhysicalCheque />, digital: <DigitalCheque key={profile} /> };

  // biome-ignore lint/correctness/useExhaustiveDependencies: the bank words them in the current language
  useEffect(() => {
    void dispatch(getCustomerTypes());
  }, [dispatch, language]);

  return (
    <Screen>
      <Toolbar title={t('dashboard.pageTitles.cheque')} theme="main" hasDrawer navigation={navigation} />
      {isChakadEnable ? (
        <Tabs
          tabs={order.map((key) => ({ key, title: t(`dashboard.cheque.${key}`), content: contents[key] }))}
          selected={selected}
          onSelect={select}
          swipes
        />
      ) : (
        contents.paper
      )}
    </Screen>
  );
}
