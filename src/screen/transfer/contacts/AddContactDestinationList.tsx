import { ScrollView, StyleSheet, View } from 'react-native';
import { BackHeader } from '../../../commons/ktv/BackHeader';
import { KTVButton } from '../../../commons/ktv/KTVButton';
import { KTVTextInput } from '../../../commons/ktv/KTVTextInput';
import { Screen } from '../../../commons/ktv/Screen';
import { Text } from '../../../commons/ui/Text';
import { colors } from '../../../commons/ui/theme';
import { useTranslation } from '../../../i18n';
import type { PageProps } from '../../../state/navigation';
import type { ContactChoice } from './ContactDestinationsListScreen';
import { useAddContact } from './useAddContact';

/** Adds a person to the destination book. */
export default function AddContactDestinationList({
  navigation,
  route,
}: PageProps<'addContactDestinationList', Partial<ContactChoice>>) {
  const { t, isRtl } = useTranslation();
  const { field, isReady, isSending, submit, dialog } = useAddContact(route.params?.onSelect);
  const inReadingOrder = { textAlign: isRtl ? 'right' : 'left' } as const;

  return (
    <Screen>
      <BackHeader
        title={t('addContactDestinationList.addContactDestination')}
        onBack={() => !isSending && navigation.goBack()}
      />
      <View style={styles.band}>
        <Text numberOfLines={1} color={colors.blueDark}>
          {t('addContactDestinationList.pleaseEnterInformation')}
        </Text>
      </View>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.fields}>
        <KTVTextInput {...field('firstName')} inputStyle={inReadingOrder} />
        <KTVTextInput {...field('lastName')} inputStyle={inReadingOrder} />
        <KTVTextInput {...field('mobileNumber')} keyboardType="numeric" />
        <KTVTextInput
          {...field('email')}
          keyboardType="email-address"
          autoCapitalize="none"
          inputStyle={{ textAlign: 'left' }}
        />
      </ScrollView>
      <View style={{ padding: 16 }}>
        <KTVButton
          buttonText={t('addContactDestinationList.confirm')}
          disable={!isReady}
          loading={isSending}
          onPress={submit}
        />
      </View>
      {dialog}
    </Screen>
  );
}

const styles = StyleSheet.create({
  band: { paddingHorizontal: 16, paddingVertical: 12, backgroundColor: '#EEDCB2' },
  fields: { padding: 16, gap: 12 },
});
