/*
 * Collects a receiver group and a subject, then hands both to the chat page. The groups are read
 * from the store, and `usePageLoad` runs the thunk that fetches them. As long as there are none, a
 * button that loads them stands in for the picker. Nothing is sent to the bank from here but the
 * request for the groups.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { usePageLoad } from '@/commons/helpers/usePageLoad';
import { LoadFailure } from '@/commons/ktv/EmptyComponent';
import { KTVButton } from '@/commons/ktv/KTVButton';
import { KTVIcon } from '@/commons/ktv/KTVIcon';
import { KTVTextInput } from '@/commons/ktv/KTVTextInput';
import { KTVTextTilte } from '@/commons/ktv/KTVTextTilte';
import { ListField } from '@/commons/ktv/ListField';
import { Screen } from '@/commons/ktv/Screen';
import { colors } from '@/commons/ui/theme';
import { useTranslation } from '@/i18n';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import type { PageProps } from '@/state/navigation';
import type { GroupOption } from './addMessageSlice';
import { getAdminGroupList } from './chatActions';

const GRAY = '#707070';

/** Takes the receiver and the subject of a new conversation; the chat page sends them with its first message. */
export default function AddMessageScreen({ navigation }: PageProps<'addMessage'>) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  // Kept in the store, so the picker depends on what is there and not on whether this page's own
  // load has ended.
  const adminGroupList = useAppSelector((state) => state.addMessage.adminGroupList);
  const { isLoading, failure, load, dialog } = usePageLoad(() => dispatch(getAdminGroupList()));
  // Undefined until a group is picked, which keeps the start button disabled.
  const [selectedAdmin, setSelectedAdmin] = useState<GroupOption>();
  const [subject, setSubject] = useState('');

  // The start button is disabled until there are both a group and a subject, so `value` is read
  // from a real choice despite the `?.`.
  function start() {
    // Leaves this form before opening the chat, so going back from the chat doesn't return to a
    // form already used.
    navigation.goBack();
    navigation.navigate('chatePage', { adminGroupId: selectedAdmin?.value, subject });
  }

  return (
    <Screen backgroundColor={colors.white} notchBottomColor={colors.white}>
      <View style={styles.top}>
        <KTVTextTilte text={t('Conversations.addMsgHeader')} style={{ color: colors.black }} />
        <View style={styles.close}>
          <KTVIcon name="close" size={16} color={colors.red} onPress={navigation.goBack} />
        </View>
      </View>
      <View style={styles.form}>
        {adminGroupList.length ? (
          <ListField
            placeholder={t('Conversations.addMsgReceiver')}
            header={t('Conversations.selectReceiverHeader')}
            items={adminGroupList}
            chosen={selectedAdmin}
            nameOf={({ title }) => title}
            onChoose={setSelectedAdmin}
          />
        ) : (
          <KTVButton
            buttonText={t('Conversations.addMsgReceiver')}
            buttonTextColor="#A3A3A3"
            loading={isLoading}
            loadingColor={GRAY}
            onPress={load}
            style={styles.retry}
          />
        )}
        {failure ? <LoadFailure text={failure} /> : null}
        <KTVTextInput
          input={subject}
          onChangeText={setSubject}
          placeholder={t('Conversations.subject')}
          textContentType="none"
          align="start"
        />
        <View style={styles.space} />
        <KTVButton
          buttonText={t('Conversations.addMsg')}
          disable={!selectedAdmin || !subject}
          onPress={start}
        />
      </View>
      {dialog}
    </Screen>
  );
}

/**
 * `close` is positioned absolutely, so the icon takes no room from the title. `space` takes up the
 * height left over, which pushes the start button to the bottom of the form.
 */
const styles = StyleSheet.create({
  top: { height: 56, marginHorizontal: 16, justifyContent: 'center', borderBottomWidth: 1 },
  close: { position: 'absolute', right: 0 },
  form: { flex: 1, padding: 16, gap: 16 },
  retry: { borderWidth: 1, borderColor: GRAY, backgroundColor: colors.white },
  space: { flex: 1 },
});
