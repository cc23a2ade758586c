import { useState } from 'react';
import type { DisplayItem } from '@/api/answers/display';
import { useOnOpen } from '@/commons/helpers/useOnOpen';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { type AppNavigation, useBackKey } from '@/state/navigation';
import { managementActions } from './cardAccountManagementSlice';
import {
  getCardAccount,
  type Kind,
  type Lists,
  numberOf,
  reloadLists,
  setDisable,
  setEnable,
} from './displayActions';

/** Which cards and accounts the bank lists, and in which order. */
export function useManagement(navigation: AppNavigation) {
  const dispatch = useAppDispatch();
  /** None until the bank has told them. */
  const [lists, setLists] = useState<Lists>();
  /** A copy: its changes count once they are confirmed. */
  const [edited, setEdited] = useState<DisplayItem>();
  const [isPageBusy, setPageBusy] = useState(true);
  const [isConfirming, setConfirming] = useState(false);
  const [failure, setFailure] = useState('');
  const isReordering = useAppSelector(({ cardAccountManagement }) => cardAccountManagement.loading);

  const change = (kind: Kind, next: (items: DisplayItem[]) => DisplayItem[]) =>
    setLists((former) => former && { ...former, [kind]: next(former[kind]) });

  /** The sheet of the given account opens again, with its fresh state. */
  const refresh = async (account?: DisplayItem) => {
    try {
      const fresh = await getCardAccount();
      setLists(fresh);
      if (account) setEdited(fresh.Account.find(({ id }) => id === account.id));
    } catch (reason) {
      setFailure(String(reason));
    }
    setPageBusy(false);
  };
  const load = () => {
    setPageBusy(true);
    refresh();
  };
  useOnOpen(load);

  const confirm = async () => {
    if (!edited || isConfirming) return;
    const { type, id, show } = edited;
    setConfirming(true);
    try {
      await (show ? setEnable : setDisable)(type, numberOf(edited));
      change(type, (items) => items.map((item) => (item.id === id ? { ...item, show } : item)));
    } catch (reason) {
      setFailure(String(reason));
    }
    setConfirming(false);
    // By now the sheet may be another item's.
    setEdited((open) => (open?.type === type && open.id === id ? undefined : open));
  };

  const reorder = (type: Kind, from: number, to: number) => {
    const items = lists?.[type] ?? [];
    const move = (start: number, end: number) =>
      change(type, (former) => {
        const others = former.filter((_, place) => place !== start);
        return [...others.slice(0, end), former[start], ...others.slice(end)];
      });
    move(from, to);
    const ids = { sourceId: items[from].id, destinationId: items[to].id };
    dispatch(managementActions.updatePriority({ type, ...ids, onFailure: () => move(to, from) }));
  };

  const changePasswordRule = () => {
    navigation.navigate('checkAccountPassword', { account: edited, onBackOperation: refresh });
    setEdited(undefined);
  };

  const leave = async () => {
    if (isPageBusy) return;
    setPageBusy(true);
    await dispatch(reloadLists());
    setPageBusy(false);
    if (navigation.isFocused()) navigation.goBack();
  };
  // This holds the iPhone's swipe too, which would leave the tabs with their old lists.
  useBackKey({ onPress: leave });

  return {
    lists,
    load,
    isBusy: isPageBusy || isReordering,
    failure,
    dismissFailure: () => setFailure(''),
    edited,
    setEdited,
    isConfirming,
    confirm,
    changePasswordRule,
    reorder,
    leave,
  };
}
