/*
 * Loads and shows the kept transfers of one kind. The entries come from the store through the
 * selector of that kind, while useOpeningLoad tracks the loading and its failure, so entries
 * already held can stay on show when a load fails. Taps go up through onSelect, and deletions are
 * dispatched from here.
 */
import { RepetitiveList } from '@/commons/ktv/RepetitiveList';
import { useOpeningLoad } from '@/domain/asking/useOpeningLoad';
import { useTranslation } from '@/i18n';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import {
  selectUserRepetetiveAccountTransactions,
  selectUserRepetetiveBeynBankiTransactions,
  selectUserRepetetiveCardTransactions,
} from '@/state/selectors';
import { ListItem } from './ListItem';
import type { RepeatEntry, RepeatKind } from './RepetitiveStateSlice';
import { deleteRepeatitiveTransaction, getRepetitiveData } from './repetitiveActions';

type Props = {
  type: RepeatKind;
  /**
   * The kind goes along because the entry doesn't tell it: its own `type` is set only for Satna.
   */
  onSelect: (entry: RepeatEntry, type: RepeatKind) => void;
};

/**
 * Has one selector for each RepeatKind, under the same keys as the tabs, so a new kind needs an
 * entry here too.
 */
const selectors = {
  h2h: selectUserRepetetiveAccountTransactions,
  b2b: selectUserRepetetiveBeynBankiTransactions,
  c2c: selectUserRepetetiveCardTransactions,
};

/** The entries of one kind. A long press asks to delete one. */
export function RepeatitiveList({ type, onSelect }: Props) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const data = useAppSelector(selectors[type]);
  // One flag serves all three kinds, so a deletion in one list shows as running in the others as
  // well.
  const isDeleting = useAppSelector(({ RepetitiveState }) => RepetitiveState.deleteLoading);
  const { isLoading, failure, load, reload, dialog } = useOpeningLoad(() =>
    dispatch(getRepetitiveData(type)),
  );

  return (
    <RepetitiveList
      data={data}
      renderItem={(item, askToDelete) => (
        <ListItem type={type} item={item} onPress={() => onSelect(item, type)} onLongPress={askToDelete} />
      )}
      isLoading={isLoading}
      failure={failure}
      onRefresh={load}
      // A browser has no pull to try again with.
      refreshText={failure ? t('TransferScreen.updateList') : undefined}
      emptyText={t('TransferScreen.emptyWarning')}
      deleteQuestion={t('TransferScreen.doYouConfirmToDeleteThisTransfer')}
      isDeleting={isDeleting}
      onDelete={(id, closeQuestion) => dispatch(deleteRepeatitiveTransaction(type, id)).then(closeQuestion)}
      reload={reload}
      dialog={dialog}
    />
  );
}
