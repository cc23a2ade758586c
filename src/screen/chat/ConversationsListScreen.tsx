/*
 * Lists the conversations from the store, filtered by the header's term, and opens, deletes or
 * starts one. The list is loaded through `useOpeningLoad`, and its failure stands above whatever
 * rows the store still has. A long press only marks an id; the deletion starts when the question
 * is confirmed. The selection in the store tells the next page which conversation it is about, so
 * it is set before navigating.
 */
import { useEffect, useState } from 'react';
import { FlatList, StyleSheet } from 'react-native';
import { LoadFailure } from '@/commons/ktv/EmptyComponent';
import { FloatIcon } from '@/commons/ktv/FloatIcon';
import { ListFooterComponent } from '@/commons/ktv/ListFooterComponent';
import { ModalMessage } from '@/commons/ktv/ModalMessage';
import { Screen } from '@/commons/ktv/Screen';
import { Spinner } from '@/commons/ui/Spinner';
import { colors } from '@/commons/ui/theme';
import { useOpeningLoad } from '@/domain/asking/useOpeningLoad';
import { useTranslation } from '@/i18n';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import type { PageProps } from '@/state/navigation';
import { selectUserConversationList } from '@/state/selectors';
import { ConversationHeader } from './ConversationHeader';
import { ConversationListItem } from './ConversationListItem';
import {
  clearSelection,
  deleteConversation,
  getConversationsList,
  getNotificationCount,
  selectConversation,
} from './chatActions';
import { holds } from './thread';

/** The inbox. */
export default function ConversationsListScreen({ navigation }: PageProps<'conversations'>) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const conversations = useAppSelector(selectUserConversationList);
  const isDeleting = useAppSelector((state) => state.conversations.isDeleting);
  const { isLoading, failure, load, reload, tell, dialog } = useOpeningLoad(() =>
    dispatch(getConversationsList()),
  );
  const [searchTerm, setSearchTerm] = useState('');
  // The conversation whose deletion is being asked about, or undefined for none.
  const [doomedId, setDoomedId] = useState<number>();

  // The effect does nothing but return its cleanup, so the count is fetched when the screen
  // unmounts, after threads may have been read. `void` drops the promise, which a cleanup has no
  // use for.
  useEffect(() => () => void dispatch(getNotificationCount()), [dispatch]);

  // The term arrives in lower case, and an empty one lets all through. The spinner depends on this
  // filtered list, so it also shows when a search finds nothing during a load.
  const shown = conversations.filter(
    ({ subject, adminGroupTitle }) =>
      !searchTerm || holds(subject, searchTerm) || holds(adminGroupTitle, searchTerm),
  );
  const endDeletion = () => setDoomedId(undefined);

  // The question stays open during the request, with its button showing `isDeleting`.
  async function confirmDeletion() {
    if (doomedId === undefined) return;
    // A refusal comes back as a text and isn't thrown, so no catch is needed.
    const refusal = await dispatch(deleteConversation(doomedId));
    if (refusal) tell(refusal);
    else endDeletion();
    // Needed after a refusal too, since the conversation may be gone already. Its id is still
    // marked then, and the question closes once the new list lacks it.
    reload();
  }

  return (
    <Screen>
      <ConversationHeader
        title={t('Conversations.inbox')}
        onBack={navigation.goBack}
        search={setSearchTerm}
      />
      {isLoading && !shown.length ? (
        <Spinner color={colors.black} style={styles.body} />
      ) : (
        <FlatList
          data={shown}
          keyExtractor={({ id }) => String(id)}
          initialNumToRender={5}
          windowSize={5}
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={styles.rows}
          renderItem={({ item }) => (
            <ConversationListItem
              item={item}
              onPress={() => {
                // Selecting also resets the chat page's slice. Done after navigating, it could
                // wipe what the new page had begun to load.
                dispatch(selectConversation(item));
                navigation.navigate('chatePage');
              }}
              onLongPress={() => setDoomedId(item.id)}
            />
          )}
          ListHeaderComponent={failure ? <LoadFailure text={failure} style={styles.failure} /> : null}
          ListFooterComponent={
            <ListFooterComponent text={t('TransferScreen.updateList')} loading={isLoading} onPress={load} />
          }
        />
      )}
      <FloatIcon
        icon="plus"
        position="right"
        onPress={() => {
          // Drops the last thread together with its retry mark, so a new conversation doesn't
          // start out as a second try.
          dispatch(clearSelection());
          navigation.navigate('addMessage');
        }}
      />
      <ModalMessage
        // It may turn out to be gone already.
        isModalVisible={conversations.some(({ id }) => id === doomedId)}
        type="confirm"
        message={t('Conversations.deleteMsg')}
        confirmLoading={isDeleting}
        onPressYes={confirmDeletion}
        onPressNo={endDeletion}
      />
      {dialog}
    </Screen>
  );
}

/**
 * The rows' top padding already parts a failure from the header, so that has no top margin.
 */
const styles = StyleSheet.create({
  body: { flex: 1 },
  failure: { margin: 10, marginTop: 0 },
  rows: { paddingTop: 12, paddingBottom: 64 },
});
