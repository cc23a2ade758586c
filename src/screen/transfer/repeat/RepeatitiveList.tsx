import { RepetitiveList } from '../../../commons/ktv/RepetitiveList';
import { useTranslation } from '../../../i18n';
import { useAppDispatch, useAppSelector } from '../../../state/hooks';
import {
  selectUserRepetetiveAccountTransactions,
  selectUserRepetetiveBeynBankiTransactions,
  selectUserRepetetiveCardTransactions,
} from '../../../state/selectors';
import { ListItem } from './ListItem';
import type { RepeatEntry, RepeatKind } from './RepetitiveStateSlice';
import { deleteRepeatitiveTransaction, getRepetitiveData } from './repetitiveActions';

type Props = {
  type: RepeatKind;
  /** The first load has not begun yet. */
  isOpening: boolean;
  onSelect: (entry: RepeatEntry, type: RepeatKind) => void;
};

const selectors = {
  h2h: selectUserRepetetiveAccountTransactions,
  b2b: selectUserRepetetiveBeynBankiTransactions,
  c2c: selectUserRepetetiveCardTransactions,
};

/** The entries of one kind. A long press asks to delete one. */
export function RepeatitiveList({ type, isOpening, onSelect }: Props) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const data = useAppSelector(selectors[type]);
  const { isLoading, isLoaded, deleteLoading } = useAppSelector(({ RepetitiveState }) => RepetitiveState);
  const isWaiting = isOpening || isLoading;

  return (
    <RepetitiveList
      data={data}
      renderItem={(item, askToDelete) => (
        <ListItem type={type} item={item} onPress={() => onSelect(item, type)} onLongPress={askToDelete} />
      )}
      isLoading={isWaiting && !isLoaded}
      isLoaded={isLoaded}
      onRefresh={() => dispatch(getRepetitiveData())}
      // A browser has no pull to try again with.
      refreshText={isLoaded || isWaiting ? undefined : t('TransferScreen.updateList')}
      emptyText={t('TransferScreen.emptyWarning')}
      deleteQuestion={t('TransferScreen.doYouConfirmToDeleteThisTransfer')}
      isDeleting={deleteLoading}
      onDelete={(id, closeQuestion) => dispatch(deleteRepeatitiveTransaction(type, id, closeQuestion))}
    />
  );
}
