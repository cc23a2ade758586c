/*
 * Holds the counter's two tabs, the card services and the public services, in one page with a foot
 * bar. The tab is local state that starts on the cards, and only the chosen tab's content is
 * mounted. `useCounterGuard` runs here, above the tabs, so it stays in force when they change.
 */
import { useState } from 'react';
import { StandalonePage } from '@/commons/components/StandalonePage';
import { FootBar } from '@/commons/ui/SectionBar';
import { useTranslation } from '@/i18n';
import { type PageProps, toLogin, useBackKey } from '@/state/navigation';
import { PublicServices } from '../web/PublicServices';
import { CardServices } from './CardServices';
import { useCounterGuard } from './useCardServices';

/**
 * `as const` keeps each route a literal, which lets `setTab` accept it as 'cards' or 'public'.
 */
const tabs = [
  { route: 'cards', label: 'virtualCounter.cardServices', icon: 'DashboardCardIcon' },
  { route: 'public', label: 'virtualCounter.publicService', icon: 'DashboardFacilitiesIcon' },
] as const;

/** The counter's home. */
export default function VirtualCounter({ navigation }: PageProps<'virtualCounter'>) {
  const { t } = useTranslation();
  const [tab, setTab] = useState<'cards' | 'public'>('cards');
  useCounterGuard();
  // The gate and the password pages may still lie below.
  useBackKey({ onPress: () => navigation.reset(toLogin) });

  return (
    <StandalonePage
      title={t('common.virtualCounter')}
      theme="noBack"
      navigation={navigation}
      hasDrawer
      isVirtualCounter
      hasTabs
      tabsComponent={<FootBar items={tabs} current={tab} onPress={setTab} />}
    >
      {tab === 'cards' ? <CardServices /> : <PublicServices />}
    </StandalonePage>
  );
}
