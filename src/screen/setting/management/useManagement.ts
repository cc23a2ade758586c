import { useRef, useState } from 'react';
import type { DisplayItem } from '@/api/answers/display';
import { usePageLoad } from '@/commons/helpers/usePageLoad';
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
  const [isLeaving, setLeaving] = useState(false);
  const [isConfirming, setConfirming] = useState(false);
  const isReordering = useAppSelector(({ cardAccountManagement }) => cardAccountManagement.loading);

  const change = (kind: Kind, next: (items: DisplayItem[]) => DisplayItem[]) =>
    setLists((former) => former && { ...former, [kind]: next(former[kind]) });

  /** Its sheet opens again with its fresh state, once the change of its password rule has the page load anew. */
  const changed = useRef<DisplayItem>(undefined);
  const { isLoading, failure, load, tell, dialog } = usePageLoad(async () => {
    const fresh = await getCardAccount();
    setLists(fresh);
    if (changed.current) setEdited(fresh.Account.find(({ id }) => id === changed.current?.id));
    changed.current = undefined;
  });
  const isPageBusy = isLoading || isLeaving;

  const confirm = async () => {
    if (!edited || isConfirming) return;
    const { type, id, show } = edited;
    setConfirming(true);
    try {
      await (show ? setEnable : setDisable)(type, numberOf(edited));
      change(type, (items) => items.map((item) => (item.id === id ? { ...item, show } : item)));
    } catch (reason) {
      tell(String(reason));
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
    const onBackOperation = (account: DisplayItem) => {
      changed.current = account;
    };
    navigation.navigate('checkAccountPassword', { account: edited, onBackOperation });
    setEdited(undefined);
  };

  const leave = async () => {
    if (isPageBusy) return;
    setLeaving(true);
    await dispatch(reloadLists());
    setLeaving(false);
    if (navigation.isFocused()) navigation.goBack();
  };
  // This holds the iPhone's swipe too, which would leave the tabs with their old lists.
  useBackKey({ onPress: leave });

  return {
    lists,
    loading: { isLoading, failure, load },
    dialog,
    isBusy: isPageBusy || isReordering,
    edited,
    setEdited,
    isConfirming,
    confirm,
    changePasswordRule,
    reorder,
    leave,
  };
}
