/*
 * Puts a header, a `PickerList` and the dialog of `useListLoads` together into a page for picking
 * one of the customer's own accounts or cards. The caller supplies the rows, how to load them and
 * a thunk for a single balance. Picking a row hands the item over and goes back, while its balance
 * is fetched only on request, by dispatching that thunk.
 */
import type { ReactNode } from 'react';
import type { Id } from '@/api/rows';
import { BackHeader } from '@/commons/ktv/BackHeader';
import { Screen } from '@/commons/ktv/Screen';
import { balancesDropped } from '@/domain/records/balanceActions';
import { useAppDispatch } from '@/state/hooks';
import { useAppNavigation } from '@/state/navigation';
import type { AppThunk } from '@/store';
import { PickerList, type Search } from './PickerList';
import { SelectAccListItem, SourceBalance } from './SelectAccListItem';
import { type Load, useListLoads } from './useListLoads';

type Source = { id: Id; number: string; type: string; balance?: number | null };

type Props<Item> = Search<Item> & {
  title: string;
  items: Item[];
  /** Stands before the title of each row. */
  icon?: ReactNode;
  load: Load;
  loadsAtOpening?: boolean;
  getBalance: (id: Id) => AppThunk<Promise<unknown>>;
  /** The page closes afterwards. */
  onSelect: (item: Item) => void;
};

/** A whole page on which one of the customer's own accounts or cards is picked. */
export function SourcePicker<Item extends Source>({
  title,
  icon,
  load,
  loadsAtOpening,
  getBalance,
  onSelect,
  ...list
}: Props<Item>) {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  // One load goes in, so its state is at `lists[0]`.
  const { lists, dialog } = useListLoads([load], { atOpening: loadsAtOpening });

  // Replaces the plain `reload`, which is why it is passed to the list after `lists[0]` is spread.
  // The balances of all `items` are dropped before the reload starts, also of those a search
  // hides.
  const update = () => {
    dispatch(balancesDropped(list.items));
    lists[0].reload();
  };

  const row = (item: Item) => (
    <SelectAccListItem
      icon={icon}
      title={item.type}
      number={item.number}
      onPress={() => {
        onSelect(item);
        navigation.goBack();
      }}
    >
      <SourceBalance item={item} getBalance={(id) => dispatch(getBalance(id))} />
    </SelectAccListItem>
  );

  return (
    <Screen>
      <BackHeader title={title} onBack={navigation.goBack} />
      <PickerList {...list} {...lists[0]} reload={update} renderItem={row} />
      {dialog}
    </Screen>
  );
}
