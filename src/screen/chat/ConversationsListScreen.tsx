import { useEffect, useState } from 'react';
import { ActivityIndicator, FlatList, StyleSheet } from 'react-native';
import { FloatIcon } from '@/commons/ktv/FloatIcon';
import { ListFooterComponent } from '@/commons/ktv/ListFooterComponent';
import { ModalMessage } from '@/commons/ktv/ModalMessage';
import { Screen } from '@/commons/ktv/Screen';
import { colors } from '@/commons/ui/theme';
import { PageFailure } from '@/domain/asking/PageFailure';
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
  hideListFailure,
  selectConversation,
} from './chatActions';
import { holds } from './thread';

/** The inbox. */
export default function ConversationsListScreen({ navigation }: PageProps<'conversations'>) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const conversations = useAppSelector(selectUserConversationList);
  const { isLoading, error } = useAppSelector((state) => state.conversations);
  const [searchTerm, setSearchTerm] = useState('');
  const [doomedId, setDoomedId] = useState<number>();

  useEffect(() => {
    dispatch(getConversationsList());
    return () => void dispatch(getNotificationCount());
  }, [dispatch]);

  const shown = conversations.filter(
    ({ subject, adminGroupTitle }) =>
      !searchTerm || holds(subject, searchTerm) || holds(adminGroupTitle, searchTerm),
  );
  const endDeletion = () => setDoomedId(undefined);

  return (
    <Screen>
      <ConversationHeader
        title={t('Conversations.inbox')}
        onBack={navigation.goBack}
        search={setSearchTerm}
      />
      {isLoading && !shown.length ? (
        <ActivityIndicator
          aria-label={t('main.pleaseWait')}
          size="large"
          color={colors.black}
          style={styles.body}
        />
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
                dispatch(selectConversation(item));
                navigation.navigate('chatePage');
              }}
              onLongPress={() => setDoomedId(item.id)}
            />
          )}
          ListFooterComponent={
            <ListFooterComponent
              text={t('TransferScreen.updateList')}
              loading={isLoading}
              onPress={() => dispatch(getConversationsList())}
            />
          }
        />
      )}
      <FloatIcon
        icon="plus"
        position="right"
        onPress={() => {
          dispatch(clearSelection());
          navigation.navigate('addMessage');
        }}
      />
      <ModalMessage
        isModalVisible={doomedId !== undefined}
        type="confirm"
        message={t('Conversations.deleteMsg')}
        confirmLoading={isLoading}
        onPressYes={() => doomedId !== undefined && dispatch(deleteConversation(doomedId, endDeletion))}
        onPressNo={endDeletion}
      />
      <PageFailure text={error} onDismiss={() => dispatch(hideListFailure())} />
    </Screen>
  );
}

const styles = StyleSheet.create({
  body: { flex: 1 },
  rows: { paddingTop: 12, paddingBottom: 64 },
});
