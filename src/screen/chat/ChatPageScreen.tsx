/*
 * Shows one thread as an inverted list, under a header that searches it and above a bar for
 * writing. `useChatPage` supplies the chats, both kinds of failure and the composer's props;
 * `threadRows` turns the chats into rows, which `useThreadSearch` searches. While a term is set,
 * the search steps take the composer's place and a send failure is held back. In the body a
 * running load hides an error, and an error hides the rows.
 */
import { useMemo } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { EmptyComponent } from '@/commons/ktv/EmptyComponent';
import { ListFooterComponent } from '@/commons/ktv/ListFooterComponent';
import { Screen } from '@/commons/ktv/Screen';
import { Spinner } from '@/commons/ui/Spinner';
import { colors, themeColors } from '@/commons/ui/theme';
import { PageFailure } from '@/domain/asking/PageFailure';
import { useTranslation } from '@/i18n';
import { Composer, SearchSteps } from './ChatBars';
import { ChatItem } from './ChatItem';
import { ConversationHeader } from './ConversationHeader';
import { threadRows } from './thread';
import { type ChatPageProps, useChatPage } from './useChatPage';
import { useThreadSearch } from './useThreadSearch';

/** One conversation with the bank, or the first message of a new one. */
export default function ChatPageScreen(props: ChatPageProps) {
  const { t, language } = useTranslation();
  // `error` concerns loading and takes the place of the list, with a button that calls `load`.
  // `sendMsgError` concerns a message and leaves the thread in view.
  const { selected, chats, isLoading, error, load, sendMsgError, hideFailure, composer } = useChatPage(props);
  const rows = useMemo(() => threadRows(chats, language), [chats, language]);
  // `current` and `matches` are indexes into `rows`, so the list must get this same array in this
  // order. With matches [1, 4] and current 4, row 4 is 'current' and row 1 is 'match'.
  const { term, position, matches, current, filter, stepTo, listProps } = useThreadSearch(rows);

  return (
    <Screen notchBottomColor={colors.white}>
      <ConversationHeader
        title={selected?.subject ?? t('Conversations.newMsg')}
        onBack={props.navigation.goBack}
        search={filter}
      />
      <View style={styles.body}>
        {isLoading ? (
          <Spinner color={colors.black} style={styles.body} />
        ) : error ? (
          <>
            <EmptyComponent text={error} />
            <ListFooterComponent text={t('main.retry')} onPress={load} />
          </>
        ) : !rows.length ? (
          <EmptyComponent text={t('Conversations.chatEmptyMsg')} />
        ) : (
          <FlatList
            {...listProps}
            data={rows}
            inverted
            bounces={false}
            keyExtractor={({ message }) => String(message.id)}
            contentContainerStyle={styles.rows}
            renderItem={({ item, index }) => (
              <ChatItem
                {...item}
                highlight={index === current ? 'current' : matches.includes(index) ? 'match' : undefined}
              />
            )}
          />
        )}
      </View>
      {term ? (
        <SearchSteps count={matches.length} position={position} onStep={stepTo} />
      ) : (
        <Composer {...composer} />
      )}
      <PageFailure text={term ? '' : sendMsgError} onDismiss={hideFailure} />
    </Screen>
  );
}

const styles = StyleSheet.create({
  body: { flex: 1, backgroundColor: themeColors.background },
  rows: { paddingVertical: 6 },
});
