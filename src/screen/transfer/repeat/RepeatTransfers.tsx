/*
 * Shows the kept transfers in three tabs and starts the chosen one again. The lists report a
 * tapped entry to useRepeat, which sets cardEntry when a card's secrets are needed first; the
 * password dialog then answers through onCardData.
 */
import { useState } from 'react';
import { Tabs } from '@/commons/ui/Tabs';
import { useTranslation } from '@/i18n';
import { GetPasswordModal } from './GetPasswordModal';
import { RepeatitiveList } from './RepeatitiveList';
import type { RepeatKind } from './RepetitiveStateSlice';
import { useRepeat } from './useRepeat';

/**
 * `as const` keeps the keys literal, so they fit RepeatKind and the titles are checked as text
 * keys.
 */
const tabs = [
  ['h2h', 'TransferScreen.accountToAccount'],
  ['b2b', 'TransferScreen.beinBanki'],
  ['c2c', 'TransferScreen.cardToCard'],
] as const;

/** The transfers that the customer has kept, each to be made again by a tap. */
export function RepeatTransfers() {
  const { t } = useTranslation();
  const [selected, select] = useState<RepeatKind>('h2h');
  // Called once above the tabs, so the three lists share one card entry and one dialog.
  const { onSelect, cardEntry, onCardData, dialog } = useRepeat();

  return (
    <>
      <Tabs
        boxed
        tabs={tabs.map(([key, title]) => ({
          key,
          title: t(title),
          content: <RepeatitiveList type={key} onSelect={onSelect} />,
        }))}
        selected={selected}
        onSelect={select}
      />
      {cardEntry && <GetPasswordModal entry={cardEntry} onDismiss={onCardData} />}
      {dialog}
    </>
  );
}
