import { RepetitiveList } from '@/commons/ktv/RepetitiveList';
import type { useOpeningLoad } from '@/domain/asking/useOpeningLoad';
import { useTranslation } from '@/i18n';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import {
  selectUserRepetetiveAccountTransactions,
  selectUserRepetetiveBeynBankiTransactions,
  selectUserRepetetiveCardTransactions,
} from '@/state/selectors';
import { ListItem } from './ListItem';
import type { RepeatEntry, RepeatKind } from './RepetitiveStateSlice';
import { deleteRepeatitiveTransaction } from './repetitiveActions';

type Props = {
  type: RepeatKind;
  /** All lists come together. */
  loading: ReturnType<typeof useOpeningLoad>;
  onSelect: (entry: RepeatEntry, type: RepeatKind) => void;
};

const selectors = {
  h2h: selectUserRepetetiveAccountTransactions,
  b2b: selectUserRepetetiveBeynBankiTransactions,
  c2c: selectUserRepetetiveCardTransactions,
};

/** The entries of one kind. A long press asks to delete one. */
export function RepeatitiveList({ type, loading, onSelect }: Props) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const data = useAppSelector(selectors[type]);
  const isDeleting = useAppSelector(({ RepetitiveState }) => RepetitiveState.deleteLoading);
  const { isLoading, failure, load, reload } = loading;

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
    />
  );
}
