/*
 * Takes a new name for an account or a card and sends it off. The route's name selects the entry
 * in `kinds`, which supplies the texts and the action, and also the slice whose loading flag is
 * watched. The typed name stays in local state until it is confirmed; the page then dispatches and
 * closes in one go. While the slice is loading, the close icon does nothing and the keyboard's
 * submit is unset.
 */
import { useState } from 'react';
import { Keyboard, ScrollView, View } from 'react-native';
import type { Id } from '@/api/rows';
import { KTVButton } from '@/commons/ktv/KTVButton';
import { KTVIcon } from '@/commons/ktv/KTVIcon';
import { KTVTextInput } from '@/commons/ktv/KTVTextInput';
import { Screen } from '@/commons/ktv/Screen';
import { Row } from '@/commons/ui/Row';
import { Text } from '@/commons/ui/Text';
import { colors } from '@/commons/ui/theme';
import { accountActions } from '@/domain/records/accountSlice';
import { cardActions } from '@/domain/records/cardSlice';
import { useTranslation } from '@/i18n';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { type PageProps, useBackKey } from '@/state/navigation';

/**
 * The keys double as names of slices, since `state[kind].loading` is read with them; renaming one
 * here means renaming it there.
 */
const kinds = {
  account: {
    title: 'AccountsListScreen.enterNewAccountName',
    field: 'AccountsListScreen.accountName',
    rename: accountActions.updateAccountNameById,
  },
  card: {
    title: 'CardsListScreen.enterNewCardName',
    field: 'CardsListScreen.cardName',
    rename: cardActions.updateCardNameById,
  },
} as const;

type Props = PageProps<'changeAccName' | 'changeCardName', { id: Id }>;

/** Gives an account or a card the name that the customer likes. The answer comes after the page has closed. */
export default function RenamePage({ navigation, route }: Props) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const kind = route.name === 'changeAccName' ? 'account' : 'card';
  const isLoading = useAppSelector((state) => state[kind].loading);
  // Starts empty and not with the present name, so confirming is impossible until something has
  // been typed.
  const [name, setName] = useState('');
  const id = route.params?.id;
  const { title, field, rename } = kinds[kind];

  useBackKey({ isHeld: isLoading });

  // Does not test the name itself: the button is disabled and `onSubmitEditing` is undefined while
  // it is empty. A new caller would have to keep that rule.
  const confirm = () => {
    Keyboard.dismiss();
    // Without an id nothing is sent, yet the page still closes. The test is against undefined, so
    // an id of 0 would be sent.
    if (id !== undefined) dispatch(rename(id, name, { sagas: true }));
    navigation.goBack();
  };

  return (
    <Screen>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={{ padding: 20, gap: 20 }}>
        <Row>
          <View style={{ width: 30 }} />
          <Text weight="Bold" role="heading" align="center" style={{ flex: 1 }}>
            {t(title)}
          </Text>
          <KTVIcon
            name="close"
            size={16}
            color={isLoading ? colors.gray : colors.grayDarker}
            onPress={() => isLoading || navigation.goBack()}
          />
        </Row>
        <KTVTextInput
          input={name}
          onChangeText={setName}
          placeholder={t(field)}
          maxLength={40}
          returnKeyType="done"
          onSubmitEditing={name && !isLoading ? confirm : undefined}
          align="start"
        />
        <KTVButton buttonText={t('main.confirm')} disable={!name} loading={isLoading} onPress={confirm} />
      </ScrollView>
    </Screen>
  );
}
