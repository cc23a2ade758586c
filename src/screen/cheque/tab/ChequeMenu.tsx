/*
 * Lays out the given menu entries in a scrolling page under a fixed notice, so that the paper and
 * the digital section look alike.
 */
import { ScrollView } from 'react-native';
import { EmptyState } from '@/commons/components/EmptyState';
import { useTranslation } from '@/i18n';
import { type MenuEntry, MenuRows } from '../pieces/MenuRows';

export function ChequeMenu({ entries }: { entries: MenuEntry[] }) {
  const { t } = useTranslation();
  return (
    <ScrollView contentContainerStyle={{ padding: 16, gap: 16 }}>
      <EmptyState type="info" description={t('dashboard.cheque.pichakHeaderDescription')} />
      <MenuRows entries={entries} />
    </ScrollView>
  );
}
