/*
 * Puts the current items and the history on two tabs of one screen. `useCartable` supplies the
 * properties of both lists and one dialog, and each list is drawn by the same `CartablePage`, told
 * apart by `isHistory`.
 */
import { useState } from 'react';
import { BackHeader } from '@/commons/ktv/BackHeader';
import { Screen } from '@/commons/ktv/Screen';
import { Tabs } from '@/commons/ui/Tabs';
import { useTranslation } from '@/i18n';
import type { PageProps } from '@/state/navigation';
import { CartablePage } from './CartablePage';
import { useCartable } from './useCartable';

/** What waits for the signatures of an account's holders, and what has ended. */
export default function Cartable({ navigation }: PageProps<'cartableScreen'>) {
  const { t } = useTranslation();
  // The dialog belongs to both lists, so it is rendered beside the tabs and doesn't depend on
  // which one is selected.
  const { current, history, dialog } = useCartable();
  const [tab, setTab] = useState<'cartable' | 'history'>('cartable');
  return (
    <Screen>
      <BackHeader title={t('Cartable.cartable')} onBack={navigation.goBack} />
      <Tabs
        selected={tab}
        onSelect={setTab}
        tabs={[
          { key: 'cartable', title: t('Cartable.currentCartable'), content: <CartablePage {...current} /> },
          { key: 'history', title: t('Cartable.history'), content: <CartablePage isHistory {...history} /> },
        ]}
      />
      {dialog}
    </Screen>
  );
}
