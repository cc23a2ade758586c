import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { Id } from '../../api/rows';
import { toFaDigit } from '../../bank/digits';
import { CopyToClipboardText } from '../../commons/components/CopyToClipboardText';
import { BackHeader } from '../../commons/ktv/BackHeader';
import { DashedSeprator } from '../../commons/ktv/DashedSeprator';
import { KTVIcon } from '../../commons/ktv/KTVIcon';
import { Screen } from '../../commons/ktv/Screen';
import { FixedRow, Row } from '../../commons/ui/Row';
import { Text } from '../../commons/ui/Text';
import { cardShadowStyle, colors } from '../../commons/ui/theme';
import { useTranslation } from '../../i18n';
import { useAppSelector } from '../../state/hooks';
import type { PageProps } from '../../state/navigation';

type Props = PageProps<'accountInfo', { accountId: Id }>;

/** What the bank knows of an account. */
export default function AccountInfo({ navigation, route }: Props) {
  const { t } = useTranslation();
  const accountId = route.params?.accountId;
  const account = useAppSelector((state) => state.account.accounts.find(({ id }) => id === accountId));
  const { number, type, name, iban, owners } = account ?? {};
  const ownerNames = owners?.map(({ fullName }) => fullName).join(',');

  return (
    <Screen>
      <BackHeader title={t('AccountsListScreen.accountInfo')} onBack={navigation.goBack} />
      <ScrollView contentContainerStyle={{ padding: 16 }}>
        <View style={styles.box}>
          {!!number && (
            <Item label={t('AccountsListScreen.accountNumber')}>
              <Value text={number} />
            </Item>
          )}
          {!!type && (
            <Item label={t('AccountsListScreen.accountType')}>
              <Value text={type} />
            </Item>
          )}
          {!!name && (
            <Item label={t('AccountsListScreen.accountName')}>
              {/* The icon stands where the one for copying does. */}
              <FixedRow style={{ flexShrink: 1, minWidth: 0, gap: 8 }}>
                <Value text={name} />
                <KTVIcon
                  name="edit"
                  style={{ margin: 0 }}
                  onPress={() => navigation.navigate('changeAccName', { id: accountId })}
                />
              </FixedRow>
            </Item>
          )}
          {!!iban && (
            <Item label={t('AccountsListScreen.iban')}>
              <CopyToClipboardText title={t('AccountsListScreen.ibanNumber')} text={iban.replace('IR', '')}>
                <Value text={iban} />
              </CopyToClipboardText>
            </Item>
          )}
          {!!ownerNames && (
            <Item label={t('AccountsListScreen.accountOwners')}>
              <Value text={ownerNames} />
            </Item>
          )}
        </View>
      </ScrollView>
    </Screen>
  );
}

const Item = ({ label, children }: { label: string; children: ReactNode }) => (
  <Row style={styles.item}>
    <Text color={colors.grayDarker} style={{ flexShrink: 0 }}>
      {label}
    </Text>
    <DashedSeprator color={colors.gray} style={styles.dashes} />
    {children}
  </Row>
);

const Value = ({ text }: { text: string }) => (
  <Text weight="Bold" style={{ flexShrink: 1, minWidth: 0 }}>
    {toFaDigit(text)}
  </Text>
);

const styles = StyleSheet.create({
  box: {
    ...cardShadowStyle,
    minHeight: 56,
    paddingHorizontal: 16,
    borderRadius: 3,
    backgroundColor: colors.white,
  },
  item: { minHeight: 56, gap: 8 },
  dashes: { flex: 1, minWidth: 16, marginHorizontal: 0, marginBottom: 0 },
});
