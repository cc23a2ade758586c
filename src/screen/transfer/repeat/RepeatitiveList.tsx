import { useState } from 'react';
import { ActivityIndicator, FlatList, StyleSheet } from 'react-native';
import { EmptyComponent } from '../../../commons/ktv/EmptyComponent';
import { ListFooterComponent } from '../../../commons/ktv/ListFooterComponent';
import { ModalMessage } from '../../../commons/ktv/ModalMessage';
import { cardShadowStyle, colors } from '../../../commons/ui/theme';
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
  const [deletingId, setDeletingId] = useState<number>();
  const [isPulled, setPulled] = useState(false);

  const isWaiting = isOpening || isLoading;
  const closeQuestion = () => setDeletingId(undefined);

  async function refresh() {
    setPulled(true);
    await dispatch(getRepetitiveData());
    setPulled(false);
  }

  return (
    <>
      <FlatList
        data={data}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item }) => (
          <ListItem
            type={type}
            item={item}
            onPress={() => onSelect(item, type)}
            onLongPress={() => setDeletingId(item.id)}
          />
        )}
        refreshing={isPulled}
        onRefresh={refresh}
        ListEmptyComponent={
          isWaiting && !isLoaded ? (
            <ActivityIndicator
              accessibilityLabel={t('common.loadingData')}
              size="large"
              color={colors.orangeTheme}
              style={styles.spinner}
            />
          ) : (
            <EmptyComponent text={t(isLoaded ? 'TransferScreen.emptyWarning' : 'common.serverError')} />
          )
        }
        // A browser has no pull to try again with.
        ListFooterComponent={
          isLoaded || isWaiting ? null : (
            <ListFooterComponent
              text={t('TransferScreen.updateList')}
              onPress={() => dispatch(getRepetitiveData())}
              style={cardShadowStyle}
            />
          )
        }
        contentContainerStyle={styles.list}
      />
      <ModalMessage
        isModalVisible={deletingId !== undefined}
        type="confirm"
        message={t('TransferScreen.doYouConfirmToDeleteThisTransfer')}
        confirmLoading={deleteLoading}
        onPressYes={() =>
          deletingId !== undefined && dispatch(deleteRepeatitiveTransaction(type, deletingId, closeQuestion))
        }
        onPressNo={closeQuestion}
      />
    </>
  );
}

const styles = StyleSheet.create({
  list: { padding: 16, gap: 12 },
  spinner: { marginTop: 40 },
});
