/*
 * Draws the form for ordering a paper cheque book: account, number of leaves, branch and, where
 * asked for, the PIN. Values and actions come from `useRequestChequebook`; the page itself holds
 * only whether the sheet of types is open. Confirming sends nothing to the bank yet, it leads to
 * the confirmation page.
 */
import { useState } from 'react';
import { Keyboard, ScrollView, StyleSheet, View } from 'react-native';
import { toFaDigit } from '@/bank/digits';
import { handleBranchInput } from '@/bank/labels';
import { BackHeader } from '@/commons/ktv/BackHeader';
import { ChoiceField } from '@/commons/ktv/ChoiceField';
import { DashedSeprator } from '@/commons/ktv/DashedSeprator';
import { KTVButton } from '@/commons/ktv/KTVButton';
import { Screen } from '@/commons/ktv/Screen';
import { colors } from '@/commons/ui/theme';
import { AccountPinField } from '@/domain/pin/AccountPinField';
import type { AccountDto } from '@/domain/records/records';
import { useTranslation } from '@/i18n';
import type { PageProps } from '@/state/navigation';
import { ChequeAccountSelector } from '../../pieces/ChequeAccountSelector';
import { AccountCard } from '../books/AccountCard';
import { NoCurrentAccount } from '../books/NoCurrentAccount';
import { TypeSheet } from './TypeSheet';
import { useRequestChequebook } from './useRequestChequebook';

/**
 * The account is optional in practice: the params may be missing, and the hook then looks for
 * another account.
 */
type Props = PageProps<'requestChequebook', { selectedAccount: AccountDto }>;

/** Orders a paper cheque book. */
export default function RequestChequebook({ navigation, route }: Props) {
  const { t } = useTranslation();
  // `account` and `pin` are taken out by name because the page branches on them; the rest stays
  // together as `form`.
  const { account, pin, ...form } = useRequestChequebook(route.params?.selectedAccount);
  const [typesVisible, setTypesVisible] = useState(false);

  function openTypes() {
    // The keyboard may still be up from the PIN field, so it is put away before the sheet opens.
    Keyboard.dismiss();
    setTypesVisible(true);
  }

  // Without an account the whole form gives way to a notice, so everything inside the branch can
  // rely on `account`. Handled taps let a field react to the first touch while the keyboard is
  // open. `pin.isAsked` decides only about the dashed line here; the PIN field is always given its
  // props.
  return (
    <Screen>
      <BackHeader title={t('ChequeScreen.requestChequebook')} onBack={navigation.goBack} />
      {account ? (
        <>
          <ChequeAccountSelector
            accounts={form.accounts}
            value={account.number}
            onChange={form.chooseAccount}
          />
          <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.body}>
            <AccountCard account={account} />
            <View style={styles.fields}>
              <ChoiceField
                placeholder={t('ChequeScreen.chequeBookType')}
                value={toFaDigit(form.chequeBookType?.title)}
                icon="chevron-down"
                onPress={openTypes}
              />
              <ChoiceField
                placeholder={t('ChequeScreen.branch')}
                value={handleBranchInput(form.branch ?? undefined)}
                icon="chevron-down"
                onPress={form.openBranches}
              />
              {pin.isAsked && <DashedSeprator color={colors.gray} style={styles.dashes} />}
              <AccountPinField
                {...pin.fields}
                failureTitle={t('main.error')}
                placeholder={pin.fields.isCode ? t('TransferScreen.otp') : undefined}
              />
            </View>
          </ScrollView>
          <View style={styles.foot}>
            <KTVButton buttonText={t('main.confirm')} disable={!form.isReady} onPress={form.submit} />
          </View>
        </>
      ) : (
        <NoCurrentAccount />
      )}
      <TypeSheet
        isOpen={typesVisible}
        onClose={() => setTypesVisible(false)}
        onSelect={(type) => {
          // The sheet only reports the choice, so closing it is up to this page.
          form.chooseType(type);
          setTypesVisible(false);
        }}
      />
    </Screen>
  );
}

/**
 * `foot` belongs to a view outside the scroll view, so the button stays in place while the fields
 * scroll.
 */
const styles = StyleSheet.create({
  body: { paddingTop: 2 },
  fields: { paddingHorizontal: 10, paddingVertical: 20, gap: 14 },
  dashes: { marginHorizontal: 0, marginBottom: 0 },
  foot: { paddingHorizontal: 10, paddingVertical: 16 },
});
