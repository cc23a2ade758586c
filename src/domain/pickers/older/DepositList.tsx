/*
 * Lists the saved destinations of one kind from the store, and lets the customer pick one or
 * delete it. Pressing delete only puts the entry in `doomed`, which opens the question; Yes runs
 * `remove`, and No clears `doomed` again. Entries that `isOwnEntry` recognises get no delete
 * button. Search settings and the state of loading pass through to `PickerList` untouched.
 */
import { useState } from 'react';
import { ModalMessage } from '@/commons/ktv/ModalMessage';
import { useTranslation } from '@/i18n';
import { toastService } from '@/platform/toastService';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { isOwnEntry, type SavedEntry } from '../savedEntries';
import type { SavedList } from '../savedList';
import { PickerList, type Search } from './PickerList';
import { DeleteButton, SelectAccListItem } from './SelectAccListItem';
import type { Loading } from './useListLoads';

/**
 * The keys double as the allowed values of `type`, so a new kind of list can't be used before it
 * has a question here.
 */
const questions = {
  account: 'TransferScreen.doYouConfirmToDeleteThisAccount',
  iban: 'TransferScreen.doYouConfirmToDeleteThisIban',
  card: 'TransferScreen.doYouConfirmToDeleteThisCard',
  loanAccount: 'Loan.doYouConfirmToDeleteAccount',
  loanCard: 'Loan.doYouConfirmToDeleteCard',
} as const;

type Props<Extra extends object> = Search<SavedEntry> &
  Loading & {
    list: SavedList<Extra>;
    type: keyof typeof questions;
    onSelect: (entry: SavedEntry & Extra) => void;
    onDeleted?: () => void;
    /**
     * Gets the failure as it was thrown, after the toast has been shown.
     */
    onDeletionFailed?: (failure: unknown) => void;
  };

/** Saved destinations of one kind: to pick one, or to delete it after a question. */
export function DepositList<Extra extends object>({
  list,
  type,
  onSelect,
  onDeleted,
  onDeletionFailed,
  ...body
}: Props<Extra>) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const entries = useAppSelector(list.select);
  // The entry the question is about. Undefined means that the question is closed.
  const [doomed, setDoomed] = useState<SavedEntry>();
  const [isDeleting, setDeleting] = useState(false);

  async function remove() {
    if (!doomed) return;
    setDeleting(true);
    try {
      // Awaited, so that a rejected removal ends in the catch and `onDeleted` runs only once the
      // entry is gone.
      await dispatch(list.remove(doomed));
      onDeleted?.();
    } catch (failure) {
      toastService.show(t('TransferScreen.failure'), 2000, 'failure', 'close');
      onDeletionFailed?.(failure);
    }
    // Reached after a failure too, since the catch doesn't throw again. The question closes either
    // way, and another try starts from the row.
    setDeleting(false);
    setDoomed(undefined);
  }

  const row = (entry: SavedEntry & Extra) => (
    <SelectAccListItem isDist title={entry.name} number={entry.number} onPress={() => onSelect(entry)}>
      {!isOwnEntry(entry) && <DeleteButton number={entry.number} onPress={() => setDoomed(entry)} />}
    </SelectAccListItem>
  );

  return (
    <>
      <PickerList {...body} items={entries} renderItem={row} />
      <ModalMessage
        type="confirm"
        isModalVisible={Boolean(doomed)}
        message={t(questions[type])}
        // A load that is under way would bring the entry back.
        confirmLoading={isDeleting || body.isLoading}
        onPressYes={remove}
        onPressNo={() => setDoomed(undefined)}
      />
    </>
  );
}
