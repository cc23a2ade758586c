import { useState } from 'react';
import { Tabs } from '@/commons/ui/Tabs';
import { useOpeningLoad } from '@/domain/asking/useOpeningLoad';
import { useTranslation } from '@/i18n';
import { useAppDispatch } from '@/state/hooks';
import { GetPasswordModal } from './GetPasswordModal';
import { RepeatitiveList } from './RepeatitiveList';
import type { RepeatKind } from './RepetitiveStateSlice';
import { getRepetitiveData } from './repetitiveActions';
import { useRepeat } from './useRepeat';

const tabs = [
  ['h2h', 'TransferScreen.accountToAccount'],
  ['b2b', 'TransferScreen.beinBanki'],
  ['c2c', 'TransferScreen.cardToCard'],
] as const;

/** The transfers that the customer has kept, each to be made again by a tap. */
export function RepeatTransfers() {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const [selected, select] = useState<RepeatKind>('h2h');
  const { onSelect, cardEntry, onCardData, dialog } = useRepeat();
  const loading = useOpeningLoad(() => dispatch(getRepetitiveData()));

  return (
    <>
      <Tabs
        boxed
        tabs={tabs.map(([key, title]) => ({
          key,
          title: t(title),
          content: <RepeatitiveList type={key} loading={loading} onSelect={onSelect} />,
        }))}
        selected={selected}
        onSelect={select}
      />
      {cardEntry && <GetPasswordModal entry={cardEntry} onDismiss={onCardData} />}
      {dialog}
      {loading.dialog}
    </>
  );
}
