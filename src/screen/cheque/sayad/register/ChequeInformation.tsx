/*
 * Draws the form for the cheque's own data, or, while there is no account to draw on, the reason
 * for that and a button to fetch the list again. `useChequeInformation` holds the chosen account,
 * the fields and their errors; this component spreads them into the inputs and leaves the checking
 * to `page.submit`, which has `onSubmitForm` to pass the account on. Whether the accounts are
 * loading or have failed comes from the store, because the same list serves other pages.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { digitsIn } from '@/bank/digits';
import { ButtonsSection } from '@/commons/components/ButtonsSection';
import { EmptyState } from '@/commons/components/EmptyState';
import { InputWithFloatingLable } from '@/commons/components/InputWithFloatingLable';
import { StandalonePage } from '@/commons/components/StandalonePage';
import { UpdateBox } from '@/commons/components/UpdateBox';
import { FixedRow } from '@/commons/ui/Row';
import { Spinner } from '@/commons/ui/Spinner';
import { Text } from '@/commons/ui/Text';
import { accountActions } from '@/domain/records/accountSlice';
import { useTranslation } from '@/i18n';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { useAppNavigation } from '@/state/navigation';
import { ChequeAccountSelector } from '../../pieces/ChequeAccountSelector';
import { Step } from '../../pieces/ChequePage';
import { IbanField, SayadIdField } from '../../pieces/fields';
import { DescriptionField } from '../../pieces/purposeFields';
import {
  ChequeAmountField,
  DueDateField,
  ReasonCodeField,
  SourceIbanField,
} from '../../writing/chequeFields';
import { DESCRIPTION_LENGTH } from '../../writing/useChequeForm';
import { type Drawer, type NamedAccount, useChequeInformation } from './useChequeInformation';

/**
 * `currentAccount` comes with the route when the page is opened from the menu of a leaf, and may
 * be absent.
 */
type Props = { currentAccount?: NamedAccount; onSubmitForm: (account: Drawer) => void };

/** The first page of a registration: which leaf it is, and what is written on it. */
export function ChequeInformation({ currentAccount, onSubmitForm }: Props) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  // `listError` is an empty string when nothing failed. It is tested before `isLoading` below, so
  // a failure stays readable while a new attempt runs.
  const { loading: isLoading, listError } = useAppSelector((state) => state.account);
  // Becomes true at the first press of the update button and stays so while this page is mounted.
  // Until then a slow first load leaves the button usable; after it, a running load makes the
  // button busy.
  const [isAskedAgain, setAskedAgain] = useState(false);
  // `account` is undefined when there is none to choose, and that alone decides which half of the
  // page shows. What remains in `page` is the leaf's own fields, the account choice and the submit
  // handler.
  const { account, form, ...page } = useChequeInformation(onSubmitForm, currentAccount);
  // Taken out on its own because its `onChange` is wrapped below: a text beyond
  // `DESCRIPTION_LENGTH` is cut, not refused, so a long paste keeps its beginning.
  const description = form.field('description');
  const leave = () => navigation.goBack();

  return (
    <StandalonePage title={t('dashboard.cheque.registerCheque')} onBack={leave} navigation={navigation}>
      {account ? (
        <Step
          footer={
            <ButtonsSection
              submitText={t('dashboard.cheque.submitAndRegisterReceiver')}
              disabled={isLoading || page.showsErrors}
              onSubmit={page.submit}
              onCancel={leave}
            />
          }
        >
          <ChequeAccountSelector
            title={t('dashboard.cheque.chooseAccount')}
            accounts={page.accounts}
            value={account.number}
            loading={isLoading}
            onChange={({ number }) => page.choose(number)}
          />
          <View style={styles.notice}>
            <EmptyState type="info" description={t('dashboard.cheque.registerChequeDescription')} />
          </View>
          <SayadIdField {...page.sayyadId} />
          <FixedRow style={styles.pair}>
            <LeafNumber label={t('dashboard.cheque.chequeSerie')} {...page.serie} />
            <Text>/</Text>
            <LeafNumber label={t('dashboard.cheque.chequeSerial')} {...page.serial} />
          </FixedRow>
          <ChequeAmountField {...form.field('amount')} />
          <DueDateField {...form.field('dueDate')} />
          <SourceIbanField {...form.srcIban} />
          <IbanField label={t('dashboard.cheque.destinationIban')} {...form.field('toIban')} />
          <ReasonCodeField {...form.field('reasonCode')} />
          <DescriptionField
            {...description}
            onChange={(text) => description.onChange(text.slice(0, DESCRIPTION_LENGTH))}
          />
        </Step>
      ) : (
        <View style={styles.noAccount}>
          {listError ? (
            <EmptyState title={t('common.listNotLoaded')} description={listError} />
          ) : isLoading ? (
            // As high as the text, so that the button beneath stays in its place.
            <Spinner style={{ height: 46 }} />
          ) : (
            <EmptyState type="info" description={t('dashboard.cheque.noActiveCurrentAccount')} />
          )}
          <UpdateBox
            description={t('dashboard.account.updateAccountList')}
            // A first list that never comes can be asked for again, but once: each press drops the answer on its way.
            loading={isLoading && (isAskedAgain || listError !== '')}
            onPress={() => {
              // Set together with the request, so the button turns busy for the load it starts and
              // a second press can't drop the answer. The empty list goes with `sagas: true`,
              // which makes the accounts be fetched from the bank.
              setAskedAgain(true);
              dispatch(accountActions.setUserAccounts([], { sagas: true }));
            }}
          />
        </View>
      )}
    </StandalonePage>
  );
}

/**
 * One limit for both halves of the leaf's number; a series of 1201 and a serial of 120111 both
 * fit.
 */
const LEAF_NUMBER_LENGTH = 8;

/**
 * `page.serie` and `page.serial` are spread into these props, so their names must match what the
 * hook returns.
 */
type LeafNumberProps = { label: string; value: string; onChange: (digits: string) => void };

/**
 * Holds no text of its own. The number pad is only a keyboard, and a paste can still bring other
 * characters, so the text goes through `digitsIn` before it reaches the form.
 */
const LeafNumber = ({ label, value, onChange }: LeafNumberProps) => (
  <View style={{ flex: 1 }}>
    <InputWithFloatingLable
      placeholder={label}
      value={value}
      keyboardType="number-pad"
      maxLength={LEAF_NUMBER_LENGTH}
      onChangeText={(text) => onChange(digitsIn(text))}
    />
  </View>
);

const styles = StyleSheet.create({
  notice: { marginBottom: 8 },
  pair: { marginVertical: 8, gap: 8 },
  noAccount: { width: '100%', gap: 16 },
});
