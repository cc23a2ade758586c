import { type ComponentProps, useState } from 'react';
import { BackHeader } from '@/commons/ktv/BackHeader';
import { FloatIcon } from '@/commons/ktv/FloatIcon';
import { Screen } from '@/commons/ktv/Screen';
import { Tabs } from '@/commons/ui/Tabs';
import { textOf } from '@/state/askBank';
import { useAppNavigation } from '@/state/navigation';
import type { SavedEntry } from '../savedEntries';
import { DepositList } from './DepositList';
import type { Search } from './PickerList';
import { useListLoads } from './useListLoads';

type Tab<Extra extends object> = Pick<ComponentProps<typeof DepositList<Extra>>, 'list' | 'type'> & {
  title: string;
  onAdd: () => void;
};

type Props<Extra extends object> = Search<SavedEntry> & {
  title: string;
  /** In reading order; a single one has no bar. */
  tabs: Tab<Extra>[];
  /** The page closes afterwards. */
  onSelect: (entry: SavedEntry & Extra) => void;
  onDeleted?: () => void;
  /** A dialog says why a deletion has failed. */
  explainsFailure?: boolean;
};

/** A whole page on which a saved destination is picked or deleted, and from which a new one is added. */
export function DestinationPicker<Extra extends object>({
  title,
  tabs,
  onSelect,
  explainsFailure = false,
  ...shared
}: Props<Extra>) {
  const navigation = useAppNavigation();
  const [selected, select] = useState(tabs[0].title);
  const { lists, tell, dialog } = useListLoads(tabs.map(({ list }) => list.load));

  const pages = tabs.map(({ title, list, type }, place) => ({
    key: title,
    title,
    content: (
      <DepositList
        {...shared}
        {...lists[place]}
        list={list}
        type={type}
        onSelect={(entry) => {
          onSelect(entry);
          navigation.goBack();
        }}
        onDeletionFailed={(failure) => explainsFailure && tell(textOf(failure))}
      />
    ),
  }));

  return (
    <Screen>
      <BackHeader title={title} onBack={navigation.goBack} />
      {pages.length > 1 ? <Tabs tabs={pages} selected={selected} onSelect={select} /> : pages[0].content}
      <FloatIcon icon="plus" position="right" onPress={tabs.find((tab) => tab.title === selected)?.onAdd} />
      {dialog}
    </Screen>
  );
}
